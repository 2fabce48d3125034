/** Acting on everything around a point. Each operation is one pass over one list, in its order. */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import type { Node } from '#engine';
import type { AreaHitOptions } from '../../units/field.ts';
import { raisedDistance } from '../../units/geometry.ts';
import type { AreaRules } from '../../units/moments.ts';
import { HitFlag } from '../../units/records.ts';
import { skillRules } from '../../units/registry.ts';
import { skillRow } from '../../units/rows.ts';
import type { Attacker, Enemy, General, Target, Unit } from '../../units/unit.ts';

/**
 * Shared by all skills without area rules, so nothing may ever be written to it.
 */
const plainArea: AreaRules = {};
const areaOf = (skillId: number) => skillRules.of(skillId).area ?? plainArea;

/**
 * A reach set in the rules replaces the whole sum, bonus included. Otherwise only the skill's own
 * distance is widened, not the bonus: a distance of 100, widened by 1.5, with a bonus of 20 gives
 * 170.
 */
function reachOf(skill: SkillRow, area: AreaRules, bonus: number): number {
  return area.reach ?? skill.distance * (area.widen ?? 1) + bonus;
}

/** Acts on all within reach, except those who join the list meanwhile, such as summons that a hit calls up. */
function eachWithin<T extends Unit>(
  units: readonly T[],
  centre: Node,
  reach: number,
  act: (unit: T) => void,
  cap = Infinity,
): void {
  // The count taken here fixes the end before act runs. The second check, against the current
  // length, is for a list that shrinks meanwhile, where the index could otherwise run past the
  // end.
  const count = units.length;
  for (let index = 0, reached = 0; index < count && index < units.length && reached < cap; index++) {
    // A unit exactly at the reach is still included, and those beyond it don't use up the cap.
    if (raisedDistance(centre, units[index].node) > reach) continue;
    reached++;
    act(units[index]);
  }
}

/** Hits every enemy around the centre, and returns how far the hit reached. */
export function hitEnemies(
  enemies: readonly Enemy[],
  attacker: Attacker,
  skillId: number,
  { groupStun, extras, centre = attacker.node }: AreaHitOptions = {},
): number {
  const skill = skillRow(skillId);
  // A skill without a row hits nobody and reports a reach of 0.
  if (!skill) return 0;
  const area = areaOf(skillId);
  // A general's radius bonus and knock-up roll are its own: its shots carry neither.
  const general = attacker.general?.node === attacker.node ? attacker.general : undefined;
  // A slam takes precedence over a knock-up that the general has rolled.
  const flag = area.slams ? HitFlag.slam : general?._glvJF ? HitFlag.knockUp : HitFlag.plain;
  const reach = reachOf(skill, area, general?._addSkillDistance ?? 0);
  eachWithin(enemies, centre, reach, (enemy) => {
    if (extras) enemy.fujiaAtt(skillId, attacker, area.showsExtras ?? false);
    enemy.byAttack(attacker, skillId, flag, false, groupStun);
  }, area.cap);
  return reach;
}

/**
 * Unlike hitEnemies, this takes no other centre than the caster, whose own radius bonus counts in
 * full unless the rules set a fixed reach.
 */
export function hitGenerals(generals: readonly General[], caster: Enemy, skillId: number): void {
  const skill = skillRow(skillId);
  if (!skill) return;
  const area = areaOf(skillId);
  const reach = reachOf(skill, area, caster._addSkillDistance);
  eachWithin(generals, caster.node, reach, (general) => general.byAttack(caster, skillId), area.cap);
}

/**
 * The area rules play no part here, so neither a fixed reach, a widening nor a cap applies. The
 * caster is not excluded if the list contains it.
 */
export function buffUnits(units: readonly Unit[], caster: General | Enemy, skillId: number): void {
  const skill = skillRow(skillId);
  if (!skill) return;
  const reach = skill.distance + caster._addSkillDistance;
  eachWithin(units, caster.node, reach, (unit) => unit.setSkillBuff(skillId, caster));
}

export function splash(
  enemies: readonly Enemy[],
  struck: Enemy,
  skillId: number,
  damage: number,
  by?: General,
): void {
  const skill = skillRow(skillId);
  const spread = areaOf(skillId).splash;
  if (!skill || !spread) return;
  // With true, the splash takes the skill's distance plus the bonus of the struck enemy, not of
  // the attacker. A number is the reach as it stands.
  const reach = spread === true ? skill.distance + struck._addSkillDistance : spread;
  eachWithin(enemies, struck.node, reach, (enemy) => {
    // The struck enemy is the centre of the splash but takes no damage from it.
    if (enemy !== struck) enemy.setJiansAttack(damage, by);
  });
}

/**
 * Returns undefined when the list is empty or holds nobody who is both alive and on the field.
 */
export function findMinlen<T extends Target>(list: readonly T[], from: Node): T | undefined {
  let nearest: T | undefined;
  let least = Infinity;
  for (const target of list) {
    if (target._curHP === 0 || !target.onField) continue;
    const distance = raisedDistance(from, target.node);
    // Being strict about "nearer" keeps the earlier of two targets at the same distance.
    if (distance >= least) continue;
    least = distance;
    nearest = target;
  }
  return nearest;
}
