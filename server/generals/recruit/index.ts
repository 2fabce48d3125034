/** Recruiting: drawing generals, and buying the tokens that a draw takes. */
import type { GeneralCopies } from '#protocol/messages/common';
import { generalType } from '#rules/items';
import { cardsOf, RECRUIT_TOKEN, RecruitType } from '#rules/recruiting';
import { type Context, type Feature, refuse } from '../../core/index.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';
import { buyWithJade } from '../../shared/unitSales.ts';
import type { Drought } from '../guarantees.ts';
import { koiOf } from '../koiPond/index.ts';
import { drawGeneral } from './draws.ts';

declare module '../../core/account.ts' {
  interface Account {
    /**
     * Includes the drought itself, so that this object can go straight to `drawGeneral`, which
     * updates its counters in place.
     */
    recruit: Drought & { dailyFree: number };
  }
  interface Actions {
    /** Counted once for each card. */
    recruit: true;
  }
}

const FREE_A_DAY = 1;
/** The first card of all. It is 小乔, with whom the tutorial goes on from its step 5. */
const firstDraw = { general: 3, beforeStep: 5 };

/**
 * Draws one card and counts it, but grants nothing: the handler does that once all cards are
 * drawn.
 */
function drawOne(context: Context): number {
  const { account } = context;
  const { recruit, guideNum, actions } = account;
  // Must be read before the `bump` below, which would otherwise count this very card and rule out
  // a first draw.
  const isFirst = !actions.recruit && guideNum < firstDraw.beforeStep;
  context.bump('recruit');
  if (!isFirst) {
    return drawGeneral(context.chance, recruit, {
      mythicBonus: privilegesOf(account).mythicWeight,
      // Cards of a ten draw are granted together at the end, so a general drawn earlier in the
      // same ten doesn't count as owned yet.
      owns: (id) => id in account.generals.owned,
      koi: koiOf(account),
    });
  }
  // The fixed card bypasses `drawGrade`, so both counters are advanced here as for any draw
  // without a top grade.
  recruit.maxPeak++;
  recruit.minPeak++;
  return firstDraw.general;
}

/** The cards of a draw, counted by general. */
function inOneEntryEach(cards: readonly GeneralCopies[]): GeneralCopies[] {
  const counts = new Map<number, number>();
  // Three cards of one general become a single entry with `chipNum` 3, placed where he first
  // appeared.
  for (const { wjId, chipNum } of cards) counts.set(wjId, (counts.get(wjId) ?? 0) + chipNum);
  return [...counts].map(([wjId, chipNum]) => ({ wjId, chipNum }));
}

export const recruit: Feature = {
  start: () => ({ recruit: { dailyFree: FREE_A_DAY, maxPeak: 0, minPeak: 0 } }),
  login: ({ account }) => ({ signData: { ...account.recruit } }),
  newDay({ account }) {
    // Set, not added: a free draw left over from yesterday is lost.
    account.recruit.dailyFree = FREE_A_DAY;
  },
  dailyPush: ({ account }) => ({ dailyFree: account.recruit.dailyFree }),

  handlers: {
    Recruit(context, { recruitType }) {
      if (recruitType !== RecruitType.one && recruitType !== RecruitType.ten)
        return refuse('没有这种招募方式');
      const { recruit: state } = context.account;
      const cards = cardsOf(recruitType);
      // A ten draw pays for all ten cards even while the free draw is available.
      const isFree = recruitType === RecruitType.one && state.dailyFree > 0;
      const zmCoin = isFree ? 0 : cards;
      if (isFree) state.dailyFree--;
      // Payment comes before drawing, so a player short of tokens is refused before the counters
      // move.
      context.spend([[RECRUIT_TOKEN, zmCoin]]);
      // The cards are drawn one after another on the same state, so a guarantee can fall due in
      // the middle of a ten draw.
      const drawn = Array.from({ length: cards }, () => [generalType(drawOne(context)), 1]);
      const { generalList = [] } = context.grant(drawn);
      return {
        generalList: inOneEntryEach(generalList),
        zmCoin,
        yxCoin: 0,
        maxPeak: state.maxPeak,
        minPeak: state.minPeak,
      };
    },

    BuyRecruit: (context, { num }) => buyWithJade(context, RECRUIT_TOKEN, num),
  },
};
