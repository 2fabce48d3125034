/** The treasure boxes. */
import { type DailyPackRow, type DrawnPrize, noRows } from '../rows.ts';

/** The treasure boxes and the packs of their keys. */
export const flop = noRows<DrawnPrize & { r_Type: number; rewardName: string; showchance: number }>();

export const operaPacks = noRows<DailyPackRow>();
