/** 孙权: his seal hits up to three, and some stay stuck to the ground. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { buffRow } from '../../rows.ts';
import { areaBlow, canBeHeld } from '../habits.ts';

skillRules.define({
  531: {
    blow: areaBlow,
    area: { cap: 3 },
    hit: {
      afterNumber({ target, buffs }) {
        const root = buffRow(buffs[0]);
        if (root && rollsBelow(root.glv) && canBeHeld(target) && !target.isHeld('root'))
          target.hold('root', root.time);
      },
    },
  },
});
