import { GameMode } from '#core/battleModes';
import { bossChallenge, campGate, cavern, trial } from './challenges.ts';
import type { Mode } from './Mode.ts';
import { allianceBoss, invasion } from './sharedBosses.ts';
import { stage } from './stage.ts';
import { war } from './war.ts';

/** Every mode but the idle battle, which neither ends nor reports. */
export const modes: Record<number, Mode | undefined> = {
  [GameMode.stage]: stage,
  [GameMode.bossChallenge]: bossChallenge,
  [GameMode.trial]: trial,
  [GameMode.cavern]: cavern,
  [GameMode.war]: war,
  [GameMode.invasion]: invasion,
  [GameMode.allianceBoss]: allianceBoss,
  [GameMode.campGate]: campGate,
};
