/** Wings, around the shoulder. */
import { type Art, form, join, lightOf, patch, type Point, shadeOf, soft, stroke } from '../board/index.ts';

/** `facets` are planes that catch the light: for wings of stone. */
interface WingLook {
  shape: Point[];
  /**
   * An SVG path in the same coordinates as shape. Being a string, it is not turned by mirror, so a
   * far wing has lines only if its own look supplies them.
   */
  lines?: string;
  facets?: Point[][];
  /**
   * It is measured from the shoulder like shape, and must move along when the shape is redrawn.
   * Even the look called none has one, so it can be read without a check.
   */
  hand: Point;
}

/**
 * Flipping x alone would give a twin of equal size; the share of 0.9 also makes the far wing
 * smaller. The hand of fist at -26, 46 becomes 23.4, 41.4.
 */
const mirror = (points: Point[], share = 0.9): Point[] => points.map(([x, y]) => [-x * share, y * share]);

/**
 * The far look is derived from the near one first, and then far replaces whole fields, not single
 * points. So rest brings its own shape and hand, while a look without a second argument, such as
 * spread, is mirrored entirely.
 */
const wing = (near: WingLook, far?: Partial<WingLook>) => ({
  near,
  far: {
    shape: mirror(near.shape),
    facets: near.facets?.map((plane) => mirror(plane)),
    hand: mirror([near.hand])[0],
    ...far,
  },
});

/**
 * The check with satisfies makes sure that each entry has both looks, yet keeps the exact keys,
 * from which WingName is made. A type annotation with Record<string, ...> would widen that name to
 * any string.
 */
export const wings = {
  rest: wing(
    {
      shape: [[2, -12], [18, -2], [19, 18], [6, 34], [-14, 43], [-30, 42], [-25, 33], [-38, 27], [-27, 19], [
        -34,
        8,
      ], [-18, -6]],
      lines: 'M-20 31q10 0 16 -7M-22 16q8 0 13 -6',
      hand: [-22, 32],
    },
    { shape: [[-8, -8], [8, -9], [22, 6], [27, 22], [17, 22], [13, 31], [2, 27], [-8, 12]], hand: [20, 22] },
  ),
  spread: wing({
    shape: [[6, -8], [-24, -34], [-66, -46], [-60, -29], [-68, -16], [-51, -10], [-48, 6], [-29, 6], [0, 20]],
    lines: 'M-50 -29q14 2 22 9M-42 -12q10 2 18 7',
    hand: [-58, -26],
  }),
  raised: wing({
    shape: [[8, 4], [-12, -28], [-32, -60], [-44, -46], [-49, -27], [-39, -3], [-20, 16], [2, 20]],
    lines: 'M-36 -40q8 10 8 18',
    hand: [-38, -44],
  }),
  stiff: wing({
    shape: [[8, -12], [-48, -26], [-70, -21], [-67, -9], [-72, -1], [-55, 2], [-53, 11], [-36, 9], [4, 16]],
    lines: 'M-57 -12h24M-45 0h18',
    hand: [-60, 0],
  }),
  arm: wing({
    shape: [[6, -12], [-14, -12], [-33, -2], [-40, 10], [-32, 19], [-12, 17], [8, 14]],
    hand: [-33, 8],
  }),
  forward: wing(
    {
      shape: [[-10, -12], [14, -12], [40, -4], [46, 8], [38, 17], [12, 18], [-10, 12]],
      lines: 'M14 6q10 2 18 0',
      hand: [38, 6],
    },
    { shape: [[-8, -10], [10, -12], [30, -3], [37, 8], [29, 17], [8, 16], [-8, 10]], hand: [31, 7] },
  ),
  strong: wing({
    shape: [[12, -20], [-14, -24], [-36, -8], [-42, 14], [-34, 32], [-16, 30], [-12, 14], [12, 16]],
    lines: 'M-24 -8q12 0 14 10',
    hand: [-28, 26],
  }),
  tiny: wing({ shape: [[4, -7], [-10, -9], [-19, 0], [-12, 3], [-15, 9], [-2, 8]], hand: [-14, 0] }),
  bone: wing({
    shape: [[4, -5], [-16, 4], [-26, 16], [-34, 14], [-36, 22], [-28, 24], [-28, 32], [-20, 30], [-18, 20], [
      -4,
      10,
    ], [6, 6]],
    hand: [-24, 24],
  }),
  fist: wing({
    shape: [[14, -22], [-10, -30], [-30, -10], [-32, 14], [-52, 22], [-58, 48], [-40, 68], [-10, 66], [4, 46],
      [0, 22], [14, 12]],
    facets: [
      [[-8, -24], [-24, -8], [-20, 8], [0, -2]],
      [[-28, 18], [-48, 26], [-50, 38], [-30, 34]],
      [[-24, 40], [-6, 44], [-10, 56], [-24, 54]],
    ],
    hand: [-26, 46],
  }),
  dragon: wing({
    shape: [[8, 6], [-10, -34], [-36, -78], [-62, -96], [-66, -84], [-108, -76], [-92, -60], [-110, -36], [
      -84,
      -34,
    ], [-84, -10], [-58, -18], [-42, 4], [-22, -2], [-6, 18]],
    lines: 'M-62 -88L-84 -36M-62 -88L-56 -20M-62 -88L-24 -4',
    hand: [-60, -70],
  }),
  none: wing({ shape: [], hand: [-20, 20] }),
  hips: wing({
    shape: [[4, -10], [-22, 4], [-36, 22], [-24, 34], [0, 36], [4, 28], [-12, 22], [2, 8]],
    hand: [0, 30],
  }),
} satisfies Record<string, { near: WingLook; far: WingLook }>;

export type WingName = keyof typeof wings;

export const wingOf = (name: WingName, side: 'near' | 'far', colour: string): Art => {
  // The annotation widens the chosen look to WingLook, so that lines and facets can be read from
  // each of them. Looks without facets get an empty list, and the loop below then adds nothing.
  const { shape, lines, facets = [] }: WingLook = wings[name][side];
  // The name is tested first because the shape of none has no points to draw an outline from.
  // Otherwise the order is that of the layers: the filled wing, then the half clear light planes,
  // then the darker lines. Without lines the last value is undefined, which join has to accept.
  return name === 'none'
    ? join()
    : join(
      form(soft(shape, 7), colour),
      ...facets.map((plane) => patch(soft(plane, 4), lightOf(colour), 0.5)),
      lines && stroke(lines, 2.6, shadeOf(colour)),
    );
};
