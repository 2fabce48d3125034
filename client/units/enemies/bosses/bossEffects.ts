import { appearing, playStanding, showMark, skillEffectPath } from '../../effects/index.ts';
import type { EnemyUnit } from '../EnemyUnit.ts';
import type { Deed } from '../rules.ts';

/** Shows the skill's effect on the boss for as long as the skill's buff lasts. */
export const showSkillEffect: Deed = ({ caster, skill, buff }) => {
  const path = skillEffectPath(skill.effectID);
  const { scale } = caster.stature;
  if (path) playStanding(caster.node, path, { ...appearing, scale, seconds: buff?.time, around: true });
};

export function setAddHP(boss: EnemyUnit, amount: number): void {
  if (boss._curHP === 0) return;
  showMark(boss.node, 'heal', boss.stature);
  boss.health.heal(amount);
}

/** Sets the boss's pace: the worse it is hurt the faster it walks, up to twice its speed. */
export function hurryWithWounds(boss: EnemyUnit): void {
  boss.walker._speed = boss._heroSxData.movespeed * (2 - boss.health.share) / 100;
}
