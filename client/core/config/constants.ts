import { AttrMap } from '#rules/items';

type Colours = Readonly<Record<number, string>>;

/** The colour of a name by its quality. Other qualities have none of their own. */
const QualityColor: Colours = { 2: '#8fff8c', 3: '#00a8ff', 4: '#ff00ea', 5: '#ffea00', 6: '#ff0000' };

/** The colour of a star soul's name by its type. */
const MingwenLableColor: Colours = { 1: '#ff6868', 2: '#34ef4e', 3: '#34e1ec' };

export const constants = { QualityColor, MingwenLableColor, AttrMap };

/** The attributes that a bonus can name, plainly or as a percentage with the ending "pro". */
export const attributeNames: Readonly<Record<string, string>> = {
  atk: '攻击力',
  aspd: '攻速',
  critdmg: '暴击伤害',
  crit: '暴击率',
  penetrate: '破甲',
  range: '范围',
  increaseA: '小兵增伤',
  increaseB: '首领增伤',
  immunity: '免控',
  CDreduction: 'CD减免',
};

const percentNames = Object.entries(attributeNames)
  .filter(([key]) => key !== 'range')
  .map(([key, name]) => [`${key}pro`, name]);

/** The labels of attributes and jobs. */
export const L: Readonly<Record<string, string>> = {
  ...attributeNames,
  ...Object.fromEntries(percentNames),
  lv: '等级',
  level: '等级',
  limitLv: '等级上限',
  levelJJ: '等阶',
  hppro: '生命',
  speed: '速度',
  stringSkill: '技能洗练',
  wxStr: '升级属性',
  job1: '战士',
  job2: '射手',
  job3: '策士',
};

/** The attribute of a general that a token's skill raises, by the first number of its `skillValue`. */
export const Generalsx: Readonly<Record<number, string | undefined>> = {
  1: 'atk',
  2: 'range',
  3: 'aspd',
  4: 'atkpro',
  5: 'crit',
  6: 'critdmg',
  7: 'penetrate',
  8: 'increaseApro',
  9: 'increaseBpro',
};
