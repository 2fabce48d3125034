/**
 * Achievements pay for much of the first hour: their steps lie close together at first, and every reward is a
 * formula of its target.
 */
import { type AwardPair, generalType, itemType } from '#rules/items';
import type { EmblemName } from '../../art/icons/index.ts';

/** A kind of achievement; its levels follow the id `cjtask` in the document "Task". */
export interface AchievementKindRow {
  id: number;
  name: string;
  /**
   * A multiple of 1000, to which the number of a level is added to give the level's id.
   */
  cjtask: number;
  /** The text, with "#" for the target. */
  Content: string;
  emblem: EmblemName;
}

export interface AchievementRow {
  id: number;
  name: string;
  jdNum: number;
  Content: string;
  Reward: AwardPair;
}

/**
 * The source of both exported tables: the words and the emblem go to the kind's row, and each
 * target becomes a row of its own with the reward computed for it.
 */
interface Kind {
  name: string;
  words: string;
  emblem: EmblemName;
  targets: number[];
  /**
   * `level` is the place of the target on the ladder, counted from 1. Some kinds use it to
   * alternate between materials.
   */
  reward(target: number, level: number): AwardPair;
}

/** Targets from `first` on, in steps that grow. */
function ladder(first: number, ...stretches: [step: number, upTo: number][]): number[] {
  const targets = [first];
  for (const [step, upTo] of stretches) {
    // The first multiple of the step that lies strictly above the target, so a stretch falls on
    // round numbers wherever the one before it ended.
    const after = (target: number) => (Math.floor(target / step) + 1) * step;
    // `upTo` is included if it is a multiple of the step. ladder(2, [4, 60], [5, 150]) gives 2,
    // then 4, 8 and so on to 60, then 65, 70 and so on to 150.
    for (let next = after(Math.max(...targets)); next <= upTo; next += step) targets.push(next);
  }
  return targets;
}

/** Makes awards of one item type, with amounts that are rounded to two digits. */
const some = (type: number) => (amount: number): AwardPair => [
  type,
  Number(Math.round(amount).toPrecision(2)),
];
const { coin, yxCoin, ztCoin, mcCoin, jjCoin, zmCoin, zbCoin } = itemType;
/**
 * Names and item types are matched by position alone, so both lists must keep the same order.
 */
const [gold, jade, stone, wood, souls, recruits, whetstones] = [
  coin,
  yxCoin,
  ztCoin,
  mcCoin,
  jjCoin,
  zmCoin,
  zbCoin,
].map(some);

/** The general whom the first stages earn. The tutorial claims him, and seats him. */
const firstArcher: AwardPair = [generalType(2), 1];

const kinds: Kind[] = [
  {
    name: '功勋卓著',
    words: '累计完成#个成就',
    emblem: 'ingotMedal',
    targets: ladder(5, [10, 600]),
    reward: (done) => jade(60 + done),
  },
  {
    name: '过关斩将',
    words: '通关第#关',
    emblem: 'sword',
    targets: ladder(2, [4, 60], [5, 150], [10, 400], [50, 2000], [200, 10_000]),
    // Level 1 is stage 2 and gives the general. After it even levels give recruits and odd ones
    // gold: stage 4 brings 2 recruits, and stage 8 brings 800 gold.
    reward(stage, level) {
      if (level === 1) return firstArcher;
      return level % 2 ? gold(100 * stage) : recruits(1.5 + stage ** 0.5 / 4);
    },
  },
  {
    name: '一方之主',
    words: '主公等级达到#级',
    emblem: 'crown',
    targets: ladder(5, [5, 100], [20, 500], [100, 3000]),
    // Level 5 comes to 313, which is rounded to 310.
    reward: (level) => souls(110 * level ** 0.65),
  },
  {
    name: '求贤若渴',
    words: '累计招募#次',
    emblem: 'recruit',
    targets: ladder(5, [15, 150], [50, 1000], [200, 5000]),
    reward: (draws) => recruits(0.5 + draws ** 0.5 / 4),
  },
  {
    name: '物尽其用',
    words: '累计分解#张武将卡',
    emblem: 'soulBag',
    targets: ladder(1, [5, 30], [10, 100], [50, 1000]),
    reward: (cards) => whetstones(200 * cards ** 0.5),
  },
  {
    name: '更上层楼',
    words: '聚宝塔建到#层',
    emblem: 'lantern',
    targets: ladder(1, [1, 30]),
    // The ladder has every floor from 1 to 30, so level and floor are equal here. Floor 1 pays 150
    // stone; floor 2 comes to 1056 wood, rounded to 1100.
    reward: (floors, level) => level % 2 ? stone(150 * floors ** 1.2) : wood(400 * floors ** 1.4),
  },
  {
    name: '鸡飞蛋打',
    words: '累计击杀#只妖鸡',
    emblem: 'demonEgg',
    targets: ladder(50, [150, 1500], [250, 5000], [1000, 20_000], [10_000, 200_000]),
    reward: (kills) => gold(40 * kills ** 0.65),
  },
  {
    name: '猛将如云',
    words: '拥有#名武将',
    emblem: 'helmet',
    targets: ladder(6, [3, 63]),
    reward: (generals) => gold(100 * generals ** 1.1),
  },
  {
    name: '百炼成钢',
    words: '任一武将达到#级',
    emblem: 'armour',
    targets: ladder(10, [20, 100], [25, 500], [100, 2000], [500, 8000]),
    reward: (level) => souls(60 * level ** 0.65),
  },
  {
    name: '闻鸡起舞',
    words: '累计登录#天',
    emblem: 'calendar',
    targets: ladder(1, [1, 7], [5, 30], [15, 360]),
    reward: (days) => jade(50 * days ** 0.5),
  },
  {
    name: '威震四方',
    words: '最高战力达到#',
    emblem: 'drum',
    targets: ladder(2000, [5000, 50_000], [10_000, 100_000], [25_000, 500_000], [250_000, 5_000_000]),
    // Every third level pays whetstones: the third target, 10,000, brings 400.
    reward: (power, level) => level % 3 ? gold(power ** 0.8) : whetstones(4 * power ** 0.5),
  },
  {
    name: '点石成金',
    words: '累计点金#次',
    emblem: 'ingot',
    targets: ladder(3, [10, 100], [50, 1000]),
    reward: (exchanges) => jade(20 * exchanges ** 0.4),
  },
];

/**
 * The place in `kinds` fixes both numbers, so a new kind belongs at the end; put in the middle, it
 * would shift the ids of all that follow.
 */
export const cjtasklist = kinds.map(({ name, words, emblem }, index): AchievementKindRow => ({
  id: index + 1,
  name,
  cjtask: 1000 * (index + 1),
  Content: words,
  emblem,
}));

/**
 * The third target of the second kind gets the id 2003. A kind must stay within 1000 targets, or
 * its ids would run into those of the next.
 */
export const achievementLevels = kinds.flatMap(({ name, words, targets, reward }, kind) =>
  targets.map((jdNum, index): AchievementRow => ({
    id: cjtasklist[kind].cjtask + index + 1,
    name,
    jdNum,
    Content: words.replace('#', String(jdNum)),
    Reward: reward(jdNum, index + 1),
  }))
);
