/** 诸葛亮: his gust may turn a chicken round; the east wind helps every general. */
import { chance } from '#engine';
import { NumberKind } from '../../records.ts';
import { perUnit, skillRules } from '../../registry.ts';
import { buffRow } from '../../rows.ts';
import type { Enemy } from '../../unit.ts';
import { blessAllies, blessing, levelOf } from '../habits.ts';

const marches = perUnit(() => ({ resting: false }));

/** What marching backwards costs a chicken each second, from rank 1. */
function setcfHp(target: Enemy, baseAttack: number): void {
  // A tenth of full health for small chickens with an id up to 100, a hundredth for all others.
  const share = !target.isBigBoss && target._monsterId <= 100 ? 0.1 : 0.01;
  // With 5000 health and a base attack of 20, the tenth is 500 but the cap is 400, so it loses
  // 400.
  const damage = Math.min(Math.floor(target._maxHP * share), 20 * baseAttack);
  target.loseHealth(damage, undefined, NumberKind.plain);
}

skillRules.define({
  526: {
    onEnemy(target, [buffId], _, source) {
      const buff = buffRow(buffId);
      const march = marches(target);
      // A failed roll returns before the rest begins, so the next hit may try again at once.
      if (!buff || march.resting || !chance.percent(buff.glv ?? 0)) return;
      march.resting = true;
      target.scheduleOnce(() => march.resting = false, buff.nCD ?? 0);
      // A source without a general counts as base attack 0, which also brings the cap in `setcfHp`
      // down to 0.
      const baseAttack = ('general' in source && source.general?.baseAttack) || 0;
      target.marchBack(buff.time, levelOf(source) >= 1 ? () => setcfHp(target, baseAttack) : undefined);
    },
  },
  26: { start: (cast) => blessAllies(cast, 'jade'), onGeneral: blessing },
});
