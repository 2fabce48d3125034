/** The dates and limits of the alliance war. */

/** A season opens on the 1st and on this day of each month, with days of signing up and then days of challenges. */
export const SECOND_OPENING_DAY = 15;
export const SIGN_UP_DAYS = 3;
export const CHALLENGE_DAYS = 7;

export const warPhase = { signUp: 1, challenge: 2, rest: 3 } as const;
export type WarPhase = typeof warPhase[keyof typeof warPhase];

/**
 * An alliance's `leagueHasApply`. It fails to sign up with too few members, and the war is cancelled with too few
 * alliances.
 */
export const signUpState = { none: 0, signed: 1, failed: 2, cancelled: 3 } as const;

export const TEAMS = 3;
export const TEAM_SIZE = 6;
export const CHALLENGES_A_DAY = 5;

/** The groups of `activityList` that pay the two boards. */
export const warRewardGroups = { score: 3, kills: 4 } as const;

/** Whether every team has somebody. `isFilled` judges one slot. */
export const isComplete = <Slot>(
  teams: readonly (readonly Slot[])[],
  isFilled: (slot: Slot) => unknown,
): boolean => teams.filter((team) => team.some(isFilled)).length >= TEAMS;
