/** How much a boss can take, and what a computer player's fight takes from it. */
import { along } from '#rules/stages';

export const healthOf = (bossId: number): number => Math.round(along([[1, 3e6], [180, 3e11]], bossId));

export const usualHarm = (stage: number, bossId: number): number => stage * 1e4 / bossId;
