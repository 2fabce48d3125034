/** Of a daily task or a chest. A chest is never `finished`: its points tell. */
export const taskState = { open: 0, finished: 1, claimed: 2 } as const;

/** The client counts this daily task itself, when a share has succeeded. */
export const SHARE_TASK = 1;
