/** The lord's twelve skills: seven to cast, three auras for the generals, two talents. */
import type { BuffKind, BuffRow } from '../generals/skillTypes.ts';

export interface LordSkillRow {
  id: number;
  SkillName: string;
  /** The description; each "#" stands for a number. */
  SkillsManual: string;
  /** 1 is cast, 2 an aura on the generals, 3 a bonus on their damage. */
  skillAura: 1 | 2 | 3;
  /** 1: the player picks a place; 0: cast at once. */
  sfType: 0 | 1;
  /** The lord's level that teaches the skill. */
  unlock: number;
  limitLevel: number;
  Max: number;
  CD: number;
  distance: number;
  result: number;
  /** The row of level n in `zgSSXList` has the id `sx + n`, its buff `buff[0] + n`. */
  sx: number;
  buff: 0 | number[];
  /** The buff that the skill's hits read: the stun, the burning ground's share, the base of the freezes. */
  buffid: number;
  /** Rows of `g_heroEffectRes`: the skill's puppet and the zone that it leaves. */
  spineEffect: number;
  effectID: number;
  hitEffectID: number;
  hitPZType: number;
  /** Always 1: the hit ignores armour. */
  heroSkill: 1;
}

export interface LordSkillLevelRow {
  id: number;
  /** The first number of the description: damage, percent or seconds. */
  attack: number;
  /** Skill points for the next level. */
  sjCost: number;
}

interface Design extends Partial<LordSkillRow> {
  SkillName: string;
  SkillsManual: string;
  unlock: number;
  attack(level: number): number;
  /** The buff of each level; its value is `attack` unless one is given. */
  gives?: { type: BuffKind; value?: number; time(level: number): number };
}

const tenths = (value: number) => Math.round(value * 10) / 10;
/** A number that rises from `first` at level 1 to `last` at level 400, in a straight line. */
const rising = (first: number, last: number) => (level: number) =>
  tenths(first + (last - first) * (level - 1) / 399);
/** Chickens grow faster than in a straight line, and so does the damage. */
const damage = (share: number) => (level: number) =>
  Math.round(share * (30 + 30 * level + 3 * level ** 2 + 0.04 * level ** 3));

const passive = (skillAura: 2 | 3, type: BuffKind, perLevel: number) => ({
  skillAura,
  attack: (level: number) => tenths(perLevel * level),
  gives: { type, time: () => 0 },
});

const designs: Design[] = [
  {
    SkillName: '万箭齐发',
    SkillsManual: '向指定区域射出数轮箭雨，每轮造成#点伤害',
    unlock: 2,
    CD: 20,
    distance: 130,
    attack: damage(1),
  },
  {
    SkillName: '雷电术',
    SkillsManual: '召唤一道天雷，造成#点伤害并眩晕妖鸡',
    unlock: 10,
    CD: 10,
    distance: 60,
    buffid: 602_000,
    attack: damage(4),
  },
  {
    SkillName: '火攻',
    SkillsManual: '六颗火球从天而降，各造成#点伤害并点燃地面',
    unlock: 30,
    CD: 35,
    sfType: 0,
    effectID: 13,
    hitPZType: 7,
    buffid: 603_000,
    attack: damage(1.5),
  },
  {
    SkillName: '战鼓齐鸣',
    SkillsManual: '擂响战鼓，全体武将攻击力提升#%，持续#秒',
    unlock: 100,
    CD: 40,
    sfType: 0,
    attack: rising(20, 100),
    gives: { type: 'attack', time: rising(8, 12) },
  },
  {
    SkillName: '冰冻',
    SkillsManual: '冰封全场，造成#点伤害并冻结妖鸡#秒',
    unlock: 200,
    CD: 45,
    sfType: 0,
    distance: 1000,
    hitEffectID: 2,
    buffid: 605_000,
    attack: damage(2),
    gives: { type: 'bd', value: 0, time: rising(2, 5) },
  },
  {
    SkillName: '飓风',
    SkillsManual: '卷起飓风，不断造成#点伤害并使妖鸡减速，持续#秒',
    unlock: 300,
    CD: 45,
    attack: damage(1),
    gives: { type: 'smovespeed', value: 50, time: rising(5, 9) },
  },
  {
    SkillName: '净化',
    SkillsManual: '解除全体武将的异常状态，#秒内受到的控制时间减半，冷却#秒',
    unlock: 400,
    CD: 45,
    sfType: 0,
    hitEffectID: 20_071,
    attack: rising(4, 12),
    // The buff's time is what comes off the cooldown.
    gives: { type: 'control', time: rising(0, 20) },
  },
  { SkillName: '命令光环', SkillsManual: '全体武将暴击伤害提升#%', unlock: 500, ...passive(2, 'critdmg', 1) },
  { SkillName: '致命光环', SkillsManual: '全体武将暴击率提升#%', unlock: 600, ...passive(2, 'crit', 0.3) },
  { SkillName: '惩罚光环', SkillsManual: '全体武将破甲提升#%', unlock: 800, ...passive(2, 'pdefence', 0.5) },
  {
    SkillName: '洞悉弱点',
    SkillsManual: '武将对小妖鸡的伤害提升#%，取代武将自身的小兵增伤',
    unlock: 1000,
    ...passive(3, 'tfattack', 0.5),
  },
  {
    SkillName: '巨人杀手',
    SkillsManual: '武将对首领的伤害提升#%，取代武将自身的首领增伤',
    unlock: 1200,
    ...passive(3, 'tfattack', 0.5),
  },
];

export const zgSkill: LordSkillRow[] = designs.map(({ attack: _, gives, ...design }, index) => {
  const id = index + 1;
  const limitLevel = design.skillAura ? 120 : 400;
  return {
    id,
    skillAura: 1,
    sfType: 1,
    limitLevel,
    Max: limitLevel,
    CD: 0,
    distance: 200,
    result: 1,
    sx: 100_000 + 1000 * id,
    buff: gives ? [600_000 + 1000 * id] : 0,
    buffid: 0,
    spineEffect: 2000 + id,
    effectID: 0,
    hitEffectID: 1,
    hitPZType: 1,
    heroSkill: 1,
    ...design,
  };
});

const levelsOf = ({ limitLevel }: LordSkillRow) =>
  Array.from({ length: limitLevel }, (_, index) => index + 1);

export const zgSSXList: LordSkillLevelRow[] = zgSkill.flatMap((skill, index) =>
  levelsOf(skill).map((level) => ({
    id: skill.sx + level,
    attack: designs[index].attack(level),
    sjCost: Math.ceil(level / (skill.skillAura === 1 ? 100 : 30)),
  }))
);

export const lordSkillBuffs: BuffRow[] = [
  { id: 602_000, name: '雷电术', type: 'xy', value: 0, time: 2 },
  { id: 603_000, name: '火攻', type: 'cxbuff', value: 30, time: 5 },
  ...zgSkill.flatMap((skill, index) => {
    const { gives, attack } = designs[index];
    if (!gives || !skill.buff) return [];
    const [base] = skill.buff;
    return levelsOf(skill).map((level) => ({
      id: base + level,
      name: skill.SkillName,
      type: gives.type,
      value: gives.value ?? attack(level),
      time: gives.time(level),
    }));
  }),
];
