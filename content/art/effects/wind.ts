/** Whirlwinds, for the lord and for the bosses. */
import { type Art, blob, curve, form, join, type Key, oval, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { lying, type Sprite } from './effect.ts';
import { keys, later } from './keys.ts';
import { light } from './light.ts';

const hat = join(
  form(blob([[-30, 6], [-12, -8], [0, -20], [12, -8], [30, 6], [0, 11]]), '#e3b458', 3),
  stroke(curve([-14, -3], [0, 1], [14, -3]), 4, '#d8412f'),
);
/** Seen a little from above: every turn of the wind is wider than the one below, and thin enough to see who is inside. */
export const windRing = (i: number, tint = '#6f9cb4'): Art => {
  const rx = 15 + i * 10;
  const ry = 8 + i * 2.6;
  return join(
    light(oval(0, 0, rx, ry), '#e9f6fb', 0.5),
    stroke(oval(0, 0, rx, ry), 8, tint),
    stroke(oval(0, 0, rx, ry), 3.6, '#f4fbff'),
    stroke(curve([-rx * 0.7, ry * 0.2], [-rx * 0.1, ry * 0.62], [rx * 0.6, ry * 0.36]), 4, '#ffffff'),
  );
};
export const swaying = (i: number): Key[] =>
  later([
    { at: 0, x: -9 - i, turn: -4 },
    { at: 0.25, wide: 0.86 },
    { at: 0.5, x: 9 + i, turn: 4 },
    { at: 0.75, wide: 1.06 },
    { at: 1, x: -9 - i, turn: -4 },
  ], i * 0.13);
export const whirlwind = (height: number, step = 20): Sprite[] => [
  [lying(stroke(oval(0, 0, 62), 9, '#ffffff')), keys.pulse(0.2)],
  ...Array.from({ length: height }, (_, i): Sprite => [windRing(i), swaying(i), [0, -4 - i * step]]),
  [hat, keys.orbit(84, 20, 0), [0, -height * step * 0.72]],
  [bits.feather('#c98ad0'), keys.orbit(74, 18, 0.4), [0, -height * step * 0.45], 1.2, 30],
  [bits.feather(), keys.orbit(96, 22, 0.7), [0, -height * step * 0.95], 1.2, -20],
];
