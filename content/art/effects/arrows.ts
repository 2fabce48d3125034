/** Arrows, and what else both sides make their missiles of. */
import { type Art, bar, curve, form, join, oval, palette, patch, soft, strand } from '../board/index.ts';
import { light } from './light.ts';

/**
 * One outline width for heads, feathers and tassel, so that the parts of a missile match.
 */
export const tick = 3;
/**
 * Heads point to the right, and their rearmost corners lie at x 30 or less, which makes them
 * overlap the shaft that ends at 32.
 */
export const heads = {
  point: (colour: string) => form(soft([[30, -11], [58, 0], [30, 11]], 3), colour, tick),
  broad: (colour: string) => form(soft([[26, -16], [62, 0], [26, 16], [34, 0]], 3), colour, tick),
  barbed: (colour: string) =>
    join(
      form(soft([[24, -15], [56, 0], [24, 15], [33, 0]], 2), colour, tick),
      form(soft([[8, -12], [26, 0], [8, 12], [15, 0]], 2), colour, tick),
    ),
  split: (colour: string) => form(soft([[26, -7], [60, -18], [44, 0], [60, 18], [26, 7]], 3), colour, tick),
  heavy: (colour: string) => form(soft([[24, -10], [34, -19], [70, 0], [34, 19], [24, 10]], 4), colour, tick),
};
export interface Arrow {
  shaft?: string;
  head?: string;
  feathers?: string;
  tip?: keyof typeof heads;
  thick?: number;
  /**
   * The y of the shaft's middle point; both ends stay at 0, so 0 is straight and a positive value
   * sags.
   */
  bent?: number;
  /**
   * Joined last, so it lies over the shaft, head and feathers.
   */
  extra?: Art;
}
export const arrow = (
  {
    shaft = '#c98a4f',
    head = palette.steel,
    feathers = '#fff6e6',
    tip = 'point',
    thick = 8,
    bent = 0,
    extra,
  }: Arrow = {},
) =>
  join(
    bar(curve([-54, 0], [-10, bent], [32, 0]), thick, shaft),
    heads[tip](head),
    ...[-1, 1].map((side) =>
      form(soft([[-62, side * 15], [-44, side * 15], [-30, side * 2], [-50, side * 2]], 3), feathers, tick)
    ),
    extra,
  );
export const ball = (colour: string, size = 26) =>
  join(
    form(oval(0, 0, size), colour),
    patch(oval(size * 0.4, -size * 0.42, size * 0.24, size * 0.17), '#ffffff', 0.65),
  );
/**
 * The puffs shrink from 13 to 6 towards negative x, behind something that flies to the right.
 */
export const smoke = (colour: string) =>
  join(
    ...([[-34, -3, 13], [-52, 5, 10], [-67, -2, 6]] as const).map(([x, y, size]) =>
      light(oval(x, y, size), colour, 0.75)
    ),
  );
/**
 * It hangs from x and trails back: with x 20 it ends at -4, 15.
 */
export const tassel = (x: number) =>
  form(strand([[x, 4], [x - 12, 18], [x - 24, 15]], [10, 14, 4]), '#e2483a', tick);
