/** The skins that cast a skill by themselves from time to time. */
import { lordSkillRow } from '#shared/lord/lordSkills';
import { chance } from '#engine';
import { playOnce, showWave } from '../effects/index.ts';
import type { Field } from '../field.ts';
import { castLordSkill, frostNova } from './casts.ts';

export interface SkinSkill {
  /** Seconds of battle time between two casts, and before the first if that differs. */
  period: number;
  first?: number;
  cry: string;
  /** The skill's effect; runs only while there are enemies. */
  cast(field: Field): void;
  /** The skill's picture; shown even on an empty field. */
  show?(field: Field): void;
}

const fieldsMiddle = { x: 0, y: 150 };

const onAnyEnemy = (skillId: number, cast: typeof frostNova | typeof castLordSkill) => (field: Field) => {
  const row = lordSkillRow(skillId);
  if (row) cast(field, row, chance.pick(field._monsterArr).node);
};

const onAll = (skillId: number) => (field: Field) => {
  for (const enemy of field._monsterArr.slice()) enemy.setHeroSkill(skillId);
};

export const skinSkills: Record<number, SkinSkill | undefined> = {
  505: { period: 15, cry: '雷霆万钧！', cast: onAnyEnemy(2, castLordSkill) },
  508: { period: 20, cry: '冰霜新星！', cast: onAnyEnemy(5, frostNova) },
  601: {
    period: 35,
    first: 5,
    cry: '极寒领域',
    cast: onAll(2010),
    show: (field) => playOnce(field.groundNode, 'textrue/skilleffect/lord_5'),
  },
  602: {
    period: 35,
    cry: '地狱号角！',
    cast: onAll(2011),
    show: (field) => showWave(field.groundNode, fieldsMiddle, Infinity, 'blood'),
  },
  603: {
    period: 35,
    cry: '诛仙剑阵！',
    cast: onAll(2012),
    show: (field) => playOnce(field.gameNode, 'textrue/heropkSkin/zhuxianjianzhen', fieldsMiddle),
  },
};
