/** Stones that are worth more than they weigh. */
import { blob, box, clipped, curve, form, ink, join, lightOf, oval, patch, place, type Point, soft, star,
  strand, stroke } from '../board/index.ts';
import { type MotifName, printed, raised } from './motifs/index.ts';
import { gleam, type Icon, leaning, lettered, stone } from './pieces.ts';

/**
 * The common outline of several stones below, kept as points so that each user can round or paint
 * it in its own way.
 */
const pebble: Point[] = [[-38, -10], [-22, -34], [8, -40], [34, -24], [41, 6], [26, 32], [-8, 39], [-35, 24]];
/** The four beasts sleep in stones of their own cut. */
const beastStones: Record<string, [MotifName, stone: string, beast: string, cut: Point[]]> = {
  stoneDragon: ['dragon', '#2f9a72', '#b5f0c8', [
    [0, -45],
    [36, -20],
    [32, 26],
    [0, 44],
    [-32, 26],
    [-36, -20],
  ]],
  stoneTiger: ['tiger', '#b8c6da', '#ffffff', [
    [-32, -36],
    [32, -36],
    [44, 0],
    [32, 36],
    [-32, 36],
    [-44, 0],
  ]],
  stonePhoenix: ['phoenix', '#dc4030', '#ffd45c', [
    [0, -47],
    [20, -22],
    [44, -8],
    [30, 20],
    [18, 42],
    [-18, 42],
    [-30, 20],
    [-44, -8],
    [-20, -22],
  ]],
  stoneTortoise: ['tortoise', '#4a4668', '#a9c8b0', [
    [-22, -40],
    [22, -40],
    [42, -14],
    [42, 18],
    [20, 40],
    [-20, 40],
    [-42, 18],
    [-42, -14],
  ]],
};
/**
 * The inner line is the cut drawn in towards the origin at 0.83: a corner at (0, -45) moves to (0,
 * -37.35). This leaves an even border only while a cut is centred on the origin.
 */
const beastStone = ([beast, colour, light, cut]: [MotifName, string, string, Point[]]) =>
  leaning(
    join(
      form(soft(cut, 6), colour),
      stroke(soft(cut.map(([x, y]): Point => [x * 0.83, y * 0.83]), 5), 2.8, lightOf(colour)),
      raised(beast, light, { size: 54, y: 1 }),
      gleam('M19 -28L25 -22', 5),
    ),
    -4,
  );
/**
 * Five colours, to match the five corners of fiveStone; the puzzle uses them as stripes.
 */
const rainbow = ['#e2604e', '#ffb04a', '#5fc08a', '#5fb3e9', '#b98ae6'];
/**
 * A closed outline, used three times below: as the filled shape, as the clip for the stripes and
 * as the line on top.
 */
const puzzle = 'M-34 -18L-14 -18C-20 -30 -12 -42 0 -42C12 -42 20 -30 14 -18L34 -18L34 0'
  + 'C44.0 -6.0 48.0 4.0 46.0 12.0C44.0 20.0 38.0 20.0 34.0 16.0L34.0 40.0L-34.0 40.0L-34.0 24.0C-22.0 28.0 -16.0 20.0 -16.0 12.0C-16.0 4.0 -22.0 -4.0 -34.0 0.0Z';

/**
 * Object.fromEntries forgets the key names, so the cast restores them. A new beast needs its name
 * in the cast as well as its row in the table, or callers cannot see it by type.
 */
