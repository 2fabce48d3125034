/** The president's calls, the war's, and the friends'. */
import { joinRule, post } from '#rules/alliance/membership';
import { localIdOf } from '#rules/globalIds';
import { type Alliance, memberIdsOf, ownAlliance } from '#server/alliance/membership/index';
import { appoint } from '#server/alliance/membership/members';
import type { Context } from '#server/core/context';
import { ownPlayer, playersOf } from '#server/shared/index';
import { goToWar } from '#testing/allianceWar';
import { ask, type Openings } from './opening.ts';

/**
 * Appoints the account's own player president of his alliance and hands back that alliance, so
 * that an opening can go on to change it.
 */
function takeOffice(context: Context): Alliance {
  const alliance = ownAlliance(context);
  appoint(context, alliance, ownPlayer(context), post.president);
  return alliance;
}

/**
 * The request is fixed when the table is built, but the office is taken only when the opening is
 * run with a context.
 */
const asPresident = <Request>(request: Request) => (context: Context): Request => {
  takeOffice(context);
  return request;
};

/**
 * Picks the first member who isn't the player himself, or id 0 if he is alone. Members are kept by
 * global id, while the request names the local one.
 */
function aboutMember(context: Context): { id: number } {
  const member = memberIdsOf(takeOffice(context)).find((id) => id !== context.globalId) ?? 0;
  return { id: localIdOf(member) };
}

/** Has the player leave his alliance, as if that was more than a day ago. */
function leaveAlliance(context: Context): void {
  ask(context, 'ExitLeague', {});
  // Set after the call, so that it replaces whatever leaving wrote there.
  context.account.alliance.leftAt = 0;
}

const computers = (context: Context) => playersOf(context, 'server').filter(({ computer }) => computer);

/**
 * One state serves four calls: the computer player is a friend with a gift waiting, and nothing
 * has been given yet.
 */
function befriend(context: Context): { id: number } {
  const [{ id, globalId }] = computers(context);
  const { friends } = context.account;
  Object.assign(friends, { ids: [globalId], gifts: [globalId], given: [] });
  return { id };
}

/**
 * The friends list is emptied, so that the one who asks isn't a friend already.
 */
function beAsked(context: Context): { id: number } {
  const [{ id, globalId }] = computers(context);
  Object.assign(context.account.friends, { ids: [], requests: [globalId] });
  return { id };
}

export const allianceOpenings: Openings = {
  LeagueRequestList: asPresident({}),
  GetLeagueSettingData: asPresident({}),
  ChangeLeagueName: asPresident({ name: '常山赵家军' }),
  ChangeLeagueNotice: asPresident({ notice: '今晚八点打鸡' }),
  ChangeLeagueHeadIcon: asPresident({ type: 1, headIcon: '2' }),
  ChangeLeagueIsEnter: asPresident({ enterType: joinRule.approval, power: 1000 }),
  AppointViceChairmanLeague: (context) => ({ ...aboutMember(context), isAppoint: true }),
  PresidentLeagueMakeOver: aboutMember,
  KickOutLeagueUser: aboutMember,

  ApprovalAddLeague(context) {
    const alliance = takeOffice(context);
    // Chosen before anybody is kicked out: the member who goes still has a post here, and so can't
    // be taken for the stranger.
    const stranger = computers(context).find(({ globalId }) => !(globalId in alliance.posts))!;
    // A member has to go first, so that there is room for the applicant.
    ask(context, 'KickOutLeagueUser', aboutMember(context));
    alliance.applicants = [stranger.globalId];
    return { id: stranger.id, isAll: false, isConsent: true };
  },

  DissolveLeague(context) {
    const alliance = takeOffice(context);
    // Leaves the player as the only one with a post.
    alliance.posts = { [context.globalId]: post.president };
    return {};
  },

  CreateLeague(context) {
    leaveAlliance(context);
    return { name: '常山赵家军', notice: '今晚八点打鸡' };
  },

  RequestJoinLeague(context) {
    // The id has to be read before he leaves, while the alliance is still his own. He then applies
    // to the one he just left.
    const { id } = ownAlliance(context);
    leaveAlliance(context);
    return { id };
  },

  LeagueWarFormate(context) {
    takeOffice(context);
    goToWar(context);
    const { data } = ask(context, 'LeagueWarFormation', { id: ownAlliance(context).id, serverIndex: 0 });
    // Sends the teams back as bare user ids, with 0 for a place without one: [[{ userId: 7 }, {}]]
    // becomes [[7, 0]].
    return { data: data.map((team) => team.map(({ userId = 0 }) => userId)) };
  },

  LeagueWarFight(context) {
    takeOffice(context);
    goToWar(context);
    return {};
  },

  LeagueWarReplay(context) {
    takeOffice(context);
    goToWar(context);
    // The fight comes first, because the replay is asked for by the id of the first war record.
    ask(context, 'LeagueWarFight', {});
    return { id: ask(context, 'LeagueWarRecords', {}).data[0].id };
  },

  LeagueBossCombatVictory(context) {
    // The victory names the boss that the start of the combat returned.
    const { bossId } = ask(context, 'LeagueBossCombatStart', {});
    return { bossId, killNum: 10, maxHarm: 1000, check: '', allHarm: 1e6 };
  },

  SendFriendGold: befriend,
  GetFriendGold: befriend,
  FriendPk: befriend,
  DelFriend: befriend,
  AcceptAddFriend: beAsked,
  RefuseAddFriend: beAsked,
};
