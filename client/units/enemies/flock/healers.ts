/** Chickens that heal and cheer on. */
import { perUnit, skillRules } from '../../registry.ts';
import { buffRow } from '../../rows.ts';
import { alliesInReach, buffAllies, buffChickens, shareOf } from '../deeds.ts';
import type { Cast } from '../rules.ts';

const basking = perUnit(() => ({ _auraTime: 0 }));

/** Heals each enemy within the glow at every third second that it spends there. */
function cxAddHp(cast: Cast): void {
  const percent = buffRow(cast.buffs[1])?.value ?? 0;
  for (const ally of alliesInReach(cast)) {
    if (++basking(ally)._auraTime % 3 === 0) ally.setOpenHP(ally._heroSxData.hp * percent / 100);
  }
}

skillRules.define({
  1005: { enemy: { start: buffAllies } }, // 闻鸡起舞
  1018: { enemy: { start: buffChickens } }, // 鸡毛令箭

  // 心灵鸡汤 serves soup.
  1013: {
    enemy: {
      start(cast) {
        for (const ally of alliesInReach(cast)) ally.setOpenHP(shareOf(ally, cast));
      },
    },
  },

  // 铁公鸡 shines with money.
  1019: { enemy: { passive: true, aura: (cast) => cast.caster.schedule(() => cxAddHp(cast), 1) } },

  // 一线生鸡 eats when it is below half its health.
  1021: {
    enemy: {
      needed: (caster) => caster.health.share < 0.5,
      start: (cast) => cast.caster.setOpenHP(shareOf(cast.caster, cast)),
    },
  },
});
