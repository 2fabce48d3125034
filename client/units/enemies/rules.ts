/**
 * The moments at which an enemy's skills and its own nature act. Casting and hit resolution know no ids: they
 * ask these rules, which stand in `flock/`, `invaders/` and `bosses/` under the name of their bearer.
 */
import type { BuffRow, SkillRow } from '#content/tables/generals/skillTypes';
import type { Hit } from '../records.ts';
import { Registry } from '../registry.ts';
import { buffRow, levelBuffs, skillRow } from '../rows.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

export interface EnemyHit extends Hit {
  readonly target: EnemyUnit;
}

/** A skill in the hands of one enemy. */
export interface Cast {
  readonly caster: EnemyUnit;
  readonly skill: SkillRow;
  readonly buffs: readonly number[];
  /** The row of the skill's first buff. */
  readonly buff: BuffRow | undefined;
}

export type Deed = (cast: Cast) => void;

export interface CastRules {
  /** The skill is never chosen while the enemy walks. */
  passive?: boolean;
  /** The skill is not chosen while this is false. */
  useful?(caster: EnemyUnit): boolean;
  /** The skill may be chosen, but is not begun while this is false. */
  needed?(caster: EnemyUnit): boolean;
  /** The enemy does not stop for the skill, and walks on with this clip. */
  gait?: string;
  /** Runs when an enemy that has the skill in a slot enters the field. */
  enter?: Deed;
  /** Runs when an enemy whose row names the skill as its aura enters the field. */
  aura?: Deed;
  /** Runs as the skill's clip begins. */
  start?: Deed;
  /** What runs at each event of the skill's clip. */
  on?: Partial<Record<string, Deed>>;
}

declare module '../moments.ts' {
  interface SkillRules {
    enemy?: CastRules;
  }
}

/** What is special about one enemy apart from its skills. The moments of a hit stand in their order. */
export interface Traits {
  /** Runs when the enemy's figure has loaded and it stands at its start. */
  enters?(unit: EnemyUnit): void;
  /** Returns true when the enemy turns the hit away: it ends before the damage formula. */
  parries?(unit: EnemyUnit): boolean;
  /** May lower `hit.damage` before it is shown. */
  defends?(unit: EnemyUnit, hit: Hit): void;
  /** Runs when the number is shown, just before the skill's `afterNumber`. */
  struck?(unit: EnemyUnit, hit: Hit): void;
  /** Runs just before the damage is dealt. */
  provoked?(unit: EnemyUnit): void;
  /** Asked when no shield stands. Returns true when the enemy has dealt with the damage in its own way. */
  endures?(unit: EnemyUnit, damage: number): boolean;
  /** Runs when the damage is dealt and the hit's stun has taken hold. */
  wounded?(unit: EnemyUnit, hit: Hit): void;
  /** Asked when the enemy's health is gone. Returns true when it stays up, with 1 health. */
  refusesDeath?(unit: EnemyUnit): boolean;
  /** Runs on the summoner when a hit has killed one of its summons. */
  lostSummon?(unit: EnemyUnit): void;
}

/** The traits of enemies, by enemy id. */
export const enemyTraits = new Registry<Traits>({});

const CHALLENGE_TWIN = 20;

/** A big boss has two rows: `id` in the stages, and its twin in the boss challenge. */
export function defineBigBoss(id: number, traits: Traits): void {
  enemyTraits.define({ [id]: traits, [id + CHALLENGE_TWIN]: traits });
}

export function castOf(caster: EnemyUnit, skillId: number): Cast | undefined {
  const skill = skillRow(skillId);
  if (!skill) return undefined;
  const buffs = levelBuffs(skill);
  return { caster, skill, buffs, buff: buffRow(buffs[0]) };
}

/** One of the buffs of an enemy's skill, by its place in the list. */
export function buffOf(skillId: number, place = 0): BuffRow | undefined {
  const skill = skillRow(skillId);
  return skill && buffRow(levelBuffs(skill)[place]);
}
