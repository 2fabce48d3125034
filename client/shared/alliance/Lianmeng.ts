/** The player's view of his alliance (联盟). The features of the group write it from their replies. */
import { clientOnly, defineFeature } from '#core/PDA';
import type { LeagueBossRank } from '#protocol/messages/alliance/boss';
import type {
  LeagueApplicant,
  LeagueHistoryLine,
  LeagueMatch,
  LeagueMember,
} from '#protocol/messages/alliance/membership';
import { isOfficer, joinRule, post } from '#rules/alliance/membership';

declare module '#core/PDA' {
  interface Features {
    Lianmeng: AllianceData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** The player came or went, or the hall's facts were fetched: id, name, level, own post, boss. */
    enterLeague_change: void;
    /** He is out of his alliance: whoever holds something of it forgets that. */
    allianceLeft: void;
    position_change: void;
    name_change: void;
    notice_change: void;
    headIcon_change: void;
    exp_change: void;
    signCount_change: void;
    leagueUserData_change: void;
    leagueRequestData_change: void;
    technology_change: void;
    shopData_change: void;
    ranking_change: void;
    bossFreeNum_change: void;
  }
}

/** The `enterLeague` of a player who has just founded or joined an alliance, and doesn't know its id yet. */
export const JUST_JOINED = -1;

/** What belongs to the alliance, and is forgotten with it. */
class AllianceFacts {
  /** The alliance's id on its server; 0 outside one. */
  enterLeague = 0;
  name = '';
  notice = '';
  /** The flag. */
  headIcon = '';
  level = 0;
  exp = 0;
  power = 0;
  peopleNum = 0;
  peopleMaxNum = 0;
  /** The members, and the player's own entry. */
  leagueUserData: LeagueMember[] = [];
  selfUserData: LeagueMember | undefined = undefined;
  /** Those who ask to join. */
  leagueRequestData: LeagueApplicant[] = [];
  enterType: number = joinRule.approval;
  enterMinPower = 0;
  createName = '';
  createTime = 0;
  leagueHistory: LeagueHistoryLine[] = [];
  bossId = 0;
  bossHp = 0;
  bossMaxHp = 0;
  ranking: LeagueBossRank[] = [];
}

class AllianceData extends AllianceFacts {
  /** Sign-ins and tries at the boss that are left today. */
  signCount = 0;
  bossFreeNum = 0;
  bossNum = 0;
  /** Levels and resets, by the job minus 1. */
  technology: number[][] = [];
  techResetNum: number[] = [];
  /** Purchases left this week, by the item's id minus 1. */
  shopData: number[] = [];
  matchList: LeagueMatch[] = [];
  /** On while the hall is open or the boss is fought. */
  isShowKillBossTip = false;

  isMember(): boolean {
    return this.enterLeague !== 0;
  }

  isPresident(): boolean {
    return this.selfUserData?.position === post.president;
  }

  isOfficer(): boolean {
    return isOfficer(this.selfUserData?.position);
  }

  forgetAlliance(): void {
    Object.assign(this, new AllianceFacts());
  }
}

export const alliance = defineFeature('Lianmeng', () => new AllianceData());

// The other members change an alliance's facts unannounced, so each window fetches what it shows. Only the join
// requests are always current: their push keeps them so.
const unannounced = Object.keys(new AllianceFacts()).filter((field) => field !== 'leagueRequestData');
clientOnly(alliance, ...unannounced, 'leagueRequestData.*.power');
clientOnly(alliance, 'techResetNum', 'shopData', 'matchList', 'isShowKillBossTip');
