/** The dig's two windows from the activity kit. */
import { nextLocalMonday, nextMidnight, packWindow, shopWindow } from '#shared/activity/index';
import { OLD_COIN, pickaxes, relic } from './record.ts';

/**
 * Both windows follow the dig's own change event, so a new record reaches them while they are
 * open.
 */
const events = [relic.change] as const;

export const UI_relicLb = packWindow({
  path: 'prefab/ui/relic/UIrelicLb',
  title: '遗迹礼包',
  poster: {
    colour: 'amber',
    general: 20,
    title: '好镐专卖',
    words: '挖掘技术哪家强？\n先看镐头亮不亮。',
  },
  purse: pickaxes,
  height: 1200,
  countdown: { until: nextMidnight, text: '{1} 后礼包重置' },
  // The list is asked for through a function, so it reflects the record at the time of the call,
  // not at loading.
  facts: () => relic.packs(),
  events,
});

export const UI_relicShop = shopWindow({
  path: 'prefab/ui/relic/UIrelicShop',
  title: '遗迹宝库',
  poster: { colour: 'plum', general: 23, title: '摸金宝库', words: '只收古币，\n不问来路。' },
  purse: [OLD_COIN],
  height: 1340,
  countdown: { until: nextLocalMonday, text: '刷新倒计时 {1}' },
  // Offers are read afresh in the same way, while the countdown runs to Monday, not to midnight as
  // for the packs.
  facts: () => relic.offers(),
  events,
});
