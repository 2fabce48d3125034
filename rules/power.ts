import type { GeneralSxRow } from '#content/tables/generals/types';

/**
 * A general's power at a level counted from 0, by the stat row of its rank. A team's is the sum of its seated
 * generals'.
 */
export function generalPower({ fight, fightA }: GeneralSxRow, level: number, rank: number): number {
  return fight + (level + 1) * fightA + 20 * (rank + 1);
}
