/** 张飞: sweeps and roars at all near; from rank 1 each further hit on one chicken hurts more. */
import { perUnit, skillRules } from '../../registry.ts';
import { buffRow } from '../../rows.ts';
import { areaBlow, raiseDamage } from '../habits.ts';

/** By enemy: his hits on it in a row, which `lapse` forgets. */
const combos = perUnit(() => {
  const combo = { _djAtt: 0, lapse: () => void (combo._djAtt = 0) };
  return combo;
});

skillRules.define({
  506: {
    blow: areaBlow,
    hit: {
      beforeNumber(hit) {
        const buff = buffRow(hit.buffs[0]);
        if (buff?.type !== 'djAtt') return;
        const combo = combos(hit.target);
        raiseDamage(hit, Math.min(++combo._djAtt * buff.value, buff.Max ?? Infinity));
        hit.target.scheduleOnce(combo.lapse, buff.time);
      },
    },
  },
  6: { blow: areaBlow, area: { wave: 'fire' } },
});
