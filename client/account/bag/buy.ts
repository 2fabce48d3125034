import { controllers } from '#core/controllers';
import { setGoods } from '#core/dialogs/index';
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { nameOfItem, setPrice } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { unitPrices } from '#rules/unitPrices';
import { buyPrefab } from './buy.prefab.tsx';

const ticketTypes = { arena: itemType.pkCoin, trial: itemType.slCoin };
const NOT_ZERO = '购买数量不能为零！';

const boughtToday = () => controllers.g_pk?._buyPlayNum ?? 0;

/** Sells tokens for jade: those of the arena, of which a day allows `maxBuyNum`, or those of the trial. */
export class buy extends BaseUI<{ ticket: 'arena'; maxBuyNum: number } | { ticket: 'trial' }> {
  readonly prefab = buyPrefab;
  private _buyNum = 1;

  /** The item type that is sold. */
  private get type(): number {
    return ticketTypes[this.data.ticket];
  }

  private priceOf(quantity: number): number {
    return quantity * unitPrices[this.type];
  }

  protected override onCreated(): void {
    const { nodes, type } = this;
    const { buyLb, Putnum } = nodes;
    buyLb.setString(`购买${nameOfItem(type)}`);
    setGoods(nodes, type);
    this.draw(1);
    Putnum.on('editstart', () => this.draw(Math.max(1, this._buyNum)));
    Putnum.on('textchange', this.takeTyped, this);
    this.onButtons({ btn_cancel: this.hide, btn_add: this.more, btn_sub: this.fewer, btn_true: this.order });
  }

  private draw(quantity: number): void {
    const { data, nodes: { Putnum, btn_true, buyRestrict } } = this;
    this._buyNum = quantity;
    Putnum.setString(quantity);
    setPrice(btn_true, [itemType.yxCoin, this.priceOf(quantity)], '0');
    buyRestrict.active = data.ticket === 'arena';
    if (data.ticket === 'arena')
      buyRestrict.setString(`购买次数${boughtToday()}/${data.maxBuyNum}`);
  }

  private more(): void {
    if (this.priceOf(this._buyNum + 1) > g_DataMgr.pinfo.yxCoin)
      vv.configMgr.addTips('当前妖鸡玉不足！');
    else this.draw(this._buyNum + 1);
  }

  private fewer(): void {
    if (this._buyNum <= 1) vv.configMgr.addTips(NOT_ZERO);
    else this.draw(this._buyNum - 1);
  }

  private takeTyped(text: string): void {
    const isCount = /^\d*$/.test(text);
    if (!isCount) vv.configMgr.addTips('请输入正确数字');
    this.draw(isCount ? Number(text) : 0);
  }

  private order(): void {
    const num = this._buyNum;
    if (num < 1) return vv.configMgr.addTips(NOT_ZERO);
    // The tickets of a lost reply come with the next login: whoever still saw the dialog then would buy them twice.
    this.once('loggedIn', this.hide);
    if (this.data.ticket === 'trial')
      return request('BuySlCoin', { num }, (reply) => this.receive(reply.num));
    request('BuyPkCoin', { num }, ({ pkCoin }) => {
      if (controllers.g_pk) controllers.g_pk._buyPlayNum += pkCoin;
      this.receive(pkCoin);
    });
  }

  private receive(count: number): void {
    if (this.isOpen) this.draw(1);
    Tool.showAward([[this.type, count]]);
  }
}
