/** Finding, founding, joining and leaving an alliance. */
import { faultOfName, FOUNDING_PRICE, LONGEST_NOTICE, post } from '#rules/alliance/membership';
import {
  checkUnlocked,
  type Context,
  type Handlers,
  itemType,
  refuse,
  secondsADay,
} from '../../core/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import { type Alliance, barrierOf, capacityOf, memberIdsOf } from './alliance.ts';
import { attractApplicants } from './life.ts';
import { apply, enrol, ownAlliance, release } from './members.ts';
import { alliancesOf, foundAlliance } from './register.ts';

/**
 * Caps the reply of both the recommendations and the search; the cut comes after sorting, so older
 * alliances drop out.
 */
const MOST_MATCHES = 20;
/** So many computer players knock at a new alliance's door at once. */
const FIRST_APPLICANTS = 3;

/**
 * Serves founding and renaming alike. The alliance's own name is among those compared, so renaming
 * it to the name it already has is refused too.
 */
export function checkName(context: Context, name: string): void {
  const fault = faultOfName(name);
  if (fault) refuse(fault);
  if (alliancesOf(context, 'server').some((other) => other.name === name)) refuse('该联盟名称已被使用');
}

export function checkNotice(notice: string): void {
  // Spreading the string counts code points and not UTF-16 units, so a character outside the basic
  // plane counts as one.
  if ([...notice].length > LONGEST_NOTICE) refuse(`联盟公告最多${LONGEST_NOTICE}个字`);
  // Control characters are barred except the line feed, which the lookahead lets through. A tab or
  // a carriage return is refused.
  if (/(?!\n)\p{Cc}/u.test(notice)) refuse('联盟公告含有不能使用的字符');
}

function checkFree({ account, now }: Context): void {
  checkUnlocked(account, 'Alliance');
  if (account.alliance.id) refuse('您已经加入了联盟');
  // A new account has `leftAt` 0 and passes. The wait ends exactly one day after leaving: at that
  // very second the player is free again.
  if (now < account.alliance.leftAt + secondsADay) refuse('退出联盟24小时后才能加入或创建联盟');
}

function matches(context: Context, fits: (alliance: Alliance) => boolean) {
  checkUnlocked(context.account, 'Alliance');
  // The newest come first, since those are the ones that people have founded.
  const found = alliancesOf(context, 'server').filter(fits).sort((one, other) => other.id - one.id);
  return {
    matchList: found.slice(0, MOST_MATCHES).map((alliance) => ({
      id: alliance.id,
      name: alliance.name,
      headIcon: alliance.flag,
      curPeople: memberIdsOf(alliance).length,
      maxPeople: capacityOf(alliance),
      isapply: alliance.applicants.includes(context.globalId),
    })),
  };
}

export const joiningHandlers: Handlers = {
  // Closed and full alliances drop out, and so do those whose threshold is above the player's
  // power.
  RecommendLeague: (context) => matches(context, (alliance) => !barrierOf(alliance, context.account.power)),

  FindLeague(context, { name }) {
    const sought = name.trim();
    // Every string includes the empty one, so without the first test a blank search would match
    // all alliances. A search for "12" finds names containing 12 and the alliance with the id 12.
    return matches(
      context,
      (found) => sought !== '' && (found.name.includes(sought) || `${found.id}` === sought),
    );
  },

  CreateLeague(context, { name, notice }) {
    checkFree(context);
    checkName(context, name);
    if (!notice.trim()) refuse('联盟公告不能为空。');
    checkNotice(notice);
    // The payment comes after all the checks, so a refused name or notice costs nothing.
    context.spend([[itemType.yxCoin, FOUNDING_PRICE]]);
    const alliance = foundAlliance(context, ownPlayer(context), { name, notice });
    // Writes the new alliance into the founder's account and withdraws the requests he still has
    // elsewhere, so that no other alliance can admit him later.
    enrol(context, alliance, context.globalId);
    attractApplicants(context, alliance, FIRST_APPLICANTS);
    return {};
  },

  RequestJoinLeague(context, { id }) {
    checkFree(context);
    const alliance = alliancesOf(context, 'server').find((other) => other.id === id)
      ?? refuse('该联盟不存在');
    // `apply` doesn't look at the barrier itself, so it must be checked here first.
    const barrier = barrierOf(alliance, context.account.power);
    if (barrier) refuse(barrier);
    apply(context, alliance, ownPlayer(context));
    return {};
  },

  ExitLeague(context) {
    const alliance = ownAlliance(context);
    if (alliance.posts[context.globalId] === post.president) refuse('盟主不能退出联盟');
    release(context, alliance, ownPlayer(context), '退出了联盟');
    return {};
  },

  DissolveLeague(context) {
    const alliance = ownAlliance(context, 'president');
    // A president alone may end the alliance. Releasing him leaves no posts, and that makes
    // `release` strike it off.
    if (memberIdsOf(alliance).length > 1) refuse('联盟内尚有其他成员。');
    release(context, alliance, ownPlayer(context), '解散了联盟');
    return {};
  },
};
