/** Founding, joining and running an alliance (`League`). */
import { int, list, message, type Value } from '../../schema.ts';
import { ArrayList } from '../common.ts';

export const LeagueData = message({
  leagueCoin: int,
  enterLeague: int,
  signCount: int,
  bossFreeNum: int,
  bossNum: int,
  technology: list(ArrayList),
});
export type LeagueData = Value<typeof LeagueData>;
