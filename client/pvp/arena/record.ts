/** Keeps the arena's share of the lord's record at the server's values. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly } from '#core/PDA';
import { catchUpTime } from '#core/util/clock';
import { perRun } from '#engine';
import { book, nothing } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { onPurchase } from '#platform/purchase';
import type { ReplyOf } from '#protocol/calls';
import type { PushBattlePassUp } from '#protocol/messages/pvp/arena';
import { arenaPass } from '#rules/arena';
import { claimState } from '#rules/claims';
import { unlocks } from '#rules/unlocks';

declare module '#core/events' {
  interface GameEvents {
    arena_change: void;
  }
}

export type ArenaData = ReplyOf<'GetZgPkData'>;

/** The arena's share of the lord's record, in which `playCount` counts the free fights that are left. */
export const jjcData = () => g_DataMgr.zhugData.jjcData;

function update(fields: Partial<ReturnType<typeof jjcData>>): void {
  Object.assign(jjcData(), fields);
  G.event.emit('arena_change');
}

/** When the season ends whose tiers the record holds; 0 until the server has said so. */
const season = perRun(() => ({ end: 0 }));

/** By so many seconds, the clocks of client and server may differ as the day's push arrives. */
const CLOCK_GAP = 60;

/** The day's push doesn't say that a new season has begun, in which no tier has been reached. */
function closeSeason(): void {
  catchUpTime();
  if (!season.end || G.time + CLOCK_GAP < season.end) return;
  season.end = 0;
  update({ rankAward: jjcData().rankAward.map(() => claimState.locked) });
}

function takePass(pass: Partial<PushBattlePassUp>): void {
  Object.assign(g_DataMgr.zhugData, pass);
  G.event.emit('arena_change');
}

function markClaimed(states: number[], id: number): void {
  states[id - 1] = claimState.taken;
  G.event.emit('arena_change');
}

book('Matching', ({ award }) => ({
  gain: award,
  cost: { pkCoin: hasFreeFight() ? 0 : Math.min(1, g_DataMgr.pinfo.pkCoin) },
}));
book('GetZgPkHistoryVideo', nothing);

// No message says that a season has ended to a player who hasn't been in the arena since the login.
clientOnly(g_DataMgr, 'zhugData.jjcData.rankAward');

onLogin(() => season.end = 0);
G_onMessage.on('GetZgPkData', ({ playCount, dailyAward, rankAward, endTime }) => {
  season.end = endTime;
  update({ playCount, dailyAward, rankAward });
});
G_onMessage.on('Matching', () => update({ playCount: Math.max(0, jjcData().playCount - 1) }));
G_onMessage.on('DailyUpdate', ({ playCount, dailyAward }) => {
  update({ playCount, dailyAward });
  closeSeason();
});
G_onMessage.on('GetDailyAward', (_reply, asked) => asked && markClaimed(jjcData().dailyAward, asked.id));
G_onMessage.on('GetSeasonAward', (_reply, asked) => asked && markClaimed(jjcData().rankAward, asked.id));
G_onMessage.on('BattlePassUp', takePass);
G_onMessage.on('GetBattlePassInfo', ({ endTime: _, ...pass }) => takePass(pass));
G_onMessage.on(
  'GetBattlePassAward',
  ({ battlePassOne, battlePassTwo }) => takePass({ battlePassOne, battlePassTwo }),
);

// The purchase also gives experience, which may raise the pass's level.
onPurchase(arenaPass.goodsType, () => refresh('GetBattlePassInfo'));

export const hasFreeFight = (): boolean => jjcData().playCount > 0;

export const hasTierReward = (): boolean => jjcData().rankAward.includes(claimState.ready);

export function hasPassReward(): boolean {
  const { battlePassOne, battlePassTwo } = g_DataMgr.zhugData;
  return [...battlePassOne, ...battlePassTwo].includes(claimState.ready);
}

export const isArenaRed = (): boolean =>
  g_DataMgr.pinfo.gkNum >= unlocks.arena.gkNum && (hasFreeFight() || hasTierReward() || hasPassReward());
