/** The seven-day sign-in. */
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { sevenDay } from './record.ts';
import { UI_SevenDay } from './UI_SevenDay.ts';

const isUnfinished = () => !sevenDay.isGetAllAward();

defineMainEntry({
  name: 'btn_sevenDay',
  label: '七日签到',
  icon: 'newYearPack',
  open: () => UI_SevenDay.show(),
  shown: isUnfinished,
  red: () => sevenDay.checkMainRed(),
  waits: true,
  events: ['sevenDaySign_change'],
});

defineDailyPopup('sevenDay', { due: isUnfinished, open: offerPopup(UI_SevenDay) });
