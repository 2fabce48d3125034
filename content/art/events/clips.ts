/** What the clips of the events' toys are cut with. */
import type { Key } from '../board/index.ts';

/** Plays a track between two moments of a clip; the actor is unseen outside them. */
export const during = (from: number, to: number, track: Key[]): Key[] => [
  { at: 0, alpha: 0 },
  ...track.map((key, i): Key => ({ ...key, at: from + key.at * (to - from), ...i === 0 && { by: 'cut' } })),
  ...to < 1 ? [{ at: to + 0.001, alpha: 0, by: 'cut' } as const, { at: 1, alpha: 0 }] : [],
];
