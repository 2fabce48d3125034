/** The state of a daily task or of a chest. A chest is never `finished`: the activity points tell whether it is due. */
export const taskState = { open: 0, finished: 1, claimed: 2 } as const;

/** The client counts this daily task itself, when a share has succeeded. */
export const SHARE_TASK = 1;
