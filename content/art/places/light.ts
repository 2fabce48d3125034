/** The light of a place, and what drifts through its air. */
import { blob, curve, gradient, group, oval, soft, star } from '../board/index.ts';
import { blended, blurred, darker, dice, drawMany, faded, flat, glow, line } from './brush.ts';
import { whole } from './layout.ts';
import type { Look } from './look.ts';
import type { PropName } from './props/index.ts';

/**
 * Fills the whole bleed with a gradient; one with this id has to be defined in the same drawing,
 * as `mood` does.
 */
const sheet = (id: string) => `<rect ${whole} fill="url(#${id})"/>`;

/**
 * Fringes with branches to throw a shade; with another fringe `mood` leaves that layer out.
 */
const leafy: PropName[] = ['tree', 'bamboo', 'willow'];

/**
 * Draws one mote around 0, 0, since `airOf` turns and scales it about that point.
 */
type Mote = (colour: string, i: number) => string;
/**
 * Counts go against size: nine veils of mist, each 260 wide, but eighty flakes of snow.
 */
const motes = {
  petals: { count: 34, draw: (colour) => flat('M-6 0Q-2 -6 6 -2Q3 5 -6 0Z', colour, 0.9) },
  leaves: {
    count: 26,
    draw: (colour, i) => flat('M-10 0Q0 -6 10 0Q0 5 -10 0Z', i % 3 ? colour : darker(colour, 0.16), 0.9),
  },
  snow: { count: 80, draw: (colour, i) => flat(oval(0, 0, 2 + i % 3 * 1.2), colour, 0.9) },
  embers: {
    count: 52,
    // A faint halo of 5, 7 or 9 under a core of 2 or 3. Each third core is pale yellow, as if
    // hotter.
    draw: (colour, i) =>
      flat(oval(0, 0, 5 + i % 3 * 2), colour, 0.25) + flat(oval(0, 0, 2 + i % 2), i % 3 ? colour : '#fff1b0'),
  },
  fireflies: {
    count: 34,
    // Three ovals inside one another, from faint to solid, make the glow without a blur for each
    // fly.
    draw: (colour) =>
      flat(oval(0, 0, 11), colour, 0.18) + flat(oval(0, 0, 6), colour, 0.35)
      + flat(oval(0, 0, 2.6), '#ffffe0'),
  },
  sand: {
    count: 40,
    // The slant is set here because `airOf` gives sand no turn of its own.
    draw: (colour) => `<g transform="rotate(-8)">${line('M-24 0Q0 -5 24 0', 2.6, colour)}</g>`,
  },
  mist: {
    count: 9,
    draw: (colour) =>
      faded(
        flat(blob([[-130, 6], [-80, -12], [-10, -16], [70, -10], [130, 4], [40, 16], [-60, 15]]), colour),
        0.26,
      ),
  },
  glitter: {
    count: 40,
    draw: (colour, i) => flat(soft(star(0, 0, i % 4 ? 5 : 9, i % 4 ? 1.6 : 2.6, 4), 0.6), colour, 0.9),
  },
  gulls: { count: 7, draw: (colour) => line('M-13 -3Q-6 -9 0 0Q7 -9 14 -5', 3.4, colour) },
} satisfies Record<string, { count: number; draw: Mote }>;

