/** 张辽: his moon blade cuts on its way out and back. */
import { skillRules } from '../../registry.ts';
import { byChance, leavesBuff } from '../habits.ts';

skillRules.define({
  522: { shot: { flight: 'boomerang', spins: true, box: [70, 70] }, onEnemy: byChance(leavesBuff()) },
});
