/** The cross-server ladder: five days of challenges for one another's ranks, then two days of truce and likes. */
import {
  kfdaily,
  kfrankin,
  kfshop,
  ladderAwards,
  type LadderOffer,
  spshop,
} from '#content/tables/pvp/ladder';
import { numbered, type RankReward } from '#content/tables/rows';
import { globalIdOf } from '#rules/globalIds';
import { DAILY_LIKES, DAILY_TICKETS, LADDER_FIRST_DAY, ladderShops, PODIUM_PLACES } from '#rules/ladder';
import { type Context, daily, type Feature, itemType, refuse, type ServerContext } from '../../core/index.ts';
import { reportToTitles } from '../../lord/titles/index.ts';
import { type Bought, exchange } from '../../shared/activity/index.ts';
import { ownPlayer, rewardFor } from '../../shared/index.ts';
import { buyWithJade } from '../../shared/unitSales.ts';
import { archive, challenge, rowOf } from './fights.ts';
import { Ladder, latestSeason, rankedAccounts, seasons } from './Ladder.ts';

type Currency = 'gloryCoin' | 'universalFragment';

declare module '../../core/account.ts' {
  interface Account {
    ladder: { likesLeft: number; season: number; bought: Record<Currency, Bought> };
  }
}

const LISTED = 100;
/** A prepared account holds the earnings of at most this many days. */
const SAVED_DAYS = 14;

const shops: Partial<Record<number, { offers: readonly LadderOffer[]; currency: Currency }>> = {
  [ladderShops.glory]: { offers: kfshop, currency: 'gloryCoin' },
  [ladderShops.fragments]: { offers: spshop, currency: 'universalFragment' },
};

const nothingBought = () => ({ gloryCoin: {}, universalFragment: {} });

function renew(context: Context): void {
  const { ladder } = context.account;
  const season = latestSeason(context).index;
  const missing = DAILY_TICKETS - context.count(itemType.ascensionCoin);
  if (missing > 0) context.grant([[itemType.ascensionCoin, missing]]);
  if (ladder.season !== season) ladder.bought = nothingBought();
  Object.assign(ladder, { likesLeft: DAILY_LIKES, season });
}

const gloryShop = ({ account: { ladder: { bought } } }: Context) => ({
  pkShop: kfshop.map(({ id, quota }) => quota - (bought.gloryCoin[id] ?? 0)),
});

function enter(context: Context): Ladder {
  if (context.calendar.serverDay < LADDER_FIRST_DAY) refuse('未到开启时间');
  return new Ladder(context);
}

const rowsAt = (ladder: Ladder, ranks: number[]) =>
  ranks.map((rank) => rowOf(ladder.holderOf(rank), rank, ladder.likesOf(rank)));

const rankOfTarget = (ladder: Ladder, target: { targetServerIndex: number; targetUserId: number }) =>
  ladder.rankOf(globalIdOf({ id: target.targetUserId, serverIndex: target.targetServerIndex }));

function pay(server: ServerContext, rewards: readonly RankReward[], span: string): void {
  for (const { rank, globalId } of rankedAccounts(server)) {
    server.other(globalId)?.sendMail({
      title: `跨服竞技${span}奖励`,
      content: `${span}结算时，主公在跨服竞技中名列第${rank}，奖励请收好。`,
      items: rewardFor(rewards, rank)?.reward ?? [],
    });
  }
}

function finishSeason(server: ServerContext): void {
  pay(server, kfrankin, '赛季');
  const first = rankedAccounts(server).find(({ rank }) => rank === 1);
  const winner = first && server.other(first.globalId);
  if (winner) reportToTitles(winner, 'ladderFirst');
}

export const ladder: Feature = {
  start: () => ({ ladder: { likesLeft: 0, season: 0, bought: nothingBought() } }),

  prepare(context, stage) {
    renew(context);
    const days = Math.min(SAVED_DAYS, context.calendar.serverDay - LADDER_FIRST_DAY);
    if (stage > 0 && days > 0)
      context.grant([[itemType.gloryCoin, 250 * days], [itemType.universalFragment, 15 * days]]);
  },

  login: (context) => ({
    moreServerPkData: {
      ...gloryShop(context),
      likeNum: context.account.ladder.likesLeft,
      ...context.counters('ascensionCoin', 'gloryCoin', 'universalFragment'),
    },
  }),

  newDay: renew,

  periods: [
    { schedule: daily, scope: 'group', finish: (server) => pay(server, kfdaily, '每日') },
    { schedule: seasons, scope: 'group', finish: finishSeason },
  ],

  handlers: {
    LadderShop: gloryShop,
    BuyLadderTickets: (context, { num }) => buyWithJade(context, itemType.ascensionCoin, num),
    LadderHistory: (context) => ({ history: archive.list(context, context.globalId) }),
    LadderReplay: (context, { id }) => ({ history: archive.fight(context, context.globalId, id) }),

    LadderRanking(context) {
      const ladder = enter(context);
      return {
        gameZgPkTopBasicData: rowsAt(ladder, numbered(LISTED, (rank) => rank)),
        selfRanking: ladder.rankOf(context.globalId),
      };
    },

    LadderOpponents(context) {
      const ladder = enter(context);
      const own = ownPlayer(context);
      const rows = rowsAt(ladder, [...numbered(PODIUM_PLACES, (rank) => rank), ...ladder.ranksAround(own)]);
      return { gameZgPkTopBasicData: ladder.rankOf(own.globalId) ? rows : [...rows, rowOf(own, 0)] };
    },

    LadderChallenge(context, target) {
      const ladder = enter(context);
      if (!context.calendar.running(seasons)) refuse('休战期间不能挑战');
      return { zgPkCombat: challenge(context, ladder, rankOfTarget(ladder, target)) };
    },

    LadderLike(context, target) {
      const ladder = enter(context);
      const rank = rankOfTarget(ladder, target);
      if (context.calendar.running(seasons)) refuse('休战期间才能点赞');
      if (!rank || rank > PODIUM_PLACES) refuse('只能为前三名点赞');
      if (context.account.ladder.likesLeft-- < 1) refuse('今日点赞次数已用完');
      ladder.like(rank);
      return { likeNum: ladder.likesOf(rank), award: context.grant(ladderAwards.like) };
    },

    LadderExchange(context, { type, id }) {
      const { offers, currency } = shops[type] ?? refuse('商品不存在');
      const { propType, buyNum, price, quota } = offers.find((offer) => offer.id === id)
        ?? refuse('商品不存在');
      const offer = { id, goods: [[propType, buyNum]], price: [[itemType[currency], price]], limit: quota };
      const award = exchange(context, context.account.ladder.bought[currency], offer, 1);
      return { gloryCoin: 0, universalFragment: 0, [currency]: price, award };
    },
  },
};
