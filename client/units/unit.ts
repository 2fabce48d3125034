/** What the sides of a battle see of each other. Each is a component on a node of the field. */
import type { EnemyRow } from '#content/tables/enemies/types';
import type { BuffRow } from '#content/tables/generals/skillTypes';
import type { GeneralRow } from '#content/tables/generals/types';
import type { LordSkillRow } from '#content/tables/lord/skills';
import type { Node } from '#engine';
import type { Stature } from '#shared/effects/marks';
import type { Field } from './field.ts';
import type { HitMoments } from './moments.ts';
import type { AttackStats, EnemyStats, GeneralStats, HitFlag, NumberKind } from './records.ts';

/** Whatever stands on the field and can be aimed at. */
interface Standing {
  readonly node: Node;
  /** 0 means dead, or a fence that is down. A general's stays 100. */
  readonly _curHP: number;
  /** False from the moment it leaves the field. A dying enemy is still on it. */
  readonly onField: boolean;
}

/** Whatever strikes enemies: a general, or a shot, dart, zone or lord skill with its own copy of the stats. */
export interface Attacker {
  readonly node: Node;
  readonly _heroSxData: AttackStats;
  /** The general behind the hit (a general's is itself); none for the lord's skills. */
  readonly general: General | undefined;
}

/** A lord skill on the field. It brings its own row and moments, as its ids are those of generals' skills too. */
export interface LordCast extends Attacker {
  readonly row: LordSkillRow;
  readonly moments: HitMoments;
}

/** What enemies and generals have in common. */
export interface Unit extends Standing {
  readonly field: Field;
  /** Ids of the buffs carried, repeats allowed. After changing the list, call `getZYBuffData`. */
  readonly _buffArr: number[];
  /** Pixels added to the radius of the unit's skills. */
  readonly _addSkillDistance: number;
  /** Folds the carried buffs into what the unit itself uses: speeds, immunity, ranges. */
  getZYBuffData(): void;
  /** Gives the unit a buff for the buff's time, with its mark: adds it to the list, starts its timer and folds. */
  addBuff(buffId: number, sourceSkill?: number): void;
  /** Takes the buffs that the skill's rules give a unit of this side. */
  setSkillBuff(skillId: number, source: Attacker | Enemy): void;
  /** Disarms for some seconds of battle time. */
  setJiaoxie(seconds: number): void;
  showHitEffect(effectId: number): void;
  /** A timer in real seconds that ends with the unit and runs on during a pause. */
  scheduleOnce(callback: () => void, seconds: number): void;
  schedule(callback: () => void, seconds: number): void;
  unschedule(callback: () => void): void;
}

/** How damage over time looks; it also picks the colour of its numbers. */
export type Ailment = 'fire' | 'bleed' | 'poison' | 'chains';

export interface Enemy extends Unit {
  readonly side: 'enemy';
  readonly _monsterId: number;
  /** The enemy's row. */
  readonly _curHero: Readonly<EnemyRow>;
  readonly _heroSxData: EnemyStats;
  readonly _maxHP: number;
  /** Health at the start of a shared boss's fight. */
  readonly _bossCSHp: number;
  /** Big bosses, whose ids begin at 500, take hits and buffs by rules of their own. */
  readonly isBigBoss: boolean;
  /** Immune to control while above 0. */
  readonly _mianyTime: number;
  /** Where the enemy is seen. In a crowd its picture moves a little beside its node, which keeps to the lane. */
  readonly pictureX: number;
  readonly pictureY: number;
  /** The height by which the enemy takes its place in the drawing order: lower ones are drawn on top. */
  readonly depth: number;
  /** How marks sit on the enemy's figure. */
  readonly stature: Stature;
  /** Set by an area hit's extra buffs: the hit that follows may slow the enemy, and clears this. */
  _fjBuff: boolean;
  /** The skill whose lasting effect stands on the enemy; 0 again when any of the enemy's buffs ends. */
  _cxEffectSkillId: number;

  byAttack(
    attacker: Attacker,
    skillId: number,
    flag?: HitFlag,
    followUp?: boolean,
    groupStun?: boolean,
  ): void;
  byLordSkill(cast: LordCast): void;
  /** Gives the enemy the extra buffs of an area hit, just before the hit itself. */
  fujiaAtt(skillId: number, attacker: Attacker, showEffect: boolean): void;
  /** Deals the enemy the splash damage of a neighbour's hit. */
  setJiansAttack(damage: number, by?: General): void;
  /** Deals the skill's share-of-health and true damage; `factor` multiplies the share. */
  setHPpercent(skillId: number, attacker: Attacker, factor?: number): void;
  /** Raises a shield of so many points. */
  setOpenHD(points: number): void;
  /** Heals, and shows the number. */
  setOpenHP(amount: number): void;
  /** Takes damage off the health, past any shield. Only with a `kind` is the damage counted and its number shown. */
  loseHealth(damage: number, by?: General, kind?: NumberKind): void;
  /** Shows the skill's second hit effect. */
  sethitEff(skillId: number): void;
  /** Shows the skill's lightning at the enemy's place. */
  showLDEffect(skillId: number, clip: string, skin?: string): void;

