/** What the president and the vice presidents of an alliance do. */
import {
  FLAG_PARTS,
  joinRule,
  MOST_VICE_PRESIDENTS,
  partsOfFlag,
  post,
  RENAMING_PRICE,
  THRESHOLD_DIGITS,
} from '#rules/alliance/membership';
import { type Context, type Handlers, itemType, refuse } from '../../core/index.ts';
import { type Player, playerOf } from '../../shared/index.ts';
import { type Alliance, chronicle, freeSeatsOf, globalIdIn, holdersOf } from './alliance.ts';
import { checkName, checkNotice } from './joining.ts';
import { admit, applicantEntry, appoint, ownAlliance, release, tellOfficers } from './members.ts';

/**
 * Keeps the order of the queue and passes over ids for which no player is found.
 */
const applicantsOf = (context: Context, { applicants }: Alliance): Player[] =>
  applicants.flatMap((id) => playerOf(context, id) ?? []);

const requestsOf = (context: Context, alliance: Alliance) => ({
  leagueRequestData: applicantsOf(context, alliance).map(applicantEntry),
});

/** The president's alliance, and the other member whom his request names. */
function subjectOf(context: Context, id: number): [Alliance, Player] {
  // The request names a player by his number on the alliance's server, while posts are kept by
  // global id. A number of 0 or less becomes 0, which is nobody's post, and ends in the refusal
  // below.
  const alliance = ownAlliance(context, 'president');
  const globalId = globalIdIn(alliance, id);
  // Keeps a president from demoting, dismissing or succeeding himself, any of which could leave
  // the alliance without one.
  if (globalId === context.globalId) refuse('不能操作自己');
  const member = globalId in alliance.posts ? playerOf(context, globalId) : undefined;
  return [alliance, member ?? refuse('该玩家不在联盟中')];
}

export const managementHandlers: Handlers = {
  LeagueRequestList: (context) => requestsOf(context, ownAlliance(context, 'officer')),

  /** Accepts or refuses one applicant or all. Those for whom there is no seat go on waiting. */
  ApprovalAddLeague(context, { id, isAll, isConsent }) {
    const alliance = ownAlliance(context, 'officer');
    // Refusing takes no seat, so `Infinity` lets the slice below cover everyone named. With 2
    // seats and 5 applicants to accept, the first 2 in the queue get in and 3 go on waiting.
    const seats = isConsent ? freeSeatsOf(alliance) : Infinity;
    const named = applicantsOf(context, alliance).filter((applicant) => isAll || applicant.id === id);
    if (named.length === 0 && !isAll) refuse('该申请已失效');
    // This has to stand before the slice: a negative count, as when the members outnumber the
    // capacity, would cut from the end and admit nearly everyone.
    if (seats <= 0) refuse('联盟人数已满');
    for (const applicant of named.slice(0, seats)) {
      // Taken off the list before `admit`, whose `withdrawRequests` would otherwise find him here
      // and push to all officers once for each applicant. They are told once, after the loop.
      // `named` is a list of its own, so replacing `applicants` doesn't disturb the loop.
      alliance.applicants = alliance.applicants.filter((waiting) => waiting !== applicant.globalId);
      if (isConsent) admit(context, alliance, applicant);
      else context.pushTo(applicant.globalId, 'UserEnterLeague', { isConsent });
    }
    tellOfficers(context, alliance, context.globalId);
    return requestsOf(context, alliance);
  },

  GetLeagueSettingData(context) {
    const alliance = ownAlliance(context, 'officer');
    return { enterType: alliance.joinRule, enterMinPower: alliance.minPower };
  },

  ChangeLeagueIsEnter(context, { enterType, power }) {
    const alliance = ownAlliance(context, 'officer');
    if (!Object.values<number>(joinRule).includes(enterType)) refuse('没有这种加入方式');
    if (power < 0 || power >= 10 ** THRESHOLD_DIGITS) refuse('请输入正整数');
    // Those already waiting stay in the queue whatever the new rule is. The threshold is stored
    // under each rule, but `barrierOf` heeds it only under approval.
    Object.assign(alliance, { joinRule: enterType, minPower: power });
    return { enterType, power };
  },

  ChangeLeagueName(context, { name }) {
    const alliance = ownAlliance(context, 'president');
    checkName(context, name);
    // Paid only once the name has passed, and before it is changed.
    context.spend([[itemType.yxCoin, RENAMING_PRICE]]);
    alliance.name = name;
    chronicle(context, alliance, `联盟改名为${name}`);
    return { name };
  },

  ChangeLeagueNotice(context, { notice }) {
    const alliance = ownAlliance(context, 'president');
    checkNotice(notice);
    alliance.notice = notice;
    return { notice };
  },

  ChangeLeagueHeadIcon(context, { type, headIcon }) {
    const alliance = ownAlliance(context, 'president');
    const part = Number(headIcon);
    if ((type !== 1 && type !== 2) || !Number.isInteger(part) || part < 1 || part > FLAG_PARTS)
      refuse('没有这种军旗');
    // Type 1 replaces the background and type 2 the emblem: "3-11" with type 2 and part 7 becomes
    // "3-7".
    alliance.flag = partsOfFlag(alliance.flag).with(type - 1, part).join('-');
    return { headIcon: alliance.flag };
  },

  AppointViceChairmanLeague(context, { id, isAppoint }) {
    const [alliance, member] = subjectOf(context, id);
    const position = isAppoint ? post.vice : post.member;
    // Comes before the limit, so naming a vice president again is told apart from having no place
    // left. Demoting skips the limit altogether.
    if (alliance.posts[member.globalId] === position) refuse('该成员已是此职位');
    if (isAppoint && holdersOf(alliance, post.vice).length >= MOST_VICE_PRESIDENTS)
      refuse('最多可以设置两名副盟主');
    appoint(context, alliance, member, position);
    return {};
  },

  PresidentLeagueMakeOver(context, { id }) {
    // The spread passes on the alliance and the member. `appoint` lowers the old president first,
    // so there are never two.
    appoint(context, ...subjectOf(context, id), post.president);
    return {};
  },

  KickOutLeagueUser(context, { id }) {
    const [alliance, member] = subjectOf(context, id);
    // Sets `leftAt` as well, so a dismissed player waits a day before he can join again, just like
    // one who left by himself.
    release(context, alliance, member, '被请离了联盟');
    context.pushTo(member.globalId, 'ClearLeagueUser', {});
    return { id: member.id };
  },
};
