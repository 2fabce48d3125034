/** The invading bosses: one for each day of the week, and four world bosses that take turns by the week. */

type SkillColumn = `${'skill' | 'describe' | 'skillicon'}${1 | 2 | 3 | 4 | 5}`;

/** An invading boss. The fifth skill is its weakness. */
export interface InvaderRow extends Record<SkillColumn, string> {
  id: number;
  name: string;
  /** The boss's figure. */
  skin: number;
  /** The picture of the battle ground, in "image/yjrq". */
  map: string;
  /** The boss's one spawn entry: enemy, level, delay, lane. */
  lvArr1: [number, number, number, number][];
  /** The ending of the names of the boss's pictures. */
  base: number | string;
  /** The terrain. */
  mapArr: number;
  /** The boss that is previewed as the next. */
  towDay: number;
}

type Skill = [name: string, description: string];

interface Invader {
  name: string;
  terrain?: number;
  weakness: string;
  skills: [Skill, Skill, Skill];
}

const daily: Invader[] = [
  {
    name: '巨石毁灭者',
    weakness: '策士',
    skills: [
      ['吞噬', '吞下碎石，为周围的妖鸡加上护盾'],
      ['巨石投掷', '掷出巨石，砸晕最近的武将'],
      ['石肤', '皮肤坚如磐石，有几率不受伤害'],
    ],
  },
  {
    name: '金矿霸主',
    weakness: '射手',
    skills: [
      ['金主光环', '重赏之下，周围的妖鸡受到的伤害降低'],
      ['召唤奴隶', '叫来挖掘鸡为自己卖命'],
      ['乱射', '用金币炮向武将连射三发'],
    ],
  },
  {
    name: '远古卫士',
    terrain: 3,
    weakness: '无双技能',
    skills: [
      ['重甲', '身披远古重甲，受到的伤害降低'],
      ['旋风斩', '抡起双斧，降低附近武将的攻速'],
      ['宁死不屈', '首次倒下后，仍能继续战斗5秒'],
    ],
  },
  {
    name: '恶龙火鸡',
    weakness: '战士',
    skills: [
      ['龙息', '向一名武将喷吐烈焰'],
      ['多重火弹', '吐出三颗火球，各眩晕一名武将'],
      ['坚硬龙皮', '受到无双技能和主公技能的伤害降低'],
    ],
  },
  {
    name: '骷髅鸡王',
    weakness: '射手',
    skills: [
      ['蓄力重击', '蓄力后砸下墓碑，眩晕附近的武将'],
      ['骸骨屏障', '聚起白骨护身，6秒内受到的伤害降低'],
      ['死神光环', '周身死气弥漫，削弱附近的武将'],
    ],
  },
  {
    name: '复仇幽魂',
    weakness: '战士',
    skills: [
      ['衰弱光环', '散出紫雾，削弱雾中的武将'],
      ['灵能冲击', '释放怨念，冲击附近的武将'],
      ['复仇亡魂', '放出至多四个亡魂扑向武将'],
    ],
  },
  {
    name: '熔岩巨兽',
    weakness: '战士',
    skills: [
      ['熔岩震击', '猛砸地面，熔岩溅向附近的武将'],
      ['熔岩铠甲', '岩壳每10秒硬化一次，吞下一次攻击'],
      ['大地崩裂', '受到攻击时有几率引发地震'],
    ],
  },
];

const weekly: Invader[] = [
  {
    name: '战争领主',
    weakness: '蜀国武将',
    skills: [
      ['战争践踏', '重踏大地，眩晕附近的武将'],
      ['断魂枪', '掷出战矛，大幅降低最近武将的攻击'],
      ['战争号角', '吹响号角加速前进，并降低附近武将的攻速'],
    ],
  },
  {
    name: '火焰领主',
    weakness: '吴国武将',
    skills: [
      ['灰烬之刃', '挥动燃烧的巨剑，灼伤武将'],
      ['火焰护盾', '以烈焰护体，并解除自身的眩晕'],
      ['流星火雨', '召来漫天火雨，眩晕武将'],
    ],
  },
  {
    name: '暗影领主',
    weakness: '魏国武将',
    skills: [
      ['暗影之刃', '向武将掷出至多三把暗影飞刃'],
      ['替身幻象', '留下一个替身，吸引武将的攻击'],
      ['暗影尖啸', '发出刺耳的尖啸，震慑武将'],
    ],
  },
  {
    name: '天灾领主',
    weakness: '群雄武将',
    skills: [
      ['急速冻结', '瞬间冻结附近的武将'],
      ['寒冰护体', '寒气环身，拖慢附近的武将'],
      ['天灾降临', '召来暴风雪，降低风雪中武将的攻击'],
    ],
  },
];

