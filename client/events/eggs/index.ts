/** The egg smash: the example of a timed event. */
import { defineMainEntry } from '#core/mainEntries';
import { smasheggs } from './record.ts';
import { UI_smasheggs } from './UI_smasheggs.ts';

defineMainEntry({
  name: 'btn_Smasheggs',
  label: '砸金蛋',
  icon: 'goldHammer',
  open: () => smasheggs.fetch(() => UI_smasheggs.show()),
  event: () => smasheggs.record,
  red: () => smasheggs.eggRed(),
  waits: () => smasheggs.hasReward(),
  events: ['smasheggs_change'],
});
