/** Small things that call, count and decorate. */
import { box, group, mix, oval, palette, type Point, soft, star } from '../board/index.ts';
import { fill, flat, inner, line, outlined, piece, shadow, sliced, variants } from './surfaces.ts';

/**
 * Shared by the dot and the call, so both signals stay the same red.
 */
const alarm = '#e8402f';
/**
 * The light on the same two signs.
 */
const gleam = '#ffd0c0';

/** Its gleam follows the rim: one that touched the stroke would make an "r" of it. */
const call = () =>
  piece(
    30,
    30,
    4,
    flat(oval(15, 15, 15), alarm),
    line('M4.6 12Q6.4 6.4 11 4.4', 2.2, gleam),
    line('M15 7.6v8.4M15 22.6v.1', 5.4, '#ffffff'),
  );

const lock = () => {
  // An open path whose feet end at y -4, just below the top edge of the body at -6, so the body
  // hides them.
  const bow = 'M-13 -4V-14Q-13 -28 0 -28Q13 -28 13 -14V-4';
  // Has to follow the bow and precede the hole, which is painted on it.
  const body = outlined(box(-22, -6, 44, 34, 8), palette.gold, 3.6);
  // A round and a slot in the colour of the wood, overlapping so that they read as one keyhole.
  const hole = fill(oval(0, 8, 5), palette.wood) + fill(box(-2.4, 9, 4.8, 11, 2), palette.wood);
  // The bow is stroked twice: the narrow pale line on the wide one leaves 3.3 of edge on either
  // side.
  return piece(60, 64, 4, group(line(bow, 13) + line(bow, 6.4, '#dfe3ea') + body + hole, 30, 35));
};

/**
 * The caller chooses the finish and the shape stays the same, so a won and a missing star match
 * exactly. It is drawn with a radius of 50 and shrunk to 20, and an outline of 7 shrinks with it
 * to 2.8.
 */
const starOf = (paint: (path: string) => string) => ({
  ...piece(40, 40, 4, group(paint(soft(star(0, 4, 50, 27, 5), 8)), 20, 20, 0.4)),
  density: 4,
});

/** A flag over the upper left corner of a card. */
const flag = (colour: string) =>
  piece(
    70,
    36,
    14,
    flat(soft([[0, 34], [11, 34], [11, 46]], 1), mix(colour, '#4a1630', 0.66), 2.4),
    outlined(soft([[0, 0], [70, 0], [60, 17], [70, 35], [0, 35]], 4), colour),
  );

/**
 * Flags and tags both take their colours from here, so a new entry adds one of each.
 */
const markColours = { red: '#e2483a', jade: '#3f9a5f', amber: '#f2a02e', blue: '#4f9bd8', plum: '#8a68b8' };

/**
 * The order in each row is metal, edge, band, and the medal takes them apart by position.
 */
const metals = {
  '1': ['#ffc62e', '#b9701a', '#d8412f'],
  '2': ['#d3dde6', '#71819a', '#4f8fc4'],
  '3': ['#e39a5c', '#94512a', '#5f9a5a'],
};
function medal([metal, edge, band]: string[]) {
  // Mirrored through side, which is -1 or 1. The point at y 30 between 38 and 40 makes the notch.
  const tail = (side: number) =>
    outlined(
      soft([[side * 4, 8], [side * 24, 4], [side * 27, 38], [side * 16, 30], [side * 8, 40]], 3),
      band,
    );
  // The disc reaches down to y 21 and covers the upper ends of the two tails, so it must come
  // after them.
  return piece(
    60,
    74,
    4,
    group(
      tail(-1) + tail(1) + outlined(oval(0, -5, 26), metal, 3.4) + line(oval(0, -5, 19), 2.4, edge),
      30,
      33,
    ),
  );
}

/**
 * In each pair the rim comes first and its shine second.
 */
const rims = { wood: ['#a8653a', '#d99a5c'], silver: ['#9fb0c2', '#e8f0f6'], gold: ['#f2a92c', '#ffe48a'] };
/** Lies on top of a face and covers its corners. */
const avatarRim = ([rim, shine]: string[]) =>
  piece(
    96,
    96,
    6,
    line(inner(96, 96, 5, 20), 15),
    line(inner(96, 96, 5, 20), 9, rim),
    line(inner(96, 96, 4, 21), 2, shine),
  );

const barColours = { jade: '#3fa672', amber: '#ee9a22', red: '#e2503c', blue: '#5aa5d6' };
/**
 * It has no outline and no margin, and at 20 it is lower than the trough of 26, whose edge stays
 * visible around it.
 */
const barFilling = (colour: string) =>
  piece(50, 20, 0, fill(box(0, 0, 50, 20, 10), colour), fill(box(5, 2, 40, 6, 3), '#ffffff', 0.28));

/**
 * Symmetrical about y 36, where the tip lies. Both arrows use it and differ only in colour.
 */
const arrowOutline: Point[] = [[0, 22], [40, 22], [40, 0], [82, 36], [40, 72], [40, 50], [0, 50]];

/**
 * The halo uses negative insets, so its lines lie 3 and 7 outside the cell. The outer one, 4.5
 * thick, reaches 9.25 and just fits the margin of 10.
 */
export const marks = () => ({
  dot: piece(20, 20, 4, flat(oval(10, 10, 10), alarm), fill(oval(13, 6, 3.4, 2.4), gleam)),
  call: call(),
  lock: lock(),
  star: starOf((path) => outlined(path, palette.gold, 7)),
  starMissing: starOf((path) => flat(path, '#8f7f86', 6)),
  arrow: piece(82, 72, 4, outlined(soft(arrowOutline, 6), '#56c48c', 4)),
  arrowLost: piece(82, 72, 4, outlined(soft(arrowOutline, 6), '#e8604a', 4)),
  ...variants('flag', markColours, (colour) => sliced(flag(colour), 0, 18)),
  ...variants(
    'tag',
    markColours,
    (colour) => sliced(piece(50, 32, 3, outlined(box(0, 0, 50, 32, 9), colour, 2.6)), 0, 14),
  ),
  /** White, to be tinted. */
  stamp: sliced(
    piece(70, 52, 4, line(box(0, 0, 70, 52, 9), 4.5, '#fff'), line(inner(70, 52, 7, 5), 2, '#fff')),
    20,
  ),
  /** Around the chosen cell or card. */
  halo: sliced(
    piece(60, 60, 10, line(inner(60, 60, -3, 17), 8, '#fff3a8'), line(inner(60, 60, -7, 20), 4.5, '#d8412f')),
    22,
  ),
  ...variants('medal', metals, medal),
  ...variants('avatar', rims, avatarRim),
  bar: sliced(piece(60, 26, 4, flat(box(0, 0, 60, 26, 13), '#54302f')), 12, 16),
  ...variants('bar', barColours, (colour) => sliced(barFilling(colour), 0, 10)),
  pill: sliced(
    piece(
      70,
      40,
      10,
      shadow(box(0, -2, 70, 40, 20), 0.28),
      flat(box(0, 0, 70, 40, 20), '#6b3a34'),
      line(inner(70, 40, 4, 16), 1.8, '#b9744a'),
    ),
    0,
    24,
  ),
});
