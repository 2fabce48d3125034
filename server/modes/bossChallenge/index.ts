/** The boss challenge. A win or a sweep spends a try; a defeat is never reported, and so costs nothing. */
import { type BossRow, g_BOSSArr, sweepCost } from '#rules/bossChallenge';
import { type Account, type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { ModeBattles } from '../../shared/index.ts';
import { privilegesOf } from '../../shop/store/privileges.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `spent` has today's tries by boss. */
    bossChallenge: { spent: Record<number, number | undefined>; freeSweeps: number; defeated: number[] };
  }
  interface Actions {
    /** Counted once for each boss that is won or swept. */
    bossChallenged: true;
  }
}

/** Free sweeps a day. */
const FREE_SWEEPS = 3;

const battles = new ModeBattles('bossChallenge');

const triesLeft = (account: Account, { id, maxCount }: BossRow) =>
  maxCount + privilegesOf(account).bossTries - (account.bossChallenge.spent[id] ?? 0);

const triesOf = (account: Account) =>
  g_BOSSArr.map((boss) => ({ key: boss.id, value: triesLeft(account, boss) }));

/** Refuses a boss that the player can't fight so many more times today. */
function openBoss(account: Account, bossId: number, times = 1): BossRow {
  const boss = g_BOSSArr.find(({ id }) => id === bossId) ?? refuse('没有这个BOSS');
  if (account.gkNum < boss.chapterA) refuse(`通过第${boss.chapterA}关解锁`);
  if (triesLeft(account, boss) < times) refuse('挑战次数不足，提升VIP等级可增加次数');
  return boss;
}

function beat(context: Context, bossId: number, times: number) {
  const { reward } = openBoss(context.account, bossId, times);
  const { spent, defeated } = context.account.bossChallenge;
  spent[bossId] = (spent[bossId] ?? 0) + times;
  if (!defeated.includes(bossId)) defeated.push(bossId);
  context.bump('bossChallenged', times);
  return context.grant(reward.map(([type, count]) => [type, count * times]));
}

export const bossChallenge: Feature = {
  start: () => ({ bossChallenge: { spent: {}, freeSweeps: FREE_SWEEPS, defeated: [] } }),

  // A prepared account has defeated all open bosses, but for one that its last stage has just opened.
  prepare({ account }, stage) {
    account.bossChallenge.defeated = g_BOSSArr.filter(({ chapterA }) => chapterA < stage).map(({ id }) => id);
  },

  login: ({ account }) => ({
    signData: {
      bossTZNum: triesOf(account),
      bossSweepNum: account.bossChallenge.freeSweeps,
      bossHasDefeat: account.bossChallenge.defeated.map((key) => ({ key, value: 1 })),
    },
  }),

  newDay({ account }) {
    Object.assign(account.bossChallenge, { spent: {}, freeSweeps: FREE_SWEEPS });
  },
  dailyPush: ({ account }) => ({ bossTZNum: triesOf(account) }),

  handlers: {
    GetBossData: ({ account }) => ({ bossTZNum: triesOf(account) }),

    TryBoss(context, { bossId }) {
      battles.start(context, openBoss(context.account, bossId).id);
      return {};
    },

    BossResult(context, { bossId, killNum, maxHarm, check }) {
      context.checkSignature(check, bossId, killNum, maxHarm);
      return {
        bossId,
        ...battles.settle(context, { level: bossId, killNum }, () => beat(context, bossId, 1)),
      };
    },

    SweepBoss(context, { bossId: sweeps }) {
      if (sweeps.length !== 1) refuse('每次只能扫荡一个BOSS');
      const record = context.account.bossChallenge;
      const [[bossId, count]] = sweeps;
      if (!record.defeated.includes(bossId)) refuse('请先挑战成功BOSS');
      if (count < 1) refuse('次数不足');
      // The sweep is paid before its award comes, whose jade could otherwise pay for it.
      const yxCoin = sweepCost(count, record.freeSweeps);
      context.spend([[itemType.yxCoin, yxCoin]]);
      record.freeSweeps = Math.max(0, record.freeSweeps - count);
      return { bossSweepNum: record.freeSweeps, bossId: sweeps, yxCoin, award: beat(context, bossId, count) };
    },
  },
};
