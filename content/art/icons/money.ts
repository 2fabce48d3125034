/** Everything one pays with, and the medals one is paid in. */
import { blob, box, curve, form, ink, join, lightOf, mirrored, oval, palette, patch, place, type Point, soft,
  star, strand, stroke } from '../board/index.ts';
import { printed, raised } from './motifs/index.ts';
import { bag, bothSides, coin, dark, face, gleam, type Icon, leaning, metals, sparkle, tassel,
  tones } from './pieces.ts';

const goldCoin = () =>
  coin(metals.gold, printed('foot', '#a3541c', metals.gold, { x: 1, y: -2, size: 48, turn: 14 }));
const coinAt = (x: number, y: number, size: number, turn = 0) => leaning(goldCoin(), turn, size, x, y);

/** The ring is really open: what lies behind shows through. */
const ring = (colour: string, outer = 36, inner = 13) =>
  join(
    form(oval(0, 2, outer) + oval(0, 2, -inner, inner), colour),
    stroke(oval(0, 2, (outer + inner) / 2 + 1), 2.8, lightOf(colour)),
    gleam(curve([16, -24], [27, -14], [30, -2]), 5),
  );
const horns = bothSides((side) =>
  form(strand([[side * 18, -26], [side * 27, -33], [side * 28, -46]], [15, 12, 2]), '#9a62c0', 3.2)
);
const demonJade = () =>
  join(
    horns,
    ring(metals.jade),
    stroke('M0 -34V-12', 8),
    stroke('M0 -34V-12', 4, tones.red),
    tassel(0, 32, tones.red, 0.7),
  );
const jadeAt = (x: number, y: number, size: number, turn = 0) =>
  leaning(join(horns, ring(metals.jade)), turn, size, x, y);

/** Each heap holds all rings of the one before; from the third on it needs a bowl, later a crown. */
const heaps: [x: number, y: number, size: number, turn: number][] = [
  [0, 14, 0.62, -8],
  [-24, 20, 0.55, -22],
  [24, 20, 0.55, 20],
  [-12, -8, 0.52, 10],
  [14, -10, 0.52, -14],
  [1, -28, 0.5, 4],
  [-30, 2, 0.44, -30],
  [31, 2, 0.44, 26],
];
const jadeHeap = (level: number) =>
  leaning(
    join(
      level > 4 && form(soft(star(0, -4, 49, 34, 12), 3), '#ffe27a', 3),
      ...heaps.slice(0, [1, 2, 3, 5, 6, 8][level - 1]).reverse().map(([x, y, size, turn]) =>
        jadeAt(x, y, size, turn)
      ),
      level > 2
        && form(
          blob([[-42, 20], [42, 20], [32, 40], [0, 45], [-32, 40]]),
          ['', '', '', metals.wood, metals.copper, metals.silver, metals.gold][level] || metals.wood,
        ),
      level > 2 && gleam('M22 28L32 26', 4),
      level > 5 && sparkle(34, -32, 10),
    ),
    0,
    level > 4 ? 0.93 : level < 3 ? 1.3 - level * 0.08 : 1,
    0,
    level < 3 ? -10 : 0,
  );

const gem = (colour: string) =>
  join(
    form(soft([[-26, -34], [26, -34], [44, -8], [0, 42], [-44, -8]], 6), colour),
    stroke('M-42 -8H42M-15 -32L-17 -8L0 38L17 -8L15 -32', 2.8, lightOf(colour)),
    patch(soft([[-22, -28], [-8, -28], [-14, -14], [-32, -14]], 2), '#ffffff', 0.75),
  );
const ingot = () =>
  join(
    form(
      blob(mirrored([[0, -24], [16, -20], [20, -4], [40, -12], [36, 14], [22, 24], [0, 26]])),
      metals.gold,
    ),
    form(oval(0, -8, 20, 13), lightOf(metals.gold), 3),
    gleam('M26 2Q30 -1 33 -2', 4),
  );
const ribbons = (colour: string) =>
  bothSides((side) =>
    form(soft([[side * 2, -10], [side * 26, -44], [side * 40, -38], [side * 18, 0]], 4), colour)
  );

const scallops = (x: number, y: number) => blob(star(x, y, 43, 36, 9));
const robe = (x: number, y: number) =>
  soft(
    ([
      [-14, -38],
      [0, -28],
      [14, -38],
      [30, -32],
      [44, -6],
      [28, 4],
      [26, 38],
      [-26, 38],
      [-28, 4],
      [-44, -6],
      [-30, -32],
    ] as Point[]).map(([px, py]) => [px + x, py + y]),
    6,
  );
const octagon = (x: number, y: number) => soft(star(x, y, 43, 43, 4, Math.PI / 8), 6);

