/** Keeps the trial's progress, its tries and the floors that are known at the server's values. */
import type { LevelData } from '#content/tables/battle/types';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { awardPairs } from '#core/util/levelData';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { refresh } from '#net/request';
import type { SlConfigData } from '#protocol/messages/modes/trial';

declare module '#core/events' {
  interface GameEvents {
    trial_change: void;
  }
}

const floorOf = ({ reward, ...level }: SlConfigData): LevelData => ({ ...level, reward: awardPairs(reward) });

export const knownFloor = (floor: number) => vv.gameMgr.slLevelList.find(({ id }) => id === floor);

book(['GetTrialData', 'TryTrial'], ({ slCoin }) => ({ balance: { slCoin } }));

G_onMessage.on('GetTrialData', ({ slID, slFreeCount, slBoxType, slConfig }) => {
  g_DataMgr.slID = slID;
  Object.assign(g_DataMgr.starSaverData, { slFreeCount, slBoxType });
  vv.gameMgr.slLevelList = slConfig.map(floorOf);
  G.event.emit('trial_change');
});

G_onMessage.on('TryTrial', ({ slFreeCount, slConfig }) => {
  g_DataMgr.starSaverData.slFreeCount = slFreeCount;
  if (slConfig.id > 0 && !knownFloor(slConfig.id)) vv.gameMgr.slLevelList.push(floorOf(slConfig));
  G.event.emit('trial_change');
});

// A reconnect in the middle of the fight may have brought the try back, which the win has spent for good.
G_onMessage.on('TrialResult', () => refresh('GetTrialData'));

G_onMessage.on('DailyUpdate', () => G.event.emit('trial_change'));
