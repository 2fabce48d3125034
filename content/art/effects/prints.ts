/** What the blows of several generals have in common. */
import { type Art, type Key, oval, stroke } from '../board/index.ts';
import { around, lying, slant, type Sprite } from './effect.ts';
import { keys, polar } from './keys.ts';

/**
 * A point on a circle that lies on the ground: the height is the reach flattened by the shared
 * slant, so such points agree with whatever else uses that slant.
 */
export const circle = (angle: number, reach: number) => polar(angle, reach, reach * slant);
/**
 * The reach varies in a cycle of three so that the chips do not land in a neat ring: with 100 they
 * fly 100, 80, 90 and then 100 again. All of them begin at the same start.
 */
export const chips = (art: Art, count: number, reach: number, start = 0.1): Sprite[] =>
  around(
    count,
    (angle, i) => [art, keys.after(start, keys.away(angle, reach * [1, 0.8, 0.9][i % 3], 160, 36))],
    200,
  );
/**
 * The width is that of the line alone. The circle is drawn at 100 and its spreading is left to the
 * keys, so start delays the ripple without changing its size.
 */
export const ripple = (colour: string, start = 0, width = 12): Sprite => [
  lying(stroke(oval(0, 0, 100), width, colour)),
  keys.after(start, keys.ring(0.15, 1.4)),
];
/**
 * Swells past its natural size, settles by 0.7, then grows a little again while it fades, so that
 * it seems to burst and not just to go out.
 */
export const grow: Key[] = [
  { at: 0, wide: 0.2, high: 0.2 },
  { at: 0.3, wide: 1.1, high: 1.1, by: 'spring' },
  { at: 0.7 },
  { at: 1, wide: 1.1, high: 1.1, alpha: 0 },
];
