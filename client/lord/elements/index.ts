/** The tray of the five elements. */
import { refresh } from '#net/request';
import { elementTypes } from '#rules/lord/elements';
import { lordWindow } from '#shared/lord/lordWindow';
import { elements } from './record.ts';
import { UI_Fiveelements } from './UI_Fiveelements.tsx';

lordWindow.doors.set('btn_wxTray', {
  icon: 'fiveStone',
  open: (whileOpen) => refresh('FiveElements', {}, whileOpen(() => UI_Fiveelements.show())),
  // The dot only invites to begin: it shines for an element that still stands at its free first row.
  red: () => elementTypes.some((type) => !elements.reachedOf(type).at(-1)?.order),
  waits: false,
});

lordWindow.sources.add(() => ({ attributes: elements.getWxTrayData() }));
