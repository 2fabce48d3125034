import { heldOf, setColour } from '#kit';
import { itemType } from '#rules/items';
import { unitPrices } from '#rules/unitPrices';
import { setItemIcon } from '../display/items.ts';
import { UIController } from '../screens/UIController.ts';
import { g_getBigNumAbb } from '../util/text.ts';
import { setGoods } from './QuantityDialog.tsx';
import { buyAlertPrefab } from './UI_BuyAlert.prefab.tsx';
import { vv } from '../vv.ts';

const NOT_ZERO = '购买数量不能为零！';
const TOO_DEAR = '道具数量不足！';

export interface QuantityOffer {
  /** The item type that is bought. */
  propId: number;
  /** The quantity at the start; 1 unless given. */
  targetNum?: number;
  /** The largest quantity; absent or 0 for no limit. */
  maxBuyNum?: number;
  /** The item type that pays; jade unless given. */
  costPropId?: number;
  /** The price of one piece; from `unitPrices` unless given. */
  singlePrice?: number;
  /** Whether `buyCall` buys, even where the item has a purchase of its own. */
  shop?: boolean;
  buyCall?(quantity: number): void;
}

/** Sends the request and hands out the goods; then calls `bought`. After a refusal the dialog stays open. */
type Purchase = (quantity: number, bought: () => void) => void;

const purchases = new Map<number, Purchase>();

/** A feature says, as it loads, how one of its items is bought for jade. */
export function defineQuantityPurchase(propId: number, purchase: Purchase): void {
  purchases.set(propId, purchase);
}

/** Asks how many of an item the player wants to buy. */
export class UI_BuyAlert extends UIController<QuantityOffer> {
  readonly prefab = buyAlertPrefab;
  private quantity = 1;

  private get costPropId(): number {
    return this.data.costPropId ?? itemType.yxCoin;
  }

  private get most(): number {
    return this.data.maxBuyNum || Infinity;
  }

  protected override onCreated(): void {
    const { nodes, data: { propId, targetNum = 1 } } = this;
    const { icon, Putnum } = nodes;
    setGoods(nodes, propId);
    setItemIcon(icon, this.costPropId, false);
    this.choose(targetNum);
    this.on('PinfoChange', this.drawTotal);
    Putnum.on('textchange', this.takeTyped, this);
    Putnum.on('editend', () => this.choose(this.quantity));
    this.onButtons({
      btn_cancel: this.hide,
      btn_add: this.more,
      btn_sub: this.fewer,
      btn_true: this.confirm,
    });
  }

  private totalOf(quantity: number): number {
    return quantity * (this.data.singlePrice ?? unitPrices[this.data.propId] ?? 0);
  }

  private affords(quantity: number): boolean {
    return this.totalOf(quantity) <= heldOf(this.costPropId);
  }

  private choose(quantity: number): void {
    this.quantity = quantity;
    this.nodes.Putnum.setString(quantity);
    this.drawTotal();
  }

  private drawTotal(): void {
    const { price, held } = this.nodes;
    price.setString(`x${this.totalOf(this.quantity)}`);
    setColour(price, this.affords(this.quantity) ? '#ffffff' : '#ff0000');
    held.setString(`拥有 ${g_getBigNumAbb(heldOf(this.costPropId))}`);
  }

  private more(): void {
    if (this.quantity + 1 > this.most) return;
    if (this.affords(this.quantity + 1)) this.choose(this.quantity + 1);
    else vv.configMgr.addTips(TOO_DEAR);
  }

  private fewer(): void {
    if (this.quantity > 1) this.choose(this.quantity - 1);
    else vv.configMgr.addTips(NOT_ZERO);
  }

  private takeTyped(text: string): void {
    // An emptied field is on its way to another number.
    if (text === '') return;
    if (!/^\d+$/.test(text)) vv.configMgr.addTips('请输入正确数字');
    else if (Number(text) < 1) vv.configMgr.addTips(NOT_ZERO);
    else this.choose(Math.min(Number(text), this.most));
  }

  private confirm(): void {
    const { quantity, data: { propId, shop, buyCall } } = this;
    if (!this.affords(quantity)) return vv.configMgr.addTips(TOO_DEAR);
    const purchase = shop ? undefined : purchases.get(propId);
    if (purchase) {
      // The goods of a lost reply come with the next login. Whoever still saw the dialog then would buy them twice.
      this.once('loggedIn', this.hide);
      return purchase(quantity, () => this.hide());
    }
    buyCall?.(quantity);
    this.hide();
  }
}
