/** Founding, joining and running an alliance (`League`), and its shop. Ids are those on the player's own server. */
import { bool, int, json, list, message, text, type Value } from '../../schema.ts';
import { ArrayList, CommonAward } from '../common.ts';

/** `enterLeague` is the id of the player's alliance, or 0; `signCount` the sign-ins left today. */
export const LeagueData = message({
  leagueCoin: int,
  enterLeague: int,
  signCount: int,
  bossFreeNum: int,
  bossNum: int,
  technology: list(ArrayList),
});
export type LeagueData = Value<typeof LeagueData>;

export const LeagueApplicant = message({ id: int, nikeName: text, headIcon: text, power: int });
export type LeagueApplicant = Value<typeof LeagueApplicant>;

/** A member: `position` is his post, and `leaveTime` when he was last online. */
export const LeagueMember = message({
  ...LeagueApplicant.fields,
  position: int,
  isOnline: bool,
  leaveTime: int,
});
export type LeagueMember = Value<typeof LeagueMember>;

/** An alliance that was recommended or found. Every alliance's `headIcon` is its flag, such as "3-11". */
export const LeagueMatch = message({
  id: int,
  name: text,
  headIcon: text,
  curPeople: int,
  maxPeople: int,
  isapply: bool,
});
export type LeagueMatch = Value<typeof LeagueMatch>;

export const LeagueHistoryLine = message({ CreateTime: int, HistoryData: text });
export type LeagueHistoryLine = Value<typeof LeagueHistoryLine>;

// ---- Pushes

/** Tells the player that he was removed from his alliance. */
export const ClearLeagueUser = json(100066, { push: {} });
/** Tells the officers that the join requests have changed. */
export const UserApplyLeague = json(100067, { push: {} });
export const UserEnterLeague = json(100068, { push: { isConsent: bool } });
export const AppointLeagueUser = json(100069, { push: { position: int } });

// ---- Getting in and out

const matches = { matchList: list(LeagueMatch) };

export const CreateLeague = json(100070, { request: { name: text, notice: text } });
/** `name` is a part of a name, or an id. */
export const FindLeague = json(100071, { request: { name: text }, reply: matches });
export const RecommendLeague = json(100072, { reply: matches });
export const RequestJoinLeague = json(100079, { request: { id: int } });
export const DissolveLeague = json(100085, {});
export const ExitLeague = json(100086, {});

// ---- For every member

const banner = { name: text, headIcon: text, level: int, power: int };

/** For a player outside an alliance the reply has only the tries, and an `enterLeague` of 0. */
export const GetLeagueBasicsData = json(100073, {
  reply: {
    ...banner,
    enterLeague: int,
    selfUserData: LeagueMember,
    bossId: int,
    bossHp: int,
    bossMaxHp: int,
    bossFreeNum: int,
    bossNum: int,
  },
});
export const GetLeagueOverviewData = json(100074, {
  reply: {
    ...banner,
    exp: int,
    notice: text,
    leagueUserData: list(LeagueMember),
    peopleNum: int,
    peopleMaxNum: int,
    signCount: int,
  },
});
export const GetLeagueHistoryData = json(100077, {
  reply: { createName: text, createTime: int, leagueHistory: list(LeagueHistoryLine) },
});
/** `leagueExp` is the experience gained. */
export const LeagueSign = json(100093, {
  reply: { signCount: int, leagueExp: int, level: int, award: CommonAward },
});

/** `shopData` has the purchases left this week. An item's place in it is its id minus 1. */
export const GetLeagueShopData = json(100075, { reply: { shopData: list(int) } });
/** `leagueCoin` is the price paid. */
export const BuyLeagueShopData = json(100096, {
  request: { id: int },
  reply: { leagueCoin: int, award: CommonAward },
});

// ---- For president and vice presidents

const requests = { leagueRequestData: list(LeagueApplicant) };
const rule = { enterType: int, power: int };

export const LeagueRequestList = json(100080, { reply: requests });
export const ApprovalAddLeague = json(100081, {
  request: { id: int, isAll: bool, isConsent: bool },
  reply: requests,
});
export const GetLeagueSettingData = json(100091, { reply: { enterType: int, enterMinPower: int } });
export const ChangeLeagueIsEnter = json(100089, { request: rule, reply: rule });

// ---- For the president

export const ChangeLeagueName = json(100082, { request: { name: text }, reply: { name: text } });
export const ChangeLeagueNotice = json(100083, { request: { notice: text }, reply: { notice: text } });
/**
 * Changes one part of the flag. The request has that part's id, with the `type` 1 for the background and 2 for the
 * emblem; the reply has the whole flag.
 */
export const ChangeLeagueHeadIcon = json(100084, {
  request: { type: int, headIcon: text },
  reply: { headIcon: text },
});
export const AppointViceChairmanLeague = json(100087, { request: { id: int, isAppoint: bool } });
export const KickOutLeagueUser = json(100088, { request: { id: int }, reply: { id: int } });
export const PresidentLeagueMakeOver = json(100092, { request: { id: int } });
