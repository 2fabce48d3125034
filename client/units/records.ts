/** The plain records that units hand to one another: stats, the formula's result, one hit on its way. */
import type { Attacker, Enemy } from './unit.ts';

/** What the damage formula reads of whoever strikes: a general, the copy that its shot carries, a lord skill. */
export interface AttackStats {
  attack: number;
  /** Critical chance in percent. */
  crit: number;
  /** A critical hit's damage in percent of a plain one's. */
  critdmg: number;
  /** Ids of the buffs carried, repeats allowed. */
  _buffArr: number[];
  /** Skill level: picks the entries of a skill's lists. The lord's skills have none. */
  _sLevel?: number;
  /** Switches on the buffs that count only for a special blow. */
  _skillBuffOpen?: boolean;
  /** Armour penetration in percent. */
  _equipBuff?: number;
  /** Percent of the hit that a zone's later pulses deal; 0 is the whole hit. */
  shResult?: number;
  /** Buff ids of the general's token. */
  tokenSkill?: readonly number[];
  /** Extra damage in percent against small chickens (A) and bosses (B). */
  increaseApro?: number;
  increaseBpro?: number;
  job?: number;
  nation?: number;
}

export interface GeneralStats extends Required<AttackStats> {
  range: number;
  /** Attacks in a hundred seconds. */
  aspd: number;
  /** The share, 0 to 1, by which stuns and other controls are shorter. */
  immunitypro: number;
  /** Percent by which the big skill cools down sooner. */
  CDreductionpro: number;
}

/** What the damage formula reads of whoever is struck. */
export interface DefenceStats {
  armor: number;
  /** Damage reduction in percent. */
  ampA: number;
  /** Damage reduction and critical resistance that the mode's difficulty adds, in percent. */
  _subAttackGK: number;
  _subCritGK: number;
  _buffArr: number[];
}

export interface EnemyStats extends DefenceStats {
  /** Full health at the unit's level. */
  hp: number;
  /** Hundredths of a pixel a step. */
  movespeed: number;
  aspd: number;
  range: number;
  /** What one blow takes off a fence. */
  roadatk: number;
}

/** What the damage formula reads of a skill: rows of generals' and of the lord's skills both fit. */
export interface StrikingSkill {
  id: number;
  name?: string;
  result?: number | readonly number[];
  buffid?: number | readonly number[] | readonly (readonly number[])[];
  /** 1: the hit ignores armour. */
  TD?: number;
  /** Set on the lord's skills, which ignore armour too. */
  heroSkill?: number;
  hitEffectID?: number;
  hitPZType?: number;
}

export interface HitResult {
  /** The damage, at least 1. */
  rattack: number;
  /** The hit is critical. */
  bj: boolean;
  /** Splash damage for the neighbours. */
  jsAttack: number;
  /** Seconds of stun. */
  xyID: number;
  /** Seconds of disarm. */
  jiaoxie: number;
  /** The attacker's attack with its buffs. */
  wjAttack: number;
  tokenSkill: readonly number[];
}

export const HitFlag = { plain: 0, knockUp: 1, slam: 3, lord: 10 } as const;
export type HitFlag = (typeof HitFlag)[keyof typeof HitFlag];

export const NumberKind = {
  plain: 0,
  skill: 1,
  poison: 2,
  critical: 3,
  bleed: 4,
  heal: 5,
  miss: 6,
  fire: 7,
} as const;
export type NumberKind = (typeof NumberKind)[keyof typeof NumberKind];

/** Whose hit a highest-hit report names: a general (1) or a lord skill (2), with its id. */
export interface HarmSource {
  harmType: 1 | 2;
  harmIndex: number;
}

/** One hit on its way through an enemy. The moments of a skill read and change it. */
export interface Hit {
  readonly target: Enemy;
  readonly attacker: Attacker;
  readonly skill: StrikingSkill;
  readonly flag: HitFlag;
  /** A later blow or pulse of one attack: no hit effect, no stun, scaled by the skill's "cx" buffs. */
  readonly followUp: boolean;
  readonly groupStun: boolean;
  /** The entry of the skill's lists that the attacker's skill level picks. */
  readonly step: number;
  /** The skill's buff ids at that step. */
  readonly buffs: readonly number[];
  /** What the formula has yielded; valid from `afterFormula` on. */
  result: HitResult;
  /** What the target is about to lose; valid from `beforeNumber` on. */
  damage: number;
}
