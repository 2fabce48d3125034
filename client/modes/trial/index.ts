/** Not built yet: only the replies of the trial tower are stored. */
import { X } from '#core/X';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';

G_onMessage.on('GetTrialData', ({ slID }) => g_DataMgr.slID = slID);

G_onMessage.on('TryTrial', ({ slFreeCount, slCoin, slConfig }) => {
  g_DataMgr.starSaverData.slFreeCount = slFreeCount;
  g_DataMgr.pinfo.slCoin = slCoin;
  const { slLevelList } = vv.gameMgr;
  if (slConfig.id === 0 || slLevelList.some(({ id }) => id === slConfig.id)) return;
  const [level] = X.getLeveData({ gkConfig: slConfig });
  slLevelList.push({ ...level, timi: slConfig.timi });
});

G_onMessage.on('BuySlCoin', ({ yxCoin }) => g_DataMgr.setPinfoBy({ yxCoin: -yxCoin }));
