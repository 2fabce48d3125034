/** 高顺: two thrusts, then his shield flies through the line; his big skill charges the ground round him. */
import { type Effect, playStanding, showWave } from '../../effects/index.ts';
import { HitFlag } from '../../records.ts';
import { perUnit, skillRules } from '../../registry.ts';
import { strike } from '../attackCycle.ts';
import type { Genneral } from '../genneral.ts';
import { countAttack, leavesBuff } from '../habits.ts';
import type { ShotRules } from '../moments.ts';
import { createBullet } from '../shots/launchers.ts';
import { livingWithin } from '../targets.ts';

const WARMED_UP = 16302;
const CHARGE = 63;
const CHARGE_SECONDS = 10;
const CHARGE_REACH = 200;

/** The beats of the charge so far, and the ring that shows it. */
const charges = perUnit((): { _gsSkillTime: number; ring?: Effect } => ({ _gsSkillTime: 0 }));

/** One beat of the charge, called by the general's timer. It beats in real seconds: a faster battle has fewer. */
function showGSSkill(this: Genneral): void {
  if (charges(this)._gsSkillTime++ >= CHARGE_SECONDS / this.field.speedRate)
    return this.unschedule(showGSSkill);
  showWave(this.field.groundNode, this.node, CHARGE_REACH, 'gold');
  for (const enemy of livingWithin(this.field, this.node, CHARGE_REACH))
    enemy.byAttack(this, CHARGE, HitFlag.knockUp);
}

const shield: ShotRules = {
  flight: 'pierce',
  flag: HitFlag.knockUp,
  box: [90, 90],
  upright: true,
  clip: 'a1',
};

skillRules.define({
  563: {
    shoot(cast) {
      const { general } = cast;
      if (countAttack(general, 3)) {
        general.buffs.keep(WARMED_UP);
        createBullet(cast);
      } else if (general._target?.onField) strike(cast, general._target);
    },
    shot: shield,
    trainedShot: { ...shield, extraReach: 100 },
    hit: {
      whirl: 'xuanfeng_A',
      afterFormula({ target, attacker, skill, flag, step }) {
        if (flag === HitFlag.knockUp && step >= 1) target.setHPpercent(skill.id, attacker);
      },
    },
  },
  [CHARGE]: {
    start({ general }) {
      const charge = charges(general);
      const seconds = CHARGE_SECONDS / general.field.speedRate;
      charge._gsSkillTime = 0;
      charge.ring?.remove();
      const look = { clip: 'a3', skin: general._wjSkinId, scale: 1.5, seconds };
      charge.ring = playStanding(general.nodes.effect, 'textrue/bullet/bullet_065', look);
      general.schedule(showGSSkill, 1);
    },
    onEnemy: leavesBuff(),
    hit: { whirl: 'xuanfeng_A' },
  },
});
