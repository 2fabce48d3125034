/** 金矿霸主 strengthens all near, calls its miners and fires coins at three generals in turn. */
import { perUnit, skillRules } from '../../registry.ts';
import { auraOnAllies, generalsInReach, shoot, stuns } from '../deeds.ts';
import { summonHelpers } from './summonHelpers.ts';

/** How many coins it has fired. */
const volleys = perUnit(() => ({ _lianxuZd: 0 }));

skillRules.define({
  1036: auraOnAllies,
  1037: { enemy: { start: summonHelpers } },
  1038: {
    enemy: {
      on: { shoot: (cast) => shoot(cast, generalsInReach(cast)[volleys(cast.caster)._lianxuZd++ % 3]) },
    },
    onGeneral: stuns,
  },
});
