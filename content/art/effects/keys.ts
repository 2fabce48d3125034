/** The movements that effects are made of. */
import type { Key, Point, Pose } from '../board/index.ts';

/** A point of an oval; degrees clockwise from the right. */
export const polar = (angle: number, reach: number, depth = reach): Point => [
  Math.round(Math.cos(angle * Math.PI / 180) * reach),
  Math.round(Math.sin(angle * Math.PI / 180) * depth),
];

/**
 * What a key means by the values it leaves out: they return to rest, they do not carry over from
 * the key before.
 */
const atRest = { x: 0, y: 0, turn: 0, wide: 1, high: 1, alpha: 1 };

/** Where a track is at a moment, on the straight way between its keys. */
function between(track: Key[], moment: number): Partial<Pose> {
  // At least 1, so that there is a key before it even at moment 0. The track needs two keys or
  // more and must reach 1.
  const next = Math.max(1, track.findIndex(({ at }) => at >= moment));
  const [from, to] = [{ ...atRest, ...track[next - 1] }, { ...atRest, ...track[next] }];
  // A cut holds the old pose until its key is reached, so nothing is blended on the way.
  const share = to.by === 'cut' ? 0 : (moment - from.at) / (to.at - from.at);
  const blend = (name: keyof typeof atRest) => +(from[name] + (to[name] - from[name]) * share).toFixed(2);
  return {
    x: blend('x'),
    y: blend('y'),
    turn: blend('turn'),
    wide: blend('wide'),
    high: blend('high'),
    alpha: blend('alpha'),
  };
}

/** A loop that starts somewhere else on its way, so that neighbours do not move as one. */
export function later(track: Key[], share: number): Key[] {
  // Whole rounds drop out: a share of 2.07 moves the loop by 0.07.
  const shift = share % 1;
  if (!shift) return track;
  // The pose the loop had at 1 - shift is the one it now starts with: with a shift of 0.25, the
  // pose at 0.75.
  const seam = between(track, 1 - shift);
  const moved = track.filter(({ at }) => at > 0 && at < 1).map((key) => ({
    ...key,
    at: (key.at + shift) % 1,
  }));
  // Last and first key may differ, as in sink, which ends at its depth and starts at 0. Keeping
  // them 0.001 apart, with a cut between, makes that jump at once and not as a slide.
  const end: Key = { ...track[track.length - 1], at: shift - 0.001 };
  const restart: Key = { ...track[0], at: shift, by: 'cut' };
  // Wrapping puts keys out of order, so they are sorted. One that lands on 0 is dropped, since the
  // seam already stands there.
  const inner = [...moved, end, restart].filter(({ at }) => at > 0).sort((one, other) => one.at - other.at);
  return [{ ...seam, at: 0 }, ...inner, { ...seam, at: 1 }];
}

/** The same movement several times in one clip. */
export const repeated = (track: Key[], times: number): Key[] =>
  Array.from(
    { length: times },
    (_, round) => track.map((key) => ({ ...key, at: (round + key.at * 0.999) / times })),
  ).flat();

/**
 * Tracks run from 0 to 1, and after squeezes a given one into the time from its start to 1.
 */
