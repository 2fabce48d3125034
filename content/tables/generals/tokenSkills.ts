/** The skills that refining puts on a token, and the buffs through which the triggered ones act in battle. */
import type { BuffRow } from './skillTypes.ts';

export interface RefinementRow {
  skillGroup: number;
  skillId: number;
  skillName: string;
  skillQuality: number;
  des: string;
  /** The buff of a triggered skill. */
  TokenSkillId: number | '';
  /** Kind 0 is a triggered skill; the others are numbers of `Generalsx`. */
  skillValue: [kind: number, value: number];
}

const steps = ['低级', '初级', '普通', '中级', '高级', '专家', '大师'];
const usualQualities = [1, 1, 1, 2, 2, 3, 3];

/** The groups from 102 on, with the skills from 4008 on. */
const statSkills = [
  {
    name: '攻击',
    words: '攻击加成',
    kind: 4,
    values: [1, 2, 4, 7, 11, 16, 22],
    qualities: [1, 1, 2, 2, 3, 3, 3],
  },
  { name: '暴伤', words: '暴击伤害', kind: 6, values: [20, 25, 30, 35, 40, 45, 50] },
  { name: '概率', words: '暴击概率', kind: 5, values: [1, 2, 3, 5, 7, 10, 13] },
  { name: '攻速', words: '攻击速度', kind: 3, values: [1, 2, 3, 4, 6, 8, 10] },
  { name: '加成', words: '对小怪伤害加成', kind: 8, values: [2, 4, 6, 8, 10, 12, 14] },
].flatMap(({ name, words, kind, values, qualities = usualQualities }, group) =>
  values.map((value, step): RefinementRow => ({
    skillGroup: 102 + group,
    skillId: 4008 + steps.length * group + step,
    skillName: steps[step] + name,
    skillQuality: qualities[step],
    des: `${words}+${value}%`,
    TokenSkillId: '',
    skillValue: [kind, value],
  }))
);

/** The grades of the triggered skills, the best first. */
const grades = [
  { skillGroup: 101, firstId: 4001, skillQuality: 3 },
  { skillGroup: 107, firstId: 4043, skillQuality: 2 },
  { skillGroup: 108, firstId: 4050, skillQuality: 1 },
];

interface Triggered {
  name: string;
  /** The buff of each grade; where all grades share one, it is that of the best. */
  buffIds: number[];
  des(grade: number): string;
  buff(grade: number): Pick<BuffRow, 'type'> & Partial<BuffRow>;
}

const usualChance = 10;
const lowHealth = [30, 20, 10];
const piercing = [200, 150, 100];
const rage = [100, 60, 20];
const stunChance = [20, 15, 5];
const stunSeconds = [1.5, 1, 0.5];
const silenceChance = [30, 20, 10];
const silenceSeconds = [10, 7, 4];

const triggered: Triggered[] = [{
  name: '斩杀',
  buffIds: [600005, 600010, 600011],
  des: (grade) => `有${usualChance}%的概率对生命值低于${lowHealth[grade]}%的目标造成2倍伤害`,
  buff: (grade) => ({
    type: 'percentHPAddAttack',
    HPValue: [0, lowHealth[grade]],
    attackValue: 2,
  }),
}, {
  name: '致命穿透',
  buffIds: [600006, 600012, 600013],
  des: (grade) => `普攻时有${usualChance}%的概率打出${piercing[grade]}%的额外伤害`,
  // A factor of the attack, not a percentage.
  buff: (grade) => ({ type: 'truthAttack', value: piercing[grade] / 100 }),
}, {
  name: '重击',
  buffIds: [600007, 600014, 600015],
  des: (grade) => `有${stunChance[grade]}%的概率造成${stunSeconds[grade]}秒眩晕，不可与其他普攻眩晕叠加`,
  buff: () => ({ type: 'xy' }),
}, {
  name: '百步穿杨',
  buffIds: [600008, 600016, 600017],
  des: (grade) => `打出暴击后提升${rage[grade]}%攻击力，持续2.5秒`,
  buff: (grade) => ({ type: 'attack', value: rage[grade], time: 2.5 }),
}, {
  name: '沉默',
  buffIds: [600009, 600009, 600009],
  des: (grade) => `普攻时有${silenceChance[grade]}%概率让敌方无法释放技能，持续${silenceSeconds[grade]}秒`,
  buff: (grade) => ({ type: 'glvYX', glv: silenceChance[grade], time: silenceSeconds[grade] }),
}];

const triggeredSkills = grades.flatMap(({ skillGroup, firstId, skillQuality }, grade) =>
  triggered.map(({ name, buffIds, des }, index): RefinementRow => ({
    skillGroup,
    skillId: firstId + index,
    skillName: name,
    skillQuality,
    des: des(grade),
    TokenSkillId: buffIds[grade],
    skillValue: [0, 0],
  }))
);

export const Refinement = [...statSkills, ...triggeredSkills].sort((one, other) =>
  one.skillId - other.skillId
);

export const tokenBuffs = triggered.flatMap(({ name, buffIds, buff }) =>
  [...new Set(buffIds)].map((id, grade): BuffRow => ({ id, name, value: 0, time: 0, ...buff(grade) }))
);
