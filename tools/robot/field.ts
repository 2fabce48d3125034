/** What the screen tells of generals, seats and chickens. */
import type { Node, Point } from '#engine';
import type { Robot } from './Robot.ts';
import { middleOf, qualityBy } from './sight.ts';

export const qualityNames: Record<number, string> = { 3: '蓝', 4: '紫', 5: '橙', 6: '红', 7: '金' };

export const LEVELS_A_RANK = 100;

/** A card's quality, by the colour of its frame. */
export const qualityOfCard = (card: Node): number => qualityBy('tj', card);

export const readingOrder = (one: Node, other: Node): number =>
  Math.round(middleOf(other).y - middleOf(one).y) || middleOf(one).x - middleOf(other).x;

export interface Seat {
  disc: Node;
  general: Node | undefined;
  /** The quality of the general, by the colour of the disc. */
  quality: number;
}

/** All seats, row by row. */
export function seats(robot: Robot): Seat[] {
  const generals = robot.findAll('genneral');
  return robot.findAll('road/icon5').sort(readingOrder).map((disc) => ({
    disc,
    general: generals.find(({ x, y }) => x === disc.parent?.x && y === disc.parent.y),
    quality: qualityBy('r', disc),
  }));
}

/** Where the chicken is that has come furthest, if any is below that height of the view. */
export const foremostChicken = (robot: Robot, below: number): Point | undefined =>
  [...robot.findAll('monster'), ...robot.findAll('boss')].map(middleOf)
    .filter(({ y }) => y < below).sort((one, other) => one.y - other.y).at(0);
