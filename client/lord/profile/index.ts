/** The lord: his record, his window and his skills. */
import { controllers } from '#core/controllers';
import { defineMainEntry } from '#core/mainEntries';
import { defineFeature } from '#core/PDA';
import { g_prefabPath } from '#core/resPath';
import { registerPopup } from '#core/screens/popups';
import { UIManager } from '#core/screens/UIManager';
import { request } from '#net/request';
import { LordData } from './LordData.ts';
import { doorPlaces, tabPlaces } from './places.ts';
import './record.ts';
import { hasSkillRed } from './skills.ts';
import { TCspym } from './TCspym.tsx';
import { UIzhug } from './UIzhug.tsx';

declare module '#core/PDA' {
  interface Features {
    zhug: LordData;
  }
}

declare module '#core/screens/popups' {
  interface Popups {
    'prefab/uipre/UIzhug': UIzhug;
    'prefab/hall/TCspym': TCspym;
  }
}

defineFeature('zhug', () => new LordData());
registerPopup(g_prefabPath.UIzhug, UIzhug);
registerPopup('prefab/hall/TCspym', TCspym);

defineMainEntry({
  name: 'btn_zg',
  label: '主公',
  icon: 'crown',
  // The reply may find the player gone to the arena.
  open: () =>
    request('GetZgData', {}, () => controllers.g_gameContol && UIManager.showPrefab(g_prefabPath.UIzhug)),
  red: () => hasSkillRed() || [...tabPlaces(), ...doorPlaces()].some(({ isRed }) => isRed),
  events: ['lord_change', 'updateHeroSx'],
});
