/** Alliance technology. */
import { defineHallDoor } from '#shared/alliance/index';
import { checkSkillRed, redEvents } from './record.ts';
import { UI_LianmengSkill } from './UI_LianmengSkill.ts';

defineHallDoor('technology', { open: () => UI_LianmengSkill.show(), red: checkSkillRed, events: redEvents });
