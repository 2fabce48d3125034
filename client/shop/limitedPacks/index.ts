/** The limited-time packs. */
import { G } from '#core/G';
import { type ButtonBubble, defineDailyPopup, defineMainEntry, offerPopup } from '#core/mainEntries';
import { CYCLE_DAYS } from '#rules/limitedPacks';
import { accountDay, getCurrentActivityAndState } from './record.ts';
import { UI_LimitedTime } from './UI_LimitedTime.tsx';

/** The open sale. Number 0 is that of the myths, which have no tab: whatever could be seen then has expired. */
function openWindow() {
  const state = getCurrentActivityAndState();
  return state?.id ? state : undefined;
}

function bubbles(): ButtonBubble[] {
  const state = openWindow();
  const date = new Date(G.time * 1000).getDate();
  const news = state && {
    text: state.status === 'start' ? '新礼包开启' : '礼包即将消失',
    every: 10,
    remember: { key: 'limitedTimeBubble', value: `${state.id}${state.status}${date}` },
  };
  const revival = {
    text: '礼包复活中',
    every: 10,
    first: 5,
    remember: { key: 'limitedTimeBubble1', value: `remembrance${date}` },
  };
  return [...news ? [news] : [], ...accountDay() >= CYCLE_DAYS ? [revival] : []];
}

defineMainEntry({
  name: 'btn_limitedTime',
  label: '限时福利',
  icon: 'hourglass',
  open: () => UI_LimitedTime.show(),
  bubbles,
});

defineDailyPopup('xsfl', {
  due: () => openWindow() !== undefined,
  open: offerPopup(UI_LimitedTime),
});
