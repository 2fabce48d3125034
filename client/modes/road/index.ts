/** The demon-chicken road: rewards along the main stages. */
import { defineMainEntry } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import { road } from './record.ts';
import { UIyjzl } from './UIyjzl.tsx';

registerPopups(UIyjzl);

defineMainEntry({
  name: 'btn_map',
  label: '妖鸡之路',
  icon: 'mapTally',
  open: () => UIyjzl.show(),
  // The dot asks only about the first row that is still ahead or unclaimed, and looks no further
  // than the fifth section.
  red: () => road.checkGetAwardRed(),
  waits: true,
  events: ['road_change'],
});
