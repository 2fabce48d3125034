import { UNLIMITED } from '#rules/store';
import { type Account, type Context, type Feature, isDevelopmentLogin } from '../core/index.ts';
import { analyticsEndpoints, reportTable } from './analytics.ts';
import { orderTable } from './orderBook.ts';
import { orderEndpoints, orderHandlers } from './orders.ts';

declare module '../core/account.ts' {
  interface Account {
    platform: {
      /** Whether the account's orders are test orders. */
      skipPay: boolean;
      /** Videos that may be skipped today; `UNLIMITED` for all of them. */
      jumpAdNum: number;
      videoCount: number;
      /** The player whose share first brought this one here. */
      invitedBy?: { serverIndex: number; id: number };
    };
  }

  interface Actions {
    /** Fen paid, with money or by a test order. */
    fenPaid: true;
    /** The price of any goods but vouchers, however it was paid. */
    fenSpent: true;
    /** The account has named its inviter. */
    invited: true;
    share: true;
    video: true;
  }
}

/** The highest id that an invitation may name. Its numbers come from a link, which anybody can write. */
const HIGHEST_ID = 2 ** 31;

function noteInviter(context: Context, serverIndex: number, id: number) {
  const { account } = context;
  const isOneself = serverIndex === account.serverIndex && id === account.id;
  const isAddress = [serverIndex, id].every((number) => number > 0 && number <= HIGHEST_ID);
  if (isAddress && !isOneself && !account.platform.invitedBy) {
    account.platform.invitedBy = { serverIndex, id };
    context.bump('invited');
  }
  return {};
}

function countVideo(context: Context): void {
  context.account.platform.videoCount++;
  context.bump('video');
}

/** How many videos an account may skip on a new day. A browser has none, so its accounts skip them all. */
export const skipsAtDawn = ({ login }: Account): number => isDevelopmentLogin(login) ? UNLIMITED : 0;

/** Orders, videos, shares and analytics. */
export const platform: Feature = {
  start: () => ({ platform: { skipPay: true, jumpAdNum: 0, videoCount: 0 } }),
  prepare({ account }) {
    account.platform.skipPay = isDevelopmentLogin(account.login);
    account.platform.jumpAdNum = skipsAtDawn(account);
  },
  login: ({ account: { platform: { skipPay, jumpAdNum, videoCount } } }) => ({
    skipPay: Number(skipPay),
    otherData: { jumpAdNum },
    starData: { videoCount },
  }),
  dailyPush: ({ account }) => ({ jumpAdNum: account.platform.jumpAdNum }),

  tables: orderTable + reportTable,
  endpoints: { ...orderEndpoints, ...analyticsEndpoints },

  handlers: {
    ...orderHandlers,

    VideoCommonData(context, { share, video }) {
      if (share) context.bump('share');
      if (video) countVideo(context);
      return {};
    },

    TryJumpAd({ account: { platform } }) {
      const result = platform.jumpAdNum !== 0;
      if (platform.jumpAdNum > 0) platform.jumpAdNum--;
      return { result };
    },

    ShareLaunch: (context, { region, id }) => noteInviter(context, region, id),
    InviteLaunch: (context, { serverIndex, userId }) => noteInviter(context, serverIndex, userId),
  },
};
