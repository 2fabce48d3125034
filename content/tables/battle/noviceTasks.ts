/** The chain of tasks on the main screen. Each counts what the player has done in all, also before it came up. */
import { type AwardPair, generalType } from '#rules/items';

/** What a task counts, and how it says so; its `type` is the place in this list, from 1. */
export const noviceGoals = [
  ['stageCleared', '通关#关'],
  ['generalLevelUp', '武将升级#次'],
  ['recruit', '招募武将#次'],
  ['lordSkillUp', '升级技能#次'],
  ['floorCollected', '聚宝塔领取#次'],
  ['kill', '击退#只妖鸡'],
  ['generalOwned', '拥有#名武将'],
  ['generalRankUp', '武将升阶#次'],
  ['trialCleared', '妖鸡试炼通过#层'],
] as const;

export interface NoviceTaskRow {
  id: number;
  name: string;
  /** The count to reach. */
  jdNum: number;
  content: string;
  type: number;
  order: number;
  types: number;
  reward: AwardPair;
}

const [coin, jade, soulCoin, recruitToken] = [1, 2, 5, 7];

/** 赵云, so that nobody depends on the luck of the draw alone. His second card lets him pass level 100. */
const champion: AwardPair = [generalType(10), 1];

/**
 * Whatever waits for a feature of later stages comes last, so that it holds up nothing. The last targets are the stages
 * that open something: the caverns, the alliance, the arena with the lord's weapons, the ranch.
 */
const chain: [goal: typeof noviceGoals[number][0], count: number, reward: AwardPair][] = [
  ['stageCleared', 3, [coin, 500]],
  ['generalLevelUp', 10, [recruitToken, 1]],
  ['stageCleared', 6, [recruitToken, 1]],
  ['recruit', 4, [coin, 800]],
  ['lordSkillUp', 1, [jade, 50]],
  ['stageCleared', 10, [recruitToken, 2]],
  ['floorCollected', 1, [coin, 1000]],
  ['generalOwned', 8, [soulCoin, 300]],
  ['stageCleared', 15, champion],
  ['generalLevelUp', 120, [coin, 5000]],
  ['stageCleared', 20, [recruitToken, 2]],
  ['generalRankUp', 1, [soulCoin, 600]],
  ['stageCleared', 30, [recruitToken, 3]],
  ['kill', 900, [jade, 240]],
  ['stageCleared', 60, champion],
  ['trialCleared', 10, [recruitToken, 10]],
  ['stageCleared', 100, [jade, 600]],
  ['stageCleared', 120, [recruitToken, 10]],
  ['stageCleared', 200, [jade, 1200]],
  ['stageCleared', 260, [recruitToken, 20]],
];

export const xsTask: NoviceTaskRow[] = chain.map(([goal, jdNum, reward], index) => {
  const kind = noviceGoals.findIndex(([action]) => action === goal);
  const content = noviceGoals[kind][1].replace('#', String(jdNum));
  return {
    id: index + 1,
    name: '新手助力',
    jdNum,
    content,
    type: kind + 1,
    order: index + 1,
    types: 1,
    reward,
  };
});
