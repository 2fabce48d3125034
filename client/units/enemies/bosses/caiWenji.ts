/** 蔡文姬 heals herself a little by playing, and now and then by more than a hit has cost her. */
import { chance } from '#engine';
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { passive } from '../deeds.ts';
import { buffOf, defineBigBoss } from '../rules.ts';
import { setAddHP } from './bossEffects.ts';

const SELF_HEALING = 5017;

skillRules.define({
  5016: {
    enemy: {
      start({ caster }) {
        const draw = chance.int(1, 100);
        if (draw <= 10) setAddHP(caster, draw);
      },
    },
  },
  [SELF_HEALING]: passive,
});

defineBigBoss(510, {
  wounded(boss, { damage }) {
    const { gl, value = 0 } = buffOf(SELF_HEALING) ?? {};
    if (rollsBelow(gl)) setAddHP(boss, Math.round(damage * value / 100));
  },
});
