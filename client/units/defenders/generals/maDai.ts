/** 马岱: three spears through the line, each with true damage; his big skill rains spears. */
import { type Hit, NumberKind } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { rainOnField } from '../habits.ts';
import { createBulletByNum } from '../shots/launchers.ts';
import { livingWithin } from '../targets.ts';

/** Deals twice the attack, past any shield, to up to five enemies around the target. */
function setMDSdlAttack({ target, attacker }: Hit): void {
  const damage = Math.floor(2 * attacker._heroSxData.attack);
  for (const enemy of livingWithin(target.field, target.node, 100).slice(0, 5)) {
    enemy.loseHealth(damage, attacker.general, NumberKind.skill);
    enemy.showXY(0.5);
  }
}

skillRules.define({
  559: {
    shoot: (cast) => createBulletByNum(cast, 3),
    shot: { flight: 'pierce', extraReach: 100 },
    hit: {
      clip: 'a1',
      skinned: true,
      alongShot: true,
      afterFormula(hit) {
        hit.target.setHPpercent(hit.skill.id, hit.attacker);
        if (hit.step >= 1 && rollsBelow(10)) setMDSdlAttack(hit);
      },
    },
  },
  59: { start: rainOnField([6, 8, 10]), hit: { secondOnGround: true } },
});
