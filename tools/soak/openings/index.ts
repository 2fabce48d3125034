/**
 * Honest requests that guessing seldom hits on, because something must come first: a post, a fight, a reward that is
 * earned. From them the cheater's variants reach the checks that lie behind.
 */
import { allianceOpenings } from './alliance.ts';
import { battleOpenings } from './battles.ts';
import { growthOpenings } from './growth.ts';
import type { Openings } from './opening.ts';
import { rewardOpenings } from './rewards.ts';

export { type Opening, OPENING_TIME } from './opening.ts';

export const openings: Openings = {
  ...allianceOpenings,
  ...battleOpenings,
  ...growthOpenings,
  ...rewardOpenings,
};
