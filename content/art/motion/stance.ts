/**
 * Clips are made for one usual stance, but everybody holds things in an own way. Here is by how
 * much arms and weapons differ, so that a blow points the same way for all.
 */
import type { Figure, Part, Point } from '../board/index.ts';

/** Where arms and weapon point at rest, as on a clock face in degrees: 0 up, 90 right, 180 down. */
export const usualStance = { armL: 208, armR: 137, weapon: 11 };

const direction = ([fromX, fromY]: Point, [toX, toY]: Point) =>
  Math.atan2(toX - fromX, fromY - toY) * 180 / Math.PI;
const shortest = (turn: number) => ((turn + 180) % 360 + 360) % 360 - 180;

/** An arm ends with its hand: the last piece of its rim. */
function handOf({ art }: Part): Point | undefined {
  const starts = [...art.rim.matchAll(/ d="M(-?[\d.]+) (-?[\d.]+)/g)].at(-1);
  return starts && [+starts[1], +starts[2] + 11];
}

/** For each part: degrees from its own place at rest to the usual one. Only people with a right hand of their own have them. */
function fromUsual(parts: Part[]): Record<string, number> {
  const limb = (name: string) => parts.find((part) => part.name === name);
  const armR = limb('armR');
  const armL = limb('armL');
  const hand = limb('handR');
  const weapon = limb('weapon');
  if (!armR || !hand) return {};
  const right = shortest(usualStance.armR - direction(armR.pivot, hand.pivot));
  const leftHand = armL && handOf(armL);
  return {
    armR: right,
    ...leftHand && { armL: shortest(usualStance.armL - direction(armL.pivot, leftHand)) },
    weapon: usualStance.weapon - (weapon?.art.turn ?? usualStance.weapon) - right,
  };
}

/** The figure with its arms and weapon knowing the way to the usual stance. */
export function withUsualStance({ parts }: Figure): Figure {
  const usual = fromUsual(parts);
  return { parts: parts.map((part) => ({ ...part, usual: usual[part.name] })) };
}
