/** 曹操 shrugs off half of a slow, and raises a shield that stuns the generals near him when it breaks. */
import { skillRules } from '../../registry.ts';
import { innate, shareOf, strikeGenerals, stuns } from '../deeds.ts';

skillRules.define({
  5020: {
    enemy: {
      useful: (caster) => !caster.health._hdNode,
      start(cast) {
        const { caster } = cast;
        caster.health.raiseShield(shareOf(caster, cast), 'invulnerable', () => strikeGenerals(cast));
      },
    },
    onGeneral: stuns,
  },
  5021: innate,
});
