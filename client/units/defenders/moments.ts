/** The moments at which a general's own rules act. The rules stand in `generals/`, one file a general. */
import type { Field } from '../field.ts';
import type { BuffRow, SkillRow } from '#content/tables/generals/skillTypes';
import type { GeneralStats, HitFlag } from '../records.ts';
import { Registry } from '../registry.ts';
import type { Attacker, Enemy } from '../unit.ts';
import type { Genneral } from './genneral.ts';

/** One use of a skill. */
export interface Cast {
  readonly general: Genneral;
  readonly skill: SkillRow;
  /** The skill's buff ids at the general's level, and the row of the first. */
  readonly buffs: readonly number[];
  readonly buff: BuffRow | undefined;
}

/** A general's shot on its way. */
export interface Shot extends Attacker {
  readonly general: Genneral;
  readonly field: Field;
  readonly skill: SkillRow;
  readonly _heroSxData: GeneralStats;
  /** The general's count of attacks at the launch. */
  readonly _attNum: number;
  hit(target: Enemy, followUp?: boolean): void;
  /** Hits all enemies around the shot, in place of its target. */
  explode(): void;
}

export interface ShotRules {
  /** By default a shot flies at its target and hits it on arrival. `arc` is for enemies' shots. */
  flight?: 'chain' | 'sweep' | 'fan' | 'boomerang' | 'pierce' | 'strike' | 'zone' | 'beam' | 'arc';
  /** How far the shot flies, in place of the shooter's range; `extraReach` is how much farther than that. */
  reach?: number;
  extraReach?: number;
  /** A chain ends after so many hits, and with `brittle` also when its next link is gone. */
  hits?: number;
  brittle?: boolean;
  flag?: HitFlag;
  /** The box that sweeping and piercing shots hit with. */
  box?: readonly [width: number, height: number];
  /** The shot's picture doesn't point along its way: it stays upright, or keeps turning. */
  upright?: boolean;
  spins?: boolean;
  clip?: string;
  scale?: number;
  /** The name of the shot's picture ends in the general's count of attacks. */
  numbered?: boolean;
  /** Runs at the launch, when the shot has taken its copy of the stats. */
  launched?(shot: Shot): void;
  /** What the shot does on arrival, in place of the plain hit. */
  arrive?(shot: Shot, target: Enemy): void;
}

export interface ZoneRules {
  clip: string;
  /** The zone is drawn beneath the units. */
  flat?: boolean;
  /** The zone's later pulses count as whole hits, with their effect and stun. */
  wholePulses?: boolean;
  /** The zone ends with its clip, if that comes before its time is up. */
  endsWithClip?: boolean;
}

declare module '../moments.ts' {
  interface SkillRules {
    /** Runs as the attack begins; the interval until the next one is computed afterwards. */
    start?(cast: Cast): void;
    /** What the clip's "hit" event does, in place of one hit on the target. */
    blow?(cast: Cast, target: Enemy): void;
    /** What a combo repeats, in place of one hit on the target. */
    repeat?(cast: Cast, target: Enemy): void;
    /** What the clip's "shoot" events do, in place of the shots that their name asks for. */
    shoot?(cast: Cast): void;
    shot?: ShotRules;
    /** Replaces `shot` from skill level 1. */
    trainedShot?: ShotRules;
    zone?: ZoneRules;
    /** A big skill that is cast within the general's range instead of the row's distance. */
    reachesAsFarAsRange?: boolean;
  }
}

/** What is special about a general beyond its skills. */
export interface GeneralRules {
  /** Seconds for which it stuns no boss after it has stunned one; 5 when absent. */
  stunSpacing?: number;
  /** Casts its ready big skill even while it is stunned or held. */
  castsWhileHeld?: boolean;
  /** The seconds by which the general's first cooldown is shorter. */
  headStart?(general: Genneral): number;
  /** From rank 1, something that it does by itself every so many seconds of battle. */
  automatic?: { every: number; fire(general: Genneral): void };
  /** Runs at every step in which the general is free to act. */
  step?(general: Genneral, seconds: number): void;
  /** Runs after every computation of the general's stats. */
  restated?(general: Genneral): void;
  /** Runs when the general is taken off the field. */
  leaves?(general: Genneral): void;
}

export const generalRules = new Registry<GeneralRules>({});
