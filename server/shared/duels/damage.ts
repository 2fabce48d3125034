/** Whether a blow lands, and how hard. */
import type { Chance } from '#rules/chance';
import type { Fighter } from './Fighter.ts';

/**
 * The damage of a plain blow on an unarmoured lord, as a multiple of the attack. With this one, equals need about six
 * turns each.
 */
const WEIGHT = 1.5;
/** Each turn that a lord has taken makes his blows this much harder, so that healers come to an end too. */
const FURY = 0.08;
const SPREAD = 0.1;
const BASE_DODGE = 0.05;
const MOST_DODGE = 0.6;
/** What a blow takes beyond this share of the full health counts for less: late gear would end a fight at once. */
const HEAVY = { from: 0.2, counts: 0.25 };
/** No guards together take more than this off a blow. */
const MOST_GUARDED = 0.8;

export interface Blow {
  /** The blow's strength, in percent of a plain one. */
  percent: number;
  isSkill?: boolean;
  alwaysCritical?: boolean;
}

/** Only plain attacks can be dodged. */
export function isDodged(attacker: Fighter, target: Fighter, chance: Chance): boolean {
  const dodge = BASE_DODGE + target.share('dodge') + target.passiveShare('dodge')
    - attacker.share('accuracy');
  return chance.next() < Math.min(dodge, MOST_DODGE);
}

export function damageOf(attacker: Fighter, target: Fighter, blow: Blow, chance: Chance) {
  const attack = Math.max(1, attacker.stat('atk'));
  const armour = target.stat('armor') * Math.max(0, 1 - attacker.sheet.penetrate / 100);
  let damage = WEIGHT * attack * attack / (attack + armour) * blow.percent / 100;
  if (blow.isSkill) damage = (damage + attacker.flat('skillBonus')) * (1 + attacker.share('skillBonus'));

  const critical = chance.next() < attacker.sheet.crit / 100 - target.share('criticalResistance')
    || blow.alwaysCritical === true;
  if (critical) damage *= Math.max(1, attacker.sheet.critdmg / 100 - target.share('criticalGuard'));

  const guard = blow.isSkill ? 'skillGuard' : 'plainGuard';
  const guarded = (damage - target.flat(guard))
    * Math.max(0, 1 - target.share(guard) - target.passiveShare('guard'));
  damage = Math.max(guarded, damage * (1 - MOST_GUARDED));

  damage *= (1 + attacker.share('finalBonus')) * (1 + FURY * attacker.turnsTaken);
  damage *= chance.between(1 - SPREAD, 1 + SPREAD);
  const excess = Math.max(0, damage - HEAVY.from * target.fullHealth);
  return { damage: Math.max(1, Math.round(damage - excess * (1 - HEAVY.counts))), critical };
}
