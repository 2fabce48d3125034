/** The alliance war, whose door is in the hall. */
import { defineHallDoor } from '#shared/alliance/index';
import { checkCamp, checkWarApplyFight, checkWarRecord, loadForRed, warEvents } from './record.ts';
import { UI_LianmengBattle } from './UI_LianmengBattle.ts';

defineHallDoor('war', {
  open: () => UI_LianmengBattle.show(),
  red: () => checkCamp() || checkWarApplyFight() || checkWarRecord(),
  events: [...warEvents, 'dayChange'],
  loadForRed,
});
