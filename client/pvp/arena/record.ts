/** Keeps the arena's share of the lord's record at the server's values. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { book, nothing } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import type { ReplyOf } from '#protocol/calls';
import type { PushBattlePassUp } from '#protocol/messages/pvp/arena';
import { claimState } from '#rules/claims';
import { unlocks } from '#rules/unlocks';

declare module '#core/events' {
  interface GameEvents {
    arena_change: void;
  }
}

export type ArenaData = ReplyOf<'GetZgPkData'>;

/** `playCount` is the free fights that are left. */
export const jjcData = () => g_DataMgr.zhugData.jjcData;

function take(
  { playCount, dailyAward, rankAward }: Pick<ArenaData, 'playCount' | 'dailyAward' | 'rankAward'>,
): void {
  Object.assign(jjcData(), { playCount, dailyAward, rankAward });
  G.event.emit('arena_change');
}

function takePass(pass: Partial<PushBattlePassUp>): void {
  Object.assign(g_DataMgr.zhugData, pass);
  G.event.emit('arena_change');
}

function markClaimed(states: number[], id: number): void {
  states[id - 1] = claimState.taken;
  G.event.emit('arena_change');
}

book('Matching', ({ award, pkCoin }) => ({ gain: award, balance: { pkCoin } }));
book('GetZgPkHistoryVideo', nothing);

G_onMessage.on('GetZgPkData', take);
G_onMessage.on('Matching', take);
G_onMessage.on('DailyUpdate', take);
G_onMessage.on('GetDailyAward', (_reply, asked) => asked && markClaimed(jjcData().dailyAward, asked.id));
G_onMessage.on('GetSeasonAward', (_reply, asked) => asked && markClaimed(jjcData().rankAward, asked.id));
G_onMessage.on('BattlePassUp', takePass);
G_onMessage.on('GetBattlePassInfo', ({ endTime: _, ...pass }) => takePass(pass));
G_onMessage.on(
  'GetBattlePassAward',
  ({ battlePassOne, battlePassTwo }) => takePass({ battlePassOne, battlePassTwo }),
);

export const hasFreeFight = (): boolean => jjcData().playCount > 0;

export const hasTierReward = (): boolean => jjcData().rankAward.includes(claimState.ready);

export function hasPassReward(): boolean {
  const { battlePassOne, battlePassTwo } = g_DataMgr.zhugData;
  return [...battlePassOne, ...battlePassTwo].includes(claimState.ready);
}

export const isArenaRed = (): boolean =>
  g_DataMgr.pinfo.gkNum >= unlocks.arena.gkNum && (hasFreeFight() || hasTierReward() || hasPassReward());
