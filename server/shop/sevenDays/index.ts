/** The seven-day sign-in. It counts the days on which the player came, so an absence loses nothing. */
import { sevenDayRewards } from '#content/tables/shop/sevenDays';
import { dayState } from '#rules/signIn';
import { SEVEN_DAYS } from '#rules/welfare';
import { type Account, checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The state of each of the seven days, as a `dayState`. */
    sevenDays: number[];
  }
}

const LAST = SEVEN_DAYS - 1;

const recordOf = ({ sevenDays }: Account) => ({ sevenDaySign: sevenDays });

/** The days after a further visit, by which the next one becomes due. */
function afterVisit(days: readonly number[]): number[] {
  const next = days.indexOf(dayState.ahead);
  return next < 0 ? [...days] : days.with(next, dayState.due);
}

export const sevenDays: Feature = {
  start: () => ({ sevenDays: sevenDayRewards.map(() => dayState.ahead) }),

  // A diligent player has taken the reward of every day before this one.
  prepare({ account, calendar }, stage) {
    if (stage > 0) account.sevenDays.fill(dayState.signed, 0, calendar.serverDay - 1);
  },

  onAction({ account }, action) {
    if (action === 'login') account.sevenDays = afterVisit(account.sevenDays);
  },
  login: ({ account }) => ({ commonManageData: recordOf(account) }),
  // A player who hears this push has stayed through midnight, and his visit is counted right after it.
  dailyPush: ({ account }) => ({ sevenDaySign: afterVisit(account.sevenDays) }),

  handlers: {
    SevenDays: ({ account }) => recordOf(account),

    SevenDaysAward(context, { id }) {
      const { account } = context;
      const days = account.sevenDays;
      checkUnlocked(account, 'sevenDay');
      const day = id === 0 ? days.slice(0, LAST).indexOf(dayState.due) : LAST;
      if (days[day] !== dayState.due) refuse('没有可领取的奖励');
      if (day === LAST && !sevenDayRewards[LAST].includes(id)) refuse('请从六名武将中挑选一名');
      days[day] = dayState.signed;
      return { ...recordOf(account), award: context.grant([day === LAST ? [id, 1] : sevenDayRewards[day]]) };
    },
  },
};
