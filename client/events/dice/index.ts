/** The dice board: the god of wealth walks a road of 24 cells. */
import { defineMainEntry } from '#core/mainEntries';
import { zillionaire } from './record.ts';
import { UI_Zillionaire } from './UI_Zillionaire.ts';

defineMainEntry({
  name: 'btn_zillionaire',
  label: '大富翁',
  icon: 'dieRandom',
  open: () => UI_Zillionaire.show(),
  event: () => zillionaire.record,
  red: () => zillionaire.boardRed(),
  waits: () => zillionaire.hasTaskReady() || zillionaire.hasPassReward(),
  events: ['zillionaire_change'],
});
