/** The seven-day journey. Its tasks hold 1085 points, so the last milestone leaves a third of them to spare. */
import { type AwardPair, itemType } from '#rules/items';
import { JOURNEY_DAYS, journeyTabs, paidWith } from '#rules/journey';
import { JADE_A_FEN, type Milestone, numbered } from '../rows.ts';
import { bag } from './prizes.ts';

/** A task or a pack of the journey. */
export interface JourneyRow {
  id: number;
  /** The day and the tab of the journey on which the row stands. */
  dayType: number;
  type: number;
  /** The tab's caption. */
  name: string;
  /** What a task counts over the account's life: an action, or one of the server's own measures. */
  taskType: string;
  /** "{1}" stands for the target, `jdNum`. */
  content: string;
  jdNum: number;
  /** A pack's limit, what pays for it, and its price in jade or yuan. */
  buyNum: number;
  buyType: number;
  price: number;
  reward: AwardPair[];
}

const { coin, yxCoin: jade, ztCoin: stone, jjCoin: soulCoin, zbCoin: gearStone } = itemType;
const { zmCoin: recruitToken, yjPoint: points, skinCoin, relicCoin: meteorIron } = itemType;

type Counted = [taskType: string, content: string];

/**
 * The tasks that every day sets anew. Each day raises the target by the same step. A journey is made from stage 18 as
 * well as far beyond 600, so its tasks pay in what is worth the same at any stage.
 */
const dailyTasks: [...Counted, step: number, gift: AwardPair][] = [
  ['login', '每日登录{1}次', 1, [jade, 20]],
  ['signIn', '累计签到{1}次', 1, [jade, 10]],
  ['kill', '累计击杀{1}只妖鸡', 500, [jade, 10]],
  ['floorCollected', '领取{1}次聚宝塔收益', 2, [jade, 10]],
  ['generalLevelUp', '武将累计升级{1}次', 20, [jade, 10]],
  ['recruit', '进行{1}次招募', 2, [recruitToken, 1]],
  ['marketPurchase', '黑市购买{1}次', 1, [jade, 10]],
  ['goldExchange', '进行{1}次点金', 1, [jade, 10]],
  ['luckyDraw', '幸运抽奖{1}次', 1, [jade, 10]],
  ['bossChallenged', '击败{1}次BOSS', 1, [jade, 20]],
  ['trialTried', '进行{1}次妖鸡试炼', 2, [jade, 20]],
];

const themes: [name: string, ...Counted, targets: number[], gift: AwardPair][] = [
  ['主线闯关', 'stage', '通关主线第{1}关', [20, 30, 45, 60, 80, 100, 150, 200, 250, 300], [jade, 20]],
  [
    '装备强化',
    'equipLevel',
    '装备累计强化{1}级',
    [5, 10, 20, 40, 60, 90, 120, 160, 220, 300],
    [jade, 30],
  ],
  ['榜首之争', 'arenaWin', '竞技场获胜{1}场', [1, 2, 3, 4, 6, 8, 10, 13, 16, 20], [jade, 20]],
  ['妖鸡试炼', 'trialCleared', '通过妖鸡试炼第{1}层', [1, 2, 4, 6, 8, 10, 14, 18, 24, 30], [jade, 20]],
  ['武将等级', 'generalLevel', '任一武将达到{1}级', [10, 15, 20, 25, 30, 40, 50, 60, 70, 80], [jade, 20]],
  ['聚宝塔解锁', 'floorBuilt', '解锁聚宝塔第{1}层', [2, 3, 4, 5, 6, 7, 8, 9, 10, 12], [jade, 30]],
  ['武将招募', 'recruit', '累计招募{1}次', [5, 10, 15, 20, 25, 30, 40, 50, 65, 80], [recruitToken, 1]],
];

const moneyPacks: [title: string, fen: number, tokens: number][] = [
  ['干粮礼包', 68, 4],
  ['盘缠礼包', 128, 8],
  ['车马礼包', 328, 21],
  ['辎重礼包', 648, 42],
  ['凯旋礼包', 1298, 85],
];
/** What a fen buys besides jade, by the day. */
const wares: AwardPair[] = [
  [coin, 200],
  [gearStone, 3],
  [skinCoin, 0.5],
  [soulCoin, 10],
  [meteorIron, 0.5],
  [stone, 10],
  [soulCoin, 10],
];

function rowsOf(day: number): Omit<JourneyRow, 'id'>[] {
  const blank = { dayType: day, taskType: '', jdNum: 0, buyNum: 0, buyType: 0, price: 0 };
  const [name, taskType, content, targets, gift] = themes[day - 1];
  const [ware, perFen] = wares[day - 1];
  const pack = { ...blank, type: journeyTabs.packs, name: '每日礼包' };
  const paying = (gift: AwardPair, score: number): AwardPair[] => [[points, score], gift];
  return [
    ...dailyTasks.map(([taskType, content, step, gift]) => ({
      ...blank,
      type: journeyTabs.daily,
      name: '每日任务',
      taskType,
      content,
      jdNum: step * day,
      reward: paying(gift, 5),
    })),
    ...targets.map((jdNum) => ({
      ...blank,
      type: journeyTabs.theme,
      name,
      taskType,
      content,
      jdNum,
      reward: paying(gift, 10),
    })),
    {
      ...pack,
      content: '壮行礼包',
      buyNum: 1,
      buyType: paidWith.jade,
      price: 200,
      reward: [[recruitToken, 2], [ware, 40 * perFen]],
    },
    ...moneyPacks.map(([content, fen, tokens]) => {
      const reward: AwardPair[] = [
        [jade, JADE_A_FEN * fen],
        [recruitToken, tokens],
        [ware, fen * perFen],
      ];
      return { ...pack, content, buyNum: 3, buyType: paidWith.money, price: fen / 100, reward };
    }),
  ];
}

export const yjJourney: JourneyRow[] = numbered(JOURNEY_DAYS, rowsOf).flat()
  .map((row, index) => ({ id: index + 1, ...row }));

export const chValue: Milestone[] = [
  { id: 1, expValue: 100, reward: [recruitToken, 3] },
  { id: 2, expValue: 250, reward: [bag.randomCard, 1] },
  { id: 3, expValue: 400, reward: [skinCoin, 500] },
  { id: 4, expValue: 550, reward: [jade, 1000] },
  { id: 5, expValue: 700, reward: [bag.mythicCard, 1] },
];
