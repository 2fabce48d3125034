/** Alliances: who is in which, the sign-in and the shop. Other features import what they need of them from here. */
import { unionstore } from '#content/tables/alliance/membership';
import { post, SIGN_INS_A_DAY } from '#rules/alliance/membership';
import { type Account, type Context, type Feature, type Items, itemType, refuse } from '../../core/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import { type Alliance, capacityOf, gainExp, membersOf, powerOf } from './alliance.ts';
import { joiningHandlers } from './joining.ts';
import { heirOf, liveShift, SIGN_IN_EXP } from './life.ts';
import { managementHandlers } from './management.ts';
import { allianceOf, appoint, memberEntry, ownAlliance, release, withdrawRequests } from './members.ts';
import { prepareAlliance } from './prepare.ts';
import { shifts } from './shifts.ts';

export {
  type Alliance,
  chronicle,
  gainExp,
  memberIdsOf,
  membersOf,
  nameOf,
  powerOf,
  presidentOf,
  pushToMembers,
} from './alliance.ts';
export { allianceOf, memberEntry, ownAlliance } from './members.ts';
export { alliancesOf, allianceWithId } from './register.ts';

/**
 * Pairs of an item type and an amount, the form that `grant` and `spend` take.
 */
const signInAward: Items = [[itemType.leagueCoin, 100], [itemType.coin, 20_000]];

/**
 * The flag lies in the account and not in the alliance, so a player who signs in, leaves and joins
 * or founds another alliance on the same day still has 0 left.
 */
const signInsLeft = ({ alliance }: Account) => alliance.signedToday ? 0 : SIGN_INS_A_DAY;

export const bannerOf = (context: Context, alliance: Alliance) => ({
  name: alliance.name,
  headIcon: alliance.flag,
  level: alliance.level,
  power: powerOf(context, alliance),
});

/**
 * Clears up after a deleted account: it leaves no requests and no seat behind, and a president's post goes to an heir.
 */
function vanish(context: Context): void {
  // This comes before the check for an alliance, because a player outside one may still be waiting
  // in several queues.
  withdrawRequests(context, context.globalId);
  const alliance = allianceOf(context);
  if (!alliance) return;
  // The heir has to be found while the posts are still complete. This is false for anyone but the
  // president, and undefined when no other member is left; either way nobody is appointed.
  const heir = alliance.posts[context.globalId] === post.president && heirOf(context, alliance);
  if (heir) appoint(context, alliance, heir, post.president);
  // After `appoint` the leaver is a plain member, so the alliance keeps a president. Without an
  // heir he was the last member, and `release` strikes the alliance off.
  release(context, alliance, ownPlayer(context), '退出了联盟');
}

export const membership: Feature = {
  start: () => ({ alliance: { id: 0, leftAt: 0, seenAt: 0, signedToday: false, bought: {} } }),
  prepare: prepareAlliance,
  periods: [{ schedule: shifts, scope: 'server', finish: liveShift }],

  login: (context) => ({
    leagueData: {
      ...context.counters('leagueCoin'),
      enterLeague: context.account.alliance.id,
      signCount: signInsLeft(context.account),
    },
  }),

  newDay({ account }, { newWeek }) {
    account.alliance.signedToday = false;
    // Purchases are counted by the week, so an ordinary new day leaves them alone and gives back
    // only the sign-in.
    if (newWeek) account.alliance.bought = {};
  },

  // While a member is online, `seenAt` moves along with the clock. Once he is gone it stands
  // still, and `presence` takes the later of it and his login time as the time he left. `heirOf`
  // and `govern` measure his absence from that.
  settle(context) {
    const { alliance } = context.account;
    if (context.erased) vanish(context);
    else if (alliance.id && context.isOnline(context.globalId)) alliance.seenAt = context.now;
  },

  handlers: {
    ...joiningHandlers,
    ...managementHandlers,

    GetLeagueOverviewData(context) {
      const alliance = ownAlliance(context);
      const members = membersOf(context, alliance);
      return {
        ...bannerOf(context, alliance),
        exp: alliance.exp,
        notice: alliance.notice,
        leagueUserData: members.map((member) => memberEntry(context, alliance, member)),
        peopleNum: members.length,
        peopleMaxNum: capacityOf(alliance),
        signCount: signInsLeft(context.account),
      };
    },

    GetLeagueHistoryData(context) {
      const { founder, foundedAt, history } = ownAlliance(context);
      return { createName: founder, createTime: foundedAt, leagueHistory: history };
    },

    LeagueSign(context) {
      const alliance = ownAlliance(context);
      const { account } = context;
      if (account.alliance.signedToday) refuse('今天已经签到过了');
      account.alliance.signedToday = true;
      // The experience may raise the level, by more than one step if it suffices, so the reply
      // reads `alliance.level` only afterwards.
      gainExp(context, alliance, SIGN_IN_EXP);
      return {
        signCount: signInsLeft(account),
        leagueExp: SIGN_IN_EXP,
        level: alliance.level,
        award: context.grant(signInAward),
      };
    },

    GetLeagueShopData(context) {
      // Called only for its refusal: the shop is closed to players without an alliance.
      ownAlliance(context);
      return {
        shopData: unionstore.map(({ id, quota }) => quota - (context.account.alliance.bought[id] ?? 0)),
      };
    },

    BuyLeagueShopData(context, { id }) {
      ownAlliance(context);
      // Rows are found by position, so the table must list its ids as 1, 2, 3 without gaps. Id 0
      // looks at index -1, finds nothing and is refused.
      const { propType, getNum, price, quota } = unionstore[id - 1] ?? refuse('商品不存在');
      const { bought } = context.account.alliance;
      const count = bought[id] ?? 0;
      if (count >= quota) refuse('本周已售罄');
      context.spend([[itemType.leagueCoin, price]]);
      // Counted after the payment, so a `spend` that throws uses up none of the quota. With a
      // quota of 5, the purchase that finds a count of 4 is the last.
      bought[id] = count + 1;
      return { leagueCoin: price, award: context.grant([[propType, getNum]]) };
    },
  },
};