export const stones = {
  ...Object.fromEntries(
    Object.entries(beastStones).map(([name, recipe]) => [name, () => beastStone(recipe)]),
  ) as Record<'stoneDragon' | 'stoneTiger' | 'stonePhoenix' | 'stoneTortoise', Icon>,
  // Five coloured wedges meet in the middle of one pebble, cut off at its edge.
  fiveStone: () => {
    const path = soft(pebble, 12);
    // A star has two corners for each point, so 2.5 points make a pentagon. Its radius of 80 is
    // far larger than the pebble, so the wedges overshoot the edge everywhere and the clip leaves
    // no gap.
    const corners = star(0, 0, 80, 80, 2.5);
    // The remainder closes the ring: the last wedge asks for corner 5 and gets corner 0.
    const at = (i: number) => corners[i % 5].map(Math.round).join(' ');
    // Only the paint is taken, as one string, because the wedges are clipped together and need no
    // rims of their own. The spokes follow the wedges so that they cover the seams.
    const wedges = rainbow.map((colour, i) => patch(`M0 0L${at(i)}L${at(i + 1)}Z`, colour).paint).join('')
      + stroke(corners.map((_, i) => `M0 0L${at(i)}`).join(''), 3.4).paint;
    // The yellow form supplies the rim, as the clipped layer has an empty one. The wedges then
    // cover the form, so its edge is stroked again on top of them.
    return leaning(
      join(
        form(path, '#ffd45c'),
        { rim: '', paint: clipped('five', path, wedges) },
        stroke(path, 4),
        form(oval(0, 0, 15), '#fffaf0', 3),
        printed('yinyang', ink, '#fffaf0', { size: 21 }),
        gleam('M20 -24Q29 -17 31 -7', 5),
      ),
      6,
    );
  },
  // The stone stands between two layers of water: the splash is painted before it, the waves after
  // it, so it seems to sit in the pool.
  washStone: () =>
    join(
      form(
        soft([
          [-42, 34],
          [-46, 2],
          [-32, 14],
          [-26, -16],
          [-12, 8],
          [0, -6],
          [12, 8],
          [26, -16],
          [32, 14],
          [46, 2],
          [42, 34],
        ], 5),
        '#8fdcf6',
      ),
      place(stone(pebble, '#2fb0a8', gleam('M10 -26Q24 -22 28 -8', 6)), 0, -8, 14, 0.72),
      form(
        blob([[-42, 24], [-22, 14], [0, 24], [22, 14], [42, 24], [32, 44], [0, 48], [-32, 44]]),
        '#5fc4ee',
      ),
      gleam('M18 27Q25 24 31 28', 4.4),
      ...([[-30, -34, 7], [34, -28, 5.5]] as const).map(([x, y, size]) =>
        form(oval(x, y, size), '#c9f2ff', 3)
      ),
    ),
  wishStone: () => leaning(stone(pebble, '#ff9ab4', lettered('愿', -1, 1, 44, '#fff6e2', '#b8476a')), 8),
  // The same curve is stroked twice. The lower stroke is 14 wide and the upper 8, which leaves a
  // dark edge of 3 on either side.
  dragonPearl: () =>
    join(
      form(oval(0, 0, 43), '#ff9a2e'),
      patch(oval(6, -6, 32), '#ffc05a', 0.7),
      stroke(curve([-22, 20], [10, 27], [26, 6], [8, -8], [-8, 4]), 14, '#c9501c'),
      stroke(curve([-22, 20], [10, 27], [26, 6], [8, -8], [-8, 4]), 8, '#ffe27a'),
      raised('dragon', '#ffe27a', { x: -10, y: -4, size: 38 }, '#a33a14'),
      gleam('M18 -33Q30 -27 34 -14', 6),
    ),
  // Three tails trail to the upper left, shifted across their direction by i. For i = 1 the points
  // are (9, -13), (-15, -35) and (-35, -47). They begin at the middle with their widest part, so
  // the stone has to come last to hide those blunt ends.
  meteorite: () =>
    join(
      ...[-1, 0, 1].map((i) =>
        form(
          strand(
            [
              [-2 + i * 11, -2 - i * 11],
              [-24 + i * 9, -26 - i * 9],
              [-43 + i * 8, -44 - i * 7 + (i ? 4 : 0)],
            ],
            [20, 15, 2],
          ),
          i ? '#ff9a4e' : '#ffd45c',
          3,
        )
      ),
      place(
        stone(
          pebble,
          '#7d52a8',
          join(
            stroke('M-26 4L-10 -4L-2 10L14 4L20 18M-10 -4L-6 -20L8 -26M14 4L28 -4', 6.4, '#4f2f78'),
            stroke('M-26 4L-10 -4L-2 10L14 4L20 18M-10 -4L-6 -20L8 -26M14 4L28 -4', 3.6, '#ffd45c'),
          ),
        ),
        8,
        8,
        0,
        0.84,
      ),
    ),
  // Top, side and front meet at the corner (26, -2); three shades of blue make them a block. Move
  // that corner in all the shapes together. The sparks are outside the leaning part and so stay
  // upright.
  whetstone: () =>
    join(
      leaning(
        join(
          form(soft([[-36, -2], [-20, -20], [40, -20], [26, -2]], 4), '#a9dcff'),
          form(soft([[26, -2], [40, -20], [40, 6], [26, 24]], 4), '#3d74b8'),
          form(box(-36, -3, 62, 27, 4), '#5aa2e2'),
          lettered('强', -5, 10, 21, '#eaf6ff', '#2f5a9a'),
          gleam('M4 -13H24', 4),
        ),
        -14,
        1,
        0,
        6,
      ),
      ...([[-26, -28, 11], [4, -36, 8], [38, 30, 7]] as const).map(([x, y, size]) =>
        form(soft(star(x, y, size, size * 0.4, 4), 1), '#ffd45c', 2.8)
      ),
    ),
  // Each stripe is 22 wide and starts 22 after the one before, so they touch without gaps. They
  // slant by 38 between the bottom at 60 and the top at -60, well outside the shape, and the clip
  // trims them. The outline is stroked last because the stripes cover its inner half.
  puzzle: () =>
    leaning(
      join(
        form(puzzle, '#ffd45c'),
        {
          rim: '',
          paint: clipped(
            'puzzle',
            puzzle,
            rainbow.map((colour, i) =>
              patch(`M${-60 + i * 22} 60L${-22 + i * 22} -60L${i * 22} -60L${-38 + i * 22} 60Z`, colour).paint
            ).join(''),
          ),
        },
        stroke(puzzle, 3.4),
        gleam('M4 -33Q9 -32 11 -26', 4.4),
      ),
      10,
      0.96,
    ),
} satisfies Record<string, Icon>;
