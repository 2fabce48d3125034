/** The generals who assist the lord. */
import { type Growth, noRows } from '../rows.ts';

type AssistStat = 'hp' | 'atk' | 'armor' | 'crit' | 'critdmg' | 'penetrate' | 'aspd';

/** What an assisting general of one kind gives the lord. */
export interface AssistRow extends Record<AssistStat, Growth> {
  id: number;
  job: number;
  star: number;
  nation: number;
}

export const assistboost = noRows<AssistRow>();

/** `chains` is the level that opens the slot. */
export const assistRestrict = noRows<{ id: number; chains: number }>();
