/** Wings that hang behind the lord. Each is drawn once, for his right side: the root is at 0, 0, the tip up and to the right. */
import { type Art, bar, blob, curve, form, join, lightOf, mix, oval, palette, patch, place, type Point, soft,
  star, strand, stroke } from '../../board/index.ts';
import { flame, flat, gem, glow, quill, twinkle } from '../bits.ts';

const { gold } = palette;

/** A row of feathers along the arm of a wing: the first hangs at the shoulder, the last points up from the wrist. */
interface Row {
  /**
   * At least 2, because `plumage` divides by `count - 1` to spread the feathers.
   */
  count: number;
  /**
   * The length of the first feather, at the shoulder.
   */
  short: number;
  /**
   * The greatest length, reached about five sixths of the way along the arm; the last feather is
   * slightly shorter again.
   */
  long: number;
  width: number;
  /**
   * A function gets the feather's place in the row, from 0 at the shoulder to 1 at the wrist.
   */
  colour: string | ((share: number) => string);
  tip?: string;
}

/**
 * Finds the point at a share from 0 to 1 of the way along the bones, which must be two or more.
 * Every bone takes an equal part of the share, however long it is. With `middle` and 0.75, `place`
 * is 1.5, so the result lies halfway along the second bone, at 55, -50.
 */
const along = (points: Point[], share: number): Point => {
  const place = share * (points.length - 1);
  // Stops at the last bone's start. At share 1 `place` is the last index, and without the limit
  // the next point would be past the end; now `rest` becomes 1 and gives the last point exactly.
  const from = Math.min(points.length - 2, Math.floor(place));
  const rest = place - from;
  return [
    points[from][0] + (points[from + 1][0] - points[from][0]) * rest,
    points[from][1] + (points[from + 1][1] - points[from][1]) * rest,
  ];
};

/** A bird's wing: the longest rows first, the arm on top. `turns` are the directions of the first and the last feather. */
function plumage(
  bones: Point[],
  thickness: number,
  colour: string,
  turns: [number, number],
  rows: Row[],
): Art {
  // Each row becomes one `Art` and the order is kept, so short rows have to come later in the list
  // to lie on the long ones. The row's colour is renamed because `colour` is already the arm's.
  const feathers = rows.map(({ count, short, long, width, colour: dye, tip }) =>
    join(...Array.from({ length: count }, (_, i) => {
      // Dividing by one less than the count puts the first feather at 0 and the last at 1, right
      // on both ends of the bones.
      const share = i / (count - 1);
      const tone = typeof dye === 'string' ? dye : dye(share);
      // The power of 1.2 makes the turn start slowly, and the sine lets the length grow fast and
      // then ease off. For the white wing's third feather the share is 0.4: the turn is about 119
      // on the way from 158 to 40, and the length about 64 between 42 and 74.
      return quill(
        ...along(bones, share),
        turns[0] + (turns[1] - turns[0]) * share ** 1.2,
        short + (long - short) * Math.sin(share * Math.PI * 0.6),
        width,
        tone,
        tip,
      );
    }))
  );
  // The arm comes after the feathers to cover their roots. Its highlight follows the first three
  // bone points, so on `great` it ends before the wrist.
  return join(
    ...feathers,
    form(strand(bones, [thickness * 0.7, thickness, thickness * 0.75, thickness * 0.4]), colour),
    stroke(curve(...bones.slice(0, 3).map(([x, y]): Point => [x + 3, y - 3])), 3, lightOf(colour)),
  );
}

/**
 * Drawn around 0, 0, so it has to be placed. The gaps between the teeth reach in to 0.74 of the
 * size.
 */
const cog = (size: number, teeth: number, colour: string) =>
  join(
    form(soft(star(0, 0, size, size * 0.74, teeth), 3), colour, 3),
    form(oval(0, 0, size * 0.34), '#6b4330', 2.8),
  );
/**
 * Also drawn around 0, 0, with its point up; it is 28 high before `place` scales it.
 */
const drop = () =>
  join(
    form('M0 -16C7 -6 10 0 10 5C10 11 5 14 0 14C-5 14 -10 11 -10 5C-10 0 -7 -6 0 -16Z', '#8fd8f5', 3),
    patch(oval(3, 4, 2.4, 4), '#ffffff'),
  );
/** A feather whose tip rolls up. */
const curl = (turn: number, length: number, colour: string) =>
  place(
    join(
      form(
        strand(
          [
            [0, 0],
            [7, -length * 0.5],
            [0, -length * 0.84],
            [16, -length],
            [30, -length * 0.9],
            [22, -length * 0.78],
          ],
          [13, 26, 21, 16, 12, 4],
        ),
        colour,
        3,
      ),
      stroke(curve([1, -16], [7, -length * 0.5], [1, -length * 0.8]), 2.6, lightOf(colour)),
    ),
    16,
    -14,
    turn,
  );

const small: Point[] = [[0, 0], [34, -20], [62, -46]];
const middle: Point[] = [[0, 0], [38, -26], [72, -74]];
/**
 * Four points where the others have three, so each bone here takes a third of a row's feathers,
 * not half.
 */
