/** Custom packs, which return every day, and the weekly rebates, for which every fen spent on any goods is a point. */
import { customizePacks, purposeWeek } from '#content/tables/shop/customPacks';
import { goodsTypes } from '#rules/goods';
import { REBATE_TYPE } from '#rules/welfare';
import { type Account, checkUnlocked, type Feature, refuse } from '../../core/index.ts';
import { mailLeftovers } from '../../shared/activity/leftovers.ts';

declare module '../../core/account.ts' {
  interface Account {
    customPacks: {
      /** What the player has picked for the next purchase of each pack, by the pack's id. */
      picks: Record<number, number[]>;
      payBox: Record<number, { choice: number[]; times: number }>;
      points: number;
      taken: number[];
    };
  }
}

const recordOf = ({ customPacks: { payBox, points, taken } }: Account) => ({
  payBox,
  weekTaskTaken: Object.fromEntries(
    purposeWeek.map(({ id }) => [id, { num: points, hasTaken: taken.includes(id) }]),
  ),
});

function packOnSale(account: Account, id: number) {
  checkUnlocked(account, 'Activity');
  const pack = customizePacks[id - 1] ?? refuse('礼包不存在');
  return account.customPacks.payBox[id] ? refuse('礼包已售罄') : pack;
}

export const customPacks: Feature = {
  start: () => ({ customPacks: { picks: {}, payBox: {}, points: 0, taken: [] } }),

  newDay(context, { newWeek }) {
    const { customPacks } = context.account;
    customPacks.payBox = {};
    if (!newWeek) return;
    const due = purposeWeek.filter(({ id, value }) =>
      customPacks.points >= value && !customPacks.taken.includes(id)
    );
    mailLeftovers(context, '达标返利', due.flatMap(({ reward }) => reward), '本期达标返利');
    Object.assign(customPacks, { points: 0, taken: [] });
  },

  onAction(context, action, fen) {
    if (action === 'fenSpent') context.account.customPacks.points += fen;
  },

  handlers: {
    CustomPacks: ({ account }) => recordOf(account),

    ChooseCustomPack({ account }, { id, customizeSet }) {
      const { RewardSet1, RewardSet2 } = packOnSale(account, id);
      const [first, second] = customizeSet;
      if (customizeSet.length !== 2 || !RewardSet1[first] || !RewardSet2[second]) refuse('请先选择奖励');
      account.customPacks.picks[id] = customizeSet;
      return {};
    },

    RebateAward(context, { type, taskId }) {
      const { points, taken } = context.account.customPacks;
      const { value, reward } = (type === REBATE_TYPE && purposeWeek[taskId - 1]) || refuse('任务不存在');
      if (taken.includes(taskId)) refuse('已领取');
      if (points < value) refuse('未达到领取条件');
      taken.push(taskId);
      return { taskId, award: context.grant(reward) };
    },
  },

  sells: {
    [goodsTypes.customPack]: {
      offer({ account }, id) {
        const pack = packOnSale(account, id);
        return account.customPacks.picks[id] ? pack : refuse('请先选择奖励');
      },
      // The receipt's points include those of this pack, which are counted once it is delivered.
      deliver(context, id) {
        const { picks, payBox, points } = context.account.customPacks;
        const choice = picks[id];
        const { price, fixedReward, RewardSet1, RewardSet2 } = customizePacks[id - 1];
        payBox[id] = { choice, times: 1 };
        const award = context.grant([fixedReward, RewardSet1[choice[0]], RewardSet2[choice[1]]]);
        return { award, NumChange: points + price };
      },
    },
  },
};
