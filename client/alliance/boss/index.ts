/** The alliance's boss. */
import { defineHallDoor } from '#shared/alliance/index';
import { checkFreeChallenge } from './record.ts';
import { UI_LianmengBoss } from './UI_LianmengBoss.ts';

// `red` reads the free tries whose changes `bossFreeNum_change` announces, so these two entries
// belong together.
defineHallDoor('boss', {
  open: () => UI_LianmengBoss.show(),
  red: checkFreeChallenge,
  waits: false,
  events: ['bossFreeNum_change'],
});
