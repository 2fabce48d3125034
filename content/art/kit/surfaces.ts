/** What all pieces of the kit are made of. A piece has its upper left corner at 0, 0 and carries no words. */
import type { Drawing } from '../../recipes.ts';
import { box, form, group, patch, stroke } from '../board/index.ts';

export const cream = '#fff6df';
export const night = '#2b1238';
const shade = '#2b0f26';

/** Lit by the lamp, with an outline. */
export const outlined = (path: string, colour: string, line = 3) => form(path, colour, line).paint;
/** Colour alone. */
export const fill = (path: string, colour: string, opacity = 1) => patch(path, colour, opacity).paint;
export const line = (path: string, width = 3, colour?: string) => stroke(path, width, colour).paint;
/** Not lit, with an outline. */
export const flat = (path: string, colour: string, width = 3) => fill(path, colour) + line(path, width);

/** What a shape throws on the thing below it. */
export const shadow = (path: string, strength = 0.3) => group(fill(path, shade, strength), -3, 7);

/** A rounded box that keeps a distance from the edges of the piece. */
export const inner = (width: number, height: number, distance: number, radius: number) =>
  box(distance, distance, width - 2 * distance, height - 2 * distance, radius);

/** A piece of one size. */
export const piece = (width: number, height: number, bleed: number, ...layers: string[]): Drawing => ({
  svg: layers.join(''),
  width,
  height,
  bleed,
});

/** A piece that stretches, but for its borders. */
export const sliced = (drawing: Drawing, top: number, sides = top, bottom = top, left = sides): Drawing => ({
  ...drawing,
  slice: [top, sides, bottom, left],
});

/** One piece for each entry of a table, named `<prefix>_<key>`. */
export function variants<Prefix extends string, Key extends string, Look>(
  prefix: Prefix,
  looks: Record<Key, Look>,
  draw: (look: Look) => Drawing,
) {
  const pieces = Object.entries<Look>(looks).map(([key, look]) => [`${prefix}_${key}`, draw(look)]);
  return Object.fromEntries(pieces) as Record<`${Prefix}_${Key}`, Drawing>;
}
