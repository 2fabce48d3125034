/** The gift sprees, whose quotas start again with the day, the week or the month. */
import { chest, type SpreeRow } from '#content/tables/shop/sprees';
import { goodsTypes } from '#rules/goods';
import { spreeTypes } from '#rules/store';
import {
  type Context,
  daily,
  type Feature,
  monthly,
  refuse,
  type Schedule,
  weekly,
} from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** How often each spree was bought, and in which period, by the spree's id. */
    sprees: Partial<Record<number, { period: number; count: number }>>;
  }
}

const schedules: Partial<Record<number, Schedule>> = {
  [spreeTypes.daily]: daily,
  [spreeTypes.weekly]: weekly,
  [spreeTypes.monthly]: monthly,
};

function periodOf({ calendar }: Context, { type }: SpreeRow): number {
  const schedule = schedules[type];
  return schedule ? calendar.period(schedule).index : 0;
}

function boughtOf(context: Context, row: SpreeRow): number {
  const bought = context.account.sprees[row.id];
  return bought?.period === periodOf(context, row) ? bought.count : 0;
}

const rowOf = (id: number) => chest.find((row) => row.id === id) ?? refuse('商品不存在');

const recordOf = (context: Context) => ({
  paySpree: Object.values(spreeTypes).map((type) => ({
    value: chest.filter((row) => row.type === type).map((row) => row.quota - boughtOf(context, row)),
  })),
});

export const sprees: Feature = {
  start: () => ({ sprees: {} }),
  login: (context) => ({ otherData: recordOf(context) }),
  dailyPush: recordOf,

  sells: {
    [goodsTypes.spree]: {
      offer(context, id) {
        const row = rowOf(id);
        if (context.account.gkNum < row.level) refuse(`通关${row.level}关解锁`);
        if (boughtOf(context, row) >= row.quota) refuse('购买次数已用完');
        return row;
      },
      deliver(context, id) {
        const row = rowOf(id);
        context.account.sprees[id] = { period: periodOf(context, row), count: boughtOf(context, row) + 1 };
        return { award: context.grant(row.article) };
      },
    },
  },
};
