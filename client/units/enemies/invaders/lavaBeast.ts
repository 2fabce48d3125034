/** 熔岩巨兽 slams. Every ten seconds its shell swallows a hit, and any hit may set off a quake. */
import { perUnit, skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { strikeGenerals, stuns, weakens } from '../deeds.ts';
import { enemyTraits } from '../rules.ts';

const QUAKE = 1050;
const HARDENING_SECONDS = 10;

const shells = perUnit((): { state: 'cracked' | 'hardening' | 'hard' } => ({ state: 'cracked' }));

skillRules.define({
  1049: { enemy: { on: { hit: strikeGenerals } }, onGeneral: weakens },
  [QUAKE]: { onGeneral: stuns },
});

enemyTraits.define({
  131: {
    // A hit on a cracked shell lands in full and starts the ten seconds, shortened by the speed
    // rate. Hits during them change nothing; the first one after them is swallowed, and the next
    // starts over.
    defends(unit, hit) {
      const shell = shells(unit);
      if (shell.state === 'cracked') {
        shell.state = 'hardening';
        unit.scheduleOnce(() => shell.state = 'hard', HARDENING_SECONDS / unit.field.speedRate);
      } else if (shell.state === 'hard') {
        shell.state = 'cracked';
        // With no damage left, `resolveHit` stops before the number, the stun and the knock-up.
        hit.damage = 0;
        unit.controls.endStun();
      }
      // Rolled for a swallowed hit as well.
      if (rollsBelow(5)) unit.field.checkAttackGenerals(unit, QUAKE);
    },
  },
});
