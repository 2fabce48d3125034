/** What opens: chests, lucky bags and parcels. */
import { type Art, blob, box, form, ink, join, lightOf, mirrored, oval, palette, patch, place, shadeOf, soft,
  star, strand, stroke } from '../board/index.ts';
import { printed, raised } from './motifs/index.ts';
import { bag, bothSides, coin, face, gleam, type Icon, leaning, lettered, metals, parcel, sparkle, tassel,
  tones } from './pieces.ts';

interface Chest {
  wood: string;
  fittings: string;
  lid: number;
  lock?: string;
  size: number;
  behind?: Art;
  extra?: Art;
}

/** `lid` is the height of its arch: the dearer the box, the prouder the lid. */
function chest({ wood, fittings, lid, lock = lightOf(fittings), size, behind, extra }: Chest): Art {
  const top = -12 - lid;
  return leaning(
    join(
      behind,
      form(
        soft([[-42, -8], [-39, top + 12], [-22, top], [22, top], [39, top + 12], [42, -8]], 8),
        lightOf(wood),
      ),
      form(box(-40, -10, 80, 46, 6), wood),
      stroke('M-36 12H36M-36 24H36', 2.6, shadeOf(wood)),
      ...[-27, 27].map((x) => form(box(x - 6, top + 2, 12, 34 - top, 3), fittings, 3)),
      form(box(-44, -14, 88, 11, 4), fittings, 3),
      form(soft([[-12, -18], [12, -18], [12, 6], [0, 14], [-12, 6]], 4), lock, 3),
      patch(oval(0, -6, 3.8, 4.8) + box(-1.8, -5, 3.6, 10, 1), ink),
      gleam(`M14 ${top + 7}H19`, 5),
      extra,
    ),
    0,
    size,
    0,
    3,
  );
}
const cornersOf = (colour: string) =>
  bothSides((side) => form(soft([[side * 44, 18], [side * 44, 42], [side * 20, 42]], 5), colour, 3));
const rays = form(soft(star(0, -4, 49, 37, 14), 3), '#fff0a8', 3);

const chests = {
  boxWood: () => chest({ wood: '#c98a4e', fittings: '#8a5a36', lid: 18, size: 0.88, lock: '#d9b98a' }),
  boxIron: () =>
    chest({
      wood: '#7f8798',
      fittings: '#555d70',
      lid: 22,
      size: 0.92,
      extra: join(...[-27, 27].flatMap((x) => [-18, 6, 26].map((y) => patch(oval(x, y, 2.6), '#c3cbd8')))),
    }),
  boxBronze: () =>
    chest({
      wood: '#4f8f7c',
      fittings: '#d98a4a',
      lid: 24,
      size: 0.95,
      extra: join(cornersOf('#d98a4a'), form(oval(0, -38, 7), '#ffb06a', 3)),
    }),
  boxSilver: () =>
    chest({
      wood: '#6f86c9',
      fittings: '#dfe8f2',
      lid: 27,
      size: 0.96,
      lock: '#5fd0f0',
      extra: join(
        cornersOf('#dfe8f2'),
        bothSides((side) =>
          form(strand([[side * 10, -38], [side * 26, -44], [side * 38, -50]], [8, 12, 3]), '#f4f8fb', 3)
        ),
        form(soft([[0, -52], [10, -42], [0, -32], [-10, -42]], 2), '#5fd0f0', 3),
      ),
    }),
  boxGold: () =>
    chest({
      wood: '#e2483a',
      fittings: metals.gold,
      lid: 26,
      size: 0.94,
      behind: rays,
      lock: '#fff3cf',
      extra: join(
        cornersOf(metals.gold),
        raised('crown', '#ffe27a', { y: -41, size: 34 }),
        sparkle(36, -28, 9),
      ),
    }),
  chest: () => chest({ wood: '#a8552f', fittings: metals.gold, lid: 28, size: 1 }),
  treasurePoints: () =>
    join(
      chest({ wood: '#8a5aa8', fittings: '#f2a23a', lid: 22, size: 0.9 }),
      leaning(
        join(form(oval(0, 0, 18), tones.paper, 3.4), lettered('分', 0, 0, 23, '#a52f2c')),
        10,
        1,
        28,
        26,
      ),
    ),
};

const soulCoin = (x: number, y: number, size: number) =>
  leaning(
    coin(tones.soul, printed('chicken', '#efe2ff', tones.soul, { x: 1, y: -2, size: 44 })),
    0,
    size,
    x,
    y,
  );
