import { enemyRows, type Line, type Traits } from './row.ts';
import type { Bulk } from './types.ts';

const medium: Bulk = [9000, 480];
const heavy: Bulk = [13000, 640];
const huge: Bulk = [18000, 820];

/** Twenty generals gone bad. The bulk is that of their appearance in the main stages. */
const figures: [skin: number, name: string, speed: number, hp: Bulk, Traits][] = [
  [12, '黄巾首领:张角', 130, [800, 180], { skills: [5001] }],
  [5, '黑暗魔君:董卓', 110, heavy, { skills: [5002] }],
  [11, '绝世舞姬:貂蝉', 150, medium, { skills: [5003] }],
  [4, '昭甄皇后:甄姬', 130, medium, { skills: [5004] }],
  [3, '赤练仙子:小乔', 150, medium, { skills: [5005] }],
  [8, '仁德义枪:刘备', 140, medium, { skills: [5006, 5007] }],
  [22, '召虎将军:张辽', 150, heavy, { skills: [5008, 5009] }],
  [6, '横刀立马:张飞', 130, heavy, { skills: [5010, 5011] }],
  [10, '苍天翔龙:赵云', 160, heavy, { skills: [5012, 5013] }],
  [7, '天下无敌:吕布', 140, heavy, { skills: [5014, 5015] }],
  [18, '天籁弦音:蔡文姬', 130, medium, { skills: [5016, 5017] }],
  [28, '黄须狂狮:曹彰', 160, heavy, { skills: [5018, 5019] }],
  [23, '命世之才:曹操', 130, heavy, { skills: [5020, 5021] }],
  [19, '千伤战神:周泰', 120, huge, { skills: [5022] }],
  [24, '冢虎鬼才:司马懿', 130, heavy, { skills: [5023, 5024] }],
  [20, '虎痴将军:许褚', 120, huge, { skills: [5025, 5026] }],
  [25, '古之恶来:典韦', 130, huge, { skills: [5027, 5028], roadatk: 1000, range: 1000 }],
  [13, '一时瑜亮:周瑜', 160, [17800, 860], { skills: [5029, 5030], roadatk: 1000 }],
  [26, '卧龙先生:诸葛亮', 130, heavy, { skills: [5031, 5032] }],
  [31, '江东帝王:孙权', 130, huge, { skills: [5033] }],
];

const inStages = figures.map(([skin, name, speed, hp, traits], at): Line => {
  return [500 + at, skin, name, speed, hp, 1.2, traits];
});

/**
 * Health a level in the boss challenge. The levels there climb in fits and starts; these figures even that out,
 * so that the recommended power wins each fight.
 */
// dprint-ignore
const challengeHealth = [
  180, 190, 140, 130, 60, 40, 28, 42, 80, 180, 240, 260, 660, 560, 740, 780, 820, 860, 640, 760,
];

const inChallenge = figures.map(([skin, name, speed, , traits], at): Line => {
  return [520 + at, skin, name, speed, [800 + 1000 * at, challengeHealth[at]], 2, traits];
});

export const bigBosses = enemyRows({ kind: 5, attackType: 3, lordatk: 10, range: 400 }, [
  ...inStages,
  ...inChallenge,
]);
