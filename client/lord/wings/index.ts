/** The lord's wings: their list, their growth, and the pair behind every lord's figure. */
import { services } from '#core/services';
import { refresh } from '#net/request';
import { lordWindow } from '#shared/lord/lordWindow';
import { wings } from './record.ts';
import { UI_wing } from './UI_wing.tsx';
import { initWing } from './wingItem.tsx';

services.initWing = initWing;

lordWindow.doors.set('btn_cb', {
  icon: 'feather',
  open: (whileOpen) => refresh('Wings', {}, whileOpen(() => UI_wing.show())),
  red: () => wings.inUse ? wings.getWingRed(wings.inUse) : wings.owned.length > 0,
  waits: false,
});

lordWindow.sources.add(() => ({ attributes: Object.fromEntries(wings.getWingSx()?.statsGroup ?? []) }));
