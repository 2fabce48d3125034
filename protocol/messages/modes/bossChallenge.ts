/** The boss challenge. */
import { bool, int, json, list, message, ours, pair, text } from '../../schema.ts';
import { CommonAward, CommonData } from '../common.ts';

export const ApplyGetBossData = message({});
export const ReplyGetBossData = message({ bossTZNum: list(CommonData) });

export const ApplyTryBoss = message({ bossId: int });
export const ReplyTryBoss = message({});

export const ApplyBossResult = message({ bossId: int, killNum: int, maxHarm: int, check: text });
export const ReplyBossResult = message({ bossId: int, award: CommonAward, repeat: ours(bool) });

const sweeps = list(pair);

/** `bossId` holds one pair of a boss and a count; `yxCoin` is the jade spent, `bossSweepNum` the free sweeps left. */
export const SweepBoss = json(100118, {
  request: { bossId: sweeps },
  reply: { bossSweepNum: int, bossId: sweeps, yxCoin: int, award: CommonAward },
});
