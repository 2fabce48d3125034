/** The signs of the titles, 220 × 80 around 0, 0: a plaque with room for the words, and the joke that earned it. */
import { type Art, bar, blob, box, form, join, oval, patch, place, soft, strand,
  stroke } from '../../board/index.ts';
import { icons, raised } from '../../icons/index.ts';
import { bothSides, lettered, sparkle } from '../../icons/pieces.ts';
import { board, cloud, feather, grain, head, jadeRing, laurel, rays, rivets, starsAbove,
  tinyHat } from './pieces.ts';

/** `ink` and `edge` colour the words; `front` lies over them. */
export interface Sign {
  ink: string;
  edge: string;
  /**
   * A function, because the sign is built more than once: `signOf` calls it for the puppet and
   * again for the grey still. It should give the same drawing each time.
   */
  plaque: () => Art;
  /**
   * Needed only for what has to cover the words or the plaque's edge after the words are set.
   */
  front?: () => Art;
  /**
   * `signOf` takes 32 when this is left out.
   */
  size?: number;
}
const gold = '#ffc93a';
const silver = '#cfdae6';
const bronze = '#dc9258';
const iron = '#7f8a9c';
const cream = '#fff8e2';

/** In the order of the table `title`. */
export const signs: Sign[] = [
  {
    ink: '#fff0cf',
    edge: '#5d2f1e',
    plaque: () => join(board('#b9713f', '#8a4b2d'), grain('#8a4b2d')),
    front: () => feather(84, 10, 24),
  },
  {
    ink: cream,
    edge: '#3d4658',
    // The turn follows from the place: the outer feathers at -80 and 80 lean outwards by about 27
    // degrees. `Math.sign` moves the smaller ones 14 towards the middle on either side, to -66 and
    // 66. The board comes last and covers the quills.
    plaque: () =>
      join(
        ...[-80, 80].flatMap((x) => [
          feather(x, -4, x / 3),
          feather(x + Math.sign(x) * -14, -6, x / 9, '#ffdf9a', 0.8),
        ]),
        board(iron, '#b5c0cf'),
        rivets('#c9d2de'),
      ),
  },
  {
    ink: cream,
    edge: '#4a6488',
    size: 36,
    // The side pieces lie behind the bird, and the board in front of both, so that the bird looks
    // out over the upper edge.
    plaque: () =>
      join(
        bothSides((side) =>
          form(strand([[side * 14, -14], [side * 27, -26], [side * 30, -40]], [10, 11, 7]), '#fff3dc', 3)
        ),
        raised('chicken', '#fff3dc', { y: -21, size: 38 }),
        board(silver, '#ffffff'),
      ),
  },
  {
    ink: '#fffbe8',
    edge: '#a5501c',
    // The same drawing serves both ends. The left one is turned by -74 instead of being mirrored.
    plaque: () =>
      join(
        bothSides((side) =>
          place(
            icons.drumstick(),
            side * 78,
            -6,
            side > 0 ? 0 : -74,
            0.66,
          )
        ),
        board(gold, '#fff0a8'),
      ),
  },
  {
    ink: cream,
    edge: '#2f6a3f',
    // Here the board comes first and the roof lies over its upper edge, with the scallops swinging
    // between -6 and 0. The words are added later, so they still stay on top.
    plaque: () =>
      join(
        board('#4fa562', '#a5e09a', { height: 20 }),
        form(
          soft([
            [-100, -4],
            [-60, -32],
            [60, -32],
            [100, -4],
            [80, -2],
            [62, -6],
            [40, 0],
            [20, -6],
            [0, 0],
            [-20, -6],
            [-40, 0],
            [-62, -6],
            [-80, -2],
          ], 3),
          '#e8c468',
        ),
        stroke(
          'M-66 -24L-78 -10M-40 -27L-46 -10M-14 -27V-12M14 -27V-12M40 -27L46 -10M66 -24L78 -10',
          3,
          '#b98a3a',
        ),
      ),
  },
  {
    ink: '#fff3d4',
    edge: '#4a4250',
    size: 33,
    // The wall takes the place of a board, and its foot at 29 is where a usual board ends, so the
    // words fit as elsewhere. The joints between the stones keep to the top and the ends.
    plaque: () =>
      join(
        form(
          soft([
            [-96, 29],
            [-96, -22],
            [-78, -22],
            [-78, -32],
            [-58, -32],
            [-58, -22],
            [-38, -22],
            [-38, -32],
            [-12, -32],
            [-12, -22],
            [12, -22],
            [12, -32],
            [38, -32],
            [38, -22],
            [58, -22],
            [58, -32],
            [78, -32],
            [78, -22],
            [96, -22],
            [96, 29],
          ], 3),
          '#a39a92',
        ),
        stroke('M-90 -8H90M-70 -20V-8M-30 -20V-8M30 -20V-8M70 -20V-8M-84 8H-70M70 8H84', 2.6, '#7a706c'),
      ),
    // The locks are placed at 37, so that their shackles, 12 high at a scale of 0.8, reach up to
    // about 27 and catch the wall's foot at 29. The shackle is stroked twice to get its outline.
    front: () => join(...[-72, -36, 0, 36, 72].map((x) =>
      place(
        join(
          stroke('M-4 -3V-7Q-4 -12 0 -12Q4 -12 4 -7V-3', 7),
          stroke('M-4 -3V-7Q-4 -12 0 -12Q4 -12 4 -7V-3', 2.6, '#e2e8f0'),
          form(box(-7.5, -4, 15, 12, 3), gold, 2.6),
        ),
        x,
        37,
        0,
        0.8,
      )
    )),
  },
  {
    ink: cream,
    edge: '#7a1a28',
    size: 36,
    // One number sets the whole fan. The sword for 50 stands at x 52.5, 6 lower than the middle of
    // the fan and turned by 45; the one for 10 is turned by only 9. The board hides the lower
    // parts.
    plaque: () =>
      join(
        ...[-50, -30, -10, 10, 30, 50].map((angle) => raised('sword', '#e9f0f7', {
          x: angle * 1.05,
          y: -13 + Math.abs(angle) * 0.12,
          size: 50,
          turn: angle * 0.9,
        })),
        board('#d8412f', '#ff9a7a', { height: 20 }),
      ),
  },
  {
    ink: cream,
    edge: '#8a4a24',
    size: 28,
    plaque: () =>
      join(
        cloud(-78, -10, 48, '#dff0f5'),
        cloud(84, -8, 44, '#dff0f5'),
        board('#e0a04a', '#ffe0a0'),
        stroke('M-70 24Q-30 12 4 20Q40 28 74 14', 4, '#f7d08a'),
      ),
    // The hat follows the bird, since it sits on its head, and both are in front because they
    // overlap the board's corner.
    front: () =>
      join(
        raised('chicken', '#ffe27a', { x: 82, y: -16, size: 30 }),
        form(soft([[70, -26], [82, -38], [94, -26]], 3), '#d9b06a', 3),
      ),
  },
  {
    ink: cream,
    edge: '#6b3a1e',
    // The board is narrowed to 78 because the laurel's leaves begin between 76 and 82. At the
    // usual 88 it would cover much of them.
    plaque: () => join(laurel(bronze), board(bronze, '#ffcf9f', { width: 78 })),
  },
  {
    ink: cream,
    edge: '#4a6488',
    // The board comes after the star and covers its lowest tip, which reaches about -11 while the
    // board starts at -15.
    plaque: () => join(laurel(silver), starsAbove(1), board(silver, '#ffffff', { width: 78 })),
  },
  {
    ink: '#fffbe8',
    edge: '#a5501c',
    plaque: () => join(laurel(gold), starsAbove(2), board('#f2a62c', '#fff0a8', { width: 78 })),
  },
  {
    ink: '#fff6c9',
    edge: '#7a1a28',
    // From back to front: rays, laurel, board. The laurel would be lost behind the rays if they
    // changed places.
    plaque: () => join(rays('#ffe9a0'), laurel(gold), board('#dc4433', '#ffd45c', { width: 78 })),
    front: () => raised('crown', '#ffe27a', { y: -25, size: 42 }),
  },
  {
    ink: '#fff3d4',
    edge: '#1f5a4c',
    // `as const` keeps every pair a number and a colour. Without it both would be typed as either,
    // and `tinyHat` would not accept them. The gap between -38 and 38 is left for the bowl in
    // front.
    plaque: () =>
      join(
        ...([[-66, '#e2483a'], [-38, '#4f7fc0'], [38, '#7a5ac0'], [66, '#e89a3a']] as const).map((
          [x, colour],
        ) => tinyHat(x, -16, colour)),
        board('#4fa58f', '#bdf0dc'),
      ),
    front: () =>
      place(
        join(
          stroke('M-5 -15Q-9 -20 -5 -25M5 -15Q1 -20 5 -25', 3, '#ffffff'),
          form(blob([[-14, -10], [14, -10], [9, 6], [-9, 6]]), '#fffaf0', 3),
          patch(oval(0, -9, 11, 3), '#b5763a'),
        ),
        0,
        -16,
      ),
  },
  {
    ink: '#8a2a2f',
    edge: '#fff6df',
    // The hair colours are picked by position, so heads and colours must stay equal in number. The
    // board reaches 84 and the posts begin at 83, so no gap opens between them.
    plaque: () =>
      join(
        ...[-56, -34, -12, 12, 34, 56].map((x, i) =>
          head(x, -20, ['#4a3036', '#a5482f', '#8f8b98', '#e2a03a', '#4a3a6a', '#7a4a33'][i])
        ),
        board('#fff0cf', '#e2b878', { width: 84 }),
        bothSides((side) =>
          join(
            form(box(side * 90 - 7, -20, 14, 48, 6), gold),
            form(oval(side * 90, -21, 6), '#e2483a', 3),
            form(oval(side * 90, 30, 6), '#e2483a', 3),
          )
        ),
      ),
  },
  {
    ink: '#fff6d4',
    edge: '#1f5030',
    plaque: () =>
      join(
        raised('glaive', '#e0f0ea', { x: 62, y: -10, size: 74, turn: 38 }),
        cloud(-76, -10, 52, '#a9e2a0'),
        cloud(92, 20, 36, '#a9e2a0'),
        board('#3f9a5a', '#ffd45c'),
      ),
  },
  {
    ink: '#fff0c0',
    edge: '#5a1020',
    // Every x is multiplied by `side`, also inside the path, so one description draws both halves.
    // The gem follows the board because it straddles the upper edge, from -28 to -6.
    plaque: () =>
      join(
        bothSides((side) =>
          join(
            form(
              strand([[side * 8, -12], [side * 26, -34], [side * 62, -36], [side * 96, -14]], [8, 13, 14, 3]),
              '#ffb52e',
              3,
            ),
            stroke(
              `M${side * 40} -42L${side * 44} -30M${side * 58} -42L${side * 60} -30M${side * 75} -35L${
                side * 73
              } -24`,
              4,
              '#9c2a35',
            ),
          )
        ),
        board('#c9302f', '#ffc93a'),
        form(soft([[0, -28], [10, -17], [0, -6], [-10, -17]], 2), gold, 3),
      ),
  },
  {
    ink: cream,
    edge: '#43304a',
    // The upright sword is last of the three weapons and covers the place where the others cross.
    // The three bars meet without a gap: -80 + 54 = -26, then -26 + 52 = 26, and 26 + 54 = 80.
    plaque: () =>
      join(
        raised('spear', '#9fdcff', { x: -38, y: -12, size: 66, turn: -34 }),
        raised('halberd', '#ffb08a', { x: 38, y: -10, size: 62, turn: 34 }),
        raised('sword', '#ffe27a', { y: -14, size: 62 }),
        board('#6f5a94', '#c9b2ec'),
        patch(box(-80, 22, 54, 4, 1), '#5fb3e9'),
        patch(box(-26, 22, 52, 4, 1), '#ffd45c'),
        patch(box(26, 22, 54, 4, 1), '#f2705e'),
      ),
  },
  {
    ink: '#fff3c9',
    edge: '#7a2f14',
    plaque: () => join(board('#e8762c', '#ffcf7a')),
    // The heads form a shallow arch: the middle one is at -20 and the outermost ones are 2 × 1.6 =
    // 3.2 lower. The colours go by position, one for each x.
    front: () => join(...[-68, -34, 0, 34, 68].map((x, i) =>
      raised(
        'tiger',
        ['#ffb04a', '#ffffff', '#ffd23f', '#9fd0f2', '#ff9a7a'][i],
        { x, y: -20 + Math.abs(i - 2) * 1.6, size: 32 },
      )
    )),
  },
  {
    ink: '#fff0c9',
    edge: '#5a1020',
    // The flag replaces the board and covers about the same height, so the words still fit. It is
    // drawn after the pole, and its right edge zigzags between 82 and 100 to look torn.
    plaque: () =>
      join(
        bar('M-92 29L-92 -28', 7, '#a8653a'),
        form(soft([[-92, -40], [-82, -26], [-102, -26]], 2), '#dfe7f0', 3),
        form(
          soft([
            [-90, -16],
            [88, -18],
            [98, -4],
            [84, 2],
            [100, 12],
            [82, 18],
            [96, 30],
            [60, 28],
            [40, 32],
            [10, 27],
            [-20, 32],
            [-90, 28],
          ], 3),
          '#c9352f',
        ),
        patch(oval(70, -6, 5, 4), '#7a1a28'),
        patch(oval(-66, 20, 4, 5), '#7a1a28'),
      ),
  },
  {
    ink: '#f2e2ff',
    edge: '#2f1f48',
    plaque: () => join(board('#5d4a80', '#b08ad6')),
    // The crack has to follow the skull that it runs across.
    front: () =>
      join(raised('skull', '#d9b2f2', { y: -20, size: 44 }), stroke('M4 -36L-2 -27L5 -21L0 -12', 3.2)),
  },
  {
    ink: '#7a4a2c',
    edge: '#fffaf0',
    size: 27,
    // The sheets are stacked from back to front, and the last and largest carries the words. The
    // two lines of writing lie at -24 and 29, on the strips of the lower sheets that it leaves
    // uncovered.
    plaque: () =>
      join(
        form(soft([[-70, -34], [96, -30], [92, -6], [-74, -10]], 3), '#e2cfa8'),
        form(soft([[-96, 10], [72, 16], [68, 34], [-92, 31]], 3), '#ecdcb8'),
        form(soft([[-100, -14], [100, -10], [98, 27], [-96, 24]], 3), '#fff6df'),
        stroke('M-60 -24H70M-70 29H40', 3, '#c9a878'),
      ),
  },
  {
    ink: '#eafff4',
    edge: '#1f4f4a',
    // The rings are 30 apart with a radius of 15, so they just touch. The board covers their lower
    // halves.
    plaque: () =>
      join(
        jadeRing(-30, -22, '#7fe0b0'),
        jadeRing(30, -22, '#ffb0c0'),
        jadeRing(0, -25, '#ffe27a'),
        board('#2f8f80', '#8fe8cf'),
      ),
    front: () => join(sparkle(12, -36, 7), sparkle(-86, -10, 7), sparkle(88, 24, 6)),
  },
  {
    ink: '#8a2a1f',
    edge: '#fff3d4',
    // The creases stand at -50, 0 and 50, where the outline has its bends. Move both together, or
    // the folds no longer meet the edge.
    plaque: () =>
      join(
        form(
          soft([[-100, -20], [-50, -28], [0, -20], [50, -28], [100, -20], [100, 26], [50, 33], [0, 27], [-50,
            33], [-100, 26]], 4),
          '#f0dcaa',
        ),
        stroke('M-50 -26V33M0 -18V27M50 -26V33', 2.6, '#d9b878'),
        patch(blob([[-92, -4], [-76, -14], [-60, -4], [-72, 8], [-88, 10]]), '#a9c98a'),
        patch(blob([[60, 10], [78, 2], [92, 14], [80, 26], [64, 24]]), '#a9c98a'),
        stroke('M-90 22Q-60 12 -30 24', 4, '#8fc4e0'),
      ),
    // The stamp and its sign are drawn straight around 0, 0 and then turned as one by 10.
    front: () =>
      place(
        join(form(box(-15, -15, 30, 30, 4), '#d8362f', 3), lettered('印', 0, 0, 23, '#fff0cf')),
        84,
        -16,
        10,
      ),
  },
  {
    ink: '#fff6c9',
    edge: '#16386a',
    // The disc reaches from -42 to 30, so only its upper part stands above the board. The waves at
    // -84 and 84 show beyond the board's ends, which is why it is narrowed to 80.
    plaque: () =>
      join(
        rays('#bfe8ff'),
        form(oval(0, -6, 36), '#4f9be0'),
        stroke('M-30 -20Q-15 -28 0 -20Q15 -12 30 -20', 4, '#a9dcff'),
        bothSides((side) => raised('wave', '#8fd4ff', { x: side * 84, y: 4, size: 48 })),
        board('#2f6fc0', '#ffd45c', { width: 80 }),
      ),
    // The large shape ends at -16, right at the board's upper edge of -15, so it seems to stand
    // there. The red piece must come after it to be seen.
    front: () =>
      join(
        form(soft([[-14, -16], [-17, -40], [0, -47], [17, -40], [14, -16]], 4), gold),
        form(box(-8, -34, 16, 14, 3), '#e2483a', 3),
        bothSides((side) => form(box(side * 16 - 4, -26, 8, 14, 3), gold, 3)),
      ),
  },
];
