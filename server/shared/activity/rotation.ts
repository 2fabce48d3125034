/** When the timed events run. The journey has a server's first week to itself; the others then take turns for ever. */
import type { ActivityName } from '#rules/activities';
import { type Schedule, windows } from '../../core/index.ts';

export const ROUND_DAYS = 21;

const firstWeek = windows({ firstDay: 1, days: 7 });

/** Windows that come back every round. They last 3, 5 or 7 days, since a pass has thresholds for these lengths only. */
const inTurn = (firstDay: number, days: 3 | 5 | 7) => windows({ firstDay, days, every: ROUND_DAYS });

/**
 * The windows of each event, by server day. One to three run at a time, and the prepared accounts between them begin in
 * every one.
 */
export const rotation = {
  journey: firstWeek,
  sevenRank: firstWeek,
  lanterns: inTurn(8, 7),
  skewers: inTurn(8, 3),
  treasureBoxes: inTurn(11, 5),
  capsules: inTurn(13, 5),
  dice: inTurn(15, 7),
  pavilion: inTurn(18, 5),
  eggs: inTurn(21, 7),
  secretArea: inTurn(22, 7),
} satisfies Partial<Record<ActivityName, Schedule>>;
