/** The only sizes, gaps and colours of windows. */
import type { KitPicture } from '#content/art/kit/recipes';
import { LEGIBLE } from '#engine';

/**
 * The distances between things: `hair` inside a piece, `small` in a group, `medium` between groups, `large` around the
 * main deed.
 */
export const gaps = { none: 0, hair: 8, small: 12, medium: 20, large: 32, huge: 48 } as const;
export type Gap = keyof typeof gaps;

/** The sizes of text. `note` is the least that can be read on a small phone. */
export const typeSizes = { title: 38, headline: 32, label: 28, body: 26, note: LEGIBLE } as const;
export type TypeSize = keyof typeof typeSizes;

/**
 * The colours of text. On paper: `soft` explains, `strong` matters, `good` is enough or better. On dark: `cream` and
 * `gold`.
 */
export const tones = {
  ink: '#43201a',
  soft: '#80502f',
  strong: '#b5322d',
  good: '#27744e',
  cream: '#fff6df',
  gold: '#ffe27a',
} as const;
export type Tone = keyof typeof tones;

/** The colour of veils and shades. */
export const night = '#2b1238';
/** The outline of light text. */
export const rim = '#4a1c2c';

/** The colour of a price that the player can't pay. */
export const tooDear = '#e8231a';

/** The least touch area. A smaller button gets it by itself, as far as its neighbours leave room. */
export { FINGER } from '#engine';

/** The drawn height of small buttons and fields: with a small gap between them, each has room for a finger. */
export const CONTROL = 76;

export type { KitPicture };
export const picture = (name: KitPicture) => `kit/${name}`;

/** The rest of the names of the kit's pictures that begin with a prefix. */
export type Variant<Prefix extends string, Name = KitPicture> = Name extends `${Prefix}_${infer Rest}` ? Rest
  : never;
