/** The pavilion's three windows from the activity kit. */
import { packWindow, shopWindow, taskWindow } from '#shared/activity/index';
import { KEY, pavilion, TOKEN } from './record.ts';

/**
 * One list for the three windows, so a change of the pavilion's record reaches each of them.
 */
const events = [pavilion.change] as const;

export const UI_UIhiddenTask = taskWindow({
  path: 'prefab/ui/hiddenArtifact/UIhiddenTask',
  title: '藏宝任务',
  poster: { colour: 'blue', general: 24, title: '翻箱倒柜', words: '抽屉是空的？\n其中必有埋伏。' },
  purse: [KEY],
  countdown: { until: () => pavilion.endOfWindow(), text: '剩余时间: {1}' },
  // A function and not a value, so the tasks are read from the record when the window asks and not
  // when this module loads.
  facts: () => pavilion.tasks(),
  events,
});

export const UI_hiddenBuy = packWindow({
  path: 'prefab/ui/hiddenArtifact/UIhiddenBuy',
  title: '藏宝礼包',
  poster: { colour: 'amber', general: 38, title: '凤雏配钥匙', words: '钥匙管够，\n锁自己找。' },
  purse: [KEY],
  facts: () => pavilion.packs(),
  events,
});

/**
 * The shop's purse shows tokens, where the other two show keys: opening a cell turns one into the
 * other, as the note says.
 */
export const UI_hiddenShop = shopWindow({
  path: 'prefab/ui/hiddenArtifact/UIhiddenShop',
  title: '藏宝商店',
  poster: { colour: 'jade', general: 59, title: '凭令取宝', words: '慢慢挑，\n我就站在你身后。' },
  purse: [TOKEN],
  note: '每消耗1个玄黄密钥，获得1个藏宝令',
  facts: () => pavilion.offers(),
  events,
});
