/** Signs for the interface: flat ivory with a plum outline, made of filled shapes and round lines. */
import { type Art, blob, box, join, mirrored, oval, patch, type Point, soft, star,
  stroke } from '../board/index.ts';
import type { Icon } from './pieces.ts';

const ivory = '#fff6df';
const plum = '#6a2848';
/**
 * A stroke lies half on each side of its path, so 6.5 shows around a fill once the ivory covers
 * the inner half. Lines get the same rim by adding this to their weight.
 */
const edge = 13;
interface Drawing {
  /**
   * Closed paths, painted in the order given.
   */
  fills?: string[];
  /**
   * One path string for all the open lines of a sign; several pieces are chained with M.
   */
  lines?: string;
  /**
   * Width of the ivory line alone: 12 gives a plum line of 25 below it.
   */
  weight?: number;
  cuts?: string;
  /**
   * Filled with plum, not cut through, so nothing behind the sign shows in them.
   */
  holes?: string[];
}

/** All outlines lie below all ivory, so that pieces grow together. `cuts` and `holes` are drawn back in plum. */
const flat = ({ fills = [], lines, weight = 12, cuts, holes = [] }: Drawing): Art =>
  join(
    ...fills.map((path) => stroke(path, edge, plum)),
    lines && stroke(lines, weight + edge, plum),
    ...fills.map((path) => patch(path, ivory)),
    lines && stroke(lines, weight, ivory),
    cuts && stroke(cuts, 6.5, plum),
    ...holes.map((path) => patch(path, plum)),
  );

/**
 * Two paths, head and shoulders, to be spread into `fills`; (x, y) is the top of the shoulders.
 * Mirroring works around x 0, so it has to come before the scaling and shifting.
 */
const person = (x: number, y: number, size: number) => [
  oval(x, y - 15 * size, 12 * size),
  blob(
    mirrored([[0, 0], [17, 6], [22, 26], [0, 29]]).map(([px, py]): Point => [x + px * size, y + py * size]),
  ),
];
/**
 * Eight spokes, 45 degrees apart; the first is M22.0 0.0L33.0 0.0. They start at radius 22, inside
 * the gear's disc of 25, so that disc and teeth join without a gap.
 */
const teeth = Array.from({ length: 8 }, (_, i) => {
  const x = Math.cos(i * Math.PI / 4);
  const y = Math.sin(i * Math.PI / 4);
  return `M${(x * 22).toFixed(1)} ${(y * 22).toFixed(1)}L${(x * 33).toFixed(1)} ${(y * 33).toFixed(1)}`;
}).join('');
const envelope = box(-37, -26, 74, 52, 8);
/**
 * The shop's wall. The awning follows it in `fills` and covers its top edge, and the door ends at
 * y 36, level with its foot.
 */
const body = box(-30, -6, 60, 42, 9);

/**
 * Overlapping fills merge into one ivory shape, since no outline lies between them. Where a border
 * should still show, `cuts` draws it: in `rank` the lines at x -14 and 14 part the three steps.
 */
const drawings = {
  feetFast: {
    lines:
      'M-10 30L-14 12M-14 12L-30 2M-14 12L-16 -9M-14 12L0 0M20 4L16 -14M16 -14L0 -24M16 -14L14 -35M16 -14L30 -26M-38 22H-28M-2 24H8',
    weight: 7.5,
  },
  gear: { fills: [oval(0, 0, 25)], lines: teeth, weight: 13, holes: [oval(0, 0, 9.5)] },
  mail: { fills: [envelope], cuts: 'M-28 -15L0 7L28 -15' },
  mailOpen: {
    fills: [soft([[-36, -8], [0, -36], [36, -8], [36, 30], [-36, 30]], 6)],
    cuts: 'M-27 0L0 15L27 0',
  },
  friend: { fills: [...person(17, -4, 0.92), ...person(-12, 0, 1.12)], cuts: 'M9 6Q14 14 14 28' },
  chat: {
    fills: [soft([[-37, -29], [37, -29], [37, 18], [2, 18], [-17, 36], [-16, 18], [-37, 18]], 11)],
    holes: [-17, 0, 17].map((x) => oval(x, -5, 5)),
  },
  rank: {
    fills: [
      soft([[-14, -32], [14, -32], [14, 33], [-14, 33]], 4),
      soft([[-38, -4], [-14, -4], [-14, 33], [-38, 33]], 4),
      soft([[14, 8], [38, 8], [38, 33], [14, 33]], 4),
    ],
    cuts: 'M-14 0V32M14 10V32M-4 -14L1 -18V2',
  },
  bag: {
    fills: [
      soft([[-13, -18], [-19, -35], [19, -35], [13, -18]], 4),
      blob([[-16, -14], [16, -14], [33, 10], [26, 33], [-26, 33], [-33, 10]]),
    ],
    cuts: 'M-14 -14Q0 -9 14 -14',
    holes: [soft(star(0, 14, 11, 5, 5), 1)],
  },
  shop: {
    fills: [
      body,
      soft([
        [-28, -34],
        [28, -34],
        [38, -8],
        [30, 3],
        [19, -4],
        [9, 3],
        [0, -4],
        [-9, 3],
        [-19, -4],
        [-30, 3],
        [-38, -8],
      ], 4),
    ],
    cuts: 'M-12 -31L-16 -8M12 -31L16 -8',
    holes: [soft([[-9, 12], [9, 12], [9, 36], [-9, 36]], 3)],
  },
  calendar: {
    fills: [box(-33, -27, 66, 61, 9)],
    lines: 'M-15 -34V-24M15 -34V-24',
    weight: 7,
    cuts: 'M-28 -9H28M-14 10L-4 20L15 1',
  },
  gift: {
    fills: [
      box(-29, -4, 58, 38, 6),
      box(-35, -17, 70, 17, 5),
      blob([[0, -17], [-10, -36], [-28, -32], [-20, -17]]),
      blob([[0, -17], [10, -36], [28, -32], [20, -17]]),
    ],
    cuts: 'M0 -14V32M-27 1H27',
  },
  video: { fills: [box(-37, -26, 74, 52, 12)], holes: [soft([[-9, -14], [15, 0], [-9, 14]], 3)] },
  share: { fills: [soft([[6, -33], [37, -6], [6, 21]], 5)], lines: 'M8 -6Q-26 -6 -30 26', weight: 14 },
  edit: {
    fills: [soft([[14, -36], [35, -15], [-11, 31], [-35, 35], [-31, 11]], 5)],
    cuts: 'M5 -24L24 -5M-29 14L-14 29',
  },
  home: {
    fills: [soft([[-25, -8], [25, -8], [25, 34], [-25, 34]], 5)],
    lines: 'M-33 -2L0 -30L33 -2',
    weight: 11,
    holes: [soft([[-8, 10], [8, 10], [8, 34], [-8, 34]], 3)],
  },
  task: {
    fills: [box(-28, -30, 56, 64, 7), box(-13, -37, 26, 14, 5)],
    cuts: 'M-16 -6L-11 -1L-3 -10M6 -4H17M-16 16L-11 21L-3 12M6 17H17',
  },
} satisfies Record<string, Drawing>;

/**
 * Exact names are available because `satisfies` did not widen the table. Object.keys and
 * Object.fromEntries both lose them, hence the two casts below.
 */
type SignName = keyof typeof drawings;
export const signs = Object.fromEntries(
  (Object.keys(drawings) as SignName[]).map((name) => [name, () => flat(drawings[name])]),
) as Record<SignName, Icon>;