/** Sun or moon from the upper right: shade of leaves, a warm pool, shafts of light, dusk in the corners. */
export function mood(place: Look & { fringe: PropName }): string {
  const [sun, strength] = place.sun;
  const [dusk, depth] = place.dusk;
  // Each shaft drifts 430 to the left on its way down and grows half as wide again. The one at 700
  // with a width of 120 runs from 700 to 820 at the top and from 270 to 450 at the bottom.
  const shafts = [[700, 120], [560, 60], [860, 90]].map(([x, width]) =>
    `<path d="M${x} -60h${width}L${x - 430 + width * 1.5} 1240h${-width * 1.5}Z" fill="url(#shaft)"/>`
  ).join('');
  /** Branches that nobody sees throw their shade into the yard. */
  const branch = line(curve([-20, 0], [60, 22], [130, 16], [190, 34]), 5, dusk)
    + drawMany(
      11,
      (i) =>
        [-1, 1].map((side) =>
          group(
            flat('M0 0Q10 -13 34 -3Q14 9 0 0Z', dusk),
            i * 17,
            12 + Math.sin(i * 0.6) * 6,
            1.15 - i * 0.03,
            side * (48 - i * 2),
          )
        ).join(''),
    );
  // `branch` grows to the right from its origin, so those at the right edge are turned by 152 to
  // 190 degrees to reach back into the yard. For a fringe without leaves this is an empty string,
  // which also skips the blur below.
  const shade = leafy.includes(place.fringe)
    ? ([
      [772, 250, 152, 1.05],
      [790, 330, 176, 0.9],
      [-34, 850, 14, 0.95],
      [-40, 930, -10, 0.8],
      [780, 960, 165, 1],
      [770, 1030, 190, 0.8],
    ] as const).map(([x, y, turn, size]) => group(branch, x, y, size, turn)).join('')
    : '';
  const [slant, veil, corners] = ['slant', 'veil', 'corners'].map((name) => `${name}`);
  // Gradients first, then the layers. The blended ones act on what is already painted, so this
  // belongs above the place it lights, and the corners come last to darken the shafts too. The
  // wide pool is capped at 1, reached at a strength of about 0.59. The small one goes by the
  // square: a strength of 0.6 gives 0.18, half of it just 0.045.
  return gradient(
    'linear',
    'shaft',
    'x1="0" y1="0" x2="0" y2="1"',
    [0, sun, strength * 0.34],
    [0.7, sun, strength * 0.26],
    [1, sun, 0],
  )
    + gradient('linear', slant, 'x1="1" y1="0" x2=".1" y2=".8"', [0, sun, strength * 0.7], [0.5, sun, 0])
    + gradient('linear', veil, 'x1="0" y1="1" x2=".8" y2=".25"', [0.2, dusk, depth * 0.62], [0.75, dusk, 0])
    + gradient('radial', corners, 'cx=".55" cy=".44" r=".66"', [0.48, dusk, 0], [1, dusk, depth])
    + (shade && faded(blurred(shade, 3, [-2, 120, 742, 1020]), 0.2)) + blended(sheet(slant), 'soft-light')
    + blended(sheet(veil), 'multiply')
    + blended(glow(470, 500, 470, 720, sun, Math.min(1, strength * 1.7)), 'soft-light')
    + glow(600, 330, 330, 420, sun, strength * strength * 0.5)
    + blended(blurred(shafts, 12), 'screen') + blended(sheet(corners), 'multiply');
}
export type AirName = keyof typeof motes;

/** Motes thin out over the middle, where the battle is. */
export function airOf({ air: [name, colour] }: { air: [AirName, string] }): string {
  const roll = dice(23);
  const { count, draw } = motes[name] as { count: number; draw: Mote };
  // These kinds keep their drawn direction: gulls must not fly upside down, nor mist stand on end.
  // The others get any turn.
  const level = name === 'sand' || name === 'mist' || name === 'gulls' || name === 'glitter';
  return drawMany(count, (i) => {
    // Each third mote falls in the middle, 500 wide; the rest go left when odd and right when
    // even, into strips of 190. Of 80 flakes, 27 land in the middle and 53 at the sides.
    const x = i % 3 ? (i % 2 ? roll(-70, 120) : roll(620, 810)) : roll(120, 620);
    // The rolls are taken in a fixed order, x, y, size, then the turn if there is one, so one roll
    // more or less here rearranges the motes that follow.
    return group(draw(colour, i), x, roll(160, 1240), roll(0.6, 1.25), level ? 0 : roll(0, 360));
  });
}
