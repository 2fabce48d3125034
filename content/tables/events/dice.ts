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

const weights = [1815, 1815, 1600, 1400, 1200, 900, 600, 370, 300];

/** From the start on: one prize, or a list of events. */
const road: AwardPair[][] = [
  [],
  [[coin, 5000]],
  [[soulCoin, 200]],
  [[wood, 100]],
  [[medal, 8]],
  [
    [coin, 8000],
    [soulCoin, 300],
    [gearStone, 80],
    [medal, 10],
    [jade, 50],
    [skinCoin, 20],
    [randomDie, 1],
    [medal, 50],
    [fixedDie, 1],
  ],
  [[gearStone, 50]],
  [[jade, 20]],
  [[stone, 100]],
  [[skinCoin, 10]],
  [[meteorIron, 10]],
  [[medal, 10]],
  [[fixedDie, 1]],
  [[coin, 8000]],
  [[elementStone, 5]],
  [[soulCoin, 300]],
  [[recruitToken, 1]],
  [
    [stone, 200],
    [wood, 200],
    [meteorIron, 15],
    [medal, 12],
    [elementStone, 10],
    [horseSoul, 20],
    [recruitToken, 2],
    [jade, 200],
    [randomDie, 3],
  ],
  [[medal, 6]],
  [[gearStone, 80]],
  [[horseSoul, 10]],
  [[jade, 30]],
  [[diamond, 2]],
  [[medal, 2]],
];

export const yjMonopoly = road.map((goodsGroup, index): RoadRow => ({
  id: index + 1,
  latticeType: goodsGroup.length > 1 ? cellKinds.event : cellKinds.reward,
  goodsGroup,
  probability: goodsGroup.length > 1 ? weights : [],
}));

const GRADES = 35;
/** The first and the last threshold for 3, 5 and 7 days. The last takes all eight tasks on every day. */
const thresholds = [[6, 240], [10, 400], [16, 560]];
const freeRewards: AwardPair[] = [[coin, 5000], [medal, 5], [soulCoin, 200], [gearStone, 50], [randomDie, 2]];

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
    [328, 20, 25],
    [648, 20, 50],
    [1298, 50, 100],
    [2998, 99, 230],
  ]),
  offers: offerRows(1, 1, [
    ['吴国太', [dowager, 1], 1200, 2],
    ['应龙之翼', [wing.dragon, 1], 1500, 1],
    ['混天绫', [wing.silk, 1], 600, 1],
    ['神话武将卡', [bag.mythicCard, 1], 360, 2],
    ['金丝蝉翼', [wing.cicada, 1], 120, 5],
    ['竹骨纸鸢', [wing.kite, 1], 40, 10],
    ['天地灵石', [elementStone, 50], 20, 20],
    ['皮肤币', [skinCoin, 100], 20, 20],
    ['招募令', [recruitToken, 1], 15, 20],
    ['紫金陨铁', [meteorIron, 20], 10, 20],
    ['坐骑精魄', [horseSoul, 20], 10, 20],
    ['金币', [coin, 2000], 1, 99],
  ]),
};
