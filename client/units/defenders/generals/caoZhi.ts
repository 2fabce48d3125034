/** 曹植: his fifth stroke on one chicken bursts, rings of ink spread round him, and his verses fall anywhere. */
import { HitStacks, inkMark } from '../../effects/index.ts';
import { perUnit, skillRules } from '../../registry.ts';
import type { Enemy } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import { afterExtras, countAttack, leavesBuff, rainOnField, sethitEff } from '../habits.ts';
import { generalRules } from '../moments.ts';
import type { Shot } from '../moments.ts';
import { createBullet } from '../shots/launchers.ts';
import { livingWithin } from '../targets.ts';

const INSPIRED = 16005;
const INK_RING = 6001;
const RING_REACH = 200;
const BURSTS_AT = 5;

/**
 * Each enemy has its own stacks: strokes on one never bring another nearer to its burst.
 */
const blots = perUnit((enemy: Enemy) => new HitStacks(enemy, 5));

/**
 * Strokes one to four only count, the first also showing the mark. The fifth clears the stacks and
 * explodes the shot, so a sixth counts as one again and shows a new mark.
 */
function blot(shot: Shot, target: Enemy): void {
  const stacks = blots(target);
  const count = stacks.add();
  if (count === 1) stacks.show(inkMark(target));
  if (count < BURSTS_AT) return;
  stacks.clear();
  shot.explode();
}

function showcaozhi(general: Genneral): void {
  // With nobody alive within the ring's own reach, neither the effect nor the attack is spent.
  if (livingWithin(general.field, general.node, RING_REACH).length === 0) return;
  sethitEff(general, INK_RING, 'a4');
  general.field.checkAttack(general, INK_RING);
}

skillRules.define({
  560: {
    shoot(cast) {
      // `addOnce` neither stacks nor prolongs the buff while he still has it. It comes before the
      // bullet, so this very attack is launched with it.
      if (countAttack(cast.general, 5)) cast.general.buffs.addOnce(INSPIRED);
      createBullet(cast);
    },
    shot: {
      arrive(shot, target) {
        // A burst comes before the stroke's own hit, which lands either way.
        blot(shot, target);
        shot.hit(target);
      },
    },
    area: { reach: 150, wave: 'ink' },
    onEnemy: afterExtras(leavesBuff()),
    hit: { clip: 'a1' },
  },
  [INK_RING]: { area: { reach: RING_REACH, wave: 'ink' }, hit: { clip: 'a2' } },
  60: { start: rainOnField([3, 5, 7]), area: { reach: 150, wave: 'ink' }, hit: { secondClip: 'a3' } },
});

generalRules.define({ 60: { automatic: { every: 10, fire: showcaozhi } } });
