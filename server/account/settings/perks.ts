import { platformTables } from '#content/tables/platform';
import { mostReviewPrompts, readClubData, reviewReward, sideReward } from '#rules/perks';
import { collectReward } from '#rules/welfare';
import { type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    perks: {
      sideTaken: boolean;
      collected: boolean;
      /** The progress of each club task, by the task's id. */
      clubProgress: Record<number, number>;
      clubTaken: number[];
      askTimes: number;
      askToday: boolean;
      commented: boolean;
    };
  }
}

const taken = '已领取奖励';
const joinTask = 1;

/** The rewards for a host's game club, review page, and side bar or desktop shortcut. */
export const perks: Feature = {
  start: () => ({
    perks: {
      sideTaken: false,
      collected: false,
      clubProgress: {},
      clubTaken: [],
      askTimes: 0,
      askToday: false,
      commented: false,
    },
  }),
  login: ({ account: { perks } }) => ({ ttSideBar: Number(perks.sideTaken), gameHubAward: perks.clubTaken }),
  newDay({ account }) {
    account.perks.askToday = false;
  },

  handlers: {
    SideAward(context) {
      const { perks } = context.account;
      if (perks.sideTaken) refuse(taken);
      perks.sideTaken = true;
      return { award: context.grant(sideReward) };
    },

    /** Pays for saving the game in WeChat's list. Only the client can tell whether the player has done so. */
    CollectAward(context) {
      const { perks, build } = context.account;
      if (build !== 'wx') refuse('活动暂未开启');
      if (perks.collected) refuse(taken);
      perks.collected = true;
      return { award: context.grant(collectReward) };
    },

    /**
     * Reads the club data. Only a host's own key opens what it has sealed, and this server has none, so it takes plain
     * JSON in Base64.
     */
    ClubData({ account }, sealed) {
      const data = Buffer.from(sealed.data, 'base64').toString();
      const progress = readClubData(data);
      if (!progress) return { code: 1, data: '' };
      account.perks.clubProgress = progress;
      return { code: 0, data };
    },

    ClubAward(context, { id }) {
      const { clubProgress, clubTaken } = context.account.perks;
      const task = platformTables.gameCircle.find((row) => row.id === id) ?? refuse('任务不存在');
      if (clubTaken.includes(id)) refuse(taken);
      if ((clubProgress[id] ?? 0) < task.jdNum) refuse('任务尚未完成');
      clubTaken.push(id);
      return { award: context.grant(task.reward) };
    },

    ReviewState: ({ account: { perks: { clubTaken, askTimes, commented, askToday, collected } } }) => ({
      miniGameGift: clubTaken.includes(joinTask),
      collected,
      miniGameComment: { askTimes, commented, askToday },
    }),

    ReviewAsked({ account: { perks } }) {
      if (!perks.askToday && perks.askTimes < mostReviewPrompts) perks.askTimes++;
      perks.askToday = true;
      return { askTimes: perks.askTimes };
    },

    ReviewAward(context) {
      const { perks } = context.account;
      if (perks.commented) refuse(taken);
      if (perks.askTimes === 0) refuse('活动暂未开启');
      perks.commented = true;
      return { award: context.grant(reviewReward) };
    },
  },
};
