/** The secret area's four windows from the activity kit. */
import { packWindow, passWindow, shopWindow, taskWindow } from '#shared/activity/index';
import { secretArea, WISH_COIN, WISH_STONE } from './record.ts';

const events = [secretArea.change] as const;
/**
 * The end is worked out when a window asks for it, so it comes from the record of that moment and
 * not from the empty one present at load.
 */
const until = () => secretArea.endOfWindow();

export const UI_secretAreaTask = taskWindow({
  path: 'prefab/ui/secretArea/UIsecretAreaTask',
  title: '秘境任务',
  poster: { colour: 'jade', general: 46, title: '心诚则灵', words: '光许愿不干活，\n神仙也只会说“好好”。' },
  purse: [WISH_STONE],
  note: '每日零点刷新',
  facts: () => secretArea.tasks(),
  events,
});

export const UI_secretAreaLb = packWindow({
  path: 'prefab/ui/secretArea/UIsecretAreaLb',
  title: '许愿礼包',
  poster: { colour: 'rose', general: 4, title: '洛水捡石', words: '河边捡的，颗颗都灵。' },
  purse: [WISH_STONE],
  height: 1230,
  countdown: { until, text: '{1} 后礼包重置' },
  facts: () => secretArea.packs(),
  events,
});

/**
 * The shop takes wish coins, so its purse shows those; the other three windows show wish stones.
 */
export const UI_secretAreaShop = shopWindow({
  path: 'prefab/ui/secretArea/UIsecretAreaShop',
  title: '许愿商店',
  poster: { colour: 'plum', general: 58, title: '此间乐', words: '住进秘境，就不想家了。' },
  purse: [WISH_COIN],
  countdown: { until, text: '刷新倒计时:{1}' },
  facts: () => secretArea.offers(),
  events,
});

/**
 * Wish experience is a counter outside the record, so this window listens for its change as well;
 * with the record's event alone, an open window could miss newly earned experience. It is also the
 * one window here that sets `closes`, where the packs and the shop announce a reset.
 */
export const UI_sAaward = passWindow({
  path: 'prefab/ui/secretArea/UIsAaward',
  title: '秘境战令',
  poster: { colour: 'blue', general: 56, title: '步步登仙', words: '做任务，攒许愿经验。' },
  purse: [WISH_STONE],
  countdown: { until, text: '倒计时：{1}', closes: true },
  facts: () => secretArea.pass(),
  events: [...events, 'wishExp_change'],
});
