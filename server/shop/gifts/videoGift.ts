/** The daily video gift. The video itself can't be checked here, but the count and the pause can. */
import { videoReward } from '#content/tables/shop/gifts';
import { hasNoVideos } from '#rules/videos';
import { VIDEO_PAUSE_SECONDS } from '#rules/welfare';
import { checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The time of the last claim, and the claims that are left today. */
    videoGift: { dailyVideoTime: number; dailyVideoNum: number };
  }
}

const [{ time: claimsADay, reward }] = videoReward;

export const videoGift: Feature = {
  start: () => ({ videoGift: { dailyVideoTime: 0, dailyVideoNum: claimsADay } }),
  login: ({ account }) => ({
    commonManageData: { ...account.videoGift },
    signData: { flboxNum: 5, jblqNum: 10, jylqNum: 10 },
  }),
  newDay({ account }) {
    account.videoGift.dailyVideoNum = claimsADay;
  },
  dailyPush: ({ account }) => account.videoGift,

  handlers: {
    VideoGift: ({ account }) => account.videoGift,

    VideoGiftAward(context) {
      const { account, now } = context;
      const { dailyVideoTime, dailyVideoNum } = account.videoGift;
      checkUnlocked(account, 'VideoGift');
      if (hasNoVideos(account.build ?? '')) refuse('活动暂未开启');
      if (dailyVideoNum <= 0) refuse('今日次数已用完');
      if (now < dailyVideoTime + VIDEO_PAUSE_SECONDS) refuse('领取时间冷却中');
      account.videoGift = { dailyVideoTime: now, dailyVideoNum: dailyVideoNum - 1 };
      return { ...account.videoGift, award: context.grant(reward) };
    },
  },
};
