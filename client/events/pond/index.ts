/** The manor's fish pond. */
import { manorPlaces } from '#shared/manor/index';
import { fishpond, pondEvents } from './record.ts';
import { UI_fishpond } from './UI_fishpond.tsx';

manorPlaces.set('btn_yutang', {
  // `whileOpen` drops the pond's window if the manor was left before the record came.
  open: (whileOpen) => fishpond.fetch(whileOpen(() => UI_fishpond.show())),
  // Bait in hand lights the dot, but doesn't count in `waits`.
  red: () => fishpond.firstBait !== undefined || fishpond.hasTaskReady() || fishpond.hasCodexRed(),
  waits: () => fishpond.hasTaskReady() || fishpond.hasCodexRed(),
  events: pondEvents,
});
