/** Distances and boxes within one layer of the field. Nothing here allocates: it runs for every unit at every step. */
import type { Node } from '#engine';

interface Place {
  readonly x: number;
  readonly y: number;
}

export const gridRows = 11;
export const gridColumns = 7;
export const laneStarts = [2, 4] as const;
export const laneEnd = { row: 9, column: 3 } as const;

export const cellX = (column: number) => 78 * column - 236;
export const cellY = (row: number) => 692 - 116 * row;

/** Whatever stands higher than this hides behind the board at the top of the screen. */
export const boardBottom = 728;

/** Shots aim this far above their target's feet. */
export const aimHeight = 50;

/** The distance of every reach and range test: from a place to the point 30 pixels above the other's feet. */
export function raisedDistance(from: Place, to: Place): number {
  const across = to.x - from.x;
  const up = to.y + 30 - from.y;
  return Math.sqrt(across * across + up * up);
}

/** Whether whoever stands at `front` hides much of whoever stands at `back`. */
export function hides(front: Place, back: Place): boolean {
  const up = back.y - front.y;
  return up > 0 && up < 72 && Math.abs(back.x - front.x) < 48;
}

const left = (node: Node) => node.x - node.width * node.anchorX;
const bottom = (node: Node) => node.y - node.height * node.anchorY;

/** Whether the node's box, neither scaled nor turned, holds the point. */
export function boxHolds(node: Node, x: number, y: number): boolean {
  const across = x - left(node);
  const up = y - bottom(node);
  return across >= 0 && across <= node.width && up >= 0 && up <= node.height;
}

export function boxesMeet(one: Node, other: Node): boolean {
  const up = bottom(other) - bottom(one);
  if (up > one.height || -up > other.height) return false;
  const across = left(other) - left(one);
  return across <= one.width && -across <= other.width;
}
