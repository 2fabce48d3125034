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
    /** The player is out of his alliance: whoever holds something of it forgets that. */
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
  /** The alliance's flag, as `setAllianceFlag` takes it. */
  headIcon = '';
  level = 0;
  exp = 0;
  power = 0;
  peopleNum = 0;
  peopleMaxNum = 0;
  /** The members. */
  leagueUserData: LeagueMember[] = [];
  /** The player's own entry among the members. */
  selfUserData: LeagueMember | undefined = undefined;
  /** The players who ask to join. */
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
  /** The sign-ins that are left today. */
  signCount = 0;
  /** The free tries at the boss that are left today. */
  bossFreeNum = 0;
  /** The further tries at the boss, each paid with jade, that are left today. */
  bossNum = 0;
  /** The levels of the player's technologies, in a list for each job: job 1 stands at index 0. */
  technology: number[][] = [];
  /** How often each job's technologies were reset: job 1 stands at index 0. */
  techResetNum: number[] = [];
  /** The purchases left this week for each item of the shop: the item 1 stands at index 0. */
  shopData: number[] = [];
  matchList: LeagueMatch[] = [];
  /** Whether a tip tells of the boss's death: while the hall is open or the boss is fought. */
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
