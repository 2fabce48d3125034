/** Alliance technology. */
import { defineHallDoor, fetchFirst } from '#shared/alliance/index';
import { checkSkillRed, redEvents } from './record.ts';
import { UI_LianmengSkill } from './UI_LianmengSkill.ts';

// Fetches before the window is shown, so that its first drawing has current levels and the reset
// count at hand.
defineHallDoor('technology', {
  open: (whileOpen) => fetchFirst('GetLeagueTechnologyData', whileOpen(() => UI_LianmengSkill.show())),
  red: checkSkillRed,
  waits: false,
  events: redEvents,
});
