/** What the screen tells of the generals. */
import type { Node } from '#engine';
import { shownBelow } from '#testing/Player';
import { middleOf, type Robot, shows } from './Robot.ts';

/**
 * The keys are also the qualities that the search below tries, so one that is missing here is read
 * as 0.
 */
export const qualityNames: Record<number, string> = { 3: '蓝', 4: '紫', 5: '橙', 6: '红', 7: '金' };

export const LEVELS_A_RANK = 100;

const qualityBy = (picture: string, within: Node): number =>
  Object.keys(qualityNames).map(Number).find((quality) =>
    shownBelow(within).some((node) => shows(node, `textrue/pzk/${picture}${quality}`))
  ) ?? 0;

/** By the colour of its frame. */
export const qualityOfCard = (card: Node): number => qualityBy('tj', card);

/**
 * Higher nodes come first, then those further left. Rounding keeps a row together: heights of
 * 300.2 and 300 differ by 0, so x decides.
 */
export const readingOrder = (one: Node, other: Node): number =>
  Math.round(middleOf(other).y - middleOf(one).y) || middleOf(one).x - middleOf(other).x;

export interface Seat {
  disc: Node;
  general: Node | undefined;
  /** By the colour of the disc. */
  quality: number;
}

/** Row by row. */
export function seats(robot: Robot): Seat[] {
  // A general belongs to the seat whose position equals its own exactly; one that is anywhere else
  // leaves `general` undefined.
  const generals = robot.findAll('genneral');
  return robot.findAll('road/icon5').sort(readingOrder).map((disc) => ({
    disc,
    general: generals.find(({ x, y }) => x === disc.parent?.x && y === disc.parent.y),
    quality: qualityBy('r', disc),
  }));
}
