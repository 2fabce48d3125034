/** The treasure pavilion. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export const treasury = noRows<
  { id: number; type: number; des: string; rewardGroup: AwardPair[]; unlockLayer: number[] }
>();
