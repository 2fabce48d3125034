import { skillRules } from '../../registry.ts';
import { shootNearestFence } from '../deeds.ts';

skillRules.define({
  // The plain attack, which only 棒棒鸡 and 压路鸡 use.
  1001: { enemy: { on: { hit: ({ caster }) => caster.walker._targetObj?.byAttack(caster) } } },

  // 大锤八十 throws its hammer at the nearest fence.
  1016: { enemy: { on: { shoot: shootNearestFence } } },
});
