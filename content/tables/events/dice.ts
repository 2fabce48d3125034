/** The dice board. */
import { cellKinds, diceTasks, LAP_COUNTER } from '#rules/dice';
import { type AwardPair, generalType, itemType } from '#rules/items';
import { numbered } from '../rows.ts';
import {
  dailyGoals,
  drawPacks,
  type EventPassRow,
  goal,
  type KitRows,
  offerRows,
  taskRows,
} from './kitRows.ts';
import { bag, wing } from './prizes.ts';

/**
 * Lays out a board of 24 cells, a pass of 35 grades and the event's share of the kit's rows. Each
 * list in `road` becomes a row of `yjMonopoly`. The daily tasks pay the `passPoints` that the
 * grades of `yjBattle` ask for, so the tasks and `thresholds` have to change together. `kit.ts`
 * joins `diceRows` to the other features' rows, while `index.ts` hands on the board and the pass.
 */
const { coin, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: soulCoin, zbCoin: gearStone, skinCoin } =
  itemType;
const { zmCoin: recruitToken, relicCoin: meteorIron, wxStone: elementStone, adamaCoin: diamond, horseSoul } =
  itemType;
const { randomDice: randomDie, dice: fixedDie, yaojiMedal: medal, diceScore: passPoints } = itemType;
/** 吴国太, who is to be had nowhere else. */
const dowager = generalType(61);

export interface RoadRow {
  id: number;
  /** One of `cellKinds`. */
  latticeType: number;
  /** A reward cell's prize, or the nine of an event cell, whose weights add up to 10000. The start has none. */
  goodsGroup: AwardPair[];
  probability: number[];
}

/**
 * Both event cells share these weights, so a prize's place in its list decides its chance: in cell
 * 6 the 60,000 coins in front weigh 1815, the fixed die at the end 300.
 */
const weights = [1815, 1815, 1600, 1400, 1200, 900, 600, 370, 300];

/** The cells of the board from the start on: one prize each, or a list of events. */
const road: AwardPair[][] = [
  [],
  [[soulCoin, 400]],
  [[coin, 40_000]],
  [[wood, 6000]],
  [[medal, 8]],
  [
    [coin, 60_000],
    [soulCoin, 600],
    [gearStone, 250],
    [medal, 10],
    [jade, 100],
    [skinCoin, 40],
    [randomDie, 1],
    [medal, 50],
    [fixedDie, 1],
  ],
  [[gearStone, 150]],
  [[jade, 60]],
  [[stone, 3000]],
  [[skinCoin, 15]],
  [[meteorIron, 20]],
  [[medal, 10]],
  [[fixedDie, 1]],
  [[coin, 50_000]],
  [[elementStone, 20]],
  [[soulCoin, 500]],
  [[recruitToken, 1]],
  [
    [stone, 6000],
    [wood, 12_000],
    [meteorIron, 30],
    [medal, 12],
    [elementStone, 30],
    [horseSoul, 40],
    [recruitToken, 2],
    [jade, 300],
    [randomDie, 3],
  ],
  [[medal, 6]],
  [[gearStone, 200]],
  [[horseSoul, 20]],
  [[jade, 80]],
  [[diamond, 4]],
  [[medal, 2]],
];

/**
 * The list's length alone decides the kind. The empty start thus becomes a reward cell without a
 * prize, and a second prize on a reward cell would make it an event with nine weights for two
 * prizes.
 */
export const yjMonopoly = road.map((goodsGroup, index): RoadRow => ({
  id: index + 1,
  latticeType: goodsGroup.length > 1 ? cellKinds.event : cellKinds.reward,
  goodsGroup,
  probability: goodsGroup.length > 1 ? weights : [],
}));

const GRADES = 35;
/** The first and the last threshold for 3, 5 and 7 days. The last takes all eight tasks on every day. */
const thresholds = [[6, 240], [10, 400], [16, 560]];
const freeRewards: AwardPair[] = [
  [coin, 20_000],
  [medal, 5],
  [soulCoin, 400],
  [gearStone, 150],
  [randomDie, 2],
];

/**
 * Thresholds rise evenly and are rounded: for 3 days, grade 1 asks for 6 points, grade 2 for 13
 * (12.88), grade 18 for 123 and grade 35 for 240. The free rewards start over at grades 6, 11 and
 * so on, until the kite takes the last grade.
 */
export const yjBattle = numbered(GRADES, (grade): EventPassRow => ({
  grade,
  price: '12.8',
  yjExp: thresholds.map((
    [first, last],
  ) => [passPoints, Math.round(first + (last - first) * (grade - 1) / (GRADES - 1))]),
  generalAward: [grade === GRADES ? [wing.kite, 1] : freeRewards[(grade - 1) % freeRewards.length]],
  upAward: grade === GRADES
    ? [[dowager, 1], [fixedDie, 5]]
    : [[jade, 60], grade % 5 ? [randomDie, 3] : [fixedDie, 2]],
}));

/**
 * Picked by name, not spread, so a goal added to `dailyGoals` leaves the board at eight tasks of
 * 10 points, the 560 a week that the last threshold needs.
 */
const { login, market, arena, friendGifts, recruit, allianceBoss, goldExchange } = dailyGoals;
const daily = [
  login,
  market,
  arena,
  friendGifts,
  recruit,
  allianceBoss,
  goal('dieThrown', '使用{1}个骰子', 1),
  goldExchange,
];
/**
 * Rewards grow with the place in this list, not with the laps: 500 stands tenth and pays 10 fixed
 * dice, 300 medals and, as a multiple of 500, the general instead of tokens. An insertion shifts
 * the later ids and rewards.
 */
const laps = [1, 5, 10, 50, 100, 150, 200, 300, 400, 500, 600, 700, 800, 900, 1000];

export const diceRows: KitRows = {
  tasks: [
    ...taskRows(
      diceTasks.daily,
      24,
      daily.map((goal) => [goal, [[jade, 30], [randomDie, 1], [passPoints, 10]]]),
    ),
    ...taskRows(
      diceTasks.laps,
      LAP_COUNTER,
      laps.map((count, index) => [
        goal('lapWalked', '累计完成{1}圈大富翁', count),
        [
          [fixedDie, index + 1],
          [medal, 30 * (index + 1)],
          count % 500 ? [recruitToken, index + 1] : [dowager, 1],
        ],
      ]),
    ),
  ],
  packs: drawPacks(3, 15, '骰子礼包', randomDie, [
    [68, 10, 5],
    [128, 10, 10],
    [328, 20, 28],
    [648, 20, 60],
    [998, 50, 100],
    [1998, 99, 230],
  ]),
  offers: offerRows(1, 1, [
    ['吴国太', [dowager, 1], 1200, 2],
    ['应龙之翼', [wing.dragon, 1], 1500, 1],
    ['混天绫', [wing.silk, 1], 600, 1],
    ['神话武将卡', [bag.mythicCard, 1], 360, 2],
    ['金丝蝉翼', [wing.cicada, 1], 120, 5],
    ['竹骨纸鸢', [wing.kite, 1], 40, 10],
    ['天地灵石', [elementStone, 80], 20, 20],
    ['皮肤币', [skinCoin, 100], 20, 20],
    ['招募令', [recruitToken, 1], 15, 20],
    ['紫金陨铁', [meteorIron, 40], 10, 20],
    ['坐骑精魄', [horseSoul, 40], 10, 20],
    ['金币', [coin, 20_000], 1, 99],
  ]),
};
