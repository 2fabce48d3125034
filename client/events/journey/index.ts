/** The seven-day journey: a page of tasks and packs for each day of a server's first week. */
import { defineMainEntry } from '#core/mainEntries';
import { firstWeek } from '#shared/activity/firstWeek';
import { journey } from './record.ts';
import { UI_Journey } from './UI_Journey.ts';

defineMainEntry({
  name: 'btn_journey',
  label: '妖鸡征途',
  icon: 'compass',
  open: () => UI_Journey.show(),
  event: () => firstWeek,
  red: () => journey.checkDayRed() || journey.checkHeartRed(),
  waits: true,
  events: ['journey_change'],
});
