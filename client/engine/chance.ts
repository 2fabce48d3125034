import { Chance } from '#rules/chance';
import { perRun } from './perRun.ts';

/** The one source of chance for everything that bears on the game. */
export const chance = perRun(() => new Chance());

/** Chance for looks alone (sparks, jitter), so that a change of looks never changes a battle. */
export const cosmeticChance = perRun(() => new Chance(2));
