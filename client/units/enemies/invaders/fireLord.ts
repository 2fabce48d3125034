/** 火焰领主 swings a blade of ash, burns off what holds it, and lets meteors rain. */
import { showMark } from '../../effects/index.ts';
import { cellY } from '../../geometry.ts';
import { skillRules } from '../../registry.ts';
import { generalsInReach, strikeGenerals, stuns, takeBuffs, weakens } from '../deeds.ts';

const ASH_BURN = 1055;
const MIDDLE_ROW = 5;
const METEORS_FALL_SECONDS = 0.5;

skillRules.define({
  1054: {
    enemy: {
      start(cast) {
        takeBuffs(cast);
        // The burn is a hit under its own skill id, so its weakening comes from the `onGeneral` of
        // that row and not from this one.
        for (const general of generalsInReach(cast)) general.byAttack(cast.caster, ASH_BURN);
      },
    },
  },
  [ASH_BURN]: { onGeneral: weakens },

  1056: {
    enemy: {
      start(cast) {
        takeBuffs(cast);
        cast.caster.controls.breakFree();
      },
    },
  },

  1057: {
    enemy: {
      on: {
        hit(cast) {
          // The mark hangs on the field at the height of the middle row, so one shower serves
          // however many generals are struck.
          showMark(cast.caster.field.gameNode, 'meteorRain').node.y = cellY(MIDDLE_ROW);
          strikeGenerals(cast);
        },
      },
    },
    // The stun waits half a second, until the meteors are down.
    onGeneral: (general, buffs) => general.scheduleOnce(() => stuns(general, buffs), METEORS_FALL_SECONDS),
  },
});
