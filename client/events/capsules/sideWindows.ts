/** The capsule machine's three windows from the activity kit. */
import { refresh } from '#net/request';
import { packWindow, taskWindow } from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { LUCKY_COIN, twistEgg } from './record.ts';

/**
 * Shared by the pack and task windows, which show facts from the record and follow its changes.
 */
const events = [twistEgg.change] as const;

export const UI_twistEggBuy = packWindow({
  path: 'prefab/ui/twistEgg/UItwistEggBuy',
  title: '扭蛋礼包',
  poster: { colour: 'rose', general: 26, title: '军师的新发明', words: '吞一枚，下一蛋。\n此鸡只吃幸运币。' },
  purse: [LUCKY_COIN],
  // A function, so the packs are worked out when the window asks and not once when the module
  // loads.
  facts: () => twistEgg.packs(),
  events,
});

export const UI_twistEggTask = taskWindow({
  path: 'prefab/ui/twistEgg/UItwistEggTask',
  title: '达标任务',
  poster: { colour: 'blue', general: 63, title: '陷阵之志', words: '扭够五百次，\n末将自己走出来。' },
  purse: [LUCKY_COIN],
  countdown: { until: () => twistEgg.endOfWindow(), text: '剩余时间: {1}' },
  facts: () => twistEgg.tasks(),
  events,
});

export const UI_twistEggRank = rankWindow({
  path: 'prefab/ui/twistEgg/UItwistEggRank',
  title: '积分榜',
  colour: 'jade',
  unit: '积分',
  note: '每次扭蛋都有积分，奖励在活动结束后通过邮件发放',
  // The ranking has a request of its own, while the player's score comes from the event's record:
  // the number of turns counts as points.
  fetch: (done) => refresh('CapsuleRank', {}, done),
  ownScore: () => twistEgg.record.drawTimes,
  rewards: () => twistEgg.rankRewards(),
});
