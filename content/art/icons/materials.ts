/** What things are built and raised with. */
import { blob, box, curve, form, join, lightOf, oval, patch, place, shadeOf, soft, star, strand,
  stroke } from '../board/index.ts';
import { raised } from './motifs/index.ts';
import { face, gleam, type Icon, leaning, metals, tones } from './pieces.ts';

const block = (x: number, y: number, colour: string) =>
  place(
    join(
      form(soft([[-26, -12], [-12, -24], [28, -24], [16, -12]], 3), lightOf(colour), 3),
      form(soft([[16, -12], [28, -24], [28, 10], [16, 22]], 3), shadeOf(colour), 3),
      form(box(-26, -12, 42, 34, 4), colour),
      stroke('M-16 0l6 5M4 10l-5 4', 2.6, shadeOf(colour)),
    ),
    x,
    y,
  );
const log = (x: number, y: number) =>
  place(
    join(
      form(soft([[-6, -17], [32, -25], [40, -10], [38, 8], [4, 17]], 6), '#a8653a'),
      form(oval(-8, 0, 17), '#f0cb8c'),
      stroke(oval(-8, 0, 10), 2.6, '#c98a4e'),
      patch(oval(-8, 0, 3.4), '#c98a4e'),
    ),
    x,
    y,
  );

export const materials = {
  stone: () => join(block(7, -17, '#a9aebb'), block(-10, 18, '#c3c7d0'), gleam('M-7 12H0', 4.4)),
  wood: () =>
    leaning(
      join(
        log(-4, -16),
        log(-18, 16),
        log(16, 18),
        stroke('M18 -38Q28 2 36 34', 10),
        stroke('M18 -38Q28 2 36 34', 5, '#ffe0a0'),
      ),
      -4,
      0.94,
      -2,
      2,
    ),
  starShard: () =>
    leaning(
      join(
        form(
          soft([
            [-8, -44],
            [8, -14],
            [42, -10],
            [18, 12],
            [12, 20],
            [0, 10],
            [-6, 24],
            [-18, 12],
            [-26, 18],
            [-22, -2],
            [-32, -18],
            [-16, -20],
          ], 4),
          '#ffd94f',
        ),
        patch(soft([[-5, -34], [6, -9], [28, -6], [8, 5], [-8, -4]], 3), '#fff6c9', 0.8),
        ...([[-24, 34, 7], [10, 36, 9], [32, 30, 5]] as const).map(([x, y, size]) =>
          form(soft([[x - size, y], [x, y - size], [x + size, y + 2], [x + 1, y + size]], 2), '#8fb2ff', 3)
        ),
      ),
      -8,
      1.05,
    ),
  essence: () =>
    leaning(
      join(
        form(
          blob([
            [-11, -26],
            [11, -26],
            [13, -10],
            [36, 12],
            [32, 36],
            [0, 43],
            [-32, 36],
            [-36, 12],
            [-13, -10],
          ]),
          '#cfeef2',
        ),
        patch(blob([[-28, 12], [-12, 8], [4, 14], [28, 9], [27, 30], [0, 37], [-27, 30]]), '#e2483a'),
        ...([[-10, 2, 5], [8, -2, 4], [0, -14, 3]] as const).map(([x, y, size]) =>
          patch(oval(x, y, size), '#f0695a')
        ),
        face(0, 23, 0.72, 'grim', '#4a1020'),
        form(box(-15, -34, 30, 10, 4), metals.gold, 3),
        form(box(-9, -46, 18, 14, 4), '#a8653a', 3),
        gleam('M24 4Q30 10 30 18', 5),
      ),
      9,
    ),
  scale: () =>
    leaning(
      join(
        form(blob([[-30, -34], [0, -42], [30, -34], [36, 0], [0, 44], [-36, 0]]), '#4fb37c'),
        stroke(curve([-22, -18], [0, -8], [22, -18]) + curve([-24, 0], [0, 12], [24, 0]), 3.4, '#2f7a5a'),
        gleam('M20 -29Q27 -18 27 -6', 5.6),
      ),
      12,
    ),
  whiskers: () =>
    join(
      ...[-1, 1].map((side) =>
        form(
          strand(
            [
              [side * -14, 44],
              [side * -2, 18],
              [side * 18, -2],
              [side * 34, -24],
              [side * 20, -42],
              [side * 6, -30],
              [side * 15, -22],
            ],
            [5, 12, 15, 15, 13, 10, 4],
          ),
          side > 0 ? '#ffb52e' : '#ff9a3a',
        )
      ),
      form(soft([[-6, 8], [-26, -2], [-24, 24], [-5, 18]], 5), tones.red, 3),
      form(soft([[6, 8], [26, -2], [24, 24], [5, 18]], 5), tones.red, 3),
      form(oval(0, 13, 9), '#ff7a5a', 3),
    ),
  horn: () =>
    leaning(
      join(
        form(strand([[-24, 40], [-10, 8], [6, -16], [28, -44]], [30, 26, 17, 3]), metals.gold),
        form(strand([[-4, 8], [18, 4], [38, -10]], [13, 12, 3]), metals.gold),
        form(soft([[-42, 30], [-8, 44], [-14, 50], [-44, 40]], 3), '#a8552f', 3),
        stroke('M-26 18L-6 26M-18 2L0 9', 3.2, '#b9701a'),
      ),
      4,
    ),
  horseSoul: () =>
    join(
      form(
        blob([
          [-30, 40],
          [-42, 14],
          [-34, -6],
          [-38, -26],
          [-20, -18],
          [-16, -44],
          [2, -28],
          [14, -48],
          [22, -26],
          [38, -30],
          [36, -4],
          [44, 16],
          [30, 40],
          [0, 44],
        ]),
        '#4a8ff0',
      ),
      patch(
        blob([[-24, 34], [-32, 12], [-20, -8], [0, -20], [24, -14], [34, 12], [24, 34], [0, 38]]),
        '#9fdcff',
        0.9,
      ),
      raised('horse', '#f4fbff', { x: -1, y: 10, size: 50 }, '#2f5a9a'),
    ),
  hourglass: () =>
    leaning(
      join(
        form(
          blob([
            [-24, -34],
            [24, -34],
            [20, -10],
            [5, 0],
            [20, 10],
            [24, 34],
            [-24, 34],
            [-20, 10],
            [-5, 0],
            [-20, -10],
          ]),
          '#c9ecf2',
        ),
        patch(soft([[-14, 32], [14, 32], [0, 12]], 3), '#f2a23a'),
        patch(soft([[-13, -14], [13, -14], [0, 0]], 2), '#f2a23a'),
        ...[-44, 32].map((y) => form(box(-32, y, 64, 12, 5), '#a8552f')),
      ),
      10,
    ),
  star: () => join(form(soft(star(0, 3, 46, 23, 5), 8), '#ffc93f'), patch(oval(12, -12, 6, 4), '#fff8dc')),
  heart: () =>
    join(
      form(
        blob([[0, -18], [20, -36], [42, -20], [36, 8], [0, 42], [-36, 8], [-42, -20], [-20, -36]]),
        '#f0485a',
      ),
      patch(oval(21, -18, 8, 6), '#ffd0d6'),
    ),
  feather: () =>
    join(
      form(strand([[-34, 40], [-20, 12], [6, -18], [34, -42]], [6, 30, 36, 8]), '#b97ad0'),
      stroke(curve([-38, 44], [-16, 12], [28, -36]), 4, '#f4dcff'),
      stroke('M-6 12l16 4M6 -4l16 2M-14 6l-4 -14', 3, '#7a4a94'),
    ),
} satisfies Record<string, Icon>;