const whetstone = (x: number, y: number, turn: number) =>
  leaning(
    join(form(soft([[-15, -8], [14, -11], [17, 8], [-13, 11]], 4), '#6fb8f0', 3), gleam('M5 -5H9', 3.4)),
    turn,
    1,
    x,
    y,
  );
const priceTag = leaning(
  join(
    form(soft([[-18, -11], [10, -11], [20, 0], [10, 11], [-18, 11]], 3), '#ffe27a', 3),
    patch(oval(11, 0, 2.8), ink),
    lettered('惠', -4, 0, 17, '#a52f2c'),
  ),
  -16,
  1.15,
  20,
  20,
);
const dumpling = (x: number, y: number) =>
  place(
    join(
      form(oval(0, 0, 14, 13), '#fffaf0', 3),
      bothSides((side) => patch(oval(side * 4.4, -1, 1.8, 2.4), ink)),
      stroke('M-2.5 4Q0 6 2.5 4', 2),
    ),
    x,
    y,
  );

export const boxes = {
  ...chests,
  gift: () =>
    leaning(
      join(
        form(box(-34, -10, 68, 50, 6), '#e2483a'),
        form(box(-40, -22, 80, 18, 5), '#f0695a'),
        form(box(-8, -22, 16, 62, 2), palette.gold, 3),
        bothSides((side) =>
          form(blob([[0, -24], [side * 12, -46], [side * 34, -42], [side * 26, -24]]), palette.gold, 3)
        ),
        form(oval(0, -25, 8), '#ffe79a', 3),
        gleam('M20 -15H30', 4),
      ),
      -5,
    ),
  bargainPack: () =>
    parcel(
      '#f2703a',
      join(
        stroke('M-22 -6Q-28 16 -22 36M0 6V38M22 -6Q28 16 22 36', 6, '#ffb07a'),
        leaning(priceTag, 0, 1.25, -8, -8),
      ),
    ),
  soulBag: () =>
    bag(
      '#7a4aa8',
      printed('chicken', '#e6ccff', '#7a4aa8', { y: 10, size: 30 }),
      join(soulCoin(-29, 33, 0.36), soulCoin(30, 33, 0.36), soulCoin(0, 38, 0.38)),
    ),
  whetBag: () =>
    bag(
      '#3d74b8',
      printed('hammer', '#cfe8ff', '#3d74b8', { y: 8, size: 30, turn: 20 }),
      join(whetstone(-28, 35, -12), whetstone(29, 35, 14), whetstone(1, 40, 0)),
    ),
  kingBag: () =>
    join(bag(metals.gold, raised('crown', tones.red, { y: 14, size: 42 })), sparkle(34, -26, 10)),
  newYearPack: () =>
    join(
      form(soft(star(0, -12, 44, 31, 12), 3), '#ffd45c'),
      form(oval(0, -12, 25), '#fff0a8'),
      face(0, -24, 0.9),
      place(
        parcel('#e2483a', printed('flower', '#ffd45c', '#e2483a', { y: 18, size: 34 }), '#ff8a6a'),
        0,
        13,
        0,
        0.78,
      ),
    ),
  springPack: () =>
    join(
      form(box(-38, -30, 76, 70, 8), '#b5282c'),
      ...[-30, 30].map((x) => form(oval(x, -32, 8), metals.gold)),
      stroke('M-30 -20V32M30 -20V32', 4, '#e8604a'),
      tassel(0, 40, metals.gold, 0.7),
      form(soft([[0, -46], [45, 3], [0, 50], [-45, 3]], 5), '#ffd45c'),
      stroke(soft([[0, -35], [34, 3], [0, 39], [-34, 3]], 3), 3, '#e8912e'),
      lettered('福', 0, 3, 46, '#b02a2c', undefined, 180),
    ),
  lanternPack: () =>
    leaning(
      join(
        ...[-14, 14].map((x) => stroke(`M${x} -38Q${x - 6} -44 ${x} -50`, 4, '#fff6e2')),
        dumpling(-21, -13),
        dumpling(21, -13),
        dumpling(0, -21),
        form(blob(mirrored([[0, -8], [42, -9], [34, 22], [18, 34], [0, 36]])), '#e2483a'),
        form(box(-44, -12, 88, 9, 4), metals.gold, 3),
        form(box(-17, 32, 34, 9, 3), '#a52f2c', 3),
        printed('flower', '#ffd45c', '#e2483a', { y: 13, size: 26 }),
        gleam('M30 3Q28 12 24 17', 4.4),
      ),
      0,
      1,
      0,
      3,
    ),
} satisfies Record<string, Icon>;
