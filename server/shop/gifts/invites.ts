/** Invitations: a new player who came through a share helps his inviter's floors, and later his invite tasks. */
import { inviteGamer } from '#content/tables/shop/gifts';
import { globalIdOf } from '#rules/globalIds';
import { inviteTypes } from '#rules/welfare';
import { type Account, type Context, type Feature, refuse, secondsADay } from '../../core/index.ts';
import { addHelper } from '../production/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    invites: {
      /** The global id of the player for whom this account counts, or 0. */
      inviter: number;
      /** By the type of task, the global ids of the invited players who got that far. */
      reached: Partial<Record<number, number[]>>;
      taken: number[];
    };
  }
}

const typeOfStage: Partial<Record<number, number>> = {
  100: inviteTypes.stage100,
  1000: inviteTypes.stage1000,
};
const PREPARED_INVITER_STAGE = 600;

const reachedBy = ({ invites }: Account, type: number) => invites.reached[type]?.length ?? 0;

const recordOf = (account: Account) => ({
  inviteTask: Object.fromEntries(inviteGamer.map(({ id, type }) => [
    id,
    { num: reachedBy(account, type), hasTaken: account.invites.taken.includes(id) },
  ])),
});

/** Notes who has invited a new player. Only a beginner counts, and not one who invites himself from another server. */
function welcome(context: Context): void {
  const { account, now } = context;
  const { invitedBy } = account.platform;
  if (!invitedBy || account.gkNum > 0 || now >= account.createTime + secondsADay) return;
  const inviter = context.other(globalIdOf(invitedBy));
  if (inviter?.account.id !== invitedBy.id || inviter.account.login === account.login) return;
  account.invites.inviter = inviter.globalId;
  addHelper(inviter, account.headIcon);
}

function report(context: Context, type: number | undefined): void {
  const { inviter } = context.account.invites;
  if (!inviter || !type) return;
  const reached = context.other(inviter)?.account.invites.reached;
  if (reached) reached[type] = [...new Set(reached[type]).add(context.globalId)];
}

export const invites: Feature = {
  start: () => ({ invites: { inviter: 0, reached: {}, taken: [] } }),

  // A browser reports no inviter, so one prepared account has two guests to show.
  prepare({ account }, stage) {
    if (stage !== PREPARED_INVITER_STAGE) return;
    account.invites.reached = { [inviteTypes.stage100]: [-1, -2], [inviteTypes.paid]: [-1] };
    account.production.inviteList = ['general:12', ''];
  },

  login: ({ account }) => ({ commonManageData: recordOf(account) }),
  dailyPush: ({ account }) => recordOf(account),

  onAction(context, action) {
    if (action === 'invited') welcome(context);
    else if (action === 'fenPaid') report(context, inviteTypes.paid);
    else if (action === 'stageCleared') report(context, typeOfStage[context.account.gkNum]);
  },

  handlers: {
    InviteAward(context, { taskId }) {
      const { account } = context;
      const { type, frequency, reward } = inviteGamer[taskId - 1] ?? refuse('任务不存在');
      if (account.invites.taken.includes(taskId)) refuse('已领取');
      if (reachedBy(account, type) < frequency) refuse('未达到领取条件');
      account.invites.taken.push(taskId);
      return { taskId, award: context.grant([reward]) };
    },
  },
};
