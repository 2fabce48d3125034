/** The golden dragon: each firecracker lights a lantern with a prize, and earns a dragon pearl for the ranking. */
import { gdactivity, welcomeFirecrackers } from '#content/tables/events/lanterns';
import type { JinLong } from '#protocol/messages/events/lanterns';
import { hasRoomFor, isAllLit, LANTERNS, shotSizes } from '#rules/lanterns';
import { type Context, type Feature, itemType, refuse, zeros } from '../../core/index.ts';
import { type Bought, defineActivity, ranking, rankPrize, rotation } from '../../shared/activity/index.ts';
import { Board, effortUpTo } from '../../shared/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    firecrackerBurnt: true;
  }
}

const { firecrackers, longZhu: pearl } = itemType;

const event = defineActivity('lanterns', {
  title: '金龙送福',
  schedule: rotation.lanterns,
  fresh: (): { opened: number[]; timesWon: Bought } => ({ opened: zeros(LANTERNS), timesWon: {} }),
  cleared: [pearl],
  welcome: {
    title: '金龙来送福了',
    content: '金龙在城头盘七天，十五盏灯笼等着点。爆竹奉上，请离鸡窝远一些。',
    items: [[firecrackers, welcomeFirecrackers]],
  },
  push: (context) => context.push('JinLongData', record(context)),
});

const board = new Board({
  name: 'lanterns',
  scope: 'group',
  schedule: rotation.lanterns,
  most: 1_000_000,
  computerScore: effortUpTo(400),
  prizes: [rankPrize(event.plan.rankRewards, event.title)],
});

const record = (context: Context): JinLong => ({
  ...event.record(context),
  opened: event.read(context).own.opened,
  ...context.counters('longZhu', 'firecrackers'),
});

/** Draws among the prizes that have not reached their limit, and counts the one that came. */
function drawPrize({ chance }: Context, timesWon: Bought) {
  const left = gdactivity.filter(({ id, limit }) => !limit || (timesWon[id] ?? 0) < limit);
  const prize = chance.weighted(left, ({ probability }) => probability);
  if (prize.limit) timesWon[prize.id] = (timesWon[prize.id] ?? 0) + 1;
  return prize;
}

export const lanterns: Feature = {
  periods: board.payouts,
  login: (context) => ({ jinLong: record(context) }),

  handlers: {
    LanternRank(context) {
      const { rank, userRank } = ranking(context, board);
      return { rank: rank.map((row) => ({ ...row, LongZhu: row.score })), userRank };
    },

    LightLanterns(context, { id: shot }) {
      if (!shotSizes.includes(shot)) refuse('只能燃放五个或十个爆竹');
      const { own } = event.change(context);
      if (!hasRoomFor(own.opened, shot)) refuse('剩余的灯笼不够了');
      context.spend([[firecrackers, shot]]);
      context.bump('firecrackerBurnt', shot);
      board.add(context, shot);

      if (isAllLit(own.opened)) own.opened = zeros(LANTERNS);
      const dark = own.opened.flatMap((id, lantern) => id ? [] : [lantern]);
      const prizes = context.chance.shuffle(dark).slice(0, shot).map((lantern) => {
        const { id, goodsId, goodsNum } = drawPrize(context, own.timesWon);
        own.opened[lantern] = id;
        return [goodsId, goodsNum];
      });
      return { opened: own.opened, award: context.grant([...prizes, [pearl, shot]]) };
    },
  },
};
