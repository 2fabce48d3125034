/** The skewer draw: coupons buy skewers at a night market's stall. */
import { defineMainEntry } from '#core/mainEntries';
import { boboChicken } from './record.ts';
import { UI_boboChicken } from './UI_boboChicken.tsx';

defineMainEntry({
  name: 'btn_boboji',
  label: '钵钵鸡',
  icon: 'skewer',
  open: () => boboChicken.fetch(() => UI_boboChicken.show()),
  event: () => boboChicken.record,
  events: ['boboChicken_change'],
});
