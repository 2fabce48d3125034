/** The lucky wheel. */
import { g_DataMgr } from '#core/g_DataMgr';
import { defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import { refresh } from '#net/request';
import { UIchouj } from './UIchouj.ts';

/**
 * Puts a `GetLuckyDrawCount` request before both ways to the wheel, the main entry and the daily
 * popup. Its reply sets the draws left and the row in the centre.
 */
const withFreshCount = (open: () => void) => refresh('GetLuckyDrawCount', {}, open);

registerPopups(UIchouj);

defineMainEntry({
  name: 'btn_spcj',
  label: '抽奖',
  icon: 'drumstick',
  open: () => withFreshCount(() => UIchouj.show()),
  // True while a draw is left today.
  red: () => g_DataMgr.signData.xycjNum > 0,
  waits: true,
  events: ['wheel_change', 'PushDailyUpdate'],
});

defineDailyPopup('spcj', {
  open: (opened, closed) => withFreshCount(() => offerPopup(UIchouj)(opened, closed)),
});
