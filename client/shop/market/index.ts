/** The black market. */
import { g_DataMgr } from '#core/g_DataMgr';
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import { UI_Heishi } from './UI_Heishi.ts';

defineScreenJump('UI_Heishi', UI_Heishi);

defineMainEntry({
  name: 'btn_heis',
  label: '黑市',
  icon: 'coinBag',
  open: () => UI_Heishi.show(),
  // The first special is the day's gift.
  red: () => g_DataMgr.signData.jxBuyStata[0] === 0,
  waits: true,
  events: ['market_change', 'PushDailyUpdate'],
});
