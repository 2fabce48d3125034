/** The boss of the weekday, whom each player fights alone, for fatigue. */
import { BOSSreward } from '#content/tables/modes/invasion';
import { claimState } from '#rules/claims';
import { fatigue, rested } from '#rules/invasion';
import { unlocks } from '#rules/unlocks';
import {
  checkUnlocked,
  type Context,
  daily,
  dayOf,
  type Feature,
  itemType,
  refuse,
  weekly,
} from '../../core/index.ts';
import { Board, bounded, ModeBattles } from '../../shared/index.ts';
import { rankList, usualHarm } from './fights.ts';

const freshDay = () => ({
  harm: 0,
  bestHarm: 0,
  lastHarm: 0,
  fights: 0,
  claimed: [] as number[],
  purchases: 0,
});

declare module '../../core/account.ts' {
  interface Account {
    dailyBoss: ReturnType<typeof freshDay> & { tiredNum: number; tiredUpdateTime: number };
  }
  interface Actions {
    dailyBossFight: true;
  }
}

const boxes = BOSSreward.ListConfigModel;
/** The boss's health, which is the damage that earns the last box: that one is for the kill. */
const HEALTH = Math.max(...boxes.map(({ damageB }) => damageB));

const battles = new ModeBattles('dailyBoss');

const board = new Board({
  name: 'dailyBoss',
  scope: 'server',
  schedule: daily,
  most: HEALTH,
  computerScore(computer, { period, progress }) {
    const chance = computer.chance('dailyBoss', period.index);
    const hasFought = computer.stage >= unlocks.invasion.gkNum && progress > chance.between(0, 0.6);
    return hasFought ? usualHarm(computer.stage) * chance.between(0.6, 1.1) : 0;
  },
});

/** The boss of the weekday, from 1 on Monday. */
const bossOf = ({ calendar }: Context) => calendar.day - dayOf(calendar.period(weekly).start) + 1;

function today(context: Context) {
  const { harm, bestHarm, fights, claimed } = context.account.dailyBoss;
  return {
    bossId: bossOf(context),
    bossHp: HEALTH - harm,
    bossMaxHp: HEALTH,
    bossAllHarm: harm,
    bossMaxHarm: bestHarm,
    bossAttackCount: fights,
    bossBoxList: boxes.map(({ id, damageB }): number =>
      claimState[claimed.includes(id) ? 'taken' : harm >= damageB ? 'ready' : 'locked']
    ),
  };
}

/** The record with its fatigue counted up to now. */
const counted = ({ account: { dailyBoss }, now }: Context) =>
  Object.assign(dailyBoss, rested(dailyBoss, now));

export const dailyBoss: Feature = {
  start: () => ({ dailyBoss: { ...freshDay(), tiredNum: fatigue.most, tiredUpdateTime: 0 } }),

  newDay({ account }) {
    Object.assign(account.dailyBoss, freshDay());
  },

  login(context) {
    const { bossBoxList, bossHp, bossAttackCount } = today(context);
    return { worldBossData: { bossBoxList, bossHp, bossAttackCount } };
  },

  handlers: {
    DailyBoss(context) {
      const { tiredNum, tiredUpdateTime, purchases } = counted(context);
      return {
        ...today(context),
        selfRank: board.standingOf(context)?.rank ?? 0,
        tiredNum,
        tiredUpdateTime,
        tiredMaxNum: fatigue.most,
        tiredBuyCount: purchases,
        tiredMaxBuyCount: fatigue.purchasesADay,
      };
    },

    DailyBossRanking: (context) => ({
      rankList: rankList(context, board, (bossMaxHarm) => ({ bossMaxHarm })),
    }),

    StartDailyBoss(context, { bossId }) {
      checkUnlocked(context.account, 'invasion');
      const record = counted(context);
      if (bossId !== bossOf(context)) refuse('BOSS已更换，请重新进入');
      if (record.harm >= HEALTH) refuse('今日BOSS已被击败');
      battles.start(context, bossId, () => {
        if (record.tiredNum < fatigue.aFight) refuse('疲劳值不足');
        record.tiredNum -= fatigue.aFight;
      });
      return today(context);
    },

    DailyBossResult(context, { bossId, killNum, maxHarm, check, allHarm }) {
      context.checkSignature(check, bossId, killNum, maxHarm);
      const record = context.account.dailyBoss;
      const startedAt = battles.running(context)?.startedAt ?? 0;
      const { repeat } = battles.settle(context, { level: bossId, killNum }, () => {
        // A fight that lasted through midnight wounded yesterday's boss, who has left, so it counts for nothing today.
        record.lastHarm = dayOf(startedAt) === context.calendar.day
          ? bounded(allHarm, HEALTH - record.harm)
          : 0;
        record.harm += record.lastHarm;
        record.bestHarm = Math.max(record.bestHarm, record.lastHarm);
        record.fights++;
        board.raise(context, record.lastHarm);
        context.bump('dailyBossFight');
        return {};
      });
      return { ...today(context), allHarm: record.lastHarm, repeat };
    },

    ClaimDailyBossBox(context, { id }) {
      const { bossBoxList, bossId } = today(context);
      if (bossBoxList[id - 1] !== claimState.ready) refuse('没有可领取的奖励');
      context.account.dailyBoss.claimed.push(id);
      return { id, award: context.grant(boxes[id - 1][`reward${bossId}`]) };
    },

    BuyFatigue(context, { num }) {
      checkUnlocked(context.account, 'invasion');
      const record = counted(context);
      if (num !== 1) refuse('购买数量有误');
      if (record.purchases >= fatigue.purchasesADay) refuse('今日购买次数已用尽');
      context.spend([[itemType.yxCoin, fatigue.price]]);
      record.tiredNum += fatigue.aFight;
      return { tired: fatigue.aFight, tiredBuyCount: ++record.purchases, yxCoin: fatigue.price };
    },
  },
};
