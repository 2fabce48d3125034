/** Chickens that shelter the flock. */
import { playStanding, skillEffectPath } from '../../effects/index.ts';
import type { SkillRules } from '../../moments.ts';
import { skillRules } from '../../registry.ts';
import { auraOnAllies, auraOver, buffAllies, generalsInReach, shieldsAllies } from '../deeds.ts';
import type { Cast } from '../rules.ts';

const shelters: SkillRules = {
  enemy: {
    passive: true,
    // No timer spreads this aura, unlike auraOnAllies: it is handed to the caster's list, and
    // auraOver withdraws it once the caster is gone.
    enter: (cast) => cast.caster._cxBuffArr.push(auraOver(cast.caster.field._monsterArr, cast)),
  },
};

function steamDome(cast: Cast): void {
  const { caster, skill, buff } = cast;
  const seconds = buff?.time ?? 0;
  const path = skillEffectPath(skill.bSpineID);
  if (path) playStanding(caster.node, path, { clip: 'a1', next: 'a2', seconds, scale: 2, around: true });
  // The dome's aura has two ends: the timer below when the buff's time is over, or auraOver's
  // withdrawal if the caster goes first.
  const aura = auraOver(caster.field._monsterArr, cast);
  caster._cxBuffArr.push(aura);
  caster.scheduleOnce(() => {
    caster._cxBuffArr.splice(caster._cxBuffArr.indexOf(aura), 1);
    aura.withdraw(caster.field._monsterArr);
  }, seconds);
}

skillRules.define({
  1002: shelters, // 铁锅炖鸡
  1009: shelters, // 铜墙铁鸡
  1010: { enemy: { start: steamDome } }, // 汽锅鸡
  1012: shieldsAllies, // 大盘鸡
  1024: auraOnAllies, // 焉用牛刀
  1029: { enemy: { start: buffAllies } }, // 叫花鸡

  // 呆若木鸡 draws all shots onto itself.
  1015: {
    enemy: {
      start(cast) {
        // Reach is measured once, at the cast, so a general who comes within it later isn't turned
        // by this one.
        for (const general of generalsInReach(cast)) general.setChaoFeng(cast.caster);
      },
    },
  },
});
