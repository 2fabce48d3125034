/** The capsule machine. */
import { defineMainEntry } from '#core/mainEntries';
import { twistEgg } from './record.ts';
import { UI_twistEgg } from './UI_twistEgg.tsx';

defineMainEntry({
  name: 'btn_twistEgg',
  label: '幸运扭蛋',
  icon: 'luckyCoin',
  // The screen opens from the callback of `fetch`, not directly from the tap. The entry's red dot
  // asks the same question as the dot inside.
  open: () => twistEgg.fetch(() => UI_twistEgg.show()),
  event: () => twistEgg.record,
  red: () => twistEgg.hasTaskReady(),
  waits: true,
  events: ['twistEgg'],
});
