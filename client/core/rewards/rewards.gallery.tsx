/*
 * Sets up each reward window in a typical state, under a name, for the gallery. An entry is a
 * function built by `after`: it starts a player, opens one window and lets a chosen time pass, so
 * that the window is seen at that moment of its animation. The helpers above the table build
 * sample items and the openers that several entries share.
 */
import type { AwardPair } from '#rules/items';
import { type Gallery, show, startCore } from '#testing';
import { UIManager } from '../screens/UIManager.ts';
import { Tool } from '../Tool.ts';
import { showReward } from './showReward.ts';
import { UI_obtained } from './UI_obtained.tsx';

/**
 * There are 20 types here and `slice` stops at the end, so `pairs` can't give more than 20 items.
 * The entry with 40 therefore joins two lists.
 */
const types = [1, 2, 109, 7, 301201, 5, 9, 11, 12, 13, 20003, 26, 30, 501101, 52, 1002, 2000, 36, 109004, 49];
/**
 * The first item gets a very large count, which tries the width of the number. The others get 7
 * times their index, so the third gets 14.
 */
const pairs = (count: number) =>
  types.slice(0, count).map((type, i): AwardPair => [type, i ? i * 7 : 346_000_000]);
const entries = (items: AwardPair[]) => items.map(([propType, getNum]) => ({ propType, getNum }));

/**
 * Returns a function and starts nothing itself, so each entry gets a fresh player when it runs.
 */
const after = (seconds: number, open: () => void) => () => {
  const player = startCore();
  open();
  player.wait(seconds);
};

/**
 * The wait follows the popup's own 0.2 seconds per prize: 20 prizes are seen after 4 seconds.
 */
const reward = (count: number) => after(0.2 * count, () => Tool.showAward(pairs(count)));

/**
 * The chest starts to open at 1.05 seconds and the cards are dealt from 2.1. A wait of 1.1 thus
 * shows the chest, and one of 3 shows the cards.
 */
const cards = (seconds: number, generals: number[]) =>
  after(seconds, () => {
    const dealt = entries(generals.map((type) => [type, 1]));
    // The 4 picks the golden chest's skin only. How many places are laid out follows from the
    // number of entries.
    UIManager.showPrefab('prefab/hall/getBuyAward', (popup) => popup.initGetCard(dealt, 4));
  });

export const gallery: Gallery = {
  'reward-1': reward(1),
  'reward-5': reward(5),
  'reward-20': reward(20),
  'reward-40': after(8, () => Tool.showAward([...pairs(20), ...pairs(20)])),
  'reward-double': after(1, () => showReward({ entries: entries(pairs(3)), double() {} })),
  'reward-haul': after(
    0,
    () => UI_obtained.show({ haul: [12, 3, 1, 40, [[{ sID: 501101 }], [{ sID: 502601 }]]] }),
  ),
  'reward-preview': after(
    0,
    () =>
      UIManager.showPrefab(
        'prefab/hall/awardTip',
        (tip) => tip.initTips(show(<node x={300} />), { chapter: 287, gk: 30 }, entries(pairs(3))),
      ),
  ),
  'reward-purchase': after(
    1,
    () => UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initgetAward('超值基金')),
  ),
  'reward-purchase-item': after(
    0,
    () => UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initGetAward(entries([[7, 10]]))),
  ),
  'reward-purchase-skin': after(
    1,
    () => UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initGetSkin([109004])),
  ),
  'reward-purchase-mount': after(
    1,
    () => UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initGetHeroSkin([502601], true)),
  ),
  'reward-grid': after(
    0.5,
    () => UIManager.showPrefab('prefab/hall/getBuyAward', (popup) => popup.initAwardBy(entries(pairs(8)))),
  ),
  'reward-chest': cards(1.1, [101, 109, 120]),
  'reward-cards-3': cards(3, [101, 109, 120]),
  'reward-cards-5': cards(3, [101, 109, 120, 133, 163]),
  'reward-tier': after(
    1,
    () => UIManager.showPrefab('prefab/pk/openItem', (reveal) => reveal.initTier({ name: '统帅', beas: 6 })),
  ),
  'reward-weapon-star': after(
    1,
    () =>
      UIManager.showPrefab(
        'prefab/pk/openItem',
        (reveal) => reveal.initGod({ WeaponryId: 301204, JjLevel: 4 }),
      ),
  ),
};
