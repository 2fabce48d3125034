/** 马超: his lance wave sweeps through the row, and a critical hit makes him stronger. */
import { skillRules } from '../../registry.ts';
import { areaBlow, risesOnCritical } from '../habits.ts';

skillRules.define({
  537: { shot: { flight: 'sweep', box: [90, 30] }, hit: { afterNumber: risesOnCritical } },
  37: { blow: areaBlow, area: { wave: 'gold' } },
});
