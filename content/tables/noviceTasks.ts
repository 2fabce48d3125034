/** The chain of tasks on the main screen. Each counts what the player has done in all, also before it came up. */
import type { AwardPair } from '#rules/items';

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

/** Whatever waits for a feature of later stages comes last, so that it holds up nothing. */
const chain: [goal: typeof noviceGoals[number][0], count: number, reward: AwardPair][] = [
  ['stageCleared', 3, [coin, 1000]],
  ['generalLevelUp', 10, [recruitToken, 1]],
  ['stageCleared', 5, [recruitToken, 2]],
  ['recruit', 4, [coin, 2000]],
  ['stageCleared', 8, [jade, 50]],
  ['lordSkillUp', 1, [recruitToken, 1]],
  ['generalLevelUp', 40, [coin, 3000]],
  ['stageCleared', 10, [recruitToken, 3]],
  ['floorCollected', 1, [coin, 4000]],
  ['generalOwned', 6, [jade, 80]],
  ['stageCleared', 15, [recruitToken, 3]],
  ['kill', 300, [coin, 6000]],
  ['stageCleared', 20, [recruitToken, 5]],
  ['generalRankUp', 1, [soulCoin, 300]],
  ['generalLevelUp', 150, [coin, 10000]],
  ['stageCleared', 25, [jade, 120]],
  ['recruit', 25, [coin, 15000]],
  ['stageCleared', 30, [recruitToken, 10]],
  ['stageCleared', 40, [jade, 200]],
  ['trialCleared', 10, [recruitToken, 10]],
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
