/** The thirty-day sign-in. */
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import { isDue } from './record.ts';
import { UIsign } from './UIsign.ts';

registerPopups(UIsign);

defineMainEntry({
  name: 'btn_sign',
  label: '签到',
  icon: 'calendar',
  open: () => UIsign.show(),
  red: isDue,
  waits: true,
  events: ['signIn_change'],
});

defineDailyPopup('sign', { due: isDue, open: offerPopup(UIsign) });
