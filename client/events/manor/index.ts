/** The manor: a hub whose places other features fill through `shared/manor`. */
import { defineMainEntry } from '#core/mainEntries';
import { doesManorWait, hasManorRed, manorEvents, UI_manor } from './UI_manor.tsx';

defineMainEntry({
  name: 'btn_manor',
  label: '庄园',
  icon: 'home',
  open: () => UI_manor.show(),
  red: hasManorRed,
  waits: doesManorWait,
  // A getter, since the main screen asks only as it loads, when all places are known.
  get events() {
    return manorEvents();
  },
});
