import type { BuffRow, SkillRow } from '../generals/skillTypes.ts';

/** A buff before it has an id and a name. */
export type Effect = Omit<BuffRow, 'id' | 'name'> & { id?: number };

export interface EnemySkill {
  row: SkillRow;
  buffs: BuffRow[];
}

type Extras = Partial<
  Pick<SkillRow, 'result' | 'hitEffectID' | 'bulletID' | 'bSpineID' | 'effectID' | 'zdDistance'>
>;

/** Skill 1011 carries the buffs 100111, 100112 …, skill 5004 the buffs 500401, 500402 … */
const buffIdOf = (skill: number, at: number) =>
  (skill < 5000 ? 100000 + (skill - 1000) * 10 : skill * 100) + at + 1;

export function skill(
  id: number,
  name: string,
  effect_Type: SkillRow['effect_Type'],
  [distance, CD]: [reach: number, cooldown: number],
  describe: string,
  effects: Effect[] = [],
  extras: Extras = {},
): EnemySkill {
  const buffs = effects.map((effect, at) => ({ id: buffIdOf(id, at), name, ...effect }));
  const buffid = buffs.length > 0 ? buffs.map((buff) => buff.id) : 0;
  return {
    row: { id, name, describe, effect_Type, result: 0, distance, CD, hitEffectID: 1, buffid, ...extras },
    buffs,
  };
}

const timed = (type: BuffRow['type']) => (value: number, time = 0): Effect => ({ type, value, time });

export const tougher = timed('defence');
export const faster = timed('movespeed');
export const weaker = timed('sattack');
export const sluggish = timed('sattackspeed');
export const stun = (time: number): Effect => ({ type: 'xy', value: 0, time });
export const immune = (time: number): Effect => ({ type: 'miany', value: 0, time });
/** Shields, heals and armour: a share in percent that the skill's own rule reads. */
export const share = (value: number, time = 0): Effect => ({ type: 'cxbuff', value, time });

/** Ids in the catalogue of hit effects. */
export const hits = { ice: 2, quake: 3, blast: 4, flame: 5, cut: 8, arrow: 10, claws: 16, fish: 1006 };
