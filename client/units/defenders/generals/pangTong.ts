/** 庞统: his chains may put a hoop on three chickens; his big skill ties all near together. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { buffRow } from '../../rows.ts';
import { afflicts, areaBlow, brand, canBeHeld, sparingBigBosses } from '../habits.ts';

skillRules.define({
  538: {
    shot: { flight: 'beam' },
    hit: {
      beforeNumber(hit) {
        // A big boss is branded when a hoop already holds him; the hoop itself is put on in
        // afterNumber, so the first hit cannot do both.
        if (hit.target.isBigBoss && hit.target.isHeld('hoop')) brand(hit);
      },
      afterNumber({ target, skill, buffs: [hoopId, frailId] }) {
        const hoop = buffRow(hoopId);
        // A chicken already in a hoop is passed over, so later hits do not renew its time.
        if (!hoop || !rollsBelow(hoop.glv) || !canBeHeld(target) || target.isHeld('hoop')) return;
        // Big bosses never get this second buff here, and others do not get it twice.
        if (frailId && !target.isBigBoss && !target._buffArr.includes(frailId))
          target.addBuff(frailId, skill.id);
        target.hold('hoop', hoop.time);
      },
    },
  },
  38: {
    blow: areaBlow,
    area: { wave: 'ink' },
    onEnemy: sparingBigBosses((target, buffs, skill) => {
      // Found by its type and not by its place in the list; without such a buff nothing is added.
      const frail = buffs.find((id) => buffRow(id)?.type === 'tfattack');
      if (frail) target.addBuff(frail, skill.id);
    }),
    hit: afflicts('chains'),
  },
});
