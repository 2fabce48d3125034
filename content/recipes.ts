/**
 * How a family says what it ships. Its module exports `recipes: Recipe[]` and has a line in `index.ts`.
 * Nothing is drawn or computed until the build asks for it.
 */
import type { BundleName, Frame } from '#engine/assets/format';
import type { Clip, Figure } from './art/board/index.ts';

export interface Drawing extends Pick<Frame, 'width' | 'height' | 'slice' | 'bleed'> {
  /** SVG elements in view units, without the `<svg>` around them. */
  svg: string;
  /** Where the upper left corner of the box lies in the drawing; 0, 0 unless given. `bleed` reaches beyond it. */
  left?: number;
  top?: number;
  /** Pixels for one view unit; 1.5 unless given. Large, soft things need less. */
  density?: number;
  /** In an atlas: large and shown by itself, so it gets a page of its own. */
  alone?: boolean;
}

/** A drawing around 0, 0. */
export const centred = (svg: string, width: number, height = width): Drawing => ({
  svg,
  width,
  height,
  left: -width / 2,
  top: -height / 2,
});

export interface PuppetDrawing {
  /** View units for one unit of the figure. */
  scale: number;
  /** The first one is worn until another is chosen. A puppet with one look calls it `default`. */
  skins: Record<string, Figure>;
  clips: Record<string, Clip>;
  /** Pixels for one view unit; 1.5 unless given. What windows show enlarged needs more. */
  density?: number;
}

/** Samples from -1 to 1: one channel, or the left and the right. */
export type Take = Float32Array | [left: Float32Array, right: Float32Array];

export interface Recording {
  sampleRate: number;
  /** A sound that is heard all the time has several. */
  takes: Take[];
  fanfare?: boolean;
  /** Its end runs into its beginning. */
  loops?: boolean;
}

export type Recipe =
  & { bundle: BundleName; path: string }
  & (
    | { kind: 'picture'; make: () => Drawing }
    | { kind: 'atlas'; make: () => Record<string, Drawing> }
    | { kind: 'puppet'; make: () => PuppetDrawing }
    | { kind: 'troupe'; make: () => Record<string, PuppetDrawing> }
    | { kind: 'json'; make: () => unknown }
    | { kind: 'sound'; make: () => Recording }
  );

/** A picture with a file of its own. */
export const picture = (bundle: BundleName, path: string, make: () => Drawing): Recipe => ({
  kind: 'picture',
  bundle,
  path,
  make,
});

/** Frames by name, packed on as few pages as they need. Several recipes may add to one atlas. */
export const atlas = (bundle: BundleName, path: string, make: () => Record<string, Drawing>): Recipe => ({
  kind: 'atlas',
  bundle,
  path,
  make,
});

/** A puppet with a page for each skin, so that only what is worn takes memory. */
export const puppet = (bundle: BundleName, path: string, make: () => PuppetDrawing): Recipe => ({
  kind: 'puppet',
  bundle,
  path,
  make,
});

/**
 * Small puppets, by their whole paths, that are seen together and share their pages: equal pieces are stored
 * once, and a battle needs fewer textures. `name` is only for messages.
 */
export const troupe = (
  bundle: BundleName,
  name: string,
  make: () => Record<string, PuppetDrawing>,
): Recipe => ({ kind: 'troupe', bundle, path: name, make });

/** A document, written as `<bundle>/<path>.json`. */
export const json = (bundle: BundleName, path: string, make: () => unknown): Recipe => ({
  kind: 'json',
  bundle,
  path,
  make,
});

export const sound = (bundle: BundleName, path: string, make: () => Recording): Recipe => ({
  kind: 'sound',
  bundle,
  path,
  make,
});
