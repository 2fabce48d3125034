/**
 * What a `*.gallery.ts` exports as `gallery`: for each picture's name, a function that starts a game and plays
 * until that picture is on the screen.
 */
export type Gallery = Record<string, () => unknown>;

/** Seconds that the gallery waits before a picture, for a window to finish opening. */
export const SETTLE = 0.7;

/**
 * An entry of the gallery that returns a film gets a second picture, NAME-strip.png: the entry's own and the frames
 * after it.
 */
export class Film {
  constructor(readonly frames: number, readonly advance: () => void) {}
}

/** What a `*.bench.ts` exports as `benchmarks`: figures by name, each with its bar. */
export type Benchmarks = Record<
  string,
  { atLeast?: number; atMost?: number; measure(): number | Promise<number> }
>;
