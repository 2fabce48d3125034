/** The egg smash's four windows from the activity kit. */
import { refresh } from '#net/request';
import { nextMidnight, packWindow, shopWindow, taskWindow } from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { GOLD_STAR, HAMMER, smasheggs } from './record.ts';

const events = [smasheggs.change] as const;

export const UI_eggTask = taskWindow({
  path: 'prefab/ui/Smasheggs/UIeggTask',
  title: '每日任务',
  poster: { colour: 'jade', general: 20, title: '干活换锤', words: '一件差事一把锤，\n俺这两把不外借。' },
  purse: [HAMMER],
  countdown: { until: nextMidnight, text: '刷新倒计时: {1}' },
  facts: () => smasheggs.tasks(),
  events,
});

export const UII_smasheggsBuy = packWindow({
  path: 'prefab/ui/Smasheggs/UIIsmasheggsBuy',
  title: '金锤礼包',
  poster: { colour: 'red', general: 5, title: '太师铁铺', words: '大锤八十，小锤四十，\n金锤论捆卖。' },
  purse: [HAMMER],
  facts: () => smasheggs.packs(),
  events,
});

export const UI_eggShop = shopWindow({
  path: 'prefab/ui/Smasheggs/UIeggShop',
  title: '金蛋商城',
  poster: { colour: 'blue', general: 62, title: '金星换宝', words: '金星攒够了，\n连掌柜也能换走。' },
  purse: [GOLD_STAR],
  note: '妖鸡金星在活动结束后清空，请及时兑换',
  facts: () => smasheggs.offers(),
  events,
});

export const UI_smasheggsRank = rankWindow({
  path: 'prefab/ui/Smasheggs/UIsmasheggsRank',
  title: '砸蛋高手',
  colour: 'plum',
  unit: '积分',
  note: '排行榜奖励在活动结束后通过邮件发放',
  fetch: (done) => refresh('EggRank', {}, done),
  ownScore: () => smasheggs.record.drawTimes,
  rewards: () => smasheggs.rankRewards(),
});
