/** The generals, with their shots and blades. */
import { G } from '#core/G';
import type { DefenderMakers } from '../field.ts';
import './generals/index.ts';
import { Genneral } from './genneral.ts';
import { addFenceBlade } from './shots/dartItem.tsx';
import { enemyShot } from './shots/enemyShot.ts';

export { rearmFences, setZlAttSpeed } from './generals/caoRen.ts';

/**
 * For an id without a row, `general` returns the empty lookup and builds nothing, so the result
 * needs a check. Otherwise the constructor itself seats the general.
 */
export const defenderMakers: DefenderMakers = {
  general: (field, id, seat) => G.gc.hero[id] && new Genneral(field, G.gc.hero[id], seat),
  enemyShot,
  blade: addFenceBlade,
};
