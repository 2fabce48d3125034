import { clamp } from '#engine';
import type { EnemyUnit } from './EnemyUnit.ts';

/** How often a walking enemy looks around for others. */
export const STEPS_A_LOOK = 6;

/** Two that are nearer than this hide each other. */
const BODY = { width: 52, height: 56 };
const STRIDE = 2;
/** How far from the middle of its way a chicken gives way. */
const MARGIN = { aside: 30, up: 12, down: 50 };

/** Slows bunch up a file. Whoever walks in another's place drifts aside, so that the crowd can still be counted. */
export function makeRoom({ node, figure, field, walker: { cell } }: EnemyUnit, isGoingDown: boolean): void {
  if (!figure.isSmall) return;
  const { x, y } = node;
  let push = 0, side = -1;
  for (const other of field._monsterArr) {
    const right = x - other.node.x, up = y - other.node.y;
    // Of two in the same place, the earlier goes one way and the later the other.
    if (other.node === node) side = 1;
    else if (Math.abs(right) < BODY.width && Math.abs(up) < BODY.height)
      push += Math.sign(isGoingDown ? right : up) || side;
  }
  if (push === 0) return;
  const stride = Math.sign(push) * STRIDE, middle = cell.node;
  const within = (from: number, least: number, most: number) =>
    clamp(from + stride, Math.min(from, least), Math.max(from, most));
  if (isGoingDown) node.x = within(x, middle.x - MARGIN.aside, middle.x + MARGIN.aside);
  else node.y = within(y, middle.y - MARGIN.down, middle.y + MARGIN.up);
}
