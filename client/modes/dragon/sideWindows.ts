/** The dragon treasure's shop and ranking. */
import { heldOf } from '#kit';
import { refresh, request } from '#net/request';
import { itemType } from '#rules/items';
import { offersOf, rankRewardsOf, shopWindow, showReplyAward } from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { dragonBox, rankRewards, shop } from './record.ts';

/**
 * Each DragonTreasure answer replaces the record as a whole, so endTime and the bought counts are
 * read through functions, not copied when the module loads.
 */
export const UI_dragonShop = shopWindow({
  path: 'prefab/ui/dragonTreasure/UIdragonShop',
  title: '宝藏商店',
  poster: { colour: 'jade', general: 10, title: '子龙当铺', words: '龙刚睡着，挑货小声点。' },
  purse: [shop.currency],
  countdown: { until: () => dragonBox.record.endTime, text: '刷新倒计时:{1} ' },
  // A purchase raises the count in record.shop, and record.ts then emits dragonBox_change, the
  // event named below.
  facts: () =>
    offersOf(
      shop,
      dragonBox.record.shop,
      (id, num) => request('DragonExchange', { id, num }, showReplyAward),
    ),
  events: ['dragonBox_change'],
});

export const UI_dragonRank = rankWindow({
  path: 'prefab/ui/dragonTreasure/UIdragonRank',
  title: '夺宝排行',
  colour: 'jade',
  unit: '积分',
  note: '每7天结算一次，奖励通过邮件发放',
  fetch: (done) => refresh('DragonRank', {}, done),
  // Taken from the score item that the player holds, not from the ranking's answer.
  ownScore: () => heldOf(itemType.dragonScore),
  rewards: () => rankRewardsOf(rankRewards),
});
