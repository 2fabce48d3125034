/** The war between alliances. */
import { int, list, message, text, type Value } from '../../schema.ts';
import { KillInfo, ReplyZgCombat } from '../combatLog.ts';

export const LeagueWarData = message({ leagueId: int, name: text, score: int });
export type LeagueWarData = Value<typeof LeagueWarData>;

export const LeagueDataAfterCombat = message({ leagueId: int, score: int, killInfo: list(KillInfo) });
export type LeagueDataAfterCombat = Value<typeof LeagueDataAfterCombat>;

export const ReplyLeagueWarCombat = message({
  leagueData: list(LeagueDataAfterCombat),
  ...ReplyZgCombat.fields,
});
