import { clamp } from '#engine';
import type { EnemyUnit } from './EnemyUnit.ts';

/** A walking enemy looks around for others once in so many steps. */
export const STEPS_A_LOOK = 6;

/** Two chickens that are nearer than this hide each other. */
const BODY = { width: 52, height: 56 };
const STRIDE = 2;
/** A chicken is compared with so many who came before it and after it. With all, a crowd would be slow. */
const COMPANIONS = 24;
/** How far from the middle of its way a chicken gives way. */
const MARGIN = { aside: 30, up: 12, down: 50 };

/** Slowed chickens bunch up in their lane. One that walks in another's place drifts aside, so that all can be seen. */
export function makeRoom(unit: EnemyUnit, isGoingDown: boolean): void {
  const { node, figure, field, walker: { cell } } = unit;
  if (!figure.isSmall) return;
  const { x, y } = node;
  const { _monsterArr } = field;
  const own = _monsterArr.indexOf(unit);
  let push = 0;
  for (let at = Math.max(0, own - COMPANIONS); at <= own + COMPANIONS && at < _monsterArr.length; at++) {
    const other = _monsterArr[at].node;
    const right = x - other.x;
    const up = y - other.y;
    if (at === own || Math.abs(right) >= BODY.width || Math.abs(up) >= BODY.height) continue;
    // Of two in the same place, the earlier goes one way and the later the other.
    push += Math.sign(isGoingDown ? right : up) || (at < own ? -1 : 1);
  }
  if (push === 0) return;
  const stride = Math.sign(push) * STRIDE;
  const middle = cell.node;
  const within = (from: number, least: number, most: number) =>
    clamp(from + stride, Math.min(from, least), Math.max(from, most));
  if (isGoingDown) node.x = within(x, middle.x - MARGIN.aside, middle.x + MARGIN.aside);
  else node.y = within(y, middle.y - MARGIN.down, middle.y + MARGIN.up);
}
