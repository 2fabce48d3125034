/** The thirty-day sign-in: one reward a day. A missed day loses nothing, and after the last the list begins anew. */
import { signList } from '#content/tables/shop/signIn';
import { dayState, SIGN_IN_DAYS } from '#rules/signIn';
import { type Account, checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `days` counts the days signed in the present round. */
    signIn: { days: number; signedToday: boolean; lastTime: number };
  }
  interface Actions {
    signIn: true;
  }
}

function recordOf({ signIn: { days, signedToday, lastTime } }: Account) {
  const stateOf = (index: number) =>
    index < days ? dayState.signed : index === days && !signedToday ? dayState.due : dayState.ahead;
  return { signOneArr: signList.map((_, index) => stateOf(index)), signDay: days, signTime: lastTime };
}

export const signIn: Feature = {
  start: () => ({ signIn: { days: 0, signedToday: false, lastTime: 0 } }),

  // A diligent player has come on every day since the server opened, and today's reward waits.
  prepare({ account, calendar }, stage) {
    if (stage > 0) account.signIn.days = (calendar.serverDay - 1) % SIGN_IN_DAYS;
  },

  login: ({ account }) => ({ signData: recordOf(account) }),

  newDay({ account }) {
    account.signIn.signedToday = false;
    account.signIn.days %= SIGN_IN_DAYS;
  },
  dailyPush: ({ account }) => ({ signOneArr: recordOf(account).signOneArr }),

  handlers: {
    SignIn(context) {
      const { account } = context;
      const { days, signedToday } = account.signIn;
      checkUnlocked(account, 'SignIn');
      if (signedToday) refuse('今天已经签到过了');
      account.signIn = { days: days + 1, signedToday: true, lastTime: context.now };
      context.bump('signIn');
      const { propType, getNum } = signList[days];
      return { ...recordOf(account), award: context.grant([[propType, getNum]]) };
    },
  },
};
