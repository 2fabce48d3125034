/** The doors to the windows that show all generals together: the handbook, the bonds and the seating. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineMainEntry } from '#core/mainEntries';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { refresh } from '#net/request';
import { UI_jban } from './bonds/UI_jban.ts';
import { hasHandbookRed } from './handbook/stars.ts';
import { firstPortraits, UItujian } from './handbook/UItujian.ts';
import { UI_wjsz } from './seating/UI_wjsz.ts';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<UItujian | UI_wjsz> {}
}

registerPopups(UItujian, UI_wjsz);

defineMainEntry({
  name: 'btn_tj',
  label: '武将',
  icon: 'helmet',
  open: () =>
    refresh('GetAllGeneral', {}, ({ generalList }) => {
      g_DataMgr.saveGeneralArr(generalList);
      // The reply may find the player gone to the arena.
      if (controllers.g_gameContol) UItujian.show();
    }),
  windowPictures: firstPortraits,
  red: hasHandbookRed,
  waits: true,
  events: ['stars_change', 'updatesx'],
});

defineMainEntry({
  name: 'btn_jban',
  label: '羁绊',
  icon: 'heart',
  open: () => UI_jban.show(),
});
