/** Astrology: drawing star souls, the reward for many draws, and buying the tokens that a draw takes. */
import { davids } from '#content/tables/generals/starSouls';
import { astrologyOdds, astrologyReward } from '#rules/generals/starSouls';
import { cardsOf, RecruitType } from '#rules/recruiting';
import { unlocks } from '#rules/unlocks';
import { checkUnlocked, type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { buyWithJade } from '../../shared/unitSales.ts';
import { drawGrade, type Drought } from '../guarantees.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `count` is the draws that no reward has been claimed for. */
    astrology: Drought & { dailyFree: number; count: number };
  }
  interface Actions {
    /** Counted once for each star soul drawn. */
    astrology: true;
  }
}

const TOKEN = itemType.astrologyCoin;
const FREE_A_DAY = 1;
const PREPARED_TOKENS = 25;

const freeDraws = ({ account }: Context) => ({
  starSoulDailyFree: account.gkNum >= unlocks.zhanxing.gkNum ? account.astrology.dailyFree : 0,
});

function drawSoul({ chance, account }: Context): number {
  const { level } = drawGrade<typeof astrologyOdds[number]>(
    chance,
    astrologyOdds,
    account.astrology,
    ({ percent }) => percent,
  );
  return chance.pick(davids.filter(({ lv }) => lv === level)).id;
}

export const astrology: Feature = {
  start: () => ({ astrology: { dailyFree: FREE_A_DAY, count: 0, maxPeak: 0, minPeak: 0 } }),
  dailyPush: freeDraws,
  newDay({ account }) {
    account.astrology.dailyFree = FREE_A_DAY;
  },
  prepare(context, stage) {
    if (stage >= unlocks.zhanxing.gkNum) context.grant([[TOKEN, PREPARED_TOKENS]]);
  },

  handlers: {
    Astrology: (context) => ({ ...freeDraws(context), starSoulCount: context.account.astrology.count }),

    DrawStarSouls(context, { astrologyType: type }) {
      checkUnlocked(context.account, 'zhanxing');
      if (type !== RecruitType.one && type !== RecruitType.ten) return refuse('没有这种占星方式');
      const state = context.account.astrology;
      const draws = cardsOf(type);
      const isFree = type === RecruitType.one && state.dailyFree > 0;
      const astrologyCoin = isFree ? 0 : draws;
      if (isFree) state.dailyFree--;
      context.spend([[TOKEN, astrologyCoin]]);
      const { starSoulData = [] } = context.grant(
        Array.from({ length: draws }, () => [drawSoul(context), 1]),
      );
      state.count += draws;
      context.bump('astrology', draws);
      return { astrologyCoin, starSoulCount: state.count, starSoulData };
    },

    ClaimAstrologyReward(context) {
      const state = context.account.astrology;
      const { draws, tokens } = astrologyReward;
      if (state.count < draws) refuse(`累计占星${draws}次后可领取`);
      state.count -= draws;
      context.grant([[TOKEN, tokens]]);
      return { starSoulCount: state.count, astrologyCoin: tokens };
    },

    BuyAstrologyTokens(context, { num }) {
      checkUnlocked(context.account, 'zhanxing');
      return buyWithJade(context, TOKEN, num);
    },
  },
};
