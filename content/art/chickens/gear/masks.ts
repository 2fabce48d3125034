/** What chickens have in their faces, or buzzing around them. */
import { blob, curve, form, join, oval, palette, patch, place, type Point, soft, star, strand,
  stroke } from '../../board/index.ts';
import { combRed, cord, cross, ironGrey, quill, steam } from '../kit.ts';
import { depth, hat } from './gear.ts';

/** A brim or a band that follows the round of the head. */
export const band = (y: number, high: number, colour: string, wide = 46) =>
  form(
    blob([
      [-wide + 2, y - 4],
      [2, y + 3],
      [wide + 2, y - 5],
      [wide + 1, y + high - 6],
      [2, y + high + 3],
      [-wide + 3, y + high - 5],
    ]),
    colour,
    3,
  );

export const masks = {
  redNose: hat(
    () =>
      join(
        patch(oval(27, 20, 8, 7), combRed),
        patch(oval(30, 17, 2.4, 2), '#ffd8c8'),
        patch(oval(-31, 19, 11, 7), '#ef4f48', 0.55),
      ),
    41,
  ),
  bubbles: hat(() =>
    join(
      ...([[56, -8, 8], [70, -28, 6], [62, -46, 4]] as const).map(([x, y, size]) =>
        form(oval(x, y, size), '#ffe3ea', 2.4)
      ),
    )
  ),
  goggles: hat(() =>
    join(
      band(-33, 9, '#5d3a30', 47),
      ...([[-15, 16], [20, 14]] as const).map(([x, size]) =>
        join(
          form(oval(x, -29, size, 14), palette.gold, 3.2),
          form(oval(x, -29, size - 5, 9), '#8fd3ea', 2.4),
          patch(oval(x + 4, -33, 3.4, 2.6), '#ffffff'),
        )
      ),
    )
  ),
  brassHorn: {
    ...hat(
      () =>
        join(
          form(soft([[22, 10], [36, 6], [92, -28], [104, 36], [44, 30], [24, 30]], 6), palette.gold),
          stroke(curve([40, 8], [42, 18], [42, 28]), 3, '#c9832a'),
          stroke(curve([58, -2], [62, 14], [62, 30]), 3, '#c9832a'),
          form(oval(98, 4, 12, 34), '#ffdf7f'),
          patch(oval(99, 5, 6.5, 24), '#8a4a1c'),
        ),
      depth.front,
    ),
    part: 'weapon',
    pivot: [26, 20] satisfies Point,
  },
  soundWaves: hat(
    () =>
      join(
        ...[0, 1, 2].map((i) =>
          stroke(
            curve([118 + i * 13, -20 - i * 8], [124 + i * 15, 4], [118 + i * 13, 28 + i * 8]),
            5,
            '#fff3c9',
          )
        ),
      ),
    depth.front,
  ),
  banditMask: hat(
    () =>
      join(
        form(strand([[-40, -2], [-62, -12], [-76, 2]], [9, 14, 4]), '#5d4a78', 3),
        form(strand([[-40, 2], [-60, 8], [-68, 22]], [9, 13, 4]), '#5d4a78', 3),
        form(
          blob([[-46, -16], [-18, -25], [2, -15], [20, -24], [45, -15], [45, 8], [22, 24], [4, 12], [-16, 25],
            [-44, 12]]),
          '#5d4a78',
          3,
        ),
      ),
    39.5,
  ),
  flies: hat(() =>
    join(
      ...([[66, -62, 15], [86, -34, -12]] as const).map(([x, y, turn]) =>
        place(
          join(
            form(oval(-7, -8, 8, 5.5), '#e6f3f7', 2.2),
            form(oval(8, -8, 8, 5.5), '#e6f3f7', 2.2),
            form(oval(0, 0, 9, 7), '#5d4a58', 2.2),
            patch(oval(4, -1, 2.4), '#ff6a5a'),
          ),
          x,
          y,
          turn,
        )
      ),
    )
  ),
  soot: hat(
    () =>
      join(
        patch(oval(-33, 16, 11, 7), '#4b3f4f', 0.55),
        patch(oval(38, 20, 7, 6), '#4b3f4f', 0.55),
        patch(oval(-22, 27, 5, 4), '#4b3f4f', 0.5),
      ),
    41,
  ),
  drill: {
    ...hat(
      () =>
        join(
          place(
            join(
              form(soft([[2, -16], [14, -18], [70, 2], [14, 20], [2, 18]], 4), '#c9d2de'),
              stroke('M18 -17Q28 0 18 18M34 -11Q42 1 34 12M49 -5Q54 1 49 7', 3.4, ironGrey),
              form(soft([[-8, -15], [6, -19], [10, 0], [6, 21], [-8, 17]], 6), '#8a5428', 3),
            ),
            10,
            24,
            12,
          ),
        ),
      depth.front,
    ),
    part: 'weapon',
    pivot: [0, 20] satisfies Point,
  },
  moustache: hat(
    () =>
      join(
        form(strand([[4, 28], [-18, 34], [-36, 20]], [8, 12, 3]), '#4a3036', 3),
        form(strand([[26, 30], [42, 36], [54, 22]], [8, 10, 3]), '#4a3036', 3),
      ),
    depth.front,
  ),
  plaster: hat(() =>
    join(
      form(blob([[-44, -18], [-32, -48], [2, -56], [36, -46], [46, -18], [24, -30], [-20, -32]]), '#fbf3e4'),
      stroke('M-38 -32Q0 -48 40 -30M-30 -46Q4 -34 34 -44', 3, '#d8c7ae'),
      place(cross(8, combRed), 14, -44),
      form(strand([[-40, -22], [-56, -30], [-64, -22]], [7, 11, 4]), '#fbf3e4', 3),
    )
  ),
  driverScarf: hat(
    () =>
      join(
        form(blob([[-38, 24], [-8, 36], [28, 33], [36, 40], [28, 52], [-8, 54], [-40, 42]]), '#fff3dc', 3.2),
        form(strand([[-34, 36], [-62, 24], [-88, 36], [-112, 22]], [16, 21, 20, 10]), '#fff3dc', 3.2),
        stroke('M-70 18L-72 38M-96 18L-100 36M-6 40L-8 52M14 39L14 52', 4, combRed),
      ),
    38,
  ),
  smokingBeak: hat(() => join(place(steam('#e9e2dd'), 50, 18, 40, 0.9)), depth.front),
  letter: {
    ...hat(
      () =>
        place(
          join(
            form(soft([[-30, -16], [30, -16], [30, 18], [-30, 18]], 4), '#fff8e6', 3.2),
            stroke('M-28 -13L0 6L28 -13', 3, '#d9b98a'),
            form(oval(0, 4, 9), combRed, 2.8),
            patch(soft(star(0, 4, 5, 2.4, 5), 1), '#ffd84f'),
            place(quill(32, '#fff3dc', 13), 24, -12, 32),
          ),
          46,
          34,
          10,
        ),
      depth.front,
    ),
    part: 'weapon',
    pivot: [24, 24] satisfies Point,
  },
  glasses: hat(
    () =>
      join(
        cord(oval(-17, 2, 23, 24), 3, palette.gold),
        cord(oval(21, 2, 19, 23), 3, palette.gold),
        stroke(curve([-40, -2], [-48, -6]), 4, palette.gold),
      ),
    42,
  ),
  /** Three chins, one below the other. */
  chins: hat(
    (feathers) =>
      join(
        ...[2, 1, 0].map((i) =>
          form(
            blob([
              [-40 - i * 7, 10 + i * 12],
              [6, 20 + i * 12],
              [48 + i * 7, 8 + i * 12],
              [42 + i * 4, 28 + i * 12],
              [6, 42 + i * 12],
              [-34 - i * 4, 29 + i * 12],
            ]),
            feathers,
            3,
          )
        ),
      ),
    29,
  ),
  towel: hat(() =>
    join(
      form(blob([[-30, -34], [-26, -50], [4, -56], [34, -50], [38, -34], [2, -28]]), '#fff6e6'),
      stroke('M-18 -50L-20 -34M24 -52L27 -34', 4, '#5f9fd6'),
    )
  ),
  sweat: hat(() =>
    join(
      ...([[-58, -20, -20], [-62, 4, -40]] as const).map(([x, y, turn]) =>
        place(
          form('M0 -12C5 -4 8 0 8 5C8 10 4 13 0 13C-4 13 -8 10 -8 5C-8 0 -5 -4 0 -12Z', '#a8e4f7', 2.6),
          x,
          y,
          turn,
        )
      ),
    )
  ),
} satisfies Record<string, ReturnType<typeof hat>>;
