/** The lord's skins: a tab of his window, and a panel for each. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { skinStats } from '#rules/lord/skins';
import { lordWindow } from '#shared/lord/lordWindow';
import { hasSkinRed, levelOfSkin } from './record.ts';
import { SkinsTab } from './SkinsTab.tsx';

lordWindow.tabs.set('btn_pf', {
  show: ({ parent, owner }) => UIManager.showView(SkinsTab, { parent, owner, key: 'skins' }),
  red: hasSkinRed,
  waits: false,
  events: ['skinCoin_change', 'lord_change'],
});

// Supplies the worn skin's stats to the lord's window. It gives nothing for a skin that is not in
// the knapsack, where the level is 0, or that this client's table lacks, since the lookup would
// then fail.
lordWindow.sources.add(() => {
  const { skinID } = g_DataMgr.zhugData;
  const level = levelOfSkin(skinID);
  return level && skinID in G.gc.skinList
    ? { stats: skinStats(G.gc.skinList[skinID], level) }
    : undefined;
});
