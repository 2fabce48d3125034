/** The war between alliances. */
import { bool, int, json, list, message, optional, row, text, type Value } from '../../schema.ts';
import { KillInfo, ReplyZgCombat, TeamFight } from '../combatLog.ts';

export const LeagueWarData = message({ leagueId: int, name: text, score: int });
export type LeagueWarData = Value<typeof LeagueWarData>;

export const LeagueDataAfterCombat = message({ leagueId: int, score: int, killInfo: list(KillInfo) });
export type LeagueDataAfterCombat = Value<typeof LeagueDataAfterCombat>;

export const ReplyLeagueWarCombat = message({
  leagueData: list(LeagueDataAfterCombat),
  ...ReplyZgCombat.fields,
});

/** A slot of a team. An empty one has none of these fields. `power` is the lord's, since the lords fight. */
export const FormationSlot = message({
  userId: optional(int),
  headIcon: optional(text),
  nickName: optional(text),
  power: optional(int),
});
export type FormationSlot = Value<typeof FormationSlot>;

/** `data` has three teams of six slots, or nothing for an alliance that has never saved any. */
const formation = { data: list(row(FormationSlot)) };

const RecordedLeague = message({
  leagueId: int,
  name: text,
  headIcon: text,
  scoreRankBefore: int,
  scoreRankAfter: int,
  scoreBefore: int,
  scoreAfter: int,
});

/** `winner` and all `leagueId`s of the war are global ids; a draw has the winner 0. */
export const WarRecord = message({
  id: int,
  timestamp: int,
  winner: int,
  PKLeagueData: list(RecordedLeague),
});
export type WarRecord = Value<typeof WarRecord>;

export const TargetLeague = message({ leagueId: int, serverIndex: int, name: text, rank: int });
export type TargetLeague = Value<typeof TargetLeague>;

const RankedAlliance = message({ headIcon: text, name: text, power: int, score: int });
/** A player in the ranking of kills, whose name is `name`, or else `nikeName`. */
const RankedKiller = message({ headIcon: text, name: text, nikeName: text, killNum: int });

const standing = {
  challengeTimes: int,
  leagueHasApply: int,
  userHasApply: bool,
  targetLeague: optional(TargetLeague),
};

export const LeagueWarApply = json(102001, {});
/** Saves the formation by the members' ids, with 0 for an empty slot. Every member gets the formation as a push. */
export const LeagueWarFormate = json(102002, { request: { data: list(row(int)) }, reply: formation });
export const LeagueWarFormation = json(102003, { request: { id: int, serverIndex: int }, reply: formation });
export const LeagueWarRank = json(102004, { reply: { ...standing, rank: list(RankedAlliance) } });
export const LeagueWarFight = json(102005, { reply: TeamFight.fields });
export const LeagueWarApplyUser = json(102006, { reply: { data: list(FormationSlot) } });
export const LeagueWarRecords = json(102007, { reply: { data: list(WarRecord) } });
export const LeagueWarReplay = json(102008, { request: { id: int }, reply: TeamFight.fields });
export const LeagueWarKillRank = json(102009, { reply: { ...standing, rank: list(RankedKiller) } });
export const PushLeagueWarPkDataRes = json(102010, { push: { data: WarRecord } });
