/**
 * What a `*.gallery.ts` exports as `gallery`: for each picture's name, a function that starts a game and plays
 * until that picture is on the screen.
 */
export type Gallery = Record<string, () => unknown>;

/** What a `*.bench.ts` exports as `benchmarks`: figures by name, each with its bar. */
export type Benchmarks = Record<
  string,
  { atLeast?: number; atMost?: number; measure(): number | Promise<number> }
>;
