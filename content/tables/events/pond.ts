/** The manor's fish pond, a steady source of the lord's wings. */
import { type AwardPair, itemType } from '#rules/items';
import { wingCodex } from '../lord/wings.ts';
import { numbered } from '../rows.ts';
import { currentBottle } from './bottles.ts';
import { catches } from './catches.ts';
import { goal, type KitRows, offerRows, packRows, taskRows } from './kitRows.ts';
import { wing } from './prizes.ts';

/**
 * `baits`, `taskRows` and `packRows` must agree on these item types: a bait that is renamed or
 * dropped here touches the catch weights' order, the daily tasks and the packs alike.
 */
const { fishCoin, noviceBait, normalBait, topBait, yxCoin: jade, zmCoin: recruitToken } = itemType;

export interface FishRow {
  /**
   * Counts from 1 in the order of `catches`, so inserting a fish anywhere but at the end shifts
   * the ids and item types of those after it.
   */
  id: number;
  /** The fish's class, 2 to 5. */
  type: number;
  /** The fish's item type. */
  fishId: number;
  name: string;
  gatherPoint: number;
}

/** The points of each class's first fish; its last gives ten more. */
const firstPoints = [10, 30, 60, 100];

/**
 * The codex is derived wholly from the order of `catches`: the list is cut into four equal runs,
 * one for each entry of `firstPoints`, and the position within a run sets the points. In the
 * second run they climb from 30 to 40.
 */
export const fishCodex = catches.map(([name], index): FishRow => {
  // The number of fish in a class. `catches` has to divide evenly by four and hold at least two
  // fish a class, since the points below divide by `inClass - 1`.
  const inClass = catches.length / firstPoints.length;
  const rank = Math.floor(index / inClass);
  return {
    id: index + 1,
    type: rank + 2,
    fishId: 4001 + index,
    name,
    gatherPoint: firstPoints[rank] + Math.round(10 * (index % inClass) / (inClass - 1)),
  };
});

/** `give` come free each day; `riddle` is what a bottle that it caught pays for the right answer. */
export const baits = [
  { id: noviceBait, give: 10, riddle: 30, action: 'noviceBaitUsed' },
  { id: normalBait, give: 0, riddle: 60, action: 'normalBaitUsed' },
  { id: topBait, give: 0, riddle: 150, action: 'topBaitUsed' },
] as const;

/** What a wrong answer pays. */
export const consolation: AwardPair[] = [[fishCoin, 10]];

/**
 * Each fish of the class as a prize of one. It reads `fishCodex` while `bites` is being built, so
 * both must stand above that table. A class without fish gives an empty list, not an error.
 */
const fishOf = (type: number) =>
  fishCodex.filter((fish) => fish.type === type).map(({ fishId }): AwardPair => [fishId, 1]);
/**
 * The same for wings, but by the quality in the lord's codex, so a wing added there with quality 2
 * to 5 also becomes a catch here.
 */
const wingsOf = (quality: number) =>
  wingCodex.filter((row) => row.quality === quality).map(({ id }): AwardPair => [id, 1]);

/** What bites: one of `prizes`, a drift bottle, or nothing. The weights, one for each bait, add up to 1,000. */
export const bites: { weights: number[]; prizes?: AwardPair[]; isBottle?: true }[] = [
  { weights: [100, 50, 0] },
  { weights: [150, 150, 150], isBottle: true },
  { weights: [500, 250, 0], prizes: fishOf(2) },
  { weights: [120, 320, 250], prizes: fishOf(3) },
  { weights: [20, 100, 330], prizes: fishOf(4) },
  { weights: [2, 20, 150], prizes: fishOf(5) },
  { weights: [90, 70, 50], prizes: [[fishCoin, 30], [itemType.wxStone, 20]] },
  { weights: [15, 22, 0], prizes: wingsOf(2) },
  { weights: [3, 15, 45], prizes: wingsOf(3) },
  { weights: [0, 3, 20], prizes: wingsOf(4) },
  { weights: [0, 0, 5], prizes: wingsOf(5) },
];

/**
 * Each step asks for 100 points more, and every fifth pays five recruit tokens instead of one. Row
 * 4 stands at 400 points for 1 token and 140 fish coins, row 5 at 500 points for 5 tokens and 150
 * fish coins.
 */
export const codexRewards = numbered(40, (id) => ({
  id,
  integral: 100 * id,
  achieve: [[recruitToken, id % 5 ? 1 : 5], [fishCoin, 100 + 10 * id]] as AwardPair[],
}));

export const angling = { fishCodex, currentBottle, codexRewards };

/**
 * The goals `normalBaitUsed` and `topBaitUsed` repeat the `action` names in `baits`, so the two
 * spellings have to change together.
 */
export const pondRows: KitRows = {
  tasks: taskRows(11, 96, [
    [goal('lineCast', '每日进行{1}次垂钓', 1), [[fishCoin, 20], [normalBait, 2]]],
    [goal('normalBaitUsed', '每日使用{1}个{2}', 5, normalBait), [[fishCoin, 30], [topBait, 1]]],
    [goal('topBaitUsed', '每日使用{1}个{2}', 5, topBait), [[fishCoin, 150], [jade, 50]]],
    [goal('lineCast', '每日进行{1}次垂钓', 10), [[fishCoin, 30], [normalBait, 3]]],
    [goal('bottleCaught', '每日获得{1}次漂流瓶', 10), [[fishCoin, 100], [topBait, 2]]],
    [goal('fishCollected', '每日激活{1}次图鉴', 5), [[fishCoin, 30], [noviceBait, 3]]],
    [goal('fishExchange', '每日进行{1}次兑换', 2), [[fishCoin, 20], [jade, 20]]],
  ]),
  packs: packRows(9, 53, '鱼饵礼包', [
    [128, 2, [[jade, 1280], [normalBait, 10]]],
    [328, 2, [[jade, 3280], [normalBait, 15], [topBait, 4]]],
    [648, 2, [[jade, 6480], [normalBait, 20], [topBait, 12]]],
    [1998, 2, [[jade, 19980], [topBait, 60]]],
    [2998, 2, [[jade, 29980], [topBait, 100]]],
  ]),
  offers: offerRows(6, 50, [
    ['纯白羽翼', [wing.white, 1], 300, 1],
    ['金丝蝉翼', [wing.cicada, 1], 1500, 1],
    ['天地灵石', [itemType.wxStone, 25], 50, 30],
    ['混天绫', [wing.silk, 1], 6000, 1],
    ['五色神翼', [wing.fiveColours, 1], 20_000, 1],
    ['高级鱼饵', [topBait, 1], 200, 5],
    ['洗练石', [itemType.tokenStone, 5], 100, 10],
    ['招募令', [recruitToken, 1], 150, 10],
  ]),
};