export const money = {
  coin: goldCoin,
  coins: () => join(coinAt(-21, 19, 0.62, -8), coinAt(22, 20, 0.62, 10), coinAt(2, -14, 0.78)),
  jade: demonJade,
  soulCoin: () =>
    join(
      coin(tones.soul, join()),
      raised('chicken', '#efe2ff', { x: 2, y: -4, size: 54, turn: 6 }, '#5d3478'),
      stroke('M-20 30Q-12 22 -4 29Q4 36 12 28', 5, '#efe2ff'),
    ),
  skinCoin: () =>
    join(
      leaning(
        join(
          form(robe(-3, 5), dark('#ff9a4e')),
          form(robe(0, 0), '#ff9a4e'),
          stroke('M-13 -34L6 -6M13 -34L-3 -12', 6, tones.paper),
          form(box(-27, 4, 54, 10, 3), metals.gold, 3),
          form(oval(0, 9, 8), '#fff3cf', 3),
          gleam('M25 -27L33 -13', 4.6),
        ),
        -7,
      ),
    ),
  gloryCoin: () =>
    leaning(
      join(
        ...[-1, 1].flatMap((side) =>
          [-1.1, -0.55, 0, 0.5].map((step) =>
            form(
              strand(
                [
                  [side * (24 - Math.abs(step) * 5), step * 34 + 6],
                  [side * 36, step * 38],
                  [side * (45 - Math.abs(step) * 7), step * 40 - 12],
                ],
                [5, 15, 3],
              ),
              '#fff0d8',
              3,
            )
          )
        ),
        leaning(coin(metals.gold, raised('star', '#e2483a', { x: 1, y: -2, size: 40 })), 0, 0.8),
      ),
      0,
      0.9,
      0,
      4,
    ),
  luckyCoin: () =>
    join(
      coin('#ff8fae', raised('clover', '#6fce62', { x: 1, y: -3, size: 54, turn: 8 }), scallops, false),
      leaning(
        form(blob(mirrored([[0, -16], [9, -8], [13, 5], [8, 14], [0, 16]])), '#fff3dc', 3.2),
        14,
        1,
        27,
        26,
      ),
    ),
  dragonCoin: () =>
    coin('#ffb52e', raised('dragon', '#5fd09a', { x: 1, y: -3, size: 66 }, '#1f4f3a'), octagon, false),
  knifeCoin: () =>
    leaning(
      join(
        form(
          soft(
            [[-10, -22], [-15, -44], [13, -48], [23, -28], [16, 6], [5, 12], [4, 26], [-6, 26], [-7, 8]],
            6,
          ),
          '#7fa08a',
        ),
        form(oval(0, 35, 13) + oval(0, 35, -5, 5), '#7fa08a'),
        stroke('M-2 -34L2 -14M-6 -28H8M-4 -20H8', 3, '#48645c'),
        patch(blob([[12, -30], [22, -28], [16, -8], [8, -14]]), '#8ed06a'),
        patch(oval(-7, 4, 5, 4), '#8ed06a'),
        gleam('M8 -42L15 -36', 4),
      ),
      28,
      0.98,
    ),
  fishCoin: () => coin('#54b8d8', raised('bone', '#f7fbff', { x: 1, y: -3, size: 56, turn: -32 })),
  wishCoin: () =>
    join(
      coin('#8f9df2', raised('star', '#ffe27a', { x: -2, y: 2, size: 50, turn: 12 })),
      ...([[16, -22, 8], [26, -36, 11]] as const).map(([x, y, size]) => sparkle(x, y, size)),
    ),
  gem: () => gem('#c96fe0'),
  diamond: () => join(leaning(gem('#a9e6f7'), -8, 0.98), sparkle(32, -32, 12)),
  ingot: () => leaning(ingot(), -8, 1.1),
  coinBag: () =>
    bag(
      tones.red,
      printed('foot', palette.gold, tones.red, { y: 8, size: 34 }),
      join(coinAt(-32, 34, 0.34, -14), coinAt(-2, 38, 0.36), coinAt(30, 35, 0.34, 16)),
    ),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((level) => [`jadeHeap${level}`, () => jadeHeap(level)]),
  ) as Record<`jadeHeap${1 | 2 | 3 | 4 | 5 | 6}`, Icon>,

  allianceMedal: () =>
    join(
      ribbons('#3d74b8'),
      form(oval(0, 10, 33), metals.gold),
      form(oval(0, 10, 25), '#5fb3d9', 3),
      raised('clasp', '#ffdcb4', { y: 10, size: 46 }),
    ),
  ingotMedal: () =>
    join(
      ribbons('#e2483a'),
      form(soft(star(0, 10, 38, 32, 12), 3), '#9a62c0'),
      place(ingot(), 0, 11, 0, 0.6),
    ),
  beakStar: () =>
    leaning(
      join(
        form(soft(star(0, 3, 48, 27, 5), 13), '#ffc93f'),
        bothSides((side) =>
          join(
            patch(oval(side * 11, -4, 4.4, 6), ink),
            patch(oval(side * 11 + 1.6, -6.4, 1.7, 2.2), '#ffffff'),
            patch(oval(side * 21, 5, 5, 3.4), '#f2604e', 0.55),
          )
        ),
        form(soft([[-9, 4], [9, 4], [0, 17]], 4), '#f4772e', 3),
        gleam('M6 -28L11 -18', 5),
      ),
      -7,
    ),
  chickenHeart: () =>
    join(
      ...[-1, 1].map((side) =>
        join(
          stroke(`M${side * 10} 26V42M${side * 10 - 7} 45L${side * 10} 39L${side * 10 + 7} 45`, 8),
          stroke(
            `M${side * 10} 26V42M${side * 10 - 7} 45L${side * 10} 39L${side * 10 + 7} 45`,
            3.8,
            '#f79a2b',
          ),
        )
      ),
      place(raised('heart', '#ff86a4'), 0, -6, 0, 0.94),
      face(0, -8, 0.95),
      gleam('M22 -34Q32 -32 33 -22', 5),
    ),
  voucher: () =>
    leaning(
      join(
        form(box(-44, -22, 88, 52, 5), '#a82f35'),
        form(box(-44, -28, 88, 52, 5), '#e8503f'),
        stroke(box(-37, -21, 74, 38, 3), 2.6, '#ffc08a'),
        form(oval(0, -2, 20, 21), tones.paper, 3),
        raised('chicken', '#fff8ea', { y: -1, size: 30 }),
        ...[-29, 29].map((x) => raised('star', metals.gold, { x, y: -2, size: 12 })),
      ),
      -12,
    ),
};
