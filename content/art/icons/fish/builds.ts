/** The bodies that the eighty fish share. */
import { type Art, blob, box, form, join, lightOf, mirrored, mix, oval, type Point, shadeOf, soft, star,
  strand, stroke } from '../../board/index.ts';
import { bothSides } from '../pieces.ts';

export interface Build {
  body: string;
  behind: (back: string) => Art;
  front?: (back: string) => Art;
  face: Point;
  head: Point;
  size?: number;
  belly?: Point;
}
const fin = (points: Point[], colour: string, radius = 5) => form(soft(points, radius), colour);
/** Whoever carries a shell is greener than it. */
const skinOf = (back: string) => mix(lightOf(back), '#a9dc7a', 0.62);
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
    belly: [60, 60],
  },
  ray: {
    body: blob([[0, -30], [22, -16], [46, 4], [22, 18], [0, 30], [-22, 18], [-46, 4], [-22, -16]]),
    behind: (back) => form(strand([[0, 24], [12, 38], [30, 42]], [12, 8, 2]), back),
    face: [0, -6],
    head: [0, -28],
    belly: [0, 30],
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
  // ---- and what is no fish
  shrimp: {
    body: strand([[-26, 30], [4, 34], [28, 14], [26, -14], [2, -20]], [15, 24, 31, 33, 29]),
    behind: (back) =>
      join(
        fin([[-18, 26], [-40, 14], [-42, 32], [-34, 44]], back),
        stroke('M-8 -22Q-24 -30 -38 -20M-4 -28Q-18 -44 -36 -42', 4),
      ),
    front: (back) => stroke('M12 30L22 42M24 20L40 28M30 2L46 2', 3.4, shadeOf(back)),
    face: [8, -17],
    head: [8, -34],
    belly: [60, 60],
  },
  crab: {
    body: blob(mirrored([[0, -16], [24, -12], [33, 6], [22, 24], [0, 28]])),
    behind: (back) =>
      bothSides((side) =>
        join(
          stroke(`M${side * 26} 14L${side * 43} 22M${side * 22} 22L${side * 34} 37`, 10),
          stroke(`M${side * 26} 14L${side * 43} 22M${side * 22} 22L${side * 34} 37`, 4.6, back),
          form(
            soft([
              [side * 24, -4],
              [side * 28, -24],
              [side * 40, -40],
              [side * 38, -24],
              [side * 49, -28],
              [side * 42, -8],
              [side * 32, 4],
            ], 5),
            back,
          ),
        )
      ),
    face: [0, -4],
    head: [0, -18],
    belly: [0, 26],
  },
  turtle: {
    body: blob([[-44, 18], [-36, -14], [-10, -31], [14, -18], [22, 18], [-10, 23]]),
    behind: (back) =>
      join(
        ...[-28, 6].map((x) => form(oval(x, 24, 11, 9), skinOf(back))),
        form(blob([[6, 10], [8, -12], [28, -22], [46, -6], [38, 14]]), skinOf(back)),
      ),
    front: (back) =>
      stroke(
        'M-24 -10L-8 -16L6 -6L4 8L-14 12L-26 4ZM-24 -10L-33 -16M-8 -16L-9 -27M6 -6L14 -12M4 8L14 16M-26 4L-40 10',
        3.2,
        shadeOf(back),
      ),
    face: [27, -6],
    head: [28, -20],
    belly: [60, 60],
  },
  squid: {
    body: blob(mirrored([[0, -46], [20, -24], [26, 2], [18, 12], [0, 14]])),
    behind: (back) =>
      join(
        bothSides((side) => fin([[side * 8, -38], [side * 34, -22], [side * 16, -16]], back)),
        ...[-24, -12, 0, 12, 24].map((x) =>
          form(strand([[x * 0.6, 6], [x, 28], [x * 1.5, 43]], [12, 11, 4]), back, 3)
        ),
      ),
    face: [0, -4],
    head: [0, -44],
    belly: [60, 60],
  },
  shell: {
    body: soft([[0, 34], [-40, 6], [-34, -20], [-16, -32], [0, -36], [16, -32], [34, -20], [40, 6]], 8),
    behind: (back) => form(box(-16, 26, 32, 14, 5), back),
    front: (back) => stroke('M0 28L-26 -18M0 28L-10 -28M0 28L10 -28M0 28L26 -18', 3, shadeOf(back)),
    face: [0, 2],
    head: [0, -34],
    belly: [60, 60],
  },
  frog: {
    body: blob(mirrored([[0, -16], [30, -12], [36, 12], [24, 30], [0, 33]])),
    behind: (back) =>
      bothSides((side) =>
        join(
          form(
            strand([[side * 20, 20], [side * 44, 14], [side * 32, 32], [side * 46, 38]], [16, 17, 13, 12]),
            back,
          ),
          form(oval(side * 14, -17, 14), back),
        )
      ),
    face: [0, -18],
    head: [0, -31],
    belly: [0, 30],
  },
  boot: {
    body: soft([[-32, -34], [6, -34], [8, 2], [30, 0], [45, 14], [43, 34], [-32, 34]], 9),
    behind: () => join(),
    front: (back) =>
      join(
        form(oval(-13, -35, 21, 8), shadeOf(back)),
        form(box(-36, 29, 83, 11, 4), shadeOf(back), 3),
        stroke('M20 6L27 16M29 4L35 13', 3.4, '#fff0c9'),
      ),
    face: [-10, -10],
    head: [-12, -38],
    belly: [60, 60],
  },
  bottle: {
    body: blob([[-9, -30], [9, -30], [11, -14], [26, 2], [25, 36], [0, 41], [-25, 36], [-26, 2], [-11, -14]]),
    behind: () => form(box(-8, -46, 16, 18, 4), '#a8653a'),
    front: () => form(soft([[-14, 20], [10, 16], [14, 30], [-10, 34]], 3), '#fff3cf', 3),
    face: [0, 4],
    head: [0, -42],
    belly: [60, 60],
  },
} satisfies Record<string, Build>;
export type BuildName = keyof typeof builds;
