/** What client and server agree on about the thirty-day sign-in. */

export const SIGN_IN_DAYS = 30;

export const dayState = { ahead: 0, due: 1, signed: 2 } as const;
