/** A mount's stage, stats and refund. */
import type { Growth, LevelCosts } from '#content/tables/rows';
import type { AwardPair } from '../items.ts';
import { partRefund } from '../refund.ts';

/** The wooden horse, which the tutorial catches and rides. */
export const FIRST_MOUNT = 501101;

export const LEVELS_A_STAGE = 40;
export const MOUNT_STAGES = 8;
export const LAST_MOUNT_LEVEL = LEVELS_A_STAGE * MOUNT_STAGES;

/** One stage of a mount; its id is the mount's id plus the stage. */
export interface MountStageRow {
  id: number;
  hp: Growth;
  adv_hp: number;
  aspd: number;
  adv_aspd: number;
  /** The lord's level and the shards that lead out of this stage. */
  lock: number;
  u_classcost: AwardPair | [];
}

/** The stage to which a level belongs, from 0. */
export const mountStageAt = (level: number): number => Math.ceil(level / LEVELS_A_STAGE) - 1;

/** A mount's stats at a level, by the row of the stage to which that level belongs. */
export const mountStats = (
  { hp: [base, perLevel], adv_hp, aspd, adv_aspd }: MountStageRow,
  level: number,
) => {
  const health = base + perLevel * level;
  return { hp: health + health * adv_hp, aspd: aspd + adv_aspd };
};

/** The horse soul that leads on from a level; 0 where an advance is due, and at the last one. */
export const soulCostOf = (level: LevelCosts, quality: number): number => level.levelcost[quality - 1][1];

/** What a reset gives back for the levels and stages that a mount has left behind. */
export function mountRefund(
  levels: readonly LevelCosts[],
  stages: readonly MountStageRow[],
  quality: number,
) {
  return {
    soul: partRefund(levels.reduce((sum, level) => sum + soulCostOf(level, quality), 0)),
    shards: stages.reduce((sum, { u_classcost }) => sum + (u_classcost[1] ?? 0), 0),
  };
}

const EVENT_QUALITY = 6;

/** Where a mount is to be had, as its windows say it. */
export const mountSource = ({ quality }: { quality: number }): string =>
  quality === EVENT_QUALITY ? '限时活动' : '马场捕获';
