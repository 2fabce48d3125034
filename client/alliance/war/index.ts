/** The alliance war, whose door is in the hall. */
import { defineHallDoor, fetchFirst } from '#shared/alliance/index';
import { checkCamp, checkWarApplyFight, checkWarRecord, loadForRed, warEvents } from './record.ts';
import { UI_LianmengBattle } from './UI_LianmengBattle.ts';

// `dayChange` is among the events because the phase of the war follows the calendar, so a dot can
// change without any message.
defineHallDoor('war', {
  open: (whileOpen) => fetchFirst('LeagueWarRank', whileOpen(() => UI_LianmengBattle.show())),
  red: () => checkCamp() || checkWarApplyFight() || checkWarRecord(),
  waits: false,
  events: [...warEvents, 'dayChange'],
  loadForRed,
});
