/** 许褚 throws both hammers, and runs the faster the worse he is hurt. */
import { skillRules } from '../../registry.ts';
import { passive, shootGenerals, stuns } from '../deeds.ts';
import { defineBigBoss } from '../rules.ts';
import { hurryWithWounds } from './bossEffects.ts';

skillRules.define({
  5025: passive,
  5026: { enemy: { on: { shoot2: shootGenerals(2) } }, onGeneral: stuns },
});

defineBigBoss(515, { wounded: hurryWithWounds });
