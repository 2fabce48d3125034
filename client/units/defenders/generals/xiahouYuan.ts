/** 夏侯渊: four arrows in a row, from rank 1 through the line; as a hunter he shoots more. */
import { perUnit, skillRules } from '../../registry.ts';
import type { Genneral } from '../genneral.ts';
import { checkAttackByDistance, createBulletsInTurn } from '../shots/launchers.ts';
import { repeatCheckAttackBy } from '../targets.ts';

/** How many arrows more he shoots: none but while he hunts. */
const hunters = perUnit(() => ({ _XHYaTTnUM: 0 }));
const wingedSkins: Record<string, string | undefined> = { t1: 's1', t2: 's2' };

skillRules.define({
  554: {
    shoot(cast) {
      const count = 4 + hunters(cast.general)._XHYaTTnUM;
      createBulletsInTurn(cast, repeatCheckAttackBy(checkAttackByDistance(cast), count), 0.3);
    },
    shot: { extraReach: 100 },
    trainedShot: { flight: 'pierce', extraReach: 100 },
  },
  54: {
    start({ general, buff }) {
      if (!buff) return;
      hunters(general)._XHYaTTnUM = buff.value;
      general.wear(wingedSkins[general._wjSkinId] ?? general._wjSkinId);
      general.scheduleOnce(endHunt, buff.time / general.field.speedRate);
    },
  },
});

/** Ends the extra arrows and takes the wings off. The general's timer calls it with him as `this`. */
function endHunt(this: Genneral): void {
  hunters(this)._XHYaTTnUM = 0;
  this.setWjSkin();
}
