/** The bodies that the eighty fish share. */
import { type Art, blob, form, join, lightOf, mirrored, oval, type Point, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';

export interface Build {
  body: string;
  behind: (back: string) => Art;
  front?: (back: string) => Art;
  face: Point;
  head: Point;
  size?: number;
  /** The middle of the light belly, where it isn't the usual one; `null` for a fish without. */
  belly?: Point | null;
}
const fin = (points: Point[], colour: string, radius = 5) => form(soft(points, radius), colour);
export const builds = {
  carp: {
    body: blob([[-24, 4], [-6, -24], [20, -25], [39, -4], [34, 18], [8, 29], [-14, 20]]),
    behind: (back) =>
      join(
        fin([[-18, 2], [-44, -24], [-38, 2], [-44, 28]], back),
        fin([[-10, -16], [-4, -42], [22, -34], [20, -18]], back),
      ),
    front: (back) => fin([[-4, 12], [-18, 24], [0, 26], [6, 18]], back),
    face: [20, -3],
    head: [18, -24],
  },
  slim: {
    body: blob([[-30, 2], [0, -16], [28, -17], [44, 0], [36, 14], [4, 19]]),
    behind: (back) =>
      join(
        fin([[-22, 2], [-46, -18], [-40, 4], [-46, 24]], back),
        fin([[-12, -8], [-10, -28], [8, -24], [12, -12]], back),
      ),
    front: (back) => fin([[2, 10], [-12, 22], [6, 24], [14, 14]], back),
    face: [26, -4],
    head: [24, -17],
  },
  moon: {
    body: blob(mirrored([[0, -34], [24, -26], [34, 0], [24, 26], [0, 34]])),
    behind: (back) =>
      join(
        fin([[-22, 0], [-46, -18], [-38, 0], [-46, 18]], back),
        fin([[-14, -24], [-18, -46], [6, -40], [8, -28]], back),
        fin([[-14, 24], [-18, 46], [6, 40], [8, 28]], back),
      ),
    face: [14, -4],
    head: [12, -32],
  },
  puffer: {
    body: oval(0, 4, 34, 32),
    behind: (back) =>
      join(
        form(soft(star(0, 4, 46, 34, 13), 2), back),
        fin([[-30, 4], [-48, -8], [-44, 5], [-48, 18]], back),
      ),
    face: [6, 0],
    head: [4, -28],
    belly: [2, 24],
  },
  eel: {
    body: strand([[-40, -8], [-32, 22], [-8, 28], [0, 2], [14, -18], [32, -14]], [4, 17, 23, 25, 30, 34]),
    behind: (back) => form(strand([[-36, 8], [-20, 38], [4, 34], [12, 6]], [4, 14, 16, 6]), back),
    face: [27, -15],
    head: [24, -32],
    size: 1.02,
    belly: null,
  },
  cat: {
    body: blob([[-32, 12], [-10, -8], [14, -27], [40, -16], [43, 10], [20, 25], [-10, 24]]),
    behind: (back) =>
      join(
        fin([[-26, 12], [-46, -8], [-42, 12], [-44, 30]], back),
        fin([[-8, -4], [-4, -28], [12, -20]], back),
      ),
    front: () => stroke('M42 10Q52 16 48 28M8 12Q-2 18 2 30', 4),
    face: [24, -6],
    head: [22, -25],
  },
  goby: {
    body: blob([[-34, 6], [-8, -10], [10, -26], [34, -22], [44, 0], [34, 20], [4, 22]]),
    behind: (back) =>
      join(form(oval(-36, 6, 13, 17), back), fin([[-14, -4], [-18, -26], [2, -22], [8, -12]], back)),
    front: (back) => form(oval(2, 20, 12, 8), back),
    face: [25, -6],
    head: [22, -25],
  },
  trout: {
    body: blob([[-30, 4], [-6, -18], [22, -21], [43, -5], [42, 10], [28, 20], [0, 22]]),
    behind: (back) =>
      join(
        fin([[-24, 4], [-46, -20], [-39, 4], [-46, 26]], back),
        fin([[-8, -12], [-8, -34], [10, -32], [14, -16]], back),
        fin([[-22, -6], [-28, -18], [-18, -16], [-14, -10]], back),
      ),
    front: (back) =>
      join(fin([[0, 14], [-14, 26], [4, 29], [12, 18]], back), stroke('M42 10Q51 6 48 -4', 4.4)),
    face: [23, -5],
    head: [20, -21],
  },
  pike: {
    body: blob([[-36, 4], [-10, -11], [16, -17], [34, -9], [51, 2], [34, 12], [10, 18], [-14, 16]]),
    behind: (back) =>
      join(
        fin([[-30, 4], [-47, -13], [-41, 4], [-47, 22]], back),
        fin([[-26, -2], [-28, -20], [-12, -20], [-6, -8]], back),
        fin([[-24, 10], [-26, 28], [-10, 26], [-4, 14]], back),
      ),
    front: (back) => fin([[0, 12], [-10, 23], [4, 25], [10, 16]], back),
    face: [18, -4],
    head: [15, -16],
    belly: [4, 20],
  },
  arowana: {
    body: blob([[-40, 0], [-18, -14], [16, -20], [40, -17], [46, 0], [34, 16], [0, 22], [-24, 15]]),
    behind: (back) =>
      join(
        form(oval(-40, 2, 10, 13), back),
        fin([[-34, -4], [-34, -26], [-14, -30], [-4, -12]], back),
        fin([[-34, 8], [-34, 32], [-12, 34], [-2, 16]], back),
      ),
    front: (back) =>
      join(
        fin([[6, 14], [-10, 34], [10, 30], [16, 18]], back),
        stroke('M45 -6Q53 -12 50 -25M46 0Q56 -4 57 -16', 4),
      ),
    face: [22, -6],
    head: [18, -19],
  },
  betta: {
    body: blob([[-16, 2], [4, -16], [26, -18], [42, -3], [34, 14], [6, 18]]),
    behind: (back) =>
      join(
        form(blob([[-8, 2], [-26, -34], [-44, -28], [-47, 2], [-44, 32], [-26, 38]]), back),
        stroke('M-14 0L-38 -22M-16 2H-42M-14 5L-38 26', 3, shadeOf(back)),
        fin([[-4, -10], [-16, -42], [12, -42], [18, -12]], back, 8),
        fin([[0, 12], [-12, 43], [14, 42], [18, 14]], back, 8),
      ),
    face: [23, -4],
    head: [22, -18],
  },
  goldfish: {
    body: blob([[-20, 4], [-8, -20], [14, -25], [36, -10], [37, 12], [14, 29], [-10, 25]]),
    behind: (back) =>
      join(
        form(blob([[-12, 0], [-24, -28], [-44, -34], [-49, -10], [-34, 2]]), back),
        form(blob([[-12, 6], [-34, 4], [-50, 18], [-42, 40], [-22, 32]]), back),
        fin([[-6, -16], [-14, -40], [8, -38], [14, -20]], back, 8),
      ),
    front: (back) => fin([[-2, 16], [-18, 32], [2, 36], [10, 24]], back),
    face: [18, -2],
    head: [18, -24],
  },
  hump: {
    body: blob([[-26, 4], [-10, -20], [6, -28], [14, -45], [34, -42], [40, -14], [36, 18], [8, 28], [-14,
      20]]),
    behind: (back) =>
      join(
        fin([[-20, 2], [-46, -22], [-40, 4], [-46, 28]], back),
        fin([[-14, -10], [-26, -36], [0, -32], [6, -20]], back),
        fin([[-12, 14], [-26, 38], [2, 36], [8, 22]], back),
      ),
    face: [21, -2],
    head: [24, -44],
  },
  paddle: {
    body: blob([[-34, 4], [-12, -14], [10, -18], [26, -8], [44, -8], [53, 0], [44, 7], [26, 8], [10, 19], [
      -14,
      17,
    ]]),
    behind: (back) =>
      join(
        fin([[-28, 2], [-47, -26], [-40, 4], [-46, 18]], back),
        fin([[-22, -6], [-24, -24], [-8, -22], [-4, -10]], back),
      ),
    front: (back) =>
      join(
        fin([[-2, 12], [-14, 24], [2, 27], [8, 16]], back),
        stroke('M-24 3H-4', 4, shadeOf(back)),
      ),
    face: [12, -3],
    head: [8, -17],
    belly: [0, 20],
  },
  // ---- and those that only old books have seen
  leaper: {
    body: strand([[-27, -26], [-31, 0], [-12, 20], [12, 12], [24, -8]], [12, 22, 32, 38, 38]),
    behind: (back) =>
      join(
        fin([[-26, -18], [-46, -40], [-28, -36], [-10, -46], [-18, -18]], back),
        fin([[-32, -4], [-47, 10], [-38, 26], [-20, 26]], back),
      ),
    front: (back) => fin([[2, 20], [-8, 36], [12, 38], [16, 24]], back),
    face: [24, -9],
    head: [22, -28],
    belly: [4, 26],
  },
  winged: {
    body: blob([[-30, 6], [0, -8], [26, -12], [44, 2], [36, 18], [4, 24]]),
    behind: (back) =>
      join(
        fin([[-22, 6], [-46, -10], [-40, 8], [-46, 28]], back),
        fin([[4, -2], [20, -44], [30, -40], [28, -8]], back, 7),
      ),
    front: (back) =>
      join(
        form(
          blob([[8, 6], [-4, -18], [-10, -44], [-24, -46], [-34, -32], [-30, -12], [-12, 6]]),
          lightOf(back),
        ),
        stroke('M-2 0L-18 -38M-8 2L-27 -26', 3, shadeOf(back)),
      ),
    face: [25, 1],
    head: [24, -12],
  },
  hydra: {
    body: oval(14, 0, 27, 25),
    behind: (back) =>
      join(
        ...[-40, -24, -8, 8, 24, 40].map((y) =>
          join(
            fin(
              [[-34 + Math.abs(y) / 4, y], [-48 + Math.abs(y) / 4, y - 8], [-48 + Math.abs(y) / 4, y + 8]],
              back,
              3,
            ),
            form(strand([[10, y / 4], [-14, y * 0.8], [-34 + Math.abs(y) / 4, y]], [14, 13, 5]), back, 3),
          )
        ),
      ),
    face: [17, -3],
    head: [14, -24],
    belly: [14, 20],
  },
  legged: {
    body: strand([[-40, 10], [-20, 0], [4, 2], [26, -10]], [8, 24, 30, 36]),
    behind: (back) =>
      join(
        fin([[-34, 8], [-47, -8], [-43, 10], [-47, 24]], back),
        fin([[-18, -6], [-18, -26], [2, -26], [6, -8]], back),
        ...[-24, -8, 8].flatMap((x) =>
          [0, 8].map((step) =>
            form(strand([[x + step, 8], [x + step - 3, 24], [x + step + 4, 33]], [8, 7, 5]), back, 3)
          )
        ),
      ),
    face: [26, -10],
    head: [24, -27],
    belly: null,
  },
  kun: {
    body: blob([[-28, 2], [-16, -20], [12, -28], [40, -16], [44, 12], [22, 29], [-12, 25]]),
    behind: (back) =>
      join(
        fin([[-18, 6], [-34, -6], [-50, -30], [-34, -26], [-26, -40], [-16, -10]], back),
        stroke('M12 -26Q12 -42 2 -43M12 -26Q12 -44 24 -43', 5, '#8fd8f2'),
      ),
    front: (back) => form(blob([[2, 14], [-16, 26], [-12, 37], [6, 31], [12, 20]]), back),
    face: [23, -4],
    head: [12, -28],
    belly: [22, 27],
  },
} satisfies Record<string, Build>;
export type BuildName = keyof typeof builds;
