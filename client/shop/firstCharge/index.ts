/** The first-charge box. */
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import { NO_BOX, tierOf } from '#rules/firstCharge';
import { newbie } from './record.ts';
import { UIxsfl } from './UIxsfl.ts';

const isLeft = () => newbie.newbieBox !== NO_BOX;

registerPopups(UIxsfl);

defineMainEntry({
  name: 'btn_xsfl',
  label: '首充',
  icon: 'gift',
  picture: () => isLeft() ? `firstCharge/xs_name_${tierOf(newbie.newbieBox)}` : undefined,
  open: () => UIxsfl.show(),
  shown: isLeft,
  red: () => newbie.checkRed(),
  waits: true,
  events: ['NewbieChange'],
});

defineDailyPopup('scfl', { due: isLeft, open: offerPopup(UIxsfl) });
