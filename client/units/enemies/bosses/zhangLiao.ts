/** 张辽 walks faster than others, and turns most hits aside while his shield is up. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { passive } from '../deeds.ts';
import { buffOf, defineBigBoss } from '../rules.ts';

const BLADE_AND_SHIELD = 5008;

skillRules.define({ 5009: passive });

defineBigBoss(506, {
  enters: (boss) => boss.walker._speed *= 1.2,
  parries: (boss) => boss.caster.isCasting(BLADE_AND_SHIELD) && rollsBelow(buffOf(BLADE_AND_SHIELD)?.glv),
});
