/** 周瑜 comes in a ring of fire that weakens; his blast holds generals and burns down fences. */
import { skillEffectPath, startBuffZone } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { fencesInReach, secondsOf, strikeGenerals, weakens } from '../deeds.ts';

skillRules.define({
  5029: {
    enemy: {
      passive: true,
      enter: ({ caster }) => caster.caster.setAttack(1),
      start({ caster, skill, buff }) {
        const path = skillEffectPath(skill.effectID);
        if (path && buff) startBuffZone(caster.node, caster, path, buff, 'general');
      },
    },
  },

  5030: {
    enemy: {
      start(cast) {
        strikeGenerals(cast);
        for (const fence of fencesInReach(cast)) fence.byAttack(cast.caster);
      },
    },
    onGeneral(general, buffs) {
      weakens(general, buffs);
      general.paralyse(secondsOf(buffs));
    },
  },
});
