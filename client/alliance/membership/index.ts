/** Alliances: joining one, its hall, running it, and its shop. */
import { defineMainEntry } from '#core/mainEntries';
import { isCalling } from '#core/redDots';
import { openScreen } from '#core/screens/UIController';
import { alliance, hall, hallDoors, JUST_JOINED } from '#shared/alliance/index';
import { checkApplyRed, checkSignRed, loadForRed, overviewRedEvents } from './record.ts';
import { UI_LianmengHall } from './UI_LianmengHall.ts';
import { UI_LianmengJoin } from './UI_LianmengJoin.ts';

// Lets other features open this screen through the shared `hall`, without importing it.
hall.open = (opened) => openScreen(UI_LianmengHall, undefined, opened);

/**
 * Read afresh at each call, so doors registered later are counted too.
 */
const doors = () => [...hallDoors.values()];

defineMainEntry({
  name: 'btn_lianmeng',
  label: '联盟',
  icon: 'lantern',
  open: () => alliance.isMember() ? UI_LianmengHall.show() : UI_LianmengJoin.show(),
  // Outside an alliance the dot stays off.
  red: () =>
    alliance.isMember()
    && (alliance.enterLeague === JUST_JOINED || checkSignRed() || checkApplyRed()
      || doors().some((door) => door.red?.())),
  // Narrower than `red`: having just joined, or applications to decide on, lights the dot but
  // doesn't count as waiting.
  waits: () => checkSignRed() || doors().some(isCalling),
  // A getter, since the doors' features may load after this one.
  get events() {
    return [
      'enterLeague_change' as const,
      ...overviewRedEvents,
      ...doors().flatMap((door) => door.events ?? []),
    ];
  },
  loadForRed,
});
