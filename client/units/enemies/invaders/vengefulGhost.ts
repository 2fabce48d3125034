/** 复仇幽魂 blasts all near, sends four ghosts across the field, and trails a weakening cloud. */
import { showMark } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { auraOnGenerals, shootGenerals, strikeGenerals, stuns, weakens } from '../deeds.ts';
import { enemyTraits } from '../rules.ts';

skillRules.define({
  1046: { enemy: { on: { hit: strikeGenerals } }, onGeneral: weakens },
  1047: { enemy: { on: { shoot: shootGenerals(4) } }, shot: { reach: 1000 }, onGeneral: stuns },
  1048: auraOnGenerals,
});

enemyTraits.define({
  130: { enters: (unit) => unit.field._fireNode = showMark(unit.node, 'witheringAura').node },
});
