/** The pond's three windows from the activity kit. */
import { nextLocalMonday, packWindow, shopWindow, taskWindow } from '#shared/activity/index';
import { baits, FISH_COIN, fishpond } from './record.ts';

const events = [fishpond.change] as const;
const note = '每日零点刷新';

export const UI_fishTask = taskWindow({
  path: 'prefab/ui/fishpond/UIfishTask',
  title: '任务',
  poster: { colour: 'jade', general: 9, title: '渔家功课', words: '三天打鱼可以，\n两天晒网不行。' },
  purse: [FISH_COIN],
  note,
  // Given as a function, so the tasks are read when the window asks for them and not once when
  // this module loads.
  facts: () => fishpond.tasks(),
  events,
});

/**
 * The purse takes the whole `baits` list and so keeps its order, plainest first.
 */
export const UI_fishBuy = packWindow({
  path: 'prefab/ui/fishpond/UIfishBuy',
  title: '礼包',
  poster: { colour: 'red', general: 5, title: '太师饵铺', words: '舍不得好饵，\n就只能钓到咸鱼。' },
  purse: baits,
  height: 1230,
  note,
  facts: () => fishpond.packs(),
  events,
});

export const UI_fishShop = shopWindow({
  path: 'prefab/ui/fishpond/UIfishShop',
  title: '垂钓商店',
  poster: {
    colour: 'blue',
    general: 15,
    title: '以鱼换翼',
    words: '北冥有鱼，化而为鸟。\n翅膀就是这么来的。',
  },
  purse: [FISH_COIN],
  height: 1340,
  countdown: { until: nextLocalMonday, text: '刷新倒计时 {1}' },
  // The offers go with a countdown to the next local Monday, while the tasks and packs carry the
  // note of a daily refresh.
  facts: () => fishpond.offers(),
  events,
});
