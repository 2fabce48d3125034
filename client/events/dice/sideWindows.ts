/** The dice board's five windows from the activity kit. */
import { diceTasks } from '#rules/dice';
import { nextMidnight, packWindow, passWindow, shopWindow, taskWindow } from '#shared/activity/index';
import { FIXED_DIE, MEDAL, RANDOM_DIE, zillionaire } from './record.ts';

/**
 * The windows here share this list, so an update of the record reaches each of them.
 */
const events = [zillionaire.change] as const;
/**
 * Asks for the end at the time of use, because login and later pushes set the event's times after
 * this module has loaded.
 */
const windowEnd = () => zillionaire.endOfWindow();

export const UI_RegalGift = packWindow({
  path: 'prefab/ui/zillionaire/UIRegalGift',
  title: '骰子礼包',
  poster: { colour: 'amber', general: 52, title: '本初骰铺', words: '袁家做买卖，\n骰子论斤称。' },
  purse: [RANDOM_DIE],
  // Facts are passed as functions throughout, so that a window reads the record as it is when it
  // draws, not as it was at loading.
  facts: () => zillionaire.packs(),
  events,
});

/**
 * These tasks renew every day, so the clock runs to midnight and not to the end of the event.
 */
export const UI_DailyTask = taskWindow({
  path: 'prefab/ui/zillionaire/UIDailyTask',
  title: '每日任务',
  poster: { colour: 'blue', general: 8, title: '白手起家', words: '想当年卖草鞋，\n也是一天八件事。' },
  purse: [RANDOM_DIE],
  countdown: { until: nextMidnight, text: '刷新倒计时: {1}' },
  facts: () => zillionaire.tasks(diceTasks.daily),
  events,
});

/**
 * Laps are counted over the whole event, so this clock runs to its end.
 */
export const UI_LapRunner = taskWindow({
  path: 'prefab/ui/zillionaire/UILapRunner',
  title: '跑圈奖励',
  poster: { colour: 'jade', general: 10, title: '子龙跑圈', words: '路过起点就算一圈，\n这个我熟。' },
  purse: [FIXED_DIE],
  countdown: { until: windowEnd, text: '剩余时间: {1}' },
  facts: () => zillionaire.tasks(diceTasks.laps),
  events,
});

export const UI_CreditsExchange = shopWindow({
  path: 'prefab/ui/zillionaire/UICreditsExchange',
  title: '富豪商店',
  poster: { colour: 'rose', general: 61, title: '国太的嫁妆', words: '积分够了，\n老身跟你走一趟。' },
  purse: [MEDAL],
  note: '富豪积分在活动结束后清空，请及时兑换',
  facts: () => zillionaire.offers(),
  events,
});

export const UI_Plutocracy = passWindow({
  path: 'prefab/ui/zillionaire/UIPlutocracy',
  title: '富豪之路',
  poster: { colour: 'plum', general: 31, title: '富豪之路, 升级领好礼', words: '每日任务给富豪经验。' },
  countdown: { until: windowEnd, text: '倒计时：{1}', closes: true },
  // The pass's points are kept among the player's counters, which can change without the record;
  // hence the extra event below.
  facts: () => zillionaire.pass(),
  events: [...events, 'diceScore_change'],
});
