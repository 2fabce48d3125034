/** The newcomer's packs. */
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { hasOffer, offerEnd } from './record.ts';
import { UI_mxlb } from './UI_mxlb.tsx';

defineMainEntry({
  name: 'btn_mxlb',
  label: '萌新福袋',
  icon: 'springPack',
  open: () => UI_mxlb.show(),
  shown: hasOffer,
  // The end depends on when the account was created, so it is worked out when asked for, not when
  // the module loads.
  event: () => ({ startTime: 0, endTime: offerEnd() }),
  events: ['mengxinlb'],
});

// Uses the same condition as the button, so both go with the last pack.
defineDailyPopup('mxlb', { due: hasOffer, open: offerPopup(UI_mxlb) });
