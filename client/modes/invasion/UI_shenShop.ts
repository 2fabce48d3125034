import { vv } from '#core/vv';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { nextLocalMonday, type OfferFacts, shopWindow, showReplyAward } from '#shared/activity/index';
import { keepsCard } from '#shared/generals/boughtCards';
import { invasion } from './record.ts';

const leftOf = (id: number) => invasion.worldBossShopData[id - 1] ?? 0;

/** Where the world boss's essence is spent. */
export const UI_shenShop = shopWindow({
  path: 'prefab/ui/hallUI/UIshenShop',
  title: '精华商店',
  poster: { colour: 'plum', general: 56, title: '左慈丹房', words: '浓缩的，都是鸡精。' },
  purse: [itemType.animalEssenceCoin],
  countdown: { until: nextLocalMonday, text: '刷新倒计时 {1}' },
  facts: () =>
    vv.gameMgr.BOSSreward.shenShop.map(({ id, propType, getNum, intro, price, quota }): OfferFacts => ({
      item: [propType, getNum],
      price: [itemType.animalEssenceCoin, price],
      name: intro,
      limit: quota,
      bought: quota - leftOf(id),
      note: `限购(${leftOf(id)}/${quota})`,
      soldOutWords: '已售完',
      single: true,
      buy: () => keepsCard(propType) && request('BuyWithEssence', { id }, showReplyAward),
    })),
  events: ['essenceShop_change'],
});
