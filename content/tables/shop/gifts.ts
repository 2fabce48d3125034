/** Gifts for videos and invitations. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

/** Gifts for watching `Time` videos. */
export const splbArr = noRows<{ id: number; Time: number; reward: AwardPair[] }>();

export const videoReward = noRows<{ id: number; time: number; reward: AwardPair[] }>();

export const inviteGamer = noRows<
  { id: number; type: number; name: string; number: number; frequency: number; reward: AwardPair }
>();
