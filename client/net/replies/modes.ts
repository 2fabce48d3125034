/** The challenge modes. */
import { g_DataMgr } from '#core/g_DataMgr';
import { transformation } from '#core/GameConst';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { G_onMessage } from '../G_onMessage.ts';

G_onMessage.on('GetBossData', ({ bossTZNum }) => g_DataMgr.signData.bossTZNum = transformation(bossTZNum));

G_onMessage.on('GetTrialData', ({ slID }) => g_DataMgr.slID = slID);

G_onMessage.on('TryTrial', ({ slFreeCount, slCoin, slConfig }) => {
  g_DataMgr.starSaverData.slFreeCount = slFreeCount;
  // A balance, not a price: it is set, so the same reply twice does no harm.
  g_DataMgr.pinfo.slCoin = slCoin;
  const { slLevelList } = vv.gameMgr;
  // An id of 0 brings no level, and a level already listed isn't added twice. The counts above are
  // taken over in either case.
  if (slConfig.id === 0 || slLevelList.some(({ id }) => id === slConfig.id)) return;
  const [level] = X.getLeveData({ gkConfig: slConfig });
  slLevelList.push({ ...level, timi: slConfig.timi });
});

G_onMessage.on('BuySlCoin', ({ yxCoin }) => g_DataMgr.setPinfoBy({ yxCoin: -yxCoin }));

// Merged, not replaced, so that fields absent from the reply keep their values.
G_onMessage.on('GetCavernData', (caverns) => Object.assign(g_DataMgr.starSaverData, caverns));
