/** The fights against the world boss, its weekly board, and the reward for the last hit. */
import { BOSSreward, worldBossConsolation } from '#content/tables/modes/invasion';
import { boxesFor, WORLD_BOSS_TRIES } from '#rules/invasion';
import type { AwardPair } from '#rules/items';
import {
  type Account,
  checkUnlocked,
  type Context,
  type Feature,
  type PeriodEnd,
  refuse,
  secondsADay,
} from '../../core/index.ts';
import { reportToTitles } from '../../lord/titles/index.ts';
import { Board, bounded, ModeBattles, ownPlayer, rewardFor } from '../../shared/index.ts';
import { rankList } from './fights.ts';
import { bossDay, bossWeek, harmAnEvening, hourPassed, LATEST, poolOf, pools, worldBossOf } from './pool.ts';

declare module '../../core/account.ts' {
  interface Account {
    worldBoss: {
      tries: number;
      /** When the next fight may start. */
      readyAt: number;
      /** The latest fight: the day of the boss, the health that the fight found, and what it took. */
      fight: { day: number; health: number; harm: number };
    };
  }
  interface Actions {
    worldBossFight: true;
  }
}

const COOLDOWN_SECONDS = 180;

const battles = new ModeBattles('worldBoss');

const board = new Board({
  name: 'worldBoss',
  scope: 'server',
  schedule: bossWeek,
  most: 1e15,
  computerScore(computer, { period: { start, end }, progress }) {
    const now = start + progress * (end - start);
    const days = Math.floor((now - start) / secondsADay);
    return harmAnEvening(computer) * (days + hourPassed(now, start + days * secondsADay));
  },
  prizes: [{
    reward: ({ rank }) => rewardFor(BOSSreward.rankAward, rank)?.reward,
    letter: ({ rank }) => ({
      title: '世界BOSS排行奖励',
      content: `主公本周的伤害名列第${rank}，奖励请收好。`,
    }),
  }],
});

const lastHit: PeriodEnd = {
  schedule: bossDay,
  scope: 'server',
  finish(server, { index }) {
    const pool = pools.get(server, LATEST);
    if (pool?.day !== index || !pool.slayer) return;
    server.other(pool.slayer)?.sendMail({
      title: '世界BOSS击杀奖励',
      content: '最后一击出自主公之手，全服都看见了。',
      items: BOSSreward.sjbossZs[0].reward,
    });
  },
};

const triesLeft = (account: Account) => account.worldBoss.tries + battles.triesOwed(account);

const ownFights = (context: Context) => ({
  worldBossAllHarm: board.scoreOf(context, ownPlayer(context)),
  worldBossCdTime: context.account.worldBoss.readyAt,
  worldBossCombatNum: triesLeft(context.account),
});

function wound(context: Context, harm: number): void {
  const pool = poolOf(context);
  const { bossHp } = worldBossOf(context);
  pool.accountHarm += Math.min(harm, bossHp);
  board.add(context, harm);
  if (bossHp === 0 || harm < bossHp) return;
  pool.slayer = context.globalId;
  reportToTitles(context, 'worldBossKill');
}

function spoilsOf(bossId: number, harm: number): AwardPair[] {
  const boxes = BOSSreward.sjboss;
  const wayToBox = harm / boxes[0].damageB;
  if (harm > 0 && wayToBox < 1)
    return worldBossConsolation.map(([type, count]) => [type, Math.round(count * (1 + wayToBox))]);
  return boxes.flatMap((box) =>
    box[`reward${bossId}`].map(([type, count]): AwardPair => [type, count * boxesFor(harm, box)])
  );
}

export const worldBoss: Feature = {
  start: () => ({
    worldBoss: { tries: WORLD_BOSS_TRIES, readyAt: 0, fight: { day: 0, health: 0, harm: 0 } },
  }),

  newDay({ account }) {
    account.worldBoss.tries = WORLD_BOSS_TRIES;
  },

  login: ({ account }) => ({ worldBossData: { worldBossCombatNum: triesLeft(account) } }),
  dailyPush: ownFights,
  periods: [lastHit, ...board.payouts],

  handlers: {
    WorldBoss: (context) => ({
      ...worldBossOf(context),
      ...ownFights(context),
      ...context.counters('animalEssenceCoin'),
      selfRank: board.standingOf(context)?.rank ?? 0,
    }),

    WorldBossHealth: worldBossOf,

    WorldBossRanking: (context) => ({
      rankList: rankList(context, board, (worldBossAllHarm) => ({ worldBossAllHarm })),
    }),

    StartWorldBoss(context) {
      checkUnlocked(context.account, 'worldBoss');
      const { now, account: { worldBoss: record } } = context;
      const { isOpen, ...boss } = worldBossOf(context);
      if (!isOpen) refuse('未到开放时间');
      if (boss.bossHp === 0) refuse('世界BOSS已被击败');
      battles.start(context, boss.bossId, () => {
        if (record.tries <= 0) refuse('世界BOSS挑战次数已用尽');
        if (now < record.readyAt) refuse(`挑战冷却中，请${record.readyAt - now}秒后再来`);
        record.tries--;
        record.readyAt = now + COOLDOWN_SECONDS;
      });
      record.fight = { day: poolOf(context).day, health: boss.bossHp, harm: 0 };
      return { ...boss, worldBossAllHarm: ownFights(context).worldBossAllHarm };
    },

    // A fight that began within the hour counts until the day's boss leaves.
    WorldBossResult(context, { bossId, killNum, maxHarm, check, allHarm }) {
      context.checkSignature(check, bossId, killNum, maxHarm);
      const { fight } = context.account.worldBoss;
      const paid = battles.settle(context, { level: bossId, killNum }, () => {
        fight.harm = fight.day === poolOf(context).day ? bounded(allHarm, fight.health) : 0;
        wound(context, fight.harm);
        context.bump('worldBossFight');
        return context.grant(spoilsOf(bossId, fight.harm));
      });
      return { bossHp: worldBossOf(context).bossHp, allHarm: fight.harm, ...paid };
    },
  },
};
