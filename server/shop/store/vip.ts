/** What paying earns: VIP levels, and the days of cumulative pay in a month. */
import { accumulate, vipLv } from '#content/tables/shop/store';
import { rewardState } from '#rules/store';
import { type Account, type Context, type Feature, monthly, refuse } from '../../core/index.ts';
import { fenPaidBy, vipLevelAt } from './privileges.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The VIP levels whose rewards are taken. */
    vip: { taken: number[] };
    dailyPay: { month: number; fenToday: number; days: number; taken: number[] };
  }
}

const payDays = accumulate.ListConfigModel;
const FEN_A_DAY = 100 * payDays[0].money;

const statesOf = (rows: readonly { id: number }[], reached: number, taken: number[]) =>
  rows.map(({ id }) =>
    taken.includes(id) ? rewardState.taken : id <= reached ? rewardState.due : rewardState.ahead
  );

function take(states: number[], id: number, taken: number[]): void {
  if (states[id - 1] !== rewardState.due) refuse(taken.includes(id) ? '奖励已领取' : '尚未达到领取条件');
  taken.push(id);
}

function vipRecord(account: Account) {
  const payMoney = fenPaidBy(account);
  const level = vipLevelAt(payMoney);
  return { payMoney, vipLv: level, getVipAward: statesOf(vipLv, level, account.vip.taken) };
}

export const vip: Feature = {
  start: () => ({ vip: { taken: [] } }),
  login: ({ account }) => ({ privilegeCard: vipRecord(account) }),

  onAction(context, action, fen) {
    if (action !== 'fenPaid') return;
    const record = vipRecord(context.account);
    context.push('PushVipUp', record);
    context.bump('vipUp', record.vipLv - vipLevelAt(record.payMoney - fen));
  },

  handlers: {
    GetVipAward(context, { vipLv: level }) {
      take(vipRecord(context.account).getVipAward, level, context.account.vip.taken);
      return { vipLv: level, award: context.grant(vipLv[level - 1].article) };
    },
  },
};

const payRecord = ({ dailyPay: { days, taken } }: Account) => ({
  dailyPayCount: days,
  dailyPayList: statesOf(payDays, days, taken),
});

/** Starts a new month of cumulative pay. What was earned in the last one and not taken comes by mail. */
function turnMonth(context: Context): void {
  const { account } = context;
  const month = context.calendar.period(monthly).index;
  if (account.dailyPay.month === month) return;
  const { dailyPayList } = payRecord(account);
  const items = payDays.filter(({ id }) => dailyPayList[id - 1] === rewardState.due).map(({ reward }) =>
    reward
  );
  if (items.length)
    context.sendMail({ title: '累充豪礼', content: '主公上月还有累充奖励没领，账房给您送来了。', items });
  account.dailyPay = { month, fenToday: 0, days: 0, taken: [] };
}

export const cumulativePay: Feature = {
  start: () => ({ dailyPay: { month: 0, fenToday: 0, days: 0, taken: [] } }),
  login: ({ account }) => ({ otherData: payRecord(account) }),
  newDay(context) {
    turnMonth(context);
    context.account.dailyPay.fenToday = 0;
  },
  dailyPush: ({ account }) => payRecord(account),

  onAction(context, action, fen) {
    if (action !== 'fenPaid') return;
    turnMonth(context);
    const { dailyPay } = context.account;
    if (dailyPay.fenToday < FEN_A_DAY && dailyPay.fenToday + fen >= FEN_A_DAY) dailyPay.days++;
    dailyPay.fenToday += fen;
    context.push('DailyPay', payRecord(context.account));
  },

  handlers: {
    GetDailyPayAward(context, { id }) {
      take(payRecord(context.account).dailyPayList, id, context.account.dailyPay.taken);
      return { award: context.grant([payDays[id - 1].reward]) };
    },
  },
};
