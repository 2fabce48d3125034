/** 甄姬: her ice shard hops, chills, and from rank 1 may freeze. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { buffRow } from '../../rows.ts';
import { chain } from '../habits.ts';

skillRules.define({
  504: {
    shot: chain(5),
    onEnemy(target, [chillId, freezeId]) {
      const chill = buffRow(chillId);
      const freeze = buffRow(freezeId);
      if (chill) target.chill(chill);
      // A chicken already frozen is not frozen anew. A small one is also spared while its
      // `_mianyTime` is above 0; a big boss gets no such respite.
      const canFreeze = !target.isFrozen && (target.isBigBoss || target._mianyTime <= 0);
      if (freeze && canFreeze && rollsBelow(freeze.glv)) target.freeze(freeze.time);
    },
  },
});
