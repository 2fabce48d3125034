/** The king's road: seasons of team matches, with daily tasks that raise a pass. */
import { kingBattle, kingWinAward } from '#content/tables/pvp/kingRoad';
import type { ReplyOf } from '#protocol/calls';
import { gradeAt } from '#rules/activities';
import { FREE_MATCHES, KING_PASS_GOODS } from '#rules/kingRoad';
import { unlocks } from '#rules/unlocks';
import { checkUnlocked, type Context, type Feature, itemType } from '../../core/index.ts';
import {
  claimPass,
  defineActivity,
  duePassRewards,
  ranking,
  seniorSeller,
} from '../../shared/activity/index.ts';
import { ownPlayer, rankRow } from '../../shared/index.ts';
import { buyWithJade } from '../../shared/unitSales.ts';
import { board, fight, historyOf, seasons, storedFight } from './matches.ts';

declare module '../../core/account.ts' {
  interface Actions {
    kingRoadFight: true;
    kingRoadWin: true;
  }
}

const { kingCoin, kingExp } = itemType;
const LAST_SEASON = 1;

/**
 * The grade is read from the second number of each row's `kingExp`.
 */
const gradeOf = (exp: number) => gradeAt(kingBattle.map((row) => row.kingExp[1]), exp);
const passRewards = kingBattle.map((row) => ({
  simpleReward: [row.kingAward],
  seniorReward: row.seniorAward,
}));

const road = defineActivity('kingRoad', {
  title: '王者之路',
  schedule: seasons,
  fresh: () => ({ day: 0, freeMatches: 0 }),
  cleared: [kingExp],
  unclaimed: ({ pass }, held) => duePassRewards(pass, passRewards, gradeOf(held(kingExp))),
});

/** The first three players of the season that ended last. */
function lastPodium(context: Context) {
  // The seasons follow each other without a gap, so the second before this one's start still
  // belongs to the last, and the board is read as it stood then.
  const lastSecond = context.calendar.period(seasons).start - 1;
  return board.standings(context.at(lastSecond)).slice(0, 3).map(rankRow);
}

/**
 * The count is valid only for the day stored with it, and needs no reset overnight: 2 matches
 * noted on day 5 read as 0 on day 6.
 */
function freeMatchesUsed(context: Context): number {
  const { day, freeMatches } = road.read(context).own;
  return day === context.calendar.day ? freeMatches : 0;
}

function record(context: Context): ReplyOf<'KingRoad'> {
  const { startTime, endTime, taskProcesses } = road.record(context);
  return {
    ...road.read(context).pass,
    startTime,
    endTime,
    dailyTask: taskProcesses,
    exp: context.count(kingExp),
    freeToday: freeMatchesUsed(context),
    kingCoin: context.count(kingCoin),
    score: board.scoreOf(context, ownPlayer(context)),
  };
}

/**
 * Matches, pass claims and the sale of the paid lane get the state that they change from here, so
 * none of them can touch it before the road is unlocked.
 */
function enter(context: Context) {
  checkUnlocked(context.account, 'kingRoad');
  return road.change(context);
}

export const kingRoad: Feature = {
  periods: board.payouts,

  // The coins pay for three matches beyond the free ones.
  prepare(context, stage) {
    if (stage > unlocks.kingRoad.gkNum) context.grant([[kingCoin, 3], [kingExp, 200]]);
  },

  sells: {
    [KING_PASS_GOODS]: seniorSeller(
      Math.round(100 * kingBattle[0].price),
      '王者战令',
      (context) => enter(context).pass,
    ),
  },

  handlers: {
    KingRoad: record,
    BuyKingCoins: (context, { num }) => buyWithJade(context, kingCoin, num),
    // The archive's ids stay behind. The client names a fight by its `timestamp`, from which
    // `KingReplay` finds the id again.
    KingHistory: (context) => ({ data: historyOf(context).map(({ fight }) => fight) }),
    KingReplay: (context, { timestamp }) => storedFight(context, timestamp),

    // Of the last season only the podium is shown, and the player's own rank is given as 0.
    KingRank: (context, { type }) =>
      type === LAST_SEASON
        ? { rank: lastPodium(context), userRank: 0 }
        : ranking(context, board),

    KingMatch(context) {
      const state = enter(context);
      const used = freeMatchesUsed(context);
      // Day and count are replaced together, so the first match of a day starts again at 1. A coin
      // is taken only once the free matches are used up, and the count then stays as it is.
      if (used < FREE_MATCHES) state.own = { day: context.calendar.day, freeMatches: used + 1 };
      else context.spend([[kingCoin, 1]]);
      context.bump('kingRoadFight');
      // `fight` calls this only if the player himself is the winner, so a draw brings nothing. The
      // reward is granted in there because the archived record holds it too.
      return fight(context, () => {
        context.bump('kingRoadWin');
        return context.grant(kingWinAward);
      });
    },

    KingPass(context) {
      const { pass } = enter(context);
      // The claim has to stand before `...pass`: the properties are evaluated in order, and the
      // answer thus shows the pass as the claim has left it.
      return { award: claimPass(context, pass, passRewards, gradeOf(context.count(kingExp))), ...pass };
    },
  },
};
