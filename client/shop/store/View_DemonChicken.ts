import type { TopUpRow } from '#content/tables/shop/store';
import { g_DataMgr } from '#core/g_DataMgr';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { emphasised } from '#kit';
import { purchase, takesMoney } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { ShopPage } from './ShopPage.ts';
import { buyitem, topUpPrefab } from './View_DemonChicken.prefab.tsx';

const shelves = {
  jade: {
    goodsType: goodsTypes.jade,
    title: '妖鸡玉',
    words: '每一档的*首次购买*，都另赠双倍。',
    packs: () => vv.gameMgr.payShop,
    picture: 'textrue/prop/buy_',
  },
  vouchers: {
    goodsType: goodsTypes.vouchers,
    title: '代金券',
    words: '*100代金券*抵*1元*，可购买付费礼包。',
    packs: () => vv.gameMgr.vouchersShop,
    picture: 'store/vouchers_',
  },
};

/** The top-up page. Its data is the sub-page to begin with: 0 jade, 1 vouchers. */
export class View_DemonChicken extends ShopPage<number> {
  readonly prefab = topUpPrefab;
  private shelf: typeof shelves[keyof typeof shelves] = shelves.jade;
  private table: TableView<TopUpRow> | undefined = undefined;

  protected override onCreated(): void {
    this.table = new TableView(this.nodes.list, {
      cellPrefab: buyitem,
      setItemFun: (nodes, pack) => this.drawPack(nodes, pack),
    });
    this.onTabs(
      { tab_jade: () => this.showShelf(shelves.jade), tab_voucher: () => this.showShelf(shelves.vouchers) },
      this.data === 1 ? 'tab_voucher' : 'tab_jade',
    );
    this.on('loggedIn', () => this.table?.reload(true));
  }

  private showShelf(shelf: typeof this.shelf): void {
    this.shelf = shelf;
    this.nodes.words.setString(emphasised(shelf.words));
    this.table?.setData(shelf.packs()).reload();
  }

  private drawPack(nodes: CellNodes<string>, pack: TopUpRow): void {
    const { title, picture, goodsType } = this.shelf;
    const isJade = goodsType === goodsTypes.jade;
    nodes.title.setString(title);
    nodes.picture.setSpriteFrame(`${picture}${pack.id}`);
    nodes.amount.setString(`x${pack.getNum}`);
    nodes.bonus.active = isJade;
    nodes.bonus.setString(`赠${g_DataMgr.buyData.firstPay[pack.id - 1] > 0 ? pack.getNumB : pack.getNumA}`);
    nodes.btn_buy.setString(pack.PriceShows);
    const withMoney = g_DataMgr.pinfo.skipPay ? '测试价，不扣款' : '付款后即时到账';
    nodes.terms.setString(isJade && !takesMoney() ? `${pack.price}代金券` : withMoney);
    this.onButtonEvent(nodes.btn_buy, () => this.buy(goodsType, pack.id));
  }

  private buy(goodsType: number, id: number): void {
    purchase(goodsType, id, ({ award }) => {
      Tool.showAward(award);
      if (this.isOpen) this.table?.reload(true);
    });
  }
}
