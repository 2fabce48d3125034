/** The golden dragon and its lanterns. */
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import { golden } from './record.ts';
import { UI_GoldenDragon } from './UI_GoldenDragon.ts';

/**
 * A function rather than the record itself, so that the jump and the main entry both read the
 * record as it stands when they ask.
 */
const event = () => golden.record;

defineScreenJump('UI_GoldenDragon', UI_GoldenDragon, { event });

defineMainEntry({
  name: 'btn_golden',
  label: '金龙送福',
  icon: 'dragonPearl',
  open: () => UI_GoldenDragon.show(),
  event,
  red: () => golden.hasTaskReady(),
  waits: true,
  events: [golden.change],
});
