/** A member's tries at the alliance's boss. */

export const FREE_TRIES = 1;
export const PAID_TRIES = 3;

/** The tries that are left today. */
export interface BossTries {
  bossFreeNum: number;
  bossNum: number;
}

export const freshTries = (): BossTries => ({ bossFreeNum: FREE_TRIES, bossNum: PAID_TRIES });

/** The jade that the next try costs: nothing, then 20, 40 and 60. */
export const tryPrice = ({ bossFreeNum, bossNum }: BossTries): number =>
  bossFreeNum > 0 ? 0 : 20 * (PAID_TRIES + 1 - bossNum);
