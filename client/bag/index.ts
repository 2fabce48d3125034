/** The bag, and the purchase of tokens. */
import { g_DataMgr } from '#core/g_DataMgr';
import { defineMainEntry, inHallMode } from '#core/mainEntries';
import { registerPopup } from '#core/screens/popups';
import { buy } from './buy.ts';
import { UI_Warehouse } from './UI_Warehouse.ts';

/**
 * Merges the path into the Popups type only; the registerPopup call below acts at run time and
 * must use the same path.
 */
declare module '#core/screens/popups' {
  interface Popups {
    'prefab/global/buy': buy;
  }
}

registerPopup('prefab/global/buy', buy);

export const bagEntry = defineMainEntry({
  name: 'btn_warehouse',
  label: '背包',
  icon: 'bag',
  place: 'panel',
  // 19 hides the entry and 20 shows it, provided that inHallMode() also holds.
  shown: () => g_DataMgr.pinfo.gkNum >= 20 && inHallMode(),
  open: () => UI_Warehouse.show(),
  events: ['gkNum_change', 'gameModel_change'],
});
