import { clamp, type Matrix, Node } from '#engine';
import type { EnemyUnit } from './EnemyUnit.ts';
import { isPlain } from './stats.ts';

/** A walking enemy looks around for others once in so many steps. */
export const STEPS_A_LOOK = 6;

/** Two chickens that are nearer than this hide each other. */
const BODY = { width: 52, height: 56 };
const STRIDE = 2;
/** A chicken is compared with so many who came before it and after it. With all, a crowd would be slow. */
const COMPANIONS = 24;
/** How far a picture gives way: from the middle of the lane, and at most from the chicken's own place. */
const MARGIN = { x: [-30, 30], y: [-50, 12], own: 30 } as const;

/** A chicken that stands no further than this from a boss's feet, and lower, would hide much of it. */
const BOSS_BODY = { width: 90, height: 90 };

/** The node of an enemy: it stands where hits and ranges find the enemy, but all that hangs on it is drawn `aside`. */
export class EnemyNode extends Node {
  readonly aside = { x: 0, y: 0 };

  override placeWithin(outer: Matrix, result: Matrix): Matrix {
    return super.placeWithin(result.compose(outer, 1, 0, 0, 1, this.aside.x, this.aside.y), result);
  }
}

/**
 * Slowed chickens bunch up in their lane. When one walks in another's place, its picture drifts aside, so that all can
 * be seen. `across` is the axis that crosses the chicken's way.
 */
export function makeRoom(unit: EnemyUnit, across: 'x' | 'y'): void {
  const { figure: { isSmall, root }, field: { _monsterArr }, pictureX, pictureY } = unit;
  if (!isSmall) return;
  const own = _monsterArr.indexOf(unit);
  let push = 0;
  for (let at = Math.max(0, own - COMPANIONS); at <= own + COMPANIONS && at < _monsterArr.length; at++) {
    const other = _monsterArr[at];
    const right = pictureX - other.pictureX;
    const up = pictureY - other.pictureY;
    if (at === own || Math.abs(right) >= BODY.width || Math.abs(up) >= BODY.height) continue;
    // Of two in the same place, the earlier goes one way and the later the other.
    push += Math.sign(across === 'x' ? right : up) || (at < own ? -1 : 1);
  }
  const { aside } = root;
  const fromMiddle = root[across] - unit.walker.cell.node[across];
  const [least, most] = MARGIN[across];
  const wanted = clamp(aside[across] + Math.sign(push) * STRIDE, least - fromMiddle, most - fromMiddle);
  aside[across] += clamp(clamp(wanted, -MARGIN.own, MARGIN.own) - aside[across], -STRIDE, STRIDE);
}

/** The height that gives an enemy its place in the drawing order: a boss is drawn over the escort that crowds it. */
export function depthOf({ figure, field, pictureX, pictureY }: EnemyUnit): number {
  let depth = pictureY;
  if (figure.isSmall) return depth;
  for (const other of field._monsterArr) {
    const isNear = Math.abs(other.pictureX - pictureX) < BOSS_BODY.width
      && pictureY - other.pictureY < BOSS_BODY.height;
    if (isNear && isPlain(other._monsterId)) depth = Math.min(depth, other.pictureY - 1);
  }
  return depth;
}
