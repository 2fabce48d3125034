import type { Deed } from '../rules.ts';
import { initZHMonster } from '../setUp.ts';

const LEVEL = 1_000_000;

/** The buff's summons appear one after the other, right and left of the caster in turn. */
export const summonHelpers: Deed = ({ caster, buff }) => {
  buff?.mid?.slice(0, buff.zhNum).forEach((id, index) => {
    caster.scheduleOnce(() => initZHMonster(caster, id, LEVEL, index % 2 ? -50 : 50, buff.cd), 0.1 * index);
  });
};
