/** The arena: ranked duels in seasons of thirty days, with boxes for a day's wins and rewards for the tiers. */
import { grading, pkaward } from '#content/tables/pvp/arena';
import { ZgTopData } from '#protocol/messages/pvp/arena';
import { rewardOfTier } from '#rules/arena';
import { claimState } from '#rules/claims';
import type { AwardPair } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import { mostArenaTickets } from '../../account/bag/index.ts';
import {
  type Account,
  checkUnlocked,
  type Context,
  type Feature,
  itemType,
  refuse,
  sum,
} from '../../core/index.ts';
import { mailLeftovers } from '../../shared/activity/leftovers.ts';
import { ownPlayer, type Standing } from '../../shared/index.ts';
import { board, gradeAt } from './board.ts';
import { archive, fight, noteGrade } from './fights.ts';
import { duePass } from './pass.ts';
import { freshDay, freshSeason, seasons } from './slice.ts';

export { pass as arenaPass } from './pass.ts';

const LISTED = 50;

const stateOf = (taken: boolean, earned: boolean) =>
  taken ? claimState.taken : earned ? claimState.ready : claimState.locked;

const dayOf = ({ arena: { today } }: Account) => ({
  playCount: today.freeFights,
  dailyAward: pkaward.dailyResult.map(({ id, victory }) =>
    stateOf(today.boxesTaken.includes(id), today.wins >= victory)
  ),
});

/** The fields that the login and the arena's own record have in common. */
const recordOf = (account: Account) => ({
  ...dayOf(account),
  rankAward: grading.gradeList.map(({ beas }) => {
    const { tiersTaken, bestTier } = account.arena.season;
    return stateOf(tiersTaken.includes(beas), bestTier >= beas);
  }),
});

/** Lets a new season begin for the account, and sends what the player had earned in his last one and not claimed. */
function renewSeason(context: Context): void {
  const { arena } = context.account;
  const { index } = context.calendar.period(seasons);
  if (arena.season.index === index) return;
  const tiers = recordOf(context.account).rankAward.flatMap((state, tier) =>
    state === claimState.ready ? rewardOfTier(pkaward.dwAward[0], tier + 1) : []
  );
  const isExperience = ([type]: AwardPair) => type === itemType.battleExp;
  // The experience among them counts for the pass that ends. By letter, it would give the next one a start.
  arena.season.expBefore -= sum(tiers.filter(isExperience).map(([, count]) => count));
  mailLeftovers(context, '天子令', duePass(context));
  mailLeftovers(context, '竞技场赛季', tiers.filter((item) => !isExperience(item)));
  arena.season = freshSeason(index, context.count(itemType.battleExp));
}

const topRow = ({ score, player: { name, headIcon, lordPower: power } }: Standing): ZgTopData =>
  ZgTopData.create({ name, headIcon, score, power });

function rankedRow({ score, player: { name, headIcon, lord } }: Standing): ZgTopData {
  const { skinId, horseId, wing, weaponryId: relicId } = lord.look;
  return ZgTopData.create({ name, nikeName: name, headIcon, score, skinId, horseId, wing, relicId });
}

/** Lets the player into the season, where others can meet him from now on, and returns his points. */
function enter(context: Context): number {
  checkUnlocked(context.account, 'arena');
  renewSeason(context);
  context.account.arena.season.hasEntered = true;
  const points = board.scoreOf(context, ownPlayer(context));
  noteGrade(context, points);
  return points;
}

export const arena: Feature = {
  start: () => ({ arena: { today: freshDay(), season: freshSeason(-1, 0), bestGrade: 0, passPushed: '' } }),

  // A diligent player has fought in this season, the more the further he has come.
  prepare(context, stage) {
    renewSeason(context);
    if (stage < unlocks.arena.gkNum) return;
    const { start, end } = context.calendar.period(seasons);
    const progress = (context.now - start) / (end - start);
    board.add(context, Math.floor(Math.min(stage / 2, 2200 * Math.sqrt(progress))));
    context.grant([[itemType.pkCoin, 3], [itemType.battleExp, Math.min(2 * stage, 9000)]]);
    enter(context);
  },

  login: ({ account }) => ({ zgData: recordOf(account) }),

  newDay(context) {
    context.account.arena.today = freshDay();
    renewSeason(context);
  },
  dailyPush: ({ account }) => ({ ...dayOf(account), dailyWinNum: account.arena.today.wins }),

  periods: board.payouts,

  handlers: {
    GetZgPkData(context) {
      const { account } = context;
      const score = enter(context);
      const tier = board.standings(context, gradeAt(score).beas);
      return {
        ...recordOf(account),
        score,
        myRank: tier.find(({ player }) => player.globalId === context.globalId)?.rank ?? 0,
        topData: tier.slice(0, LISTED).map(topRow),
        buyPlayNum: account.bag.arenaTicketsToday,
        maxBuyNum: mostArenaTickets(account),
        dailyWinNum: account.arena.today.wins,
        endTime: context.calendar.period(seasons).end,
      };
    },

    Matching(context) {
      const { today } = context.account.arena;
      enter(context);
      if (today.freeFights > 0) today.freeFights--;
      else context.spend([[itemType.pkCoin, 1]]);
      return fight(context);
    },

    // `id` is the highest tier that is listed.
    GetZgPkRanking(context, { id }) {
      checkUnlocked(context.account, 'arena');
      const listed = board.standings(context).filter(({ score }) => gradeAt(score).beas <= id);
      return { topData: listed.slice(0, LISTED).map(rankedRow) };
    },

    GetZgPkHistory: (context) => ({ history: archive.list(context, context.globalId) }),

    GetZgPkHistoryVideo: (context, { id }) => ({ history: archive.fight(context, context.globalId, id) }),

    GetDailyAward(context, { id }) {
      if (recordOf(context.account).dailyAward[id - 1] !== claimState.ready) refuse('该奖励不可领取');
      context.account.arena.today.boxesTaken.push(id);
      return { award: context.grant(pkaward.dailyResult[id - 1].prize) };
    },

    GetSeasonAward(context, { id }) {
      if (recordOf(context.account).rankAward[id - 1] !== claimState.ready) refuse('该奖励不可领取');
      context.account.arena.season.tiersTaken.push(id);
      return { award: context.grant(rewardOfTier(pkaward.dwAward[0], id)) };
    },
  },
};
