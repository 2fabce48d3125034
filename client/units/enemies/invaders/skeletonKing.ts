/** 骷髅鸡王 slams, hides behind a shield of bones, and has deadly air around it. */
import { skillRules } from '../../registry.ts';
import { auraOnGenerals, strikeGenerals, stuns } from '../deeds.ts';

skillRules.define({
  1043: { enemy: { on: { hit: strikeGenerals } }, onGeneral: stuns },
  // The skill's own clip shows the bones, so the buff's usual mark stays away.
  1044: { enemy: { start: ({ caster, buffs, skill }) => caster.buffs.add(buffs[0], skill.id, false) } },
  1045: auraOnGenerals,
});
