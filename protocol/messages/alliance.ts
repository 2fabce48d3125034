/** The alliance, its war, and the Three Kingdoms war. */
import { bool, int, list, message, text, type Value } from '../schema.ts';
import { ArrayList } from './common.ts';
import { KillInfo, ReplyZgCombat } from './pvp.ts';

export const LeagueData = message({
  leagueCoin: int,
  enterLeague: int,
  signCount: int,
  bossFreeNum: int,
  bossNum: int,
  technology: list(ArrayList),
});
export type LeagueData = Value<typeof LeagueData>;

export const LeagueWarData = message({ leagueId: int, name: text, score: int });
export type LeagueWarData = Value<typeof LeagueWarData>;

export const LeagueDataAfterCombat = message({ leagueId: int, score: int, killInfo: list(KillInfo) });
export type LeagueDataAfterCombat = Value<typeof LeagueDataAfterCombat>;

export const ReplyLeagueWarCombat = message({
  leagueData: list(LeagueDataAfterCombat),
  ...ReplyZgCombat.fields,
});

export const ThreeKingdomsData = message({
  combatNum: int,
  combatHistory: int,
  score: int,
  nation: int,
  goldInspireNum: int,
  diamondInspireNum: int,
  isOpen: bool,
});
export type ThreeKingdomsData = Value<typeof ThreeKingdomsData>;