const great: Point[] = [[0, 4], [46, -30], [84, -92], [112, -124]];

/**
 * Parts are listed from back to front, so a glow stands first. A turn of 0 points straight up and
 * 180 straight down: a wing's feathers begin near 160 and swing up as the number falls.
 */
export const drawings = {
  white: () =>
    plumage(
      small,
      24,
      '#ffffff',
      [158, 40],
      [{ count: 6, short: 42, long: 74, width: 24, colour: '#ffffff', tip: '#dcecfa' }],
    ),
  // Panels and rods are both 26 degrees apart and set off by 13, so each panel lies between two
  // rods. They share the pivot 4, 0; change one list of turns and the rods leave the seams.
  clockwork: () =>
    join(
      ...[118, 92, 66, 40].map((turn, i) =>
        place(
          form(
            soft([[-3, 0], [3, 0], [22, -116 - i * 7], [2, -130 - i * 8], [-20, -116 - i * 7]], 3),
            i % 2 ? '#e0b67a' : '#f4dcb0',
            3,
          ),
          4,
          0,
          turn,
        )
      ),
      ...[131, 105, 79, 53, 27].map((turn, i) =>
        place(bar(`M0 0L0 ${-124 - i * 7}`, 6, '#a8653c'), 4, 0, turn)
      ),
      place(cog(27, 10, '#e0a04a'), 76, -40),
      place(cog(18, 8, '#b9c4cf'), 112, -66),
      place(join(bar('M0 0L0 18', 5, '#b9c4cf'), form(oval(0, -2, 8, 5), '#b9c4cf', 2.6)), 116, 62, 28),
    ),
  // Both rows have 8 feathers and so share roots and directions. The dark ones are 16 to 22
  // shorter, which lets the bright tips show as a burning edge.
  crow: () =>
    join(
      glow(76, -56, 150, '#ffb52e', 0.9),
      plumage(
        middle,
        32,
        '#4a3a50',
        [158, 30],
        [
          { count: 8, short: 78, long: 132, width: 29, colour: '#ff9a2e', tip: '#ffe27a' },
          { count: 8, short: 62, long: 110, width: 28, colour: '#4a3a50', tip: '#6b5570' },
        ],
      ),
    ),
  // The whole wing is enlarged by 1.16 and moved 6 right, so the coordinates inside are not the
  // final ones: x 122 ends up near 148.
  butterfly: () =>
    place(
      join(
        form(blob([[0, 6], [24, 12], [74, 20], [90, 56], [58, 88], [20, 58]]), '#ffd05a'),
        form(blob([[0, 2], [16, -46], [62, -96], [116, -86], [122, -38], [74, 6], [24, 12]]), '#ff8fb0'),
        flat(
          join(
            form(oval(88, -54, 22), '#ffe27a', 2.8),
            patch(oval(90, -56, 10), '#ffffff'),
            form(oval(62, 46, 14), '#ff8fb0', 2.8),
            patch(oval(64, 44, 5.4), '#ffffff'),
          ),
        ),
        stroke(curve([6, 0], [30, -28], [56, -50]), 3, '#c9527a'),
        ...[[112, -74], [114, -36], [70, -84]].map(([x, y]) => patch(oval(x, y, 5), '#ffffff')),
      ),
      6,
      0,
      0,
      1.16,
    ),
  cicada: () => {
    // Builds its `Art` by hand because the pane is see-through. The rim has no fill, which would
    // show through the 0.78 paint. Its 8 wide line stands out 1.3 beyond the 5.4 wide amber
    // border.
    const pane = (points: Point[]): Art => ({
      rim: `<path d="${blob(points)}" stroke-width="8" fill="none"/>`,
      paint: patch(blob(points), '#e4fff2', 0.78).paint + stroke(blob(points), 5.4, '#e0a52e').paint
        + stroke(blob(points), 2, '#fff0a0').paint,
    });
    const vein = (...points: Point[]) => stroke(curve(...points), 3, '#e0a52e');
    return join(
      glow(90, -40, 116, '#fff0a0', 0.5),
      pane([[0, 6], [50, 18], [100, 48], [98, 84], [54, 76], [10, 32]]),
      pane([[0, 2], [44, -50], [118, -124], [160, -124], [150, -74], [92, -8], [24, 14]]),
      vein([8, 0], [68, -52], [146, -114]),
      vein([14, 4], [78, -30], [146, -86]),
      vein([60, -46], [74, -28], [68, -4]),
      vein([100, -82], [116, -64], [108, -34]),
      vein([8, 14], [50, 44], [92, 74]),
      vein([40, 38], [62, 34], [80, 38]),
      twinkle(128, -102, 12),
      twinkle(70, 36, 8),
    );
  },
  // The row of feathers covers the roots of the first two curls, and the last four lie over the
  // arm. The turns fall from 128 to 9 across both groups, so they read as one fan.
  bluebird: () =>
    join(
      ...[128, 102].map((turn, i) => curl(turn, 118 + i * 14, '#6fd3d0')),
      plumage(
        middle,
        28,
        '#3d8fc0',
        [160, 70],
        [{ count: 7, short: 56, long: 96, width: 24, colour: '#6fd3d0', tip: '#d3fbf0' }],
      ),
      ...[78, 54, 31, 9].map((turn, i) => curl(turn, 138 + i * 15, i % 2 ? '#3fbfae' : '#2f9fb5')),
    ),
  // One outline without bones. The third number of a drop is its scale, so the smallest is about
  // 17 high.
  whale: () =>
    join(
      form(
        blob([[-4, 8], [18, -44], [66, -104], [134, -140], [170, -122], [142, -96], [134, -64], [104, -48], [
          98,
          -14,
        ], [66, -4], [54, 28], [18, 26]]),
        '#35549a',
      ),
      patch(blob([[8, 14], [34, -30], [80, -82], [138, -122], [100, -64], [66, -20], [36, 16]]), '#5b86d0'),
      stroke(curve([20, 4], [58, -50], [120, -106]), 3.4, '#a5d0f5'),
      stroke(curve([34, 8], [68, -28], [110, -66]), 3.4, '#a5d0f5'),
      ...[[122, -20, 1], [150, -58, 0.8], [90, 36, 0.9], [136, 14, 0.6]].map(([x, y, size]) =>
        place(drop(), x, y, 0, size)
      ),
    ),
  /** One band: behind the shoulders, round in a great loop, and off with the wind. */
  sash: () =>
    join(
      bar(curve([4, 10], [54, 34], [104, 22], [136, 46], [172, 34]), 25, '#c9302f'),
      stroke(curve([60, 28], [104, 16], [136, 40]), 3.6, '#f2806e'),
      bar(
        curve([0, 6], [62, 4], [126, -28], [150, -92], [110, -134], [62, -104], [46, -50], [8, 0]),
        27,
        '#e8453c',
      ),
      stroke(curve([70, -4], [122, -34], [142, -90], [108, -124], [70, -98]), 4, '#ffb09a'),
      form(soft([[158, 16], [188, 22], [178, 34], [190, 48], [160, 50]], 3), gold, 3),
    ),
  // The plumes' bends and eyes are measured in shares of `length`, but their widths are fixed, so
  // longer plumes look slimmer. The eye sits inside the same `place` and turns with its plume. The
  // feathers follow to hide the roots.
  phoenix: () =>
    join(
      glow(90, -70, 190, '#ff7a2e', 0.8),
      ...[[142, 126], [118, 154], [94, 178], [70, 194], [46, 202], [22, 190]].map(([turn, length]) =>
        place(
          join(
            flame(
              [
                [0, 0],
                [length * 0.13, -length * 0.42],
                [length * 0.12, -length * 0.78],
                [length * 0.02, -length],
                [-length * 0.14, -length * 1.1],
              ],
              [20, 40, 46, 26, 2],
            ),
            form(oval(length * 0.08, -length * 0.72, 13, 16), '#ffe27a', 2.8),
            patch(oval(length * 0.08, -length * 0.72, 8, 10), '#2fa7a0'),
            patch(oval(length * 0.08 + 1, -length * 0.74, 3.4, 4.4), '#ffffff'),
          ),
          10,
          -8,
          turn,
        )
      ),
      plumage(
        middle,
        34,
        '#e8453c',
        [160, 40],
        [{ count: 6, short: 46, long: 74, width: 28, colour: '#ff8a2e', tip: '#ffd84f' }],
      ),
    ),
  eagle: () =>
    join(
      glow(110, -80, 230, '#fff0a0', 0.85),
      plumage(
        great,
        30,
        '#ffd560',
        [168, 32],
        [
          {
            count: 11,
            short: 104,
            long: 186,
            width: 38,
            // Eleven feathers make ten steps, so the tone shifts by a tenth from one to the next,
            // darkest at the shoulder.
            colour: (share) => mix('#d9822a', '#ffbe34', share),
            tip: '#fff0b8',
          },
          { count: 10, short: 70, long: 112, width: 35, colour: '#ffd560', tip: '#fffbe0' },
          { count: 8, short: 38, long: 56, width: 31, colour: '#f6a92c', tip: '#ffd560' },
        ],
      ),
    ),
  /** Five rows, five colours, one great arc. */
  fivefold: () =>
    join(
      glow(110, -80, 220, '#fff3d0', 0.9),
      plumage(
        great,
        26,
        '#ff8a5a',
        [168, 32],
        ([['#8a5fd0', 190], ['#3d9ae8', 156], ['#3fbf8f', 122], ['#ffd23f', 88], ['#f2505e', 54]] as const)
          .map(
            ([colour, length], i): Row => ({
              count: 11 - i,
              short: length * 0.56,
              long: length,
              width: 37 - i * 1.6,
              colour,
              tip: lightOf(colour),
            }),
          ),
      ),
      gem(44, -30, 11, gold),
    ),
} satisfies Record<string, () => Art>;
