/** Small badges in a box of 100 × 100: nations, jobs, and the medals, crowns and rings of the first three. */
import { type Art, box, form, join, lightOf, oval, place, type Point, soft, star, strand,
  stroke } from '../board/index.ts';
import { raised } from './motifs/index.ts';
import { bothSides, dark, gleam, lettered } from './pieces.ts';

const nations = {
  1: {
    word: '魏',
    colour: '#3d74b8',
    outline: soft([[-36, -38], [36, -38], [40, 10], [0, 44], [-40, 10]], 9),
  },
  2: { word: '蜀', colour: '#dd8a1f', outline: soft(star(0, 0, 45, 45, 3), 10) },
  3: { word: '吴', colour: '#2f9a6c', outline: oval(0, 0, 42) },
  4: { word: '群', colour: '#8a5ab0', outline: soft([[0, -47], [47, 0], [0, 47], [-47, 0]], 12) },
} as const;
export type Nation = keyof typeof nations;
export const nationSign = (nation: Nation): Art => {
  const { word, colour, outline } = nations[nation];
  return join(
    form(outline, colour),
    place(stroke(outline, 4, '#ffe27a'), 0, 0, 0, 0.83),
    lettered(word, 0, nation === 1 ? -3 : 0, nation === 4 ? 42 : 47, '#fffbe8', dark(colour)),
  );
};
/** Sits in the upper left corner of a card; its own corner is at -50, -50. */
export const nationCorner = (nation: Nation): Art =>
  join(
    form(soft([[-44, -44], [44, -44], [33, -18], [-18, 33], [-44, 44]], 7), nations[nation].colour),
    stroke('M-38 34L-24 28L28 -24L34 -38', 3.4, '#ffe27a'),
    lettered(nations[nation].word, -17, -17, 44, '#fffbe8', dark(nations[nation].colour)),
  );

const jobs = { 1: ['sword', '#e2483a'], 2: ['bow', '#4faa55'], 3: ['fan', '#7a5ac9'] } as const;

export const jobSign = (job: 1 | 2 | 3): Art => {
  const [arm, colour] = jobs[job];
  return join(
    form(oval(0, 0, 43), colour),
    stroke(oval(0, 0, 35), 3.4, lightOf(colour)),
    raised(arm, '#fff3da', { size: 66, turn: job === 1 ? 40 : 0, x: job === 2 ? -2 : 0 }),
  );
};

const podium = [
  ['#ffc83a', '#d8412f', '#fff0a8'],
  ['#cfdbe8', '#4a86c4', '#ffffff'],
  ['#e0965a', '#5f9a5a', '#ffd0a0'],
] as const;
/** Leaves that lie against a ring, from its foot upwards. */
const leaves = (side: number, colour: string, radius: number, count: number) =>
  join(...Array.from({ length: count }, (_, i) => {
    const at = (degrees: number, distance: number): Point => [
      side * Math.cos(degrees * Math.PI / 180) * distance,
      Math.sin(degrees * Math.PI / 180) * distance,
    ];
    const angle = 62 - i * 110 / count;
    return form(
      strand([at(angle, radius), at(angle - 11, radius + 4), at(angle - 24, radius + 4)], [5, 10, 2]),
      colour,
      3,
    );
  }));

export const rankMedal = (rank: 1 | 2 | 3): Art => {
  const [metal, silk, light] = podium[rank - 1];
  return place(
    join(
      bothSides((side) =>
        form(
          soft([[side * 2, 8], [side * 24, 2], [side * 34, 42], [side * 20, 36], [side * 11, 47]], 4),
          silk,
        )
      ),
      rank === 1 && place(bothSides((side) => leaves(side, '#ffe27a', 39, 5)), 0, -8),
      form(
        rank === 1
          ? soft(star(0, -8, 38, 33, 10), 5)
          : rank === 2
          ? soft(star(0, -8, 37, 37, 4), 6)
          : oval(0, -8, 34),
        metal,
      ),
      stroke(oval(0, -8, 25), 3.4, light),
      lettered(String(rank), 0, -8, 44, '#fffbe8', dark(metal)),
      gleam('M18 -32L24 -26', 5),
      rank === 1 && raised('crown', '#ffe27a', { y: -40, size: 28 }),
    ),
    0,
    2,
    0,
    0.92,
  );
};
const crownTips: Point[][] = [
  [[-45, -18], [-22, -34], [0, -46], [22, -34], [45, -18]],
  [[-43, -20], [0, -38], [43, -20]],
  [[-40, -14], [0, -24], [40, -14]],
];
export const rankCrown = (rank: 1 | 2 | 3): Art => {
  const [metal, silk, light] = podium[rank - 1];
  const tips = crownTips[rank - 1];
  const points = tips.flatMap(([x, y], i): Point[] =>
    i ? [[(x + tips[i - 1][0]) / 2, rank === 1 ? -6 : 2], [x, y]] : [[x, y]]
  );
  return place(
    join(
      form(soft([[-36, 30], ...points, [36, 30]], 4), metal),
      form(box(-38, 20, 76, 14, 5), light, 3),
      ...tips.map(([x, y]) => form(oval(x, y, 6.4), silk, 3)),
      form(soft([[0, -6], [9, 5], [0, 16], [-9, 5]], 2), silk, 3),
    ),
    0,
    4,
    0,
    0.86,
  );
};
const ring = (outer: number, inner: number) => oval(0, 0, outer) + oval(0, 0, -inner, inner);
/** Goes round a head; the middle is open. */
export const headRing = (rank: 1 | 2 | 3): Art => {
  const [metal, silk, light] = podium[rank - 1];
  return place(
    join(
      rank < 3 && bothSides((side) => leaves(side, rank === 1 ? '#ffe27a' : '#eaf1f8', 43, 5)),
      form(ring(42, 32), metal),
      stroke(oval(0, 0, 37), 2.4, light),
      form(soft([[0, 29], [11, 39], [0, 49], [-11, 39]], 3), silk, 3),
      rank === 1 && place(rankCrown(1), 0, -43, 0, 0.42),
    ),
    0,
    3,
    0,
    0.82,
  );
};
