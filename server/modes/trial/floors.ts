/** A floor of the trial comes from its number alone. */
import type { SlConfigData } from '#protocol/messages/modes/trial';
import { trialSteps } from '#rules/difficulty';
import { type AwardPair, itemType } from '#rules/items';
import { valueAt } from '#rules/stages';
import { FLOORS_A_BOX, TOP_TRIAL_FLOOR, trialTiers } from '#rules/trial';
import { HARDEST_STAGE, type Theme, themedWave } from '../themes.ts';

/** Floors, and the main stages that are as hard. */
const stages = [
  [1, 18],
  [10, 45],
  [50, 260],
  [200, 1100],
  [1000, 4000],
  [TOP_TRIAL_FLOOR, HARDEST_STAGE],
] as const;
const floors = stages.map(([floor, stage]) => [stage, floor] as const);

export const stageOfFloor = (floor: number) => valueAt(stages, floor);

/** The highest floor that is no harder than that stage. */
export const floorOfStage = (stage: number) => Math.min(TOP_TRIAL_FLOOR, Math.floor(valueAt(floors, stage)));

/** The themes of the ten floors from one box to the next. */
const themes: Theme[] = [
  // A flood of chicks, for area hits.
  { file: [[1, 10], [2, 8], [4, 8]], load: 1.5 },
  // Nothing but armour.
  { file: [[7, 4], [21, 3]], load: 0.85 },
  // Nothing but flyers.
  { file: [[6, 6], [16, 4], [28, 3]], load: 0.9 },
  // A race.
  { file: [[18, 3], [30, 3], [32, 8]], load: 0.58 },
  // Twin bosses, for strong single blows.
  { file: [[137, 1], [136, 1]], load: 0.28 },
  // Every hen has her doctor.
  { file: [[5, 2], [22, 2], [5, 2], [22, 2]], load: 0.62 },
  // Wreckers, who take no way at all.
  { file: [[12, 5], [13, 3]], load: 0.8 },
  // Pests, who keep the generals from their work.
  { file: [[10, 3], [19, 3], [11, 3], [23, 2]], load: 0.8 },
  // A parade with its dancers.
  { file: [[3, 4], [9, 2], [14, 4], [20, 1], [27, 3]], load: 1.05 },
  // The keeper of the box.
  { file: [[2, 4], [114, 1], [2, 4]], load: 0.52 },
];

/** The seconds that a team has after the last enemy has come. A slow one needs longer than this to reach the lord. */
const SECONDS_TO_FINISH = 30;

const { coin, yxCoin, jjCoin, zbCoin, zmCoin } = itemType;

export function floorReward(floor: number): AwardPair[] {
  const stage = Math.round(stageOfFloor(floor));
  const box: AwardPair[] = floor % FLOORS_A_BOX === 0 ? [[yxCoin, 100], [zmCoin, 3]] : [];
  return [[coin, 100 * stage], [floor % 2 ? jjCoin : zbCoin, 100 + 2 * stage], ...box];
}

export function floorConfig(floor: number): SlConfigData {
  const wave = themedWave(themes[(floor - 1) % themes.length], stageOfFloor(floor), trialSteps, floor);
  const lastArrival = Math.max(...wave.map(([, , delay]) => delay));
  return {
    id: floor,
    name: trialTiers.findLast(({ from }) => from <= floor)?.name ?? '',
    timi: 5 * Math.ceil((lastArrival + SECONDS_TO_FINISH) / 5),
    reward: floorReward(floor).map((value) => ({ value })),
    lvArr1: wave.map((value) => ({ value })),
  };
}
