/** The divine weapons: a tab of the lord's window, a panel for each, and the exchange of their shards. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { weaponStats } from '#rules/lord/weapons';
import { featureServices } from '#shared/featureServices';
import { lordWindow } from '#shared/lord/lordWindow';
import { canRaiseWorn, wornWeapon } from './record.ts';
import { UI_SbFenjie } from './UI_SbFenjie.tsx';
import { WeaponsTab } from './WeaponsTab.tsx';

lordWindow.tabs.set('btn_god', {
  show: ({ parent, owner, btn_back }) =>
    UIManager.showView(WeaponsTab, { parent, owner, key: 'weapons' }, btn_back),
  red: () => !g_DataMgr.zhugData.relicId || canRaiseWorn(),
  waits: false,
  events: ['relicCoin_change', 'lord_change'],
});

lordWindow.sources.add(() => {
  const weapon = wornWeapon();
  return weapon && { stats: weaponStats(G.gc.heroEquip[weapon.WeaponryId], weapon.Level) };
});

featureServices.openShardExchange = () => UI_SbFenjie.show();
