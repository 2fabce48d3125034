/**
 * The moments at which a skill can act across the sides. The attack cycle, the shots and the hit resolution
 * know no ids: at each moment they ask the skill's rules, which stand in the file of its general or enemy.
 */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import type { Hue } from './effects/reach.ts';
import type { Hit } from './records.ts';
import type { Attacker, Enemy, General } from './unit.ts';

/**
 * One hit on an enemy, in order:
 *
 * 1. `beforeFormula`, the damage formula, `afterFormula`, the attacker's token;
 * 2. the skill's `onEnemy` (a big boss takes it before all else), splash;
 * 3. the attacker's and the lord's bonuses, `beforeNumber`, the enemy's own defences;
 * 4. hit effect and number, `afterNumber`;
 * 5. shield or health, death, stun, disarm, knock-up.
 */
export interface HitMoments {
  beforeFormula?(hit: Hit): void;
  /** May replace `hit.result`; `'end'` ends the hit here. */
  afterFormula?(hit: Hit): 'end' | void;
  /** May change `hit.damage`. */
  beforeNumber?(hit: Hit): void;
  /** Damage over time and holds start here. A change of `hit.damage` is dealt, but not shown. */
  afterNumber?(hit: Hit): void;
  /** Small chickens are stunned only by the group stun, for these seconds, never by the formula's result. */
  groupStun?: number;
  /** Throws up every enemy but a big boss, whatever the hit's flag. */
  knocksUp?: boolean;
  /** The puppet on the enemy that whirls while it is thrown up. */
  whirl?: 'xuanfeng' | 'xuanfeng_A';
  /** Runs when an enemy that the hit threw up lands again. */
  landed?(target: Enemy, attacker: Attacker): void;
  /** The clip of the hit effect, and of the second hit effect. */
  clip?: string;
  secondClip?: string;
  /** The second hit effect stays on the ground where the enemy stood. */
  secondOnGround?: boolean;
  /** The hit effect wears the skin of the general who strikes. */
  skinned?: boolean;
  /** The hit effect points the way that the shot flew. */
  alongShot?: boolean;
}

/** How an area hit of the skill departs from "everyone within the row's distance and the caster's bonus". */
export interface AreaRules {
  /** A fixed reach, to which the caster's bonus isn't added. */
  reach?: number;
  /** Multiplies the row's distance. */
  widen?: number;
  /** At most so many units are hit. */
  cap?: number;
  /** Every hit carries the slam's flag. */
  slams?: boolean;
  /** The extra buffs come with the skill's second hit effect. */
  showsExtras?: boolean;
  /** The formula's splash spreads: over the row's distance, or over so many pixels. */
  splash?: true | number;
  /** A wave of this colour shows the reach. */
  wave?: Hue;
}

/**
 * Everything that is special about one skill. The moments that only one side knows (the attack cycle's, the
 * flight of shots, an enemy's casting) are merged into this interface beside the code that runs them.
 */
export interface SkillRules {
  hit?: HitMoments;
  area?: AreaRules;
  /** The copies of the skill's buff on an enemy share one timer, which every new copy starts again. */
  renewsBuffs?: boolean;
  /** What `setSkillBuff` puts on an enemy; `buffs` are the row's buff ids at the source's level. */
  onEnemy?(target: Enemy, buffs: readonly number[], skill: SkillRow, source: Attacker | Enemy): void;
  /** What the skill does to a general, by a hit or by `setSkillBuff`. */
  onGeneral?(target: General, buffs: readonly number[], skill: SkillRow, source: Attacker | Enemy): void;
}
