/** The manor's relic dig, the main source of the five elements' stones. */
import { TILES_A_FLOOR } from '#rules/dig';
import { type AwardPair, itemType } from '#rules/items';
import { numbered } from '../rows.ts';
import type { TaskRow } from '../shop/tasks.ts';
import { goal, type KitRows, offerRows, packRows, taskRows } from './kitRows.ts';

const { oldCoin, wxStone: elementStone, exploreFor: compass, yxCoin: jade, zmCoin: recruitToken } = itemType;
const { tiePickaxe: iron, yinPickaxe: silver, jinPickaxe: gold } = itemType;
const { relicCoin: meteorIron, skinCoin, adamaCoin: diamond, horseSoul, zbCoin: gearStone } = itemType;

/** `durable` is its strokes, `give` come free each day, and each stroke earns `exp` towards the relic's level. */
// dprint-ignore
export const relicPickaxe = [
  { id: iron, name: '铁镐头', quality: 1, durable: 10, damage: 10, give: 3, exp: 1, action: 'ironPickaxeUsed' },
  { id: silver, name: '银镐头', quality: 2, durable: 20, damage: 30, give: 0, exp: 2, action: 'silverPickaxeUsed' },
  { id: gold, name: '金镐头', quality: 3, durable: 30, damage: 100, give: 0, exp: 4, action: 'goldPickaxeUsed' },
] as const;

/** A box holds its `reward`, and one of `boxFinds` times its `worth`. */
const box = <Action>(quality: number, name: string, hp: number, worth: number, action: Action) => ({
  id: itemType.muBox + quality - 1,
  name,
  quality,
  hp,
  worth,
  action,
  reward: [[oldCoin, 20 * worth], [elementStone, 5 * worth]] as AwardPair[],
});

export const relicBox = [
  box(1, '木宝箱', 30, 1, 'woodBoxOpened' as const),
  box(2, '铁宝箱', 60, 2, 'ironBoxOpened' as const),
  box(3, '铜宝箱', 120, 5, 'bronzeBoxOpened' as const),
  box(4, '银宝箱', 240, 10, 'silverBoxOpened' as const),
  box(5, '金宝箱', 360, 20, 'goldBoxOpened' as const),
];

export const boxFinds: { weight: number; prize: AwardPair }[] = [
  { weight: 30, prize: [gearStone, 20] },
  { weight: 30, prize: [meteorIron, 3] },
  { weight: 20, prize: [horseSoul, 3] },
  { weight: 15, prize: [jade, 5] },
  { weight: 5, prize: [skinCoin, 1] },
];

/** What lies under a tile without a box. Half of them hide nothing. */
export const groundFinds: { weight: number; reward: AwardPair[] }[] = [
  { weight: 50, reward: [] },
  { weight: 32, reward: [[oldCoin, 5]] },
  { weight: 8, reward: [[oldCoin, 20]] },
  { weight: 8, reward: [[elementStone, 3]] },
  { weight: 2, reward: [[compass, 1]] },
];

/** The compasses that a player gets as the dig opens; the tutorial uses one. */
export const firstCompasses = 3;

const LEVELS = 50;
const BOXES_A_FLOOR = 10;
/** How many of a thousand boxes have each quality, at the first level and at the last. */
const firstOdds = [913, 80, 4, 2, 1];
const lastOdds = [100, 150, 300, 250, 200];

/** `exp` leads to the next level. `showProbability` is the percentage of tiles that hide each kind of box. */
export const relicLev = numbered(LEVELS, (level) => {
  const share = (level - 1) / (LEVELS - 1);
  const probability = firstOdds.map((first, index) => first + (lastOdds[index] - first) * share);
  return {
    level,
    exp: 80 + 20 * level,
    boxNum: BOXES_A_FLOOR,
    probability,
    showProbability: probability.map((odds) => Math.round(10 * odds * BOXES_A_FLOOR / TILES_A_FLOOR) / 100),
  };
});

/**
 * The pickaxes that these tasks pay, and the shop's, let a player who pays nothing dig 20 floors a week, also as the
 * boxes get tougher.
 */
// dprint-ignore
const dailyTasks: [action: string, Content: string, jdNum: number, unlockLev: number, Reward: AwardPair[]][] = [
  ['woodBoxOpened', '打开1个木宝箱', 1, 1, [[oldCoin, 50]]],
  ['ironBoxOpened', '打开1个铁宝箱', 1, 1, [[oldCoin, 60]]],
  ['bronzeBoxOpened', '打开1个铜宝箱', 1, 5, [[silver, 1]]],
  ['silverBoxOpened', '打开1个银宝箱', 1, 10, [[silver, 1]]],
  ['goldBoxOpened', '打开1个金宝箱', 1, 15, [[gold, 1]]],
  ['relicBoxOpened', '打开3个宝箱', 3, 1, [[iron, 2]]],
  ['relicBoxOpened', '打开10个宝箱', 10, 1, [[gold, 1], [compass, 1]]],
  ['ironPickaxeUsed', '消耗5个铁镐头', 5, 1, [[silver, 1]]],
  ['silverPickaxeUsed', '消耗1个银镐头', 1, 1, [[silver, 1]]],
  ['goldPickaxeUsed', '消耗1个金镐头', 1, 1, [[oldCoin, 100]]],
  ['relicFloorLeft', '遗迹前进1层', 1, 1, [[elementStone, 20], [compass, 1]]],
];

export const relicTask = dailyTasks.map(([action, Content, jdNum, unlockLev, Reward], index) => {
  const task: TaskRow = { id: index + 1, name: '遗迹任务', jdNum, Content };
  return { ...task, action, unlockLev, Reward };
});

export const relic = { relicLev, relicPickaxe, relicBox, relicTask };

export const digRows: KitRows = {
  tasks: taskRows(
    9,
    81,
    [1, 2, 3, 4, 5].map((step) => [
      goal('relicFloorLeft', '遗迹每周前进{1}层', 20 * step),
      [[oldCoin, 500 * step], [elementStone, 200 * step]],
    ]),
  ),
  packs: packRows(8, 48, '镐头礼包', [
    [128, 2, [[jade, 1280], [iron, 10], [compass, 2]]],
    [328, 2, [[jade, 3280], [silver, 8], [compass, 6]]],
    [648, 2, [[jade, 6480], [gold, 6], [compass, 12]]],
    [1998, 2, [[jade, 19980], [gold, 20], [compass, 37]]],
    [2998, 2, [[jade, 29980], [gold, 32], [compass, 56]]],
  ]),
  // The limits take what a player who pays nothing earns in a week at the highest levels, about 40,000 coins.
  offers: offerRows(5, 41, [
    ['天地灵石', [elementStone, 50], 100, 120],
    ['金镐头', [gold, 1], 300, 10],
    ['金刚石', [diamond, 30], 300, 20],
    ['银镐头', [silver, 1], 150, 10],
    ['探宝器', [compass, 1], 30, 20],
    ['紫金陨铁', [meteorIron, 40], 80, 60],
    ['坐骑精魄', [horseSoul, 40], 80, 60],
    ['皮肤币', [skinCoin, 80], 200, 20],
    ['招募令', [recruitToken, 1], 150, 30],
  ]),
};
