/** A wave of the war comes from its number alone. Each is an army of two arms, which no single answer stops. */
import type { LevelConfig } from '#protocol/messages/battle/stages';
import { warSteps } from '#rules/difficulty';
import { valueAt } from '#rules/stages';
import { type Theme, themedWave } from '../../modes/themes.ts';

export const LAST_WAVE = 50;

/** Waves, and the main stages that are as hard. They rise steeply, so that a run takes minutes and not hours. */
const stages = [
  [1, 12],
  [4, 40],
  [10, 200],
  [18, 1000],
  [28, 3500],
  [38, 10_000],
  [LAST_WAVE, 30_000],
] as const;
const waves = stages.map(([wave, stage]) => [stage, wave] as const);

/** The last wave that is no harder than that stage. */
export const waveOfStage = (stage: number): number => Math.min(LAST_WAVE, Math.floor(valueAt(waves, stage)));

const armies: Theme[] = [
  // Shields in front, and the crowd behind them.
  { file: [[7, 2], [1, 8], [2, 6]], load: 1 },
  // The crowd draws the fire, and the riders overtake it.
  { file: [[4, 8], [32, 6]], load: 0.7 },
  // Rams on the ground, and flyers above them.
  { file: [[13, 2], [6, 4], [12, 2], [16, 2]], load: 0.8 },
  // Veterans with their doctors.
  { file: [[15, 2], [22, 1], [14, 5], [22, 1]], load: 0.9 },
  // A commander in the midst of his guard.
  { file: [[3, 4], [139, 1], [3, 4]], load: 0.8 },
];

/** A war is fought once a week, and 38 waves reach the highest goal that a new server's week sets for its points. */
export const pointsOf = (wave: number): number => 320 + 32 * wave;

/** The points of all waves up to that one. */
export const pointsUpTo = (wave: number): number => wave * (pointsOf(1) + pointsOf(wave)) / 2;

export const waveConfig = (wave: number) => ({
  id: wave,
  maptype: 1,
  lvArr1: themedWave(armies[(wave - 1) % armies.length], valueAt(stages, wave), warSteps, wave),
} satisfies LevelConfig);
