/** Not built yet: only the replies of the trial tower are stored. */
import { X } from '#core/X';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';

G_onMessage.on('GetTrialData', ({ slID }) => g_DataMgr.slID = slID);

book('TryTrial', ({ slCoin }) => ({ balance: { slCoin } }));
G_onMessage.on('TryTrial', ({ slFreeCount, slConfig }) => {
  g_DataMgr.starSaverData.slFreeCount = slFreeCount;
  const { slLevelList } = vv.gameMgr;
  if (slConfig.id === 0 || slLevelList.some(({ id }) => id === slConfig.id)) return;
  const [level] = X.getLeveData({ gkConfig: slConfig });
  slLevelList.push({ ...level, timi: slConfig.timi });
});