export const keys = {
  /** Out fast, hold, fade: the shape of every blow. */
  pop: (size = 1, from = 0.3): Key[] => [
    { at: 0, wide: from, high: from },
    { at: 0.28, wide: size, high: size, by: 'snap' },
    { at: 0.6, wide: size * 1.04, high: size * 1.04 },
    { at: 1, wide: size * 1.16, high: size * 1.16, alpha: 0, by: 'fall' },
  ],
  ring: (from = 0.2, to = 1.2): Key[] => [
    { at: 0, wide: from, high: from },
    { at: 0.75, wide: to, high: to, alpha: 0.8, by: 'snap' },
    { at: 1, wide: to * 1.06, high: to * 1.06, alpha: 0 },
  ],
  /** Thrown away from the middle; `fall` pulls it down again. */
  away: (angle: number, reach: number, spin = 0, fall = 0): Key[] => {
    // With angle 0, reach 100 and fall 90, x goes 84, 100, 108 while y goes 0, 27, 90.
    const [x, y] = polar(angle, reach);
    return [
      { at: 0, wide: 0.4, high: 0.4 },
      { at: 0.45, x: x * 0.84, y: y * 0.84, turn: spin * 0.6, by: 'snap' },
      { at: 0.7, x, y: y + fall * 0.3, turn: spin * 0.85, by: 'even' },
      { at: 1, x: x * 1.08, y: y + fall, turn: spin, wide: 0.7, high: 0.7, alpha: 0, by: 'fall' },
    ];
  },
  rise: (height: number, sway = 0): Key[] => [
    { at: 0, alpha: 0, wide: 0.5, high: 0.5 },
    { at: 0.2, y: -height * 0.2, x: sway * 0.5 },
    { at: 0.7, y: -height * 0.75, x: -sway, by: 'even' },
    { at: 1, y: -height, alpha: 0, by: 'even' },
  ],
  sink: (depth: number): Key[] => [
    { at: 0, alpha: 0 },
    { at: 0.2, y: depth * 0.12 },
    { at: 0.75, y: depth * 0.8, by: 'fall' },
    { at: 1, y: depth, alpha: 0, by: 'even' },
  ],
  /** Around a head: small and dim behind, large in front. */
  orbit: (rx: number, ry: number, share: number): Key[] => Array.from({ length: 13 }, (_, i) => {
    // Thirteen keys for twelve steps, so the last falls on the first and the loop closes.
    const angle = (i / 12 + share) * Math.PI * 2;
    // The sine is 1 at the lowest, nearest point: size 1.04 there and 0.6 at the far side.
    const near = 0.82 + Math.sin(angle) * 0.22;
    return {
      at: i / 12,
      x: Math.cos(angle) * rx,
      y: Math.sin(angle) * ry,
      wide: near,
      high: near,
      by: 'even' as const,
    };
  }),
  flicker: (share = 0): Key[] =>
    later([
      { at: 0, high: 0.86, wide: 1.05 },
      { at: 0.25, high: 1.14, wide: 0.94 },
      { at: 0.5, high: 0.92, wide: 1.04 },
      { at: 0.75, high: 1.2, wide: 0.92 },
      { at: 1, high: 0.86, wide: 1.05 },
    ], share),
  pulse: (swing = 0.08): Key[] => [{ at: 0 }, { at: 0.5, wide: 1 + swing, high: 1 + swing }, { at: 1 }],
  // Loops without a jump for whole turns, or for a part turn that brings the drawing onto itself.
  spin: (turns = 1): Key[] => [{ at: 0 }, { at: 1, turn: 360 * turns, by: 'even' }],
  swing: (angle: number): Key[] => [
    { at: 0, turn: -angle },
    { at: 0.5, turn: angle },
    { at: 1, turn: -angle },
  ],
  bob: (height: number): Key[] => [{ at: 0 }, { at: 0.5, y: -height }, { at: 1 }],
  // Dark from 0.34 to 0.66, about a third of the loop; the cuts make it switch, not fade.
  blink: (share = 0): Key[] =>
    later([
      { at: 0, alpha: 1 },
      { at: 0.3, alpha: 1, by: 'cut' },
      { at: 0.34, alpha: 0, by: 'cut' },
      { at: 0.62, alpha: 0, by: 'cut' },
      { at: 0.66, alpha: 1, by: 'cut' },
      { at: 1, alpha: 1 },
    ], share),
  /** Only after something else has happened. */
  after: (start: number, track: Key[]): Key[] => [
    { at: 0, alpha: 0 },
    { at: start, alpha: 0, by: 'cut' },
    ...track.map((key) => ({ ...key, at: start + 0.001 + key.at * (0.999 - start) })),
  ],
};
