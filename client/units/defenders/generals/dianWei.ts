/** 典韦: his cuts bleed, and about one in three is a spin. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { strike } from '../attackCycle.ts';
import { afflicts, areaBlow, grandSweep } from '../habits.ts';

skillRules.define({
  525: {
    blow: (cast, target) => rollsBelow(30) ? grandSweep(cast) : strike(cast, target),
    area: { wave: 'blood' },
    renewsBuffs: true,
    hit: afflicts('bleed'),
  },
  25: { blow: areaBlow, area: { wave: 'blood' }, hit: afflicts('bleed') },
});
