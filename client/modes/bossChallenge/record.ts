/** `PDA.zhengt` has the name of the hub (征战), but is the boss challenge: tries, beaten bosses and free sweeps. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { transformation } from '#core/GameConst';
import { clientOnly, defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { type BossRow, SWEEP_PRICE, triesLeft as triesAgainst } from '#rules/bossChallenge';
import { privilegesAt } from '#rules/store';

declare module '#core/PDA' {
  interface Features {
    zhengt: Data_bossSweep;
  }
}

declare module '#core/events' {
  interface GameEvents {
    bossChallenge_change: void;
  }
}

class Data_bossSweep {
  /** Free sweeps left, as the login or the latest sweep has told. */
  bossSweepNum = 0;
  /** 1 for each boss that has been beaten. */
  bossHasDefeat: Record<number, number> = {};

  markDefeated(bossId: number): void {
    this.bossHasDefeat[bossId] = 1;
  }
}

export const bosses = defineFeature('zhengt', () => new Data_bossSweep());
// Nothing tells how many free sweeps a new day brings.
clientOnly(bosses, 'bossSweepNum');

export const triesLeft = ({ id }: BossRow): number => triesAgainst(g_DataMgr.signData.bossTZNum, id);

export const mostTries = ({ maxCount }: BossRow): number =>
  maxCount + privilegesAt(vv.gameMgr.vipLv, g_DataMgr.buyData.vipLv).bossTries;

export const isUnlocked = ({ chapterA }: BossRow): boolean => g_DataMgr.pinfo.gkNum >= chapterA;

export const canFight = (boss: BossRow): boolean => isUnlocked(boss) && triesLeft(boss) > 0;

/** How many tries one sweep takes: as many as either the free sweeps or the jade cover by themselves. */
export const sweepCount = (boss: BossRow): number =>
  Math.min(triesLeft(boss), Math.max(bosses.bossSweepNum, Math.floor(g_DataMgr.pinfo.yxCoin / SWEEP_PRICE)));

function takeFreeSweeps({ bossSweepNum }: { bossSweepNum: number }): void {
  bosses.bossSweepNum = bossSweepNum;
  G.event.emit('bossChallenge_change');
}

onLogin(({ signData }) => {
  bosses.bossHasDefeat = transformation(signData.bossHasDefeat);
  takeFreeSweeps(signData);
});

// The store has taken the new day's tries.
G_onMessage.on('DailyUpdate', () => G.event.emit('bossChallenge_change'));

// A new VIP level has more tries.
G_onMessage.on('PushVipUp', () => refresh('GetBossData'));
G_onMessage.on('GetBossData', ({ bossTZNum }) => {
  g_DataMgr.signData.bossTZNum = transformation(bossTZNum);
  G.event.emit('bossChallenge_change');
});

book('SweepBoss', ({ yxCoin }) => ({ cost: { yxCoin } }));
G_onMessage.on('SweepBoss', (reply, asked) => {
  const { bossTZNum } = g_DataMgr.signData;
  for (const [bossId, count] of asked.bossId) bossTZNum[bossId] = triesAgainst(bossTZNum, bossId) - count;
  takeFreeSweeps(reply);
});
