/** 小乔 sends whirlwinds that spin three generals. */
import { playStanding, skillEffectPath } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { secondsOf, shootGenerals, weakens } from '../deeds.ts';

skillRules.define({
  5005: {
    enemy: { on: { shoot3: shootGenerals(3) } },
    shot: { upright: true },
    // The last buff does both jobs: it weakens the general, and its time sets how long the wind
    // stands there. Without an effect path the general is still weakened.
    onGeneral(general, buffs, skill) {
      weakens(general, buffs);
      const path = skillEffectPath(skill.bSpineID);
      if (path) playStanding(general.node, path, { clip: 'a2', seconds: secondsOf(buffs) });
    },
  },
});
