/** One hit on an enemy, from the damage formula to the knock-up. The order of effects and draws is fixed. */
import type { EnemyHit } from './rules.ts';
import { playOnce, showHitEffect } from '../effects/index.ts';
import type { HitMoments } from '../moments.ts';
import { type HarmSource, HitFlag, type HitResult, NumberKind, type StrikingSkill } from '../records.ts';
import { buffsAt, levelStep } from '../rows.ts';
import type { Attacker } from '../unit.ts';
import { boostedDamage, meetInvader } from './bonuses.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { isInvader, isPlain } from './stats.ts';
import { setTokenSkill } from './tokens.ts';

const GROUP_STUN_SECONDS = 1.5;
const whirls = {
  xuanfeng: 'textrue/bullet/xuanfeng',
  xuanfeng_A: 'skeleton_data/xuanfeng_A',
};

const noResult: HitResult = {
  rattack: 0,
  bj: false,
  jsAttack: 0,
  xyID: 0,
  jiaoxie: 0,
  wjAttack: 0,
  tokenSkill: [],
};

/** Makes the record of a hit. A big boss takes every hit as a first blow, and knows no group stun. */
export function hitOn(
  target: EnemyUnit,
  attacker: Attacker,
  skill: StrikingSkill,
  flag: HitFlag,
  followUp = false,
  groupStun = false,
): EnemyHit {
  const step = levelStep(skill, attacker._heroSxData._sLevel);
  return {
    target,
    attacker,
    skill,
    flag,
    followUp: followUp && !target.isBigBoss,
    groupStun,
    step,
    buffs: buffsAt(skill.buffid, step),
    result: noResult,
    damage: 0,
  };
}

export function resolveHit(hit: EnemyHit, moments: HitMoments): void {
  const { target, attacker, skill } = hit;
  const { field, traits } = target;
  if (!target.onField || target._isWD) return;
  target.noteHit();
  const leavesBuffs = hit.flag !== HitFlag.lord;
  if (leavesBuffs && target.isBigBoss) target.setSkillBuff(skill.id, attacker);
  if (traits.parries?.(target)) return;

  moments.beforeFormula?.(hit);
  hit.result = field.getAttackNum(attacker._heroSxData, target._heroSxData, skill, hit.followUp);
  if (moments.afterFormula?.(hit) === 'end') return;
  setTokenSkill(hit);
  if (leavesBuffs && !target.isBigBoss) target.setSkillBuff(skill.id, attacker);
  if (hit.result.jsAttack !== 0) {
    field.checkJians(target, skill.id, hit.result.jsAttack, attacker.general);
  }

  hit.damage = boostedDamage(hit);
  moments.beforeNumber?.(hit);
  if (isInvader(target._curHero)) meetInvader(hit);
  traits.defends?.(target, hit);
  if (hit.damage === 0) return;

  show(hit, moments);
  traits.struck?.(target, hit);
  moments.afterNumber?.(hit);
  traits.provoked?.(target);

  deal(hit);
  stun(hit, moments);
  traits.wounded?.(target, hit);
  if (hit.result.jiaoxie > 0) target.setJiaoxie(hit.result.jiaoxie);
  knockUp(hit, moments);
}

function show(hit: EnemyHit, { clip, skinned, alongShot }: HitMoments): void {
  const { target, attacker, skill } = hit;
  const skin = skinned ? attacker.general?._wjSkinId : undefined;
  target.figure.flinch();
  if (!hit.followUp && target.figure.takesFlash(skill.hitEffectID)) {
    const effect = showHitEffect(target.node, skill.hitEffectID, { clip, skin });
    if (effect && alongShot) effect.node.angle = attacker.node.angle;
  }
  const kind = hit.result.bj ? NumberKind.critical : (skill.hitPZType ?? NumberKind.plain) as NumberKind;
  target.health.showNumber(hit.damage, kind, sourceOf(hit));
}

/** Whose hit a report names. Hits on a big boss count for the highest hit, but are not reported. */
function sourceOf({ target, attacker, skill }: EnemyHit): HarmSource | undefined {
  if (target.isBigBoss) return undefined;
  return attacker.general
    ? { harmType: 1, harmIndex: attacker.general._ID }
    : { harmType: 2, harmIndex: skill.id };
}

function deal({ target, attacker, damage }: EnemyHit): void {
  const { health, _bossObj: summoner } = target;
  if (target._curHP === 0 || (!health._hdNode && target.traits.endures?.(target, damage))) return;
  health.soak(damage, attacker.general);
  if (target._curHP === 0 && summoner?.onField) summoner.traits.lostSummon?.(summoner);
}

/** A general stuns a boss only through a gate, which then stays shut for a while. */
function stun(
  { target, attacker: { general }, result, followUp, groupStun }: EnemyHit,
  moments: HitMoments,
): void {
  const plain = isPlain(target._monsterId);
  const byResult = result.xyID > 0 && !followUp && (target.isBigBoss || moments.groupStun === undefined);
  if (!byResult) {
    if (groupStun && plain) target.showXY(moments.groupStun ?? GROUP_STUN_SECONDS);
  } else if (plain) target.showXY(result.xyID);
  else if (general?._xyBuffOpen) {
    target.showXY(result.xyID);
    general.setAttackXY();
  }
}

function knockUp(hit: EnemyHit, moments: HitMoments): void {
  const { target, flag } = hit;
  if (target._curHP === 0 || !target.controls.canBeThrown) return;
  if (flag === HitFlag.slam) showJump2(hit, moments);
  else if (flag === HitFlag.knockUp || (moments.knocksUp && !target.isBigBoss)) showJump(hit, moments);
}

/** Knocks the target up, unless it is in the air already. */
function showJump({ target, attacker }: EnemyHit, { whirl, landed }: HitMoments): void {
  if (target.controls._isJump) return;
  if (whirl) playOnce(target.node, whirls[whirl], { clip: 'a2', scale: target.stature.scale });
  target.controls.throwUp(50, () => target.isBigBoss || landed?.(target, attacker));
}

/** Knocks the target up even from the air. The third slam of a skill throws it highest. */
function showJump2({ target, attacker }: EnemyHit, { landed }: HitMoments): void {
  target.controls.throwUp(attacker.general?._jfCount === 3 ? 80 : 50, () => landed?.(target, attacker));
}
