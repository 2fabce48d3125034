/** The exchange of jade for gold, behind the plus of the gold purse. */
import { defineMainEntry } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import { freeLeft } from './record.ts';
import { UIgetCion } from './UIgetCion.tsx';

registerPopups(UIgetCion);

defineMainEntry({
  name: 'btn_add',
  label: '点金',
  icon: 'coins',
  open: () => UIgetCion.show(),
  red: () => freeLeft() > 0,
  waits: true,
  events: ['goldExchange_change', 'PushDailyUpdate'],
});
