/** Where the parts of the overlay stand, in the world, so that none hides the target. */
import { centreOf, clamp, FINGER, overlapOf, type Point, type Rect, VIEW } from '#engine';
import { TALK_REACH } from './guide.prefab.tsx';

/** The length of the hand, from the finger's tip to the cuff. */
const HAND = 120;
const SKIP_BUTTON = { x: 640, high: 1330, low: 270 };

/** The hole in the shades around a target. For a small one it is as large as a finger needs. */
export function holeFor(target: Rect): Rect {
  const { x, y } = centreOf(target);
  const width = Math.max(FINGER, target.width);
  const height = Math.max(FINGER, target.height);
  return { x: x - width / 2, y: y - height / 2, width, height };
}

/** The four rectangles around a hole. */
export function shadesAround(hole: Rect): Rect[] {
  const { x, y, width, height } = overlapOf(hole, { x: 0, y: 0, ...VIEW });
  return [
    { x: 0, y: 0, width: VIEW.width, height: y },
    { x: 0, y: y + height, width: VIEW.width, height: VIEW.height - y - height },
    { x: 0, y, width: x, height },
    { x: x + width, y, width: VIEW.width - x - width, height },
  ];
}

/** The hand comes from the lower right, unless the view ends there. Its tip leaves the target's middle to be read. */
export function handAt(target: Rect): Point & { scaleX: number; scaleY: number } {
  const { x, y } = centreOf(target);
  const scaleX = x + target.width / 4 > VIEW.width - HAND ? -1 : 1;
  const scaleY = y < 1.5 * HAND ? -1 : 1;
  return { x: x + scaleX * target.width / 4, y: y - scaleY * target.height / 4, scaleX, scaleY };
}

/** The height nearest to the wanted one at which the speaker is clear of the targets and the hand. */
export function talkHeight(wanted: number, targets: readonly Rect[]): number {
  const low = Math.min(...targets.map(({ y }) => y)) - HAND - TALK_REACH;
  const high = Math.max(...targets.map(({ y, height }) => y + height)) + HAND / 2 + TALK_REACH;
  if (wanted <= low || wanted >= high) return wanted;
  const fitting = [low, high].filter((y) => y === clamp(y, TALK_REACH, VIEW.height - TALK_REACH));
  return fitting.sort((a, b) => Math.abs(a - wanted) - Math.abs(b - wanted)).at(0) ?? wanted;
}

/** The skip button stands in the upper right, or in the lower when the target or the speaker is up there. */
export function skipButtonAt(target: Rect, talk: number): Point {
  const crowded =
    target.y + target.height > SKIP_BUTTON.high - HAND && target.x + target.width > SKIP_BUTTON.x - HAND
    || Math.abs(talk - SKIP_BUTTON.high) < TALK_REACH;
  return { x: SKIP_BUTTON.x, y: crowded ? SKIP_BUTTON.low : SKIP_BUTTON.high };
}
