/** A level of a camp gate comes from the gate and its number alone. */
import type { LevelConfig } from '#protocol/messages/battle/stages';
import { gateSteps } from '#rules/difficulty';
import { LAST_GATE_LEVEL, PRESTIGE, stoneOfGate } from '#rules/gates';
import type { AwardPair } from '#rules/items';
import { HARDEST_STAGE, type Theme, themedWave } from '../themes.ts';

const FIRST_STAGE = 1200;

/** The main stage that is as hard: each level is a little under one percent further than the one before. */
export const stageOfGateLevel = (level: number) =>
  FIRST_STAGE * (HARDEST_STAGE / FIRST_STAGE) ** ((level - 1) / (LAST_GATE_LEVEL - 1));

const GUARDIAN_EVERY = 5;

/**
 * Each gate's beast has a flock of its own nature: two themes that take turns, and its guardian on every fifth level.
 */
const flocks: [odd: Theme, even: Theme, guardian: Theme][] = [
  // The dragon's chickens fly.
  [
    { file: [[16, 5], [6, 5]], load: 0.6 },
    { file: [[11, 4], [28, 6]], load: 0.85 },
    { file: [[6, 4], [119, 1]], load: 0.6 },
  ],
  // The tiger's chickens tear through the fences.
  [
    { file: [[12, 5], [26, 3]], load: 1.4 },
    { file: [[29, 3], [25, 2], [13, 3]], load: 1.3 },
    { file: [[12, 3], [115, 1]], load: 1.15 },
  ],
  // The firebird's chickens are many, and quick.
  [
    { file: [[19, 4], [32, 10]], load: 0.55 },
    { file: [[1, 10], [23, 3], [32, 6]], load: 1.2 },
    { file: [[32, 4], [142, 1]], load: 1.05 },
  ],
  // The tortoise's chickens are armoured, and mend each other.
  [
    { file: [[7, 3], [22, 2], [21, 3]], load: 1.4 },
    { file: [[8, 3], [31, 2], [24, 3]], load: 1.4 },
    { file: [[7, 2], [106, 1]], load: 1.05 },
  ],
];

export function gateReward(type: number, level: number): AwardPair[] {
  const times = level % GUARDIAN_EVERY === 0 ? 2 : 1;
  return [[stoneOfGate(type), times * (10 + Math.floor(level / 5))], [PRESTIGE, 5 * times]];
}

export function gateConfig(type: number, level: number) {
  const [odd, even, guardian] = flocks[type - 1];
  const theme = level % GUARDIAN_EVERY === 0 ? guardian : level % 2 ? odd : even;
  return {
    id: level,
    maptype: 1,
    lvArr1: themedWave(theme, stageOfGateLevel(level), gateSteps, level),
  } satisfies LevelConfig;
}
