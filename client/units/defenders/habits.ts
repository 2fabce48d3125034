/** The words in which the generals' rules are written: what several of them do alike. */
import { chance } from '#engine';
import { hitEffectPath, type Hue, playOnce, showWave } from '../effects/index.ts';
import type { HitMoments, SkillRules } from '../moments.ts';
import type { Hit } from '../records.ts';
import { rollsBelow } from '../rolls.ts';
import { buffRow, skillRow } from '../rows.ts';
import type { Ailment, Attacker, Enemy } from '../unit.ts';
import { strike } from './attackCycle.ts';
import type { Genneral } from './genneral.ts';
import type { Cast, ShotRules } from './moments.ts';
import { createBullet, createBulletByNum } from './shots/launchers.ts';
import { isAlive, repeatCheckAttackBy } from './targets.ts';

type Blow = NonNullable<SkillRules['blow']>;
type OnEnemy = NonNullable<SkillRules['onEnemy']>;

// ---- Blows and shots

/** Hits every enemy in the skill's reach around the general. */
export function sweepAround({ general, skill }: Cast, extras = false): void {
  general.field.checkAttack(general, skill.id, { extras });
}

/** Shows the skill's second hit effect around the general. */
export function sethitEff(general: Genneral, skillId: number, clip = 'animation'): void {
  const path = hitEffectPath(skillRow(skillId)?.hitEffectID_2);
  if (path) playOnce(general.node, path, { clip, around: true });
}

/** A sweep with the skill's own effect, if it has one. */
export function grandSweep(cast: Cast, extras = false): void {
  sethitEff(cast.general, cast.skill.id);
  sweepAround(cast, extras);
}

export const areaBlow: Blow = (cast) => grandSweep(cast);

/** Counts one more attack; true for the last of each round of so many. */
export function countAttack(general: Genneral, round: number): boolean {
  general._attNum = general._attNum % round + 1;
  return general._attNum === round;
}

export const everyFourthBlow = (special: (cast: Cast) => void): Blow => (cast, target) =>
  countAttack(cast.general, 4) ? special(cast) : strike(cast, target);

/** The last shot of each round explodes; `prepare` runs just before it is fired. */
export const explodingRound = (round: number, prepare?: (general: Genneral) => void): SkillRules => ({
  shoot(cast) {
    if (countAttack(cast.general, round)) prepare?.(cast.general);
    createBullet(cast);
  },
  shot: { arrive: (shot, target) => shot._attNum >= round ? shot.explode() : shot.hit(target) },
});

/** From rank 1, about one attack in five shoots at several. */
export const luckySpread = (count: number) => (cast: Cast) =>
  cast.general.trained && rollsBelow(20) ? createBulletByNum(cast, count) : createBullet(cast);

export const chain = (hits: number): ShotRules => ({ flight: 'chain', hits, reach: 1000 });

// ---- What a hit leaves on the enemy

/** Leaves the buff at this place of the level's list, unless the enemy carries it already. */
export const leavesBuff = (place = 0): OnEnemy => (target, buffs, skill) => {
  if (buffs[place] && !target._buffArr.includes(buffs[place])) target.addBuff(buffs[place], skill.id);
};

/** Adds one more copy of the buff at this place, on every hit. */
export const stacksBuff = (place = 0): OnEnemy => (target, buffs, skill) => {
  if (buffs[place]) target.addBuff(buffs[place], skill.id);
};

/** Lets a hit's effect happen only with the chance of the skill's first buff. */
export const byChance = (leave: OnEnemy): OnEnemy => (target, buffs, skill, source) => {
  if (buffs[0] && chance.percent(buffRow(buffs[0])?.glv ?? 0)) leave(target, buffs, skill, source);
};

export const sparingBigBosses = (leave: OnEnemy): OnEnemy => (target, buffs, skill, source) => {
  if (!target.isBigBoss) leave(target, buffs, skill, source);
};

/** Lets a hit's effect happen only right after an area hit has put its extra buffs on the enemy. */
export const afterExtras = (leave: OnEnemy): OnEnemy => (target, buffs, skill, source) => {
  if (!target._fjBuff) return;
  target._fjBuff = false;
  leave(target, buffs, skill, source);
};

/** An armour break whose copies all end together. A big boss takes one copy, or three from rank 1. */
export const grindsArmour: SkillRules = {
  renewsBuffs: true,
  onEnemy(target, [buffId], skill, source) {
    const most = !target.isBigBoss ? Infinity : levelOf(source) >= 1 ? 3 : 1;
    if (target._buffArr.filter((id) => id === buffId).length < most) target.addBuff(buffId, skill.id);
  },
};

/** Damage over time from the buff at this place of the level's list. */
export const afflicts = (look: Ailment, place = 0): HitMoments => ({
  afterNumber({ target, attacker, skill, buffs, result }) {
    if (buffs[place]) target.setCXBuff(skill.id, buffs[place], result.wjAttack, look, attacker.general);
  },
});

/** Leaves the skill's first buff, if any, and poison from the second. */
export const poisons: SkillRules = { onEnemy: leavesBuff(), hit: afflicts('poison', 1) };

/** A critical hit gives the general the skill's own buffs. */
export function risesOnCritical({ result, attacker, skill }: Hit): void {
  if (result.bj) attacker.general?.setTfBuff(skill.id);
}

/** Marks the enemy with the level's second buff for good; a marked one takes that buff's value more. */
export function brand(hit: Hit): void {
  const buff = buffRow(hit.buffs[1]);
  const { _buffArr } = hit.target;
  if (!buff) return;
  if (_buffArr.includes(buff.id)) raiseDamage(hit, buff.value);
  else _buffArr.push(buff.id);
}

export function raiseDamage(hit: Hit, percent: number): void {
  hit.damage = Math.floor(hit.damage * (1 + percent / 100));
}

export const levelOf = (source: Attacker | Enemy) =>
  'general' in source ? source._heroSxData._sLevel ?? 0 : 0;

/** Roots and hoops don't hold a big boss while it is immune. */
export const canBeHeld = (enemy: Enemy) => !enemy.isBigBoss || enemy._mianyTime <= 0;

// ---- Allies

/** An ally that the skill reaches takes its buff. */
export const blessing: SkillRules['onGeneral'] = (ally, [buffId]) => ally.addBuff(buffId);

export function blessAllies({ general, skill }: Cast, hue: Hue): void {
  const { field, node, _addSkillDistance } = general;
  showWave(field.groundNode, node, skill.distance + _addSkillDistance, hue);
  field.checkAddBuff(general, skill.id, 'general');
}

// ---- Big skills

/** The skill falls on so many enemies anywhere (at ranks 3, 5 and 7), one by one, and hits those around each. */
export const rainOnField = (counts: [number, number, number]) => ({ general, skill }: Cast) => {
  const { field, rank } = general;
  const count = counts[rank >= 7 ? 2 : rank >= 5 ? 1 : 0];
  repeatCheckAttackBy(field._monsterArr.filter(isAlive), count).forEach((target, turn) => {
    general.scheduleOnce(() => {
      if (!isAlive(target)) return;
      target.sethitEff(skill.id);
      field.checkAttack(general, skill.id, { centre: target.node });
    }, 0.1 * turn);
  });
};
