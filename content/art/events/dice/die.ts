/** The die: its faces, and a clip for each on which it may come to rest. */
import { box, form, ink, join, type Key, oval, patch, type Point } from '../../board/index.ts';
import { acting, type Actor, type Effect } from '../../effects/effect.ts';

const corners: Point[] = [[-1, -1], [1, 1], [1, -1], [-1, 1]];
const pips: Point[][] = [
  [[0, 0]],
  corners.slice(0, 2),
  [...corners.slice(0, 2), [0, 0]],
  corners,
  [...corners, [0, 0]],
  [...corners, [-1, 0], [1, 0]],
];
export const points = pips.map((_, index) => index + 1);

/** 150 wide. On bone, the one and the four are red. */
export const face = (point: number, body = '#fff6e6', spots = point === 1 || point === 4 ? '#d8412f' : ink) =>
  join(
    form(box(-75, -75, 150, 150, 30), body, 4),
    ...pips[point - 1].map(([x, y]) => patch(oval(38 * x, 39 * y, point === 1 ? 27 : 14.5), spots)),
  );

const tumble: Key[] = [
  { at: 0, x: 150, y: 190, turn: 560, wide: 0.5, high: 0.5 },
  { at: 0.16, x: 70, y: -150, turn: 380, wide: 1.3, high: 1.3, by: 'snap' },
  { at: 0.32, x: -70, y: 10, turn: 190, by: 'fall' },
  { at: 0.46, x: -50, y: -70, turn: 90, wide: 1.12, high: 1.12, by: 'snap' },
  { at: 0.6, x: -10, turn: 10, wide: 1.08, high: 0.92, by: 'fall' },
  { at: 0.72, y: -20, turn: -18, by: 'snap' },
  { at: 0.86, turn: -8, by: 'fall' },
  { at: 1, turn: -8 },
];

/** The faces follow each other, a tenth of the clip each; the thrown one comes last and stays. */
const flicker = (point: number, thrown: number): Key[] =>
  [...points.keys(), 10].map((slot) => ({
    at: slot / 10,
    alpha: Number((thrown + Math.min(slot, 5)) % 6 + 1 === point),
    by: 'cut',
  }));

const byClip = <Value>(make: (thrown: number) => Value) =>
  Object.fromEntries(points.map((thrown) => [`a${thrown}`, make(thrown)]));

export function die(body?: string, spots?: string): Effect {
  const faces = points.map((
    point,
  ): Actor => [face(point, body, spots), byClip((thrown) => flicker(point, thrown))]);
  const effect = acting(faces, byClip((): [number, [number, string]] => [0.8, [0.3, 'sound_touzi']]));
  for (const clip of Object.values(effect.clips)) clip.tracks.all = tumble;
  return effect;
}
