/** The treasure boxes. */
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import { precious } from './record.ts';
import { UI_PreciousDeposits } from './UI_PreciousDeposits.ts';

/**
 * The screen jump and the main entry both look at this same record.
 */
const event = () => precious.record;

defineScreenJump('UI_PreciousDeposits', UI_PreciousDeposits, { event });

defineMainEntry({
  name: 'btn_precious',
  label: '妖鸡宝藏',
  icon: 'chest',
  open: () => UI_PreciousDeposits.show(),
  event,
  // The same two tests light the dots at the screen's sign-in and task buttons.
  red: () => precious.isSignInDue() || precious.hasTaskReady(),
  waits: true,
  events: [precious.change],
});
