/** Shared by all that comes from above: the mark on the ground, the ring of air, the rain of things. */
import { oval, soft, star, stroke } from '../board/index.ts';
import { lying, type Sprite } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

export const scorch = (colour: string, start = 0.25): Sprite => [
  lying(light(soft(star(0, 0, 96, 74, 11), 16), colour, 0.55)),
  keys.after(start, [
    { at: 0, wide: 0.4, high: 0.4 },
    { at: 0.2, by: 'snap' },
    { at: 0.7 },
    { at: 1, alpha: 0 },
  ]),
];
export const shock = (colour: string, start = 0.25, radius = 90): Sprite => [
  lying(stroke(oval(0, 0, radius), 13, colour)),
  keys.after(start, keys.ring(0.2, 1.5)),
];
export const rain = (
  art: Sprite[0],
  spots: [x: number, y: number][],
  height: number,
  slant = 0,
  stay = 0.3,
): Sprite[] =>
  spots.map(([x, y], i): Sprite => [
    art,
    keys.after(i / spots.length * 0.5, [
      { at: 0, x: slant * height, y: -height },
      { at: 0.3, by: 'fall' },
      { at: 0.3 + stay },
      { at: 1, alpha: 0 },
    ]),
    [x, y],
  ]);