  /** Stuns for some seconds of battle time. */
  showXY(seconds: number): void;
  freeze(seconds: number): void;
  readonly isFrozen: boolean;
  /** Turns the enemy blue and gives it the buff, unless it is already chilled. */
  chill(buff: BuffRow): void;
  /** Keeps the enemy from walking and attacking for some real seconds. */
  hold(kind: 'root' | 'hoop' | 'paralysis', seconds: number): void;
  isHeld(kind: 'root' | 'hoop' | 'paralysis'): boolean;
  /** Makes the enemy walk backwards for some real seconds; `drain` runs at once and every second meanwhile. */
  marchBack(seconds: number, drain?: () => void): void;
  /** Starts damage over time from the attacker's attack. */
  setCXBuff(skillId: number, buffId: number, attack: number, look: Ailment, by?: General): void;
  /** Strips the strengthening buffs. */
  setClearZYBuff(): void;
  /** Lets a star carry the enemy off: onto one of the cells, if any lies on its way, or without cells to its start. */
  setSkillMove(cells: readonly Cell[] | undefined, skillId: number, general: General): void;
  /** Lets one of the timed skills of the lord's skins (2010 to 2012) act on the enemy. */
  setHeroSkill(skillId: number): void;
  /** Sets the pace of the enemy's talents by the battle's speed: called when that changes. */
  setTfBuff(): void;
}

export interface General extends Unit, Attacker {
  readonly side: 'general';
  readonly _ID: number;
  readonly _curHero: Readonly<GeneralRow>;
  readonly _heroSxData: GeneralStats;
  /** The general's attack by level and rank, without any bonus. */
  readonly baseAttack: number;
  /** The seat that the general stands on. */
  _roadTarget: Cell;
  _target: Enemy | undefined;
  /** The health and shields that the general has taken from enemies in this battle. */
  harmDone: number;
  /** The player's finger is on the general, who may be on the way to another seat. */
  readonly _isTouched: boolean;
  /** Name of the skin shown. */
  readonly _wjSkinId: string;
  /** The knock-up roll of the general's attack succeeded, so its area hit throws enemies up. */
  readonly _glvJF: boolean;
  /** Slams so far within the running skill. */
  readonly _jfCount: number;
  /** The general's hits may stun bosses; `setAttackXY` closes that gate for a while. */
  readonly _xyBuffOpen: boolean;
  setAttackXY(): void;

  /** Strikes the general, who loses no health: the skill's `onGeneral` says what an enemy's hit does. */
  byAttack(attacker: Enemy, skillId: number): void;
  /** Lets the lord's drum or cleanse act on the general; `buffId` is the skill's buff at the lord's level of it. */
  byLordSkill(row: LordSkillRow, buffId: number): void;
  /** Stuns for some seconds of battle time. */
  showXY(seconds: number): void;
  /** Freezes the general for some seconds of battle time, unless it is immune. */
  setBingD(seconds: number): void;
  paralyse(seconds: number): void;
  /** Locks the general in a cage for some real seconds. */
  lock(seconds: number): void;
  /** Ends the general's controls and debuffs. */
  setClearBuff(): void;
  /** Makes the general's big skill ready at the next tick of its cooldown ring. */
  showWGTskill(): void;
  /** Lets an enemy taunt the general, who then attacks nobody else. */
  setChaoFeng(taunter: Enemy, seconds?: number): void;
  /** Takes the skill's buffs after a critical hit. */
  setTfBuff(skillId: number): void;
  /** Gives the general the buff that its token grants for a critical hit, unless the general has it already. */
  setTokenSkillAdd(buffId: number): void;

  /** Shows or hides the sign that the player can make the general stronger. */
  showUpgradeMark(on: boolean): void;
  /** Computes the stats anew. */
  updateSX(): void;
  setWjSkin(): void;
  /** Shows whether the neighbour's aura reaches the general. */
  setAuraBuff(): void;
  /** Turns the general sheer while it hides a chicken. Runs at every step. */
  shineThrough(enemies: readonly Enemy[]): void;
  /** On the swap layer, the general shows a panel with its level in place of the plain label. */
  showOnSwapLayer(on: boolean): void;
}

export interface Lord {
  readonly node: Node;
  readonly isSpeaking: boolean;
  /** Defeats the lord, who has one life, unless `damage` is 0. An enemy at the lanes' end calls this. */
  setAddHp(damage: number): void;
}

export const CellCode = { path: 0, wall: 1, seat: 5, fence: 6, barrier: 7 } as const;

/** One blade of an armed fence. */
export interface Blade {
  readonly node: Node;
  /** Thrusts the blade out, and `pauseAttack` pulls it back. `speed` is that of the fence's clip. */
  openAttack(speed: number): void;
  pauseAttack(speed: number): void;
  /** Copies the general's present stats, with which the blade strikes from now on. */
  setheroSxData(general: General): void;
}

export interface Cell extends Standing {
  readonly side: 'cell';
  readonly _row: number;
  readonly _col: number;
  /** A `CellCode`; a fence that breaks becomes a path. */
  readonly _roadType: number;
  /** The general seated here. */
  readonly _wjObj: General | undefined;
  /** Strikes the cell, which only a standing fence heeds. */
  byAttack(attacker: Enemy): void;
  /** Seats the general here, or frees the seat: sets its frame, and refreshes the hints of all seats. */
  showSZWJ(general: General | undefined): void;
  /** Refreshes the free seat's hint. */
  getSz(): void;
  /** Arms the fence with two blades. */
  setAtt(general: General, skillLevel: number): void;
  /**
   * Begins or ends the boost of an armed fence, whose blades take the general's present stats. `charges` is the speed
   * that a boost adds.
   */
  setAttZlStatus(general: General, boosted: boolean, charges: number): void;
  /** Sets the pace of an armed fence by the battle's speed and its own boosts. */
  setZlSpeed(): void;
  /** Disarms the fence. */
  setzl(): void;
}

/** What a shot may fly at; `side` tells which it is. */
export type Target = Enemy | General | Cell;
