/** The generals' kits, taken apart into the rows of the document "skill". */
import { bondBuffs } from './bonds.ts';
import { generalNpc } from './cast.ts';
import { kits } from './kits/index.ts';
import { type Attack, type Big, buff, type Buffs } from './kits/kit.ts';
import type { BuffRow, SkillRow, TalentRow } from './skillTypes.ts';
import type { GeneralRow } from './types.ts';

const SKILL_NUMBER = 1;

/** The buff that every general carries from rank 30. */
export const veteranBuff = buff(1000001, '宗师', 'addSkillDistance', { value: 30 });

/**
 * Filled as a side effect while `generalSkills` is built, because the skill rows themselves hold
 * only buff ids.
 */
const buffsById = new Map<number, BuffRow>();

/**
 * The same buff may be entered repeatedly if both rows give the same JSON, key order included; a
 * different row under a known id throws while the module loads.
 */
function enter(row: BuffRow): number {
  const known = buffsById.get(row.id);
  if (known && JSON.stringify(known) !== JSON.stringify(row))
    throw new Error(`Two buffs share the id ${row.id}`);
  buffsById.set(row.id, row);
  return row.id;
}

/**
 * A step without buffs becomes [0], and a falsy entry keeps its place in the list.
 */
const idsOf = (steps: Buffs[]) =>
  steps.map((step) => step.length ? step.map((row) => row && enter(row)) : [0]);

/**
 * Unless the attack brings its own steps it gets two: its buffs alone, then the same with the
 * talent's. A single `result` is repeated for each step, and a lone `extras` list is doubled.
 */
function attackRow(id: number, general: GeneralRow, attack: Attack): SkillRow {
  const { buffs = [], talent = [], steps = [buffs, [...buffs, ...talent]], extras, aura, ...columns } =
    attack;
  const { result = 1 } = columns;
  return {
    id,
    name: '普攻',
    describe: general.name,
    effect_Type: 'hurt',
    distance: 155,
    CD: 0,
    hitEffectID: 1,
    ...((columns.bulletID ?? columns.bSpineID) && { bulletSpeed: 15 }),
    ...columns,
    result: Array.isArray(result) ? result : steps.map(() => result),
    buffid: idsOf(steps),
    ...(extras && { fjbuffid: idsOf(extras.length === 1 ? [extras[0], extras[0]] : extras) }),
    ...(aura && { auraBuff: idsOf(aura) }),
  };
}

/**
 * `fjbuffid` is written only if the first grade has extras; a later grade without them then gets
 * [0].
 */
function bigRow({ id, quality }: GeneralRow, { grade, ...columns }: Big): SkillRow {
  // One step for each rank from 3 on; quality 5 stops at rank 5, the others at 7.
  const steps = (quality === 5 ? [0, 0, 1] : [0, 0, 1, 1, 2]).map((step) => grade(step));
  return {
    id,
    wjid: id,
    string: id,
    describe: steps[0].text,
    effect_Type: 'hurt',
    distance: 0,
    CD: 0,
    hitEffectID: 1,
    hitPZType: SKILL_NUMBER,
    result: steps.map(({ result = 0 }) => result),
    buffid: idsOf(steps.map(({ buffs = [] }) => buffs)),
    ...(steps[0].extras && { fjbuffid: idsOf(steps.map(({ extras = [] }) => extras)) }),
    ...columns,
  };
}

/**
 * Generals are found by position, so `generalNpc` must run in id order from 1. The automatic
 * attack of general 12 would get the id 1201.
 */
export const generalSkills: SkillRow[] = kits.flatMap(({ id, attack, big, automatic, spare }) => {
  const general = generalNpc[id - 1];
  spare?.forEach(enter);
  return [
    attackRow(general.Skill[0], general, attack),
    ...(big ? [bigRow(general, big)] : []),
    ...(automatic ? [attackRow(100 * id + 1, general, automatic)] : []),
  ];
}).sort((a, b) => a.id - b.id);

/**
 * Must stay below `generalSkills`: evaluated earlier, the map would still be empty.
 */
export const generalBuffs: BuffRow[] = [...buffsById.values(), ...bondBuffs, veteranBuff];

export const talents: TalentRow[] = kits.flatMap(({ id, talentText = '' }) => {
  const { talent, name } = generalNpc[id - 1];
  return talent ? [{ id: talent, name: `${name}天赋`, effect_Type: 'skillbuff', describe: talentText }] : [];
});
