/** What the screen tells of generals, seats and chickens. */
import type { Node, Point } from '#engine';
import { shownBelow } from '#testing/Player';
import { middleOf, type Robot, shows } from './Robot.ts';

export const qualityNames: Record<number, string> = { 3: '蓝', 4: '紫', 5: '橙', 6: '红', 7: '金' };

const GENERALS = 63;
export const LEVELS_A_RANK = 100;

const qualityBy = (picture: string, within: Node): number =>
  Object.keys(qualityNames).map(Number).find((quality) =>
    shownBelow(within).some((node) => shows(node, `textrue/pzk/${picture}${quality}`))
  ) ?? 0;

/** By the colour of its frame. */
export const qualityOfCard = (card: Node): number => qualityBy('tj', card);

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

/** The generals among the prizes of the reward popup: those cells have a face in them. */
export function giftedGenerals(robot: Robot): { name: string; quality: number }[] {
  const faces = Array.from({ length: GENERALS }, (_, index) => `textrue/hicon/head_${index + 1}`);
  return robot.findAll('getAward/icon').filter((icon) => faces.some((face) => shows(icon, face)))
    .flatMap(({ parent }) => parent?.parent ?? [])
    .map((prize) => ({ name: robot.player.texts(prize).at(-1) ?? '', quality: qualityBy('zb_', prize) }));
}
