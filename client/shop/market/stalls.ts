/** The four pages of the market: what each shows, in which currency, and how it is fetched, bought and refreshed. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_prefabPath, g_skinAtlas } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { heldOf, nameOfItem } from '#kit';
import { request } from '#net/request';
import { type AwardPair, generalOfType, isLordSkinAward, itemType } from '#rules/items';
import { priceAt } from '#rules/market';
import { featureServices } from '#shared/featureServices';
import { keepsCard } from '#shared/generals/boughtCards';
import { heishi } from './record.ts';
import type { Good } from './Goods.tsx';

export interface Stall {
  tab: 'btn_mrjx' | 'btn_wjdu' | 'btn_skindh' | 'btn_shenbing';
  label: string;
  /** What the keeper says. He is one chicken in four disguises, and denies it. */
  words: string;
  currency: number;
  /** Leads to more of the currency. */
  getMore(): void;
  /**
   * Built anew at each draw from the records of that moment.
   */
  goods(): Good[];
  /** Only for a page whose goods the server draws. */
  drawn?: {
    fetch: 'GetCurShopData' | 'GetCurHsShopData' | 'GetCurSbShopData';
    refresh: 'UpdateShopData' | 'UpdateHsShopData' | 'UpdateSbShopData';
    refreshLabel: string;
    /**
     * Must read the records at each call: the screen calls it again after a refresh to see whether
     * `left` has dropped.
     */
    refreshes(): [left: number, most: number];
  };
}

const JADE_PAGE = 20001;
const { yxCoin: jade, jjCoin: souls, adamaCoin: diamonds } = itemType;

/**
 * Makes the handler of a good's button. The position counts from 0 and the server's id from 1, so
 * the third row, position 2, is bought as id 3. The sold mark is not set here: the reply's handler
 * in `record.ts` writes it and has the page redrawn.
 */
const buyAt =
  (call: 'BuyShopData' | 'BuyHsShopData' | 'BuySbShopData', position: number, [type, amount]: AwardPair) =>
  () => {
    // Exactly the price is enough, and the day's gift passes with its amount of 0.
    if (heldOf(type) < amount) return vv.configMgr.addTips(`${nameOfItem(type)}不够`);
    request(call, { id: position + 1 }, (_reply, { gain }) => Tool.showAward(gain));
  };

/**
 * Skins are bought by the id of their row, not by position, and are shown on a splash screen
 * instead of as an award.
 */
function buySkin(id: number, price: AwardPair): void {
  if (!Tool.isEnough(price, true)) return;
  request(
    'BuyGeneralSkin',
    { id },
    ({ award: { SkinList = [] } }) =>
      UIManager.showPrefab(g_prefabPath.getBuy, (splash) => splash.initGetSkin(SkinList)),
  );
}

const specials = (): Good[] =>
  g_DataMgr.signData.jxGoodList.map(({ propType, getNum, intro, price }, position) => ({
    name: intro,
    item: [propType, getNum],
    flag: isLordSkinAward(propType) ? '碎片' : undefined,
    price: position === 0 ? undefined : [jade, price],
    sold: g_DataMgr.signData.jxBuyStata[position] === 1,
    buy: buyAt('BuyShopData', position, [jade, position === 0 ? 0 : price]),
  }));

/**
 * A row whose general the tables do not know is left out, but the positions still count it. If the
 * second row is dropped, the third keeps position 2, and with it its price, its state and the id
 * 3.
 */
const generals = (): Good[] =>
  g_DataMgr.signData.hsGoodList.flatMap((good, position) => {
    const id = generalOfType(good.propType);
    if (!(id in G.gc.hero)) return [];
    const price: AwardPair = [souls, priceAt(good, position)];
    const buy = buyAt('BuyHsShopData', position, price);
    return {
      name: good.intro,
      card: {
        quality: g_DataMgr.generalRecord(id)?.pzLevel || G.gc.hero[id].quality,
        picture: `${g_skinAtlas.head}/head_${id}`,
      },
      flag: ['8折', '9折'][position],
      price,
      sold: g_DataMgr.signData.hsBuyStata[position] === 1,
      buy: () => keepsCard(good.propType) && buy(),
    };
  });

/**
 * The state is read by position, but `record.ts` clears it at the id less one, so the ids must run
 * from 1 in the order of the rows. A missing state does not count as sold, since `undefined < 1`
 * is false.
 */
const skins = (): Good[] =>
  vv.gameMgr.heishiSkin.map(({ id, propType, intro, price }, position) => ({
    name: intro,
    card: { quality: vv.gameMgr.skin[propType].sopt + 1, picture: `${g_skinAtlas.head}/wjskin_${propType}` },
    price,
    sold: g_DataMgr.signData.skinBuyStata[position] < 1,
    staysPressable: true,
    buy: () => buySkin(id, price),
  }));

/**
 * Here the state is the number of purchases left, which each purchase lowers by one: a weapon with
 * 2 left is sold out after the second.
 */
const weapons = (): Good[] =>
  heishi.sbBuyStata.flatMap(({ key, value }, position) => {
    if (!(key in G.gc.exchanges)) return [];
    const { propType, price } = G.gc.exchanges[key];
    const { name, quality } = G.gc.weaponry[propType];
    return {
      name,
      card: { quality: quality - 1, picture: `${g_skinAtlas.wjequip}/godEquip_${key}` },
      price,
      sold: value <= 0,
      buy: buyAt('BuySbShopData', position, price),
    };
  });

/**
 * The order matters: the screen's data is an index into this list, the keeper's picture is
 * numbered by it, and the first page is the default.
 */
export const stalls: Stall[] = [
  {
    tab: 'btn_mrjx',
    label: '每日精选',
    words: '嘘，别问货是哪来的。\n头一件，白送。',
    currency: jade,
    getMore: () => Tool.jumpTo(JADE_PAGE),
    goods: specials,
    drawn: {
      fetch: 'GetCurShopData',
      refresh: 'UpdateShopData',
      refreshLabel: '商店刷新',
      refreshes: () => [g_DataMgr.signData.shopUpdateNum, g_DataMgr.signData.maxmrjxUpdateNum],
    },
  },
  {
    tab: 'btn_wjdu',
    label: '武将兑换',
    words: '刚才那只鸡？不认识。\n你看，我有胡子。',
    currency: souls,
    getMore: () => UIManager.showPrefab(g_prefabPath.TCyjfj),
    goods: generals,
    drawn: {
      fetch: 'GetCurHsShopData',
      refresh: 'UpdateHsShopData',
      refreshLabel: '黑市刷新',
      refreshes: () => [g_DataMgr.signData.hsUpdateNum, g_DataMgr.signData.maxhsUpdateNum],
    },
  },
  {
    tab: 'btn_skindh',
    label: '皮肤兑换',
    words: '老身是他们的二姨。\n衣裳都是亲手织的。',
    currency: jade,
    getMore: () => Tool.jumpTo(JADE_PAGE),
    goods: skins,
  },
  {
    tab: 'btn_shenbing',
    label: '神兵兑换',
    words: '长得像纯属巧合。\n神兵都是路上捡的。',
    currency: diamonds,
    // Does nothing as long as no feature has provided the exchange.
    getMore: () => featureServices.openShardExchange?.(),
    goods: weapons,
    drawn: {
      fetch: 'GetCurSbShopData',
      refresh: 'UpdateSbShopData',
      refreshLabel: '视频刷新',
      refreshes: () => [heishi.sbUpdateNum, heishi.maxUpdateNum],
    },
  },
];
