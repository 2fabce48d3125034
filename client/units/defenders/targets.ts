/** Picking enemies. Lists of them are in the order of their coming. */
import type { Node } from '#engine';
import type { Field } from '../field.ts';
import { raisedDistance } from '../geometry.ts';
import type { Enemy } from '../unit.ts';

export const isAlive = (enemy: Enemy | undefined): enemy is Enemy =>
  enemy !== undefined && enemy._curHP > 0 && enemy.onField;

export function livingWithin(field: Field, centre: Node, reach: number): Enemy[] {
  return field._monsterArr.filter((enemy) => isAlive(enemy) && raisedDistance(centre, enemy.node) <= reach);
}

/** Fills all `count` places: when there are too few enemies, one of them takes the rest. */
export function repeatCheckAttackBy(enemies: readonly Enemy[], count: number): Enemy[] {
  if (enemies.length === 0) return [];
  return Array.from({ length: count }, (_, place) => enemies[place] ?? enemies[count % enemies.length]);
}
