/**
 * A kit is all that one general can do, with its buffs written in place. `../skills.ts` takes the kits
 * apart into rows. The place of a buff in its list matters: a general's rules ask for "the first" or
 * "the second", so a 0 keeps a place free.
 */
import type { BuffKind, BuffRow, SkillKind, SkillRow } from '../skillTypes.ts';

export type Buffs = (BuffRow | 0)[];

type Columns = Omit<Partial<SkillRow>, 'id' | 'name' | 'describe' | 'buffid' | 'fjbuffid' | 'auraBuff'>;

export interface Attack extends Columns {
  /** The buffs that the attack carries at every rank. */
  buffs?: Buffs;
  /** The buffs that are added from rank 1. */
  talent?: Buffs;
  /** In place of the two above: the whole list of each step. */
  steps?: Buffs[];
  extras?: Buffs[];
  aura?: Buffs[];
}

/** A big skill at one of its grades: 0 from rank 3, 1 from rank 5, 2 from rank 7. */
export interface Grade {
  text: string;
  result?: number;
  buffs?: Buffs;
  extras?: Buffs;
}

export interface Big extends Columns {
  name: string;
  grade: (grade: number) => Grade;
}

export interface Kit {
  id: number;
  /** What the normal attack does, and what rank 1 adds to it. */
  text: string;
  talentText?: string;
  attack: Attack;
  big?: Big;
  /** An attack that comes by itself from rank 1. */
  automatic?: Attack;
  /** Buffs that the general's rules ask for by id. */
  spare?: BuffRow[];
}

export const big = (
  [name, effect_Type, distance, CD]: [name: string, kind: SkillKind, distance: number, CD: number],
  grade: Big['grade'],
  columns: Columns = {},
): Big => ({ name, effect_Type, distance, CD, grade, ...columns });

/** A remark for texts: big bosses, who wear a general's figure, shrug off extra damage and a few slows. */
export const sparesBosses = '（武将首领除外）';

/** "300%" for a result of 3. */
export const times = (result: number) => `${Math.round(result * 100)}%`;

export const buff = (id: number, name: string, type: BuffKind, rest: Partial<BuffRow>): BuffRow => ({
  id,
  name,
  type,
  value: 0,
  time: 0,
  ...rest,
});

const timed =
  (name: string, type: BuffKind) => (id: number, value: number, time = 0, rest?: Partial<BuffRow>) =>
    buff(id, name, type, { value, time, ...rest });

export const might = timed('攻击提升', 'attack');
export const haste = timed('攻速提升', 'attackspeed');
export const keen = timed('暴击提升', 'crit');
export const slow = timed('减速', 'smovespeed');
export const crack = timed('破甲', 'pdefence');
export const frail = timed('易伤', 'tfattack');
export const splash = timed('溅射', 'jsAttack');
export const burn = timed('灼烧', 'cxbuff');
export const bleed = timed('流血', 'liuxue');
export const poison = timed('中毒', 'dliuxue');
export const pierce = timed('真实伤害', 'truthAttack');
export const drain = timed('生命削减', 'curHPpercent');
/** The pulses of a zone deal `value` percent of its first one, for `time` seconds. */
export const zone = timed('持续伤害', 'cxbuff');

/** A slow that comes only with the area hit. */
export const chill = (id: number, value: number, time: number) =>
  slow(id, value, time, { type_1: 'fjsmovespeed' });
/** An armour break that stacks, for its owner's hits alone. */
export const grind = (id: number, value: number, max: number) =>
  crack(id, value, 4, { attType: 'add', monomer: 2, max });
export const stun = (id: number, time: number) => buff(id, '眩晕', 'xy', { time });
export const daze = (id: number, glv: number, time: number) => buff(id, '几率眩晕', 'glvxy', { glv, time });
export const disarm = (id: number, glv: number, time: number) => buff(id, '几率缴械', 'glvYX', { glv, time });
export const freeze = (id: number, time: number) => buff(id, '冰冻', 'bd', { time });
export const root = (id: number, glv: number, time: number) => buff(id, '定身', 'ds', { glv, time });
export const combo = (id: number, value: number, combonum: number) =>
  buff(id, '连击', 'glvCombo', { value, combonum });
export const smite = (id: number, glv: number, value: number, rest?: Partial<BuffRow>) =>
  buff(id, '重击', 'glvAttack', { glv, value, ...rest });
