/** What banners share: large words, and the sparks around them. */
import { type Art, ink, type Key, text } from '../../board/index.ts';
import { bits } from '../bits.ts';
import { around, type Sprite } from '../effect.ts';
import { keys } from '../keys.ts';

/**
 * The outline grows with the letters: size 50 gives it a width of 12.
 */
export const lettering = (words: string, size: number, fill: string, outline = ink): Art => ({
  rim: '',
  paint: text(words, 0, 0, size, { fill, outline, width: size * 0.24 }),
});
/**
 * The squash at 0.32 has to follow the fall that lands at 0.25, or the word would give way before
 * it hits.
 */
export const stamp: Key[] = [
  { at: 0, wide: 2.4, high: 2.4, alpha: 0 },
  { at: 0.25, by: 'fall' },
  { at: 0.32, wide: 1.08, high: 0.94 },
  { at: 0.42 },
  { at: 0.85 },
  { at: 1, alpha: 0 },
];
/**
 * The remainder staggers the starts: 0.2, 0.26, 0.32, then 0.2 again.
 */
export const sparkle = (count: number, reach: number, colour = '#fff6d0'): Sprite[] =>
  around(
    count,
    (angle, i) => [bits.twinkle(colour, 17), keys.after(0.2 + i % 3 * 0.06, keys.away(angle, reach))],
    15,
  );
