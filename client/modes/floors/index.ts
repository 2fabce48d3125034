/** The floors building: a tower of workshops that fill their boxes as time passes. */
import { defineMainEntry } from '#core/mainEntries';
import { g_gameLoadPrefab, g_prefabPath } from '#core/resPath';
import { registerPopup } from '#core/screens/popups';
import { UIManager } from '#core/screens/UIManager';
import { cbsUp } from './cbsUp.ts';
import { TCkuoj } from './TCkuoj.ts';
import { TCyjlq } from './TCyjlq.ts';
import { checkJubaoTowerRed } from './tower.ts';
import { UIchuz } from './UIchuz.ts';

declare module '#core/screens/popups' {
  interface Popups {
    'prefab/uipre/UIchuz': UIchuz;
    'prefab/hall/TCkuoj': TCkuoj;
    'prefab/hall/cbsUp': cbsUp;
    'prefab/hall/TCyjlq': TCyjlq;
  }
}

registerPopup(g_prefabPath.UIchuz, UIchuz);
registerPopup(g_prefabPath.TCkuoj, TCkuoj);
registerPopup(g_gameLoadPrefab.cbsUp, cbsUp);
registerPopup(g_gameLoadPrefab.TCyjlq, TCyjlq);

defineMainEntry({
  name: 'btn_cz',
  label: '聚宝塔',
  icon: 'ingot',
  open: () => UIManager.showPrefab(g_prefabPath.UIchuz),
  red: checkJubaoTowerRed,
  events: ['loucID_change', 'floors_change'],
});
