/** The dragon treasure. */
import { defineExpedition } from '#shared/expedition/index';
import { dragonBox } from './record.ts';
import { UI_dragonBox } from './UI_dragonBox.tsx';

defineExpedition('dragon', {
  open: () => UI_dragonBox.show(),
  red: () => dragonBox.dragonBoxRed(),
  waits: false,
  // Shows what is still to be won: with 1 of 3 treasures defeated it reads 2/3.
  progress: () => `待夺宝藏：${dragonBox.waiting}/${dragonBox.record.treasure.length}`,
  events: ['dragonBox_change'],
});
