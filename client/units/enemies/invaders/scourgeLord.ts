/** 天灾领主 freezes generals, has cold air around it, and calls down a storm. */
import { perUnit, skillRules } from '../../registry.ts';
import { auraOnGenerals, auraOver, secondsOf, strikeGenerals } from '../deeds.ts';
import type { Cast } from '../rules.ts';

const FIRST_STORM_SECONDS = 7;

/** How many gusts its storms have had in all. */
const storms = perUnit(() => ({ _aureSkillTime: 0 }));

/** The first storm blows for seven seconds, each later one is a single gust. Whom the last gust meets stays weak. */
function storm(cast: Cast): void {
  const { caster } = cast;
  const aura = auraOver(caster.field._szwjArr, cast);
  const setAuraTime = () => {
    aura.spread(caster.field._szwjArr);
    if (++storms(caster)._aureSkillTime >= FIRST_STORM_SECONDS) caster.unschedule(setAuraTime);
  };
  caster.schedule(setAuraTime, 1);
}

skillRules.define({
  1061: {
    enemy: { on: { hit: strikeGenerals } },
    onGeneral: (general, buffs) => general.setBingD(secondsOf(buffs)),
  },
  1062: auraOnGenerals,
  1064: { enemy: { on: { buff: storm } } },
});
