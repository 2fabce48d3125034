/** The lucky wheel. Its centre goes through the month's generals as they are won, and then stays on recruit tokens. */
import { wheelTerms, xyzpGeneral, xyzpList } from '#content/tables/shop/wheel';
import { CENTRE, DAILY_DRAWS, prizeAt } from '#rules/wheel';
import { videoCost } from '#rules/videos';
import { type Account, type Context, type Feature, monthly, refuse } from '../../core/index.ts';
import { privilegesOf } from '../store/privileges.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `today` counts today's draws, and `centres` the wins of the centre in `month`. */
    wheel: { today: number; month: number; centres: number };
  }
  interface Actions {
    luckyDraw: true;
  }
}

const chances = xyzpList.map(({ glv }) => glv);
// The centre gets what the other fields leave of 1000: if they add up to 990, it has 10. The sum
// is taken before this slot is written.
chances[CENTRE] = 1000 - chances.reduce((sum, chance) => sum + chance);

const drawsADay = (account: Account) => DAILY_DRAWS + privilegesOf(account).wheelDraws;
const monthOf = ({ calendar }: Context) => calendar.period(monthly).index;

function centresWon(context: Context): number {
  const { month, centres } = context.account.wheel;
  // Wins from another month count as 0, so no reset is needed when the month turns.
  return month === monthOf(context) ? centres : 0;
}

function featuredRow(context: Context) {
  // Terms count from 1 and repeat: with three terms, month 7 has term 7 % 3 + 1 = 2.
  const rows = xyzpGeneral.filter(({ term }) => term === monthOf(context) % wheelTerms.length + 1);
  // With three rows, the fifth win still reads index 2, so the last row stays.
  return rows[Math.min(centresWon(context), rows.length - 1)];
}

const recordOf = (context: Context) => ({
  xycjId: featuredRow(context).id,
  xycjNum: drawsADay(context.account) - context.account.wheel.today,
});

export const wheel: Feature = {
  start: () => ({ wheel: { today: 0, month: 0, centres: 0 } }),
  login: (context) => ({ signData: recordOf(context) }),
  newDay({ account }) {
    account.wheel.today = 0;
  },
  dailyPush: recordOf,

  handlers: {
    GetLuckyDrawCount: recordOf,

    LuckyDraw(context) {
      const { wheel } = context.account;
      // Must come before the spending, so that a refused draw costs nothing.
      if (recordOf(context).xycjNum <= 0) refuse('今日抽奖次数已用完，请明天再来');
      context.spend(videoCost(context.account.build));
      const id = context.chance.weighted([...chances.keys()], (target) => chances[target]);
      context.grant([prizeAt(id, xyzpList, featuredRow(context))]);
      // Must follow the grant: `featuredRow` reads this count, and raising it first would give the
      // next general instead of the one shown.
      if (id === CENTRE) Object.assign(wheel, { centres: centresWon(context) + 1, month: monthOf(context) });
      wheel.today++;
      context.bump('luckyDraw');
      // After a win of the centre this already names the next one.
      return { id, xycjId: featuredRow(context).id };
    },
  },
};
