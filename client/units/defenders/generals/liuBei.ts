/** 刘备: his two swords fly in turn, and each one that arrives helps the next. */
import { skillRules } from '../../registry.ts';
import { countAttack, leavesBuff } from '../habits.ts';
import { generalRules } from '../moments.ts';
import { createBullet } from '../shots/launchers.ts';

const HELPS_FIRST = 10801;
const HELPS_SECOND = 10802;
const KINDNESS = 10803;

skillRules.define({
  508: {
    shoot(cast) {
      countAttack(cast.general, 2);
      if (cast.general.trained) cast.general.buffs.keep(KINDNESS);
      createBullet(cast);
    },
    shot: {
      numbered: true,
      // Both helps are dropped at each launch, so they neither pile up nor serve a later sword as
      // well.
      launched({ general }) {
        general.buffs.drop(HELPS_FIRST);
        general.buffs.drop(HELPS_SECOND);
      },
      arrive(shot, target) {
        // The swords help each other crosswise: number 1 leaves 10802 for the second, the other
        // leaves 10801 for the first. The test of carried buffs relies on this exchange.
        shot.general._buffArr.push(shot._attNum === 1 ? HELPS_SECOND : HELPS_FIRST);
        shot.hit(target);
      },
    },
    onEnemy: leavesBuff(),
  },
});

generalRules.define({ 8: { stunSpacing: 1.5 } });