const FIRST_ENEMY = 125;
const FIRST_FIGURE = 2039;
const LEVEL = 60000;

function rowsOf(
  invaders: Invader[],
  before: number,
  prefix: string,
  shared: Skill,
  extra: number,
): InvaderRow[] {
  return invaders.map(({ name, terrain = 1, weakness, skills: [first, second, third] }, index) => {
    const enemy = FIRST_ENEMY + before + index;
    const icon = (skill: number) => `boss_${enemy}_${skill}`;
    return {
      id: index + 1,
      name,
      skin: FIRST_FIGURE + before + index,
      map: `ywboss_${prefix}${enemy}`,
      lvArr1: [[enemy, LEVEL, 1, 0]],
      base: prefix ? prefix + enemy : enemy,
      mapArr: terrain,
      towDay: (index + 1) % invaders.length + 1,
      skill1: first[0],
      describe1: first[1],
      skillicon1: icon(1),
      skill2: second[0],
      describe2: second[1],
      skillicon2: icon(2),
      skill3: third[0],
      describe3: third[1],
      skillicon3: icon(3),
      skill4: shared[0],
      describe4: shared[1],
      skillicon4: icon(4),
      // The weakness is a line of text; it borrows an icon that exists.
      skill5: '易伤',
      describe5: `受到${weakness}的伤害提高${extra}%`,
      skillicon5: icon(4),
    };
  });
}

/**
 * The daily bosses, and in `g_yjrqSj` the world bosses. A boss is found by its position, the server's `bossId` less 1.
 */
export const g_yjrq: readonly InvaderRow[] = rowsOf(daily, 0, '', [
  '军团精英',
  '身经百战，不易被控制，受到的暴击伤害降低',
], 20);
export const g_yjrqSj: readonly InvaderRow[] = rowsOf(weekly, daily.length, 'sj', [
  '领主荣耀',
  '领主威严，受到的暴击伤害降低',
], 30);

/** The item that is the bounty pass's experience, and the goods that open its paid track. */
export const BOUNTY_EXP = 27;
export const bountyGoods = { type: 10, id: 2, fen: 680, levels: 15 } as const;

export const WORLD_BOSS_TRIES = 5;

/** Fatigue is what a fight against the daily boss uses up. A purchase gives one fight's worth for `price` jade. */
export const fatigue = { most: 100, aFight: 30, secondsAPoint: 300, price: 30, purchasesADay: 5 } as const;

/** The player's fatigue at `now`, with what has come back since it was counted. Only purchases lead beyond the most. */
export function fatigueAt(counted: { tiredNum: number; tiredUpdateTime: number }, now: number): number {
  const regained = Math.max(0, Math.floor((now - counted.tiredUpdateTime) / fatigue.secondsAPoint));
  return Math.max(counted.tiredNum, Math.min(fatigue.most, counted.tiredNum + regained));
}

/** The same fatigue, as a record that was counted at `now`. The seconds towards the next point are kept. */
export function rested(counted: { tiredNum: number; tiredUpdateTime: number }, now: number) {
  const tiredNum = fatigueAt(counted, now);
  const regained = tiredNum - counted.tiredNum;
  const isFull = tiredNum >= fatigue.most;
  return {
    tiredNum,
    tiredUpdateTime: isFull ? now : counted.tiredUpdateTime + regained * fatigue.secondsAPoint,
  };
}

/** How often one fight against the world boss earns a box. */
export const boxesFor = (harm: number, { damageB }: { damageB: number }): number =>
  Math.floor(harm / damageB);
