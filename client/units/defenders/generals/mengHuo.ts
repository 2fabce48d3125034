/** 孟获: one blow in five shakes the ground and stuns; from rank 1 the shaken never get over it. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { strike } from '../attackCycle.ts';
import { brand, grandSweep } from '../habits.ts';

skillRules.define({
  535: {
    blow(cast, target) {
      const shakes = cast.general._heroSxData._skillBuffOpen = rollsBelow(20);
      if (shakes) grandSweep(cast);
      else strike(cast, target);
    },
    area: { wave: 'earth' },
    hit: {
      beforeNumber(hit) {
        if (hit.result.xyID > 0 || hit.target._buffArr.includes(hit.buffs[0])) brand(hit);
      },
    },
  },
});
