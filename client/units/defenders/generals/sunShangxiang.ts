/** 孙尚香: from rank 1 her arrows leave marks, and the third bursts. */
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { HitStacks, stackMark } from '../../effects/index.ts';
import { perUnit, skillRules } from '../../registry.ts';
import type { Enemy } from '../../unit.ts';
import type { Shot } from '../moments.ts';

const BURSTS_AT = 3;

const marks = perUnit((enemy: Enemy) => new HitStacks(enemy, 2.5));

/**
 * Counts one more mark on the enemy. The first two arrows only redraw the mark, with counts 1 and
 * 2; the third bursts the stack, stuns for 0.2 and takes extra health on top of the arrow's own
 * hit.
 */
function mark(shot: Shot, target: Enemy): void {
  const stacks = marks(target);
  const count = stacks.add();
  if (count < BURSTS_AT) return stacks.show(stackMark(target, count));
  stacks.burst();
  vv.gameMgr.playEffect(target.isBigBoss ? g_audios.ci : g_audios.hitdang);
  target.showXY(0.2);
  target.setHPpercent(shot.skill.id, shot);
}

skillRules.define({
  553: {
    trainedShot: {
      arrive(shot, target) {
        // The third arrow's burst thus lands before its ordinary damage.
        mark(shot, target);
        shot.hit(target);
      },
    },
  },
});
