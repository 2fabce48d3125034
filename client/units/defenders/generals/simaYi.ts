/** 司马懿: his raven grinds armour down; his big skill is a hand from the ground. */
import { skillRules } from '../../registry.ts';
import { grindsArmour, stacksBuff } from '../habits.ts';

skillRules.define({
  524: grindsArmour,
  24: { shot: { flight: 'strike' }, onEnemy: stacksBuff() },
});
