/** The recruiting contest. */
import { type DailyPackRow, noRows, type RankReward } from '../rows.ts';

/** The rewards of a day's ranking. */
export const ckday = noRows<RankReward>();

/** The rewards of the whole contest's ranking. */
export const cklist = noRows<RankReward>();

export const recruitPacks = noRows<DailyPackRow>();
