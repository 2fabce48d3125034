/** The war between alliances. */
import { noRows, type RankReward } from '../rows.ts';

export const unionking = noRows<RankReward>();
