/** What generals' skills do to an enemy beside their hit. */
import { chance } from '#engine';
import { hitEffectPath, playOnce, showHitEffect, showTeleport, skillEffectPath } from '../effects/index.ts';
import { NumberKind } from '../records.ts';
import { skillRules } from '../registry.ts';
import { buffRow, buffsAt, levelBuffs, levelStep, skillRow } from '../rows.ts';
import type { Attacker, Cell, General } from '../unit.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { isPlain } from './stats.ts';

/** The number comes a moment late, so that it is not lost among those of the hit itself. */
const LATE_NUMBER_SECONDS = 0.2;

/** Deals a skill's shares of the full health and its true damage: both go past any shield. */
export function setHPpercent(unit: EnemyUnit, skillId: number, attacker: Attacker, factor: number): void {
  const skill = skillRow(skillId);
  if (!skill) return;
  const { attack, _sLevel } = attacker._heroSxData;
  for (const id of levelBuffs(skill, _sLevel)) {
    const buff = buffRow(id);
    if (buff?.type === 'truthAttack') pierce(unit, attack * buff.value / 100, attacker);
    else if (buff?.type === 'curHPpercent') {
      pierce(
        unit,
        Math.min(unit._maxHP * buff.value * factor / 100, buff.max ? attack * buff.max : Infinity),
        attacker,
      );
    }
  }
}

const pierce = (unit: EnemyUnit, damage: number, { general }: Attacker) =>
  unit.health.pierce(Math.floor(damage), NumberKind.skill, general, LATE_NUMBER_SECONDS);

/** Gives the enemy the extra buffs of an area hit. */
export function fujiaAtt(unit: EnemyUnit, skillId: number, attacker: Attacker, showEffect: boolean): void {
  const skill = skillRow(skillId);
  if (!skill) return;
  for (const id of buffsAt(skill.fjbuffid ?? skill.buffid, levelStep(skill, attacker._heroSxData._sLevel))) {
    const buff = buffRow(id);
    if (buff?.type === 'fjxy') unit.showXY(buff.time);
    if (buff?.type_1 === 'fjsmovespeed') unit._fjBuff = true;
    if (buff?.type !== 'bd') continue;
    if (unit._mianyTime > 0 && !unit.isFrozen) return;
    unit.freeze(buff.time);
  }
  if (showEffect) showHitEffect(unit.node, skill.hitEffectID_2);
}

/** Shows the skill's second hit effect. */
export function sethitEff({ node, field }: EnemyUnit, skillId: number): void {
  const skill = skillRow(skillId);
  const { secondClip: clip = 'a2', secondOnGround } = skillRules.of(skillId).hit ?? {};
  const skin = field._szwjArr.find((general) => general._ID === skill?.skinID)?._wjSkinId;
  const path = secondOnGround ? hitEffectPath(skill?.hitEffectID_2) : undefined;
  if (path) playOnce(field.monsterNode, path, { clip, skin, x: node.x, y: node.y - 50 });
  else showHitEffect(node, skill?.hitEffectID_2, { clip, skin });
}

export function showLDEffect({ node, field }: EnemyUnit, skillId: number, clip: string, skin?: string): void {
  const path = skillEffectPath(skillRow(skillId)?.bSpineID);
  if (path) playOnce(field.monsterNode, path, { clip, skin, x: node.x, y: node.y });
}

/** Carries the enemy onto one of the cells, if one lies on its way, and hits it there. */
export function carryTo(unit: EnemyUnit, cells: readonly Cell[], skillId: number, general: General): void {
  const stops = unit.walker._roadArr.flatMap((cell, index) => cells.includes(cell) ? [index] : []);
  if (stops.length === 0) return;
  showTeleport(unit.field.monsterNode, unit.node);
  carry(unit, chance.pick(stops));
  unit.byAttack(general, skillId);
}

/** A plain chicken is carried back to its start, and loses a share of its health on arrival. */
export function carryBack(unit: EnemyUnit, skillId: number, general: General): void {
  if (!isPlain(unit._monsterId)) return;
  showTeleport(unit.field.monsterNode, unit.node, () => unit.onField && unit.setHPpercent(skillId, general));
  carry(unit, 0);
}

function carry({ walker }: EnemyUnit, index: number): void {
  walker.standOn(index);
  walker._isCF = false;
  // A fence breaker taken from its fence must walk there again.
  if (walker._targetObj) walker._isMove = true;
}
