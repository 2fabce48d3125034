/** The lucky wheel. Its centre goes through the month's generals as they are won, and then stays on recruit tokens. */
import { wheelTerms, xyzpGeneral, xyzpList } from '#content/tables/shop/wheel';
import { addSkips, UNLIMITED } from '#rules/store';
import { CENTRE, DAILY_DRAWS, prizeAt } from '#rules/wheel';
import { videoCost } from '#rules/videos';
import {
  type Account,
  type Context,
  type Feature,
  isDevelopmentLogin,
  monthly,
  refuse,
} from '../../core/index.ts';
import { privilegesOf } from '../store/privileges.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `centres` counts the wins of the centre in `month`. `skips` is how many of today's ad skips came from here. */
    wheel: { today: number; month: number; centres: number; skips: number };
  }
  interface Actions {
    luckyDraw: true;
  }
}

const chances = xyzpList.map(({ glv }) => glv);
chances[CENTRE] = 1000 - chances.reduce((sum, chance) => sum + chance);

const drawsADay = (account: Account) => DAILY_DRAWS + privilegesOf(account).wheelDraws;
const monthOf = ({ calendar }: Context) => calendar.period(monthly).index;

function centresWon(context: Context): number {
  const { month, centres } = context.account.wheel;
  return month === monthOf(context) ? centres : 0;
}

function featuredRow(context: Context) {
  const rows = xyzpGeneral.filter(({ term }) => term === monthOf(context) % wheelTerms.length + 1);
  return rows[Math.min(centresWon(context), rows.length - 1)];
}

const recordOf = (context: Context) => ({
  xycjId: featuredRow(context).id,
  xycjNum: drawsADay(context.account) - context.account.wheel.today,
});

/** In a browser the wheel turns only for an ad skip, so a development account gets one for each of its draws. */
function topUpSkips(account: Account): number {
  if (!isDevelopmentLogin(account.login)) return 0;
  const skips = drawsADay(account) - account.wheel.skips;
  account.wheel.skips += skips;
  account.platform.jumpAdNum = addSkips(account.platform.jumpAdNum, skips);
  return skips;
}

/** Automatic battles open stage boxes with skips, and must not leave a development account's draws without one. */
function keepSkipsForDraws(context: Context): void {
  const { login, platform } = context.account, record = recordOf(context);
  const skips = record.xycjNum - platform.jumpAdNum;
  if (!isDevelopmentLogin(login) || platform.jumpAdNum === UNLIMITED || skips <= 0) return;
  platform.jumpAdNum += skips;
  context.push('MoreLuckyDraws', { ...record, skips });
}

export const wheel: Feature = {
  start: () => ({ wheel: { today: 0, month: 0, centres: 0, skips: 0 } }),
  prepare: ({ account }) => void topUpSkips(account),
  login: (context) => ({ signData: recordOf(context) }),

  // The cards have set the day's skips by now.
  newDay({ account }) {
    account.wheel.today = account.wheel.skips = 0;
    topUpSkips(account);
  },
  dailyPush: recordOf,

  onAction(context, action) {
    if (action === 'stageBoxOpened') keepSkipsForDraws(context);
    if (action === 'vipUp')
      context.push('MoreLuckyDraws', { ...recordOf(context), skips: topUpSkips(context.account) });
  },

  handlers: {
    GetLuckyDrawCount: recordOf,

    LuckyDraw(context) {
      const { wheel } = context.account;
      if (recordOf(context).xycjNum <= 0) refuse('今日抽奖次数已用完，请明天再来');
      context.spend(videoCost(context.account.build));
      const id = context.chance.weighted([...chances.keys()], (target) => chances[target]);
      context.grant([prizeAt(id, xyzpList, featuredRow(context))]);
      if (id === CENTRE) Object.assign(wheel, { centres: centresWon(context) + 1, month: monthOf(context) });
      wheel.today++;
      context.bump('luckyDraw');
      return { id, xycjId: featuredRow(context).id };
    },
  },
};
