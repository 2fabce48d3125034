/** 夏侯惇: one arrow, then two, up to six; the sixth volley makes him stronger, from rank 1 with a shield. */
import { showMark } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import type { Genneral } from '../genneral.ts';
import { areaBlow, countAttack } from '../habits.ts';
import { createBulletByNum } from '../shots/launchers.ts';

const LAST_VOLLEY = 6;
const GRIT = 15001;
const SHIELDED_GRIT = 15002;

function raiseShield(general: Genneral): void {
  // An older shield goes first, so two never hang on him at once.
  general._didangKZ?.remove();
  const shield = general._didangKZ = showMark(general.node, 'invulnerable');
  // The timer belongs to the shield itself. At a speedRate of 2 it is set to 1.25 instead of 2.5.
  shield.scheduleOnce(() => shield.remove(), 2.5 / general.field.speedRate);
}

skillRules.define({
  550: {
    shoot(cast) {
      const { general } = cast;
      const isLast = countAttack(general, LAST_VOLLEY);
      createBulletByNum(cast, general._attNum);
      // After the third volley pips 0 to 2 are lit. The sixth puts all out, so five pips are
      // enough.
      general.nodes.tou.children.forEach((pip, index) => pip.active = !isLast && index < general._attNum);
      if (!isLast) return;
      // Asked before the buff is added: afterwards he would have it already, and no shield would
      // go up.
      if (general.trained && !general.buffs.has(SHIELDED_GRIT)) raiseShield(general);
      general.buffs.addOnce(general.trained ? SHIELDED_GRIT : GRIT);
    },
  },
  50: { blow: areaBlow, area: { wave: 'earth' } },
});
