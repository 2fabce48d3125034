/** What client and server agree on in the small welfare features. */
import type { AwardPair } from './items.ts';
import { secondsADay } from './time.ts';

/** The newcomer's packs are sold this long after the account was made. */
export const NEWCOMER_SECONDS = 3 * secondsADay;

export const VIDEO_PAUSE_SECONDS = 600;

export const SEVEN_DAYS = 7;
/** The `type` of the seven-day sign-in's rows in their table. */
export const SEVEN_DAYS_TYPE = 1;

export const BLIND_BOXES = 3;

/** The `type` by which a claim names the weekly rebates. */
export const REBATE_TYPE = 2;

/** By how many percent each invited player raises the floors' next collection. */
export const INVITE_PERCENT = 10;

/** The kinds of invite task. */
export const inviteTypes = { paid: 1, stage100: 2, stage1000: 3 } as const;

/** The reward for saving the game in WeChat's list. */
export const collectReward: AwardPair[] = [[7, 2], [1, 50_000]];

/**
 * The slots of a tab of the daily welfare, in the order in which they are sold. The seventh slots of the tabs stand
 * after all others.
 */
export const welfareSlots = (tab: number): number[] => [
  ...[1, 2, 3, 4, 5, 6].map((tier) => 6 * (tab - 1) + tier),
  18 + tab,
];

export const welfareTabs = [1, 2, 3];
