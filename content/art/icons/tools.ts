/** Ropes, picks, keys, dice, and what makes light and noise at a feast. */
import { type Art, bar, blob, box, curve, form, join, lightOf, mirrored, oval, palette, patch, place,
  type Point, shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { weapons } from '../generals/weapons/index.ts';
import { printed, raised } from './motifs/index.ts';
import { bothSides, coil, dark, gleam, type Icon, leaning, lettered, metals, sparkle,
  tassel } from './pieces.ts';

/**
 * The handle is laid down first, so the head and then the darker collar cover its upper end. The
 * strand pairs each of its five points with a width, from 3 at the tips to 22 in the middle. What
 * comes in as extra goes on last and over the rest. It is measured on the upright pick, because
 * the lean is applied to the joined whole.
 */
const pickaxe = (metal: string, handle: string, extra?: Art) =>
  leaning(
    join(
      bar('M0 -24V44', 11, handle),
      form(strand([[-44, -8], [-24, -28], [0, -34], [24, -28], [44, -8]], [3, 17, 22, 17, 3]), metal),
      form(box(-11, -42, 22, 20, 5), dark(metal), 3),
      gleam('M17 -32L28 -25', 4),
      extra,
    ),
    32,
    0.96,
    -3,
    3,
  );

/**
 * The bow comes last and hides the top of the shaft. The shaft is 11 wide, so it reaches 5.5 to
 * each side. Both bits below start at x 4, inside it, and that overlap keeps a gap from opening
 * between them.
 */
const key = (metal: string, bow: Art, bit: Point[]) =>
  leaning(
    join(
      bar('M0 -6V42', 11, metal),
      form(soft(bit, 3), metal, 3.2),
      form(box(-10, -2, 20, 9, 4), lightOf(metal), 3),
      bow,
    ),
    32,
    1,
    -3,
    1,
  );

/** A die seen from above its corner. */
const die = (colour: string, top: Art, left: Art, right: Art) =>
  leaning(
    join(
      form(soft([[0, -44], [40, -24], [0, -4], [-40, -24]], 6), lightOf(colour)),
      form(soft([[-40, -24], [0, -4], [0, 44], [-38, 22]], 6), colour),
      form(soft([[40, -24], [0, -4], [0, 44], [38, 22]], 6), shadeOf(colour)),
      top,
      left,
      right,
    ),
    4,
    1.02,
  );
/**
 * Lays flat art on the left face: a point x, y goes to .86x - 19.5, .43x + y + 10. The origin
 * lands on the middle of the face, uprights stay upright, and level lines fall by one half, like
 * the edge from -40, -24 to 0, -4. New corners in the die need new numbers here.
 */
const onLeft = (art: Art) => skewed(art, 'matrix(.86 .43 0 1 -19.5 10)');
/**
 * The mirror of the left face, so level lines rise to the right: a pip at 9, 10 lands at 27.24,
 * 16.13.
 */
const onRight = (art: Art) => skewed(art, 'matrix(.86 -.43 0 1 19.5 10)');
/**
 * Both axes run diagonally here, around 0, -24. Spots at -9, -9 and 9, 9 come out at 0, -31.56 and
 * 0, -16.44, so a slanting row of pips stands upright in the picture.
 */
const onTop = (art: Art) => skewed(art, 'matrix(.9 .42 -.9 .42 0 -24)');
/**
 * Only the paint is carried over and the rim is left empty, so marks on a face add nothing to the
 * outline, which comes from the three faces themselves. The constants above may call this one
 * before its own line because they run only when an icon is drawn.
 */
const skewed = (art: Art, matrix: string): Art => ({
  rim: '',
  paint: `<g transform="${matrix}">${art.paint}</g>`,
});
/**
 * Spots are given on the flat face, around its middle, and go through one of the three face
 * functions afterwards.
 */
const pips = (colour: string, ...spots: Point[]) =>
  join(...spots.map(([x, y]) => patch(oval(x, y, 5.4), colour)));

/**
 * Drawn upright around 0, 0 and then moved, so the bands turn with the tube.
 */
const cracker = (x: number, y: number, turn: number) =>
  place(
    join(
      form(box(-11, -24, 22, 48, 6), '#e2483a', 3.2),
      form(box(-12, -15, 24, 8, 2), palette.gold, 2.6),
      form(box(-12, 7, 24, 8, 2), palette.gold, 2.6),
    ),
    x,
    y,
    turn,
  );

/**
 * The entries are functions, so nothing is drawn until one is called. The check with satisfies
 * holds each of them to Icon and still keeps the exact names as keys for callers.
 */
export const tools = {
  // The sign of x sends the loose straws outwards on either side: at -30 they go 9 and 11 to the
  // left, at 34 as much to the right.
  ropeStraw: () =>
    join(
      coil('#e0b864', '#a8653a', '#a8783a'),
      ...[-30, 34].map((x) =>
        stroke(`M${x} -28l${x > 0 ? 9 : -9} -8M${x} -18l${x > 0 ? 11 : -11} 0`, 3.6, '#e0b864')
      ),
    ),
  ropeLeather: () => join(coil('#a85f3a', '#d9dfe8', '#6b3526'), form(box(-7, 9, 15, 13, 3), '#6b3526', 2.8)),
  ropeGold: () => join(coil('#ffc93f', '#e2483a', '#c97a1a'), sparkle(34, -34, 11), sparkle(-34, 18, 8)),
  pickIron: () =>
    pickaxe(
      '#76809a',
      '#a8653a',
      join(
        form(soft([[-9, 14], [9, 10], [10, 24], [-8, 27]], 3), '#e8d2a8', 3),
        patch(oval(-22, -20, 5, 3.4), '#b5714a'),
        patch(oval(22, -17, 4, 3), '#b5714a'),
      ),
    ),
  pickSilver: () => pickaxe('#e2ebf4', '#3d74b8', form(box(-8, 6, 16, 12, 3), '#e2ebf4', 3)),
  // The stone and the sparkle come in as extras, since the head and its collar would cover
  // anything drawn earlier.
  pickGold: () =>
    pickaxe(
      metals.gold,
      '#b5322d',
      join(
        form(oval(0, -32, 7), '#5fd0f0', 3),
        form(box(-8, 6, 16, 12, 3), metals.gold, 3),
        sparkle(42, -26, 9),
      ),
    ),
  hammer: () => leaning(weapons.hammer('#9aa6b5'), 32, 0.76, -16, 18),
  // The caps are centred 33 from the middle and 16 wide, so the right one runs from 25 to 41. The
  // head ends at 32, which leaves an overlap of 7 on each side.
  goldHammer: () =>
    leaning(
      join(
        bar('M0 -12V40', 14, '#d8412f'),
        form(oval(0, 42, 9), metals.gold, 3),
        form(box(-32, -42, 64, 40, 11), metals.gold),
        bothSides((side) => form(box(side * 33 - 8, -46, 16, 48, 6), '#ffe27a', 3.2)),
        lettered('砸', 0, -22, 25, '#a3501c'),
        gleam('M12 -35H21', 5),
      ),
      20,
      0.98,
    ),
  // The call inside reaches the constant above and not this entry, because a property name is no
  // variable.
  key: () =>
    key(
      metals.gold,
      join(
        form(
          soft([
            [-24, -22],
            [-26, -42],
            [-11, -35],
            [0, -50],
            [11, -35],
            [26, -42],
            [24, -22],
            [12, -4],
            [-12, -4],
          ], 7),
          metals.gold,
        ),
        bothSides((side) => patch(oval(side * 8, -22, 3.4, 4.4), '#8a3a1c')),
        form(soft([[-6, -17], [6, -17], [0, -8]], 2), '#e2483a', 2.6),
      ),
      [[4, 18], [28, 15], [22, 23], [30, 27], [22, 32], [26, 41], [4, 41]],
    ),
  // Disc, ring and motif share the centre 0, -26 and have to move together.
  xuanKey: () =>
    key(
      '#ffc62e',
      join(
        form(oval(0, -26, 23), '#3d3548'),
        stroke(oval(0, -26, 16), 3, '#ffc62e'),
        printed('yinyang', '#ffc62e', '#3d3548', { y: -26, size: 23 }),
      ),
      [[4, 16], [24, 16], [24, 26], [14, 26], [14, 32], [24, 32], [24, 42], [4, 42]],
    ),
  // The faces are handed over in the order top, left, right, each already skewed to its place.
  dieRandom: () =>
    die(
      '#fff0d8',
      onTop(pips('#e2483a', [0, 0])),
      onLeft(lettered('?', 0, 0, 34, '#e2483a')),
      onRight(pips('#4a3036', [-9, -10], [9, 10])),
    ),
  // The hand is joined on after the die, so it lies over it and does not share the die's own lean
  // of 4. The outer call adds no turn but shrinks both, which brings the die to 1.02 × 0.94, about
  // 0.96.
  dieChosen: () =>
    leaning(
      join(
        die(
          '#e2483a',
          onTop(pips('#fff6e2', [-9, -9], [9, 9], [0, 0])),
          onLeft(pips('#fff6e2', [-9, -10], [9, 10], [-9, 10], [9, -10])),
          onRight(pips('#fff6e2', [0, 0])),
        ),
        place(
          join(
            form(soft([[-13, 22], [13, 22], [16, 38], [-16, 38]], 4), '#3d74b8'),
            form(
              soft([[-7, -28], [5, -28], [6, -4], [17, 0], [16, 25], [-14, 25], [-16, 6], [-8, 0]], 6),
              '#ffdcb4',
            ),
            stroke('M6 -3V7M-8 2Q-2 8 0 14', 3, '#c9825a'),
          ),
          33,
          14,
          -52,
        ),
      ),
      0,
      0.94,
    ),
  // The needle is drawn around its own pivot and placed at 0, 3, the centre of the dial, so a new
  // turn swings it without shifting it. The ticks run from 25 to 20 away from that same centre.
  // The motif sits inside the needle and turns along.
  compass: () =>
    leaning(
      join(
        form(oval(0, -42, 7), metals.gold),
        form(oval(0, 3, 41), '#d99a3a'),
        form(oval(0, 3, 31), '#fff6e2', 3),
        stroke('M0 -22V-17M0 28V23M-25 3H-20M25 3H20', 4, '#a8552f'),
        place(
          join(
            form(soft([[-7, 0], [7, 0], [0, 25]], 2), '#5fa8d9', 3),
            form(soft([[-6, 0], [6, 0], [5, -12], [-5, -12]], 2), '#e2483a', 3),
            raised('chicken', '#ffffff', { y: -16, size: 24 }),
          ),
          0,
          3,
          34,
        ),
        gleam('M22 -26Q31 -18 34 -8', 5),
      ),
      -8,
      0.98,
    ),
  // The order hides the joins: the tassel goes under the body, and the two gold caps cover the
  // ends of the ribs.
  lantern: () =>
    join(
      tassel(0, 32, palette.gold, 0.8),
      stroke('M0 -48v12', 5),
      form(
        blob([[0, -32], [32, -20], [41, 2], [30, 24], [0, 32], [-30, 24], [-41, 2], [-32, -20]]),
        '#e2483a',
      ),
      stroke('M-14 -30Q-25 0 -14 29M14 -30Q25 0 14 29', 3.2, '#a52f2c'),
      form(box(-16, -39, 32, 10, 4), palette.gold, 3),
      form(box(-14, 27, 28, 8, 4), palette.gold, 3),
      gleam('M29 -12Q33 -5 33 2', 5),
    ),
  // The flame is painted after the dark opening, so it stands in front of it.
  skyLantern: () =>
    leaning(
      join(
        form(
          blob([[-22, 28], [-36, -8], [-28, -36], [0, -44], [28, -36], [36, -8], [22, 28], [0, 32]]),
          '#ffb04a',
        ),
        patch(blob([[-15, 24], [-20, 0], [0, -18], [20, 0], [15, 24]]), '#fff0a8', 0.9),
        lettered('愿', 0, -13, 30, '#b5322d'),
        form(oval(0, 29, 22, 6), '#a8552f', 3),
        form(blob([[-6, 40], [-9, 30], [0, 17], [9, 30], [6, 40], [0, 43]]), '#ff7a3c', 3),
      ),
      7,
    ),
  // The remainder is taken before the product, so the heights are 13, 7 and 13 and the middle one
  // stands 6 higher. The turns are -14.4, 0 and 14.4, which makes a fan. The fuse starts at y -16,
  // just inside the top of the middle one at 7 - 24 = -17.
  firecracker: () =>
    join(
      ...[-24, 0, 24].map((x, i) => cracker(x, 13 - i % 2 * 6, x * 0.6)),
      stroke(curve([0, -16], [4, -32], [18, -36]), 5),
      form(soft(star(25, -35, 16, 7, 6), 2), '#ffc93f', 3),
    ),
  // The string is drawn first and the three pairs cover it. Each is built at the origin and
  // leaned, shrunk and moved in one step, so 48 becomes about 35.5 long. The constant assertion
  // keeps every entry a fixed triple of x, y and turn.
  firecrackers: () =>
    join(
      stroke(curve([-14, -44], [4, -10], [-2, 44]), 5, '#a8653a'),
      ...([[-22, -20, 62], [18, -22, -58], [-20, 4, 66], [22, 3, -64], [-19, 27, 72], [21, 27, -70]] as const)
        .map(([x, y, turn]) => leaning(cracker(0, 0, 0), turn, 0.74, x, y)),
      form(oval(-12, -42, 8), palette.gold, 3),
      form(soft(star(0, 42, 13, 6, 7), 2), '#ffe27a', 3),
    ),
  // The studs follow the curve of the body: at 29 from the middle y is 5.94, at 10 it is 8.6, so
  // the outer ones sit higher. The skin is laid over the top of the body, and the stick over both.
  drum: () =>
    join(
      form(blob(mirrored([[0, -22], [37, -20], [44, 8], [36, 36], [0, 43]])), '#d8412f'),
      form(oval(0, -18, 38, 15), '#fff0cf'),
      stroke(oval(0, -18, 27, 9), 2.6, '#dcb988'),
      ...[-29, -10, 10, 29].map((x) => form(oval(x, 10 - Math.abs(x) * 0.14, 4.6), palette.gold, 2.6)),
      leaning(join(bar('M-16 0H22', 6, '#b8703f'), form(oval(-18, 0, 8), '#fff0cf', 3)), -34, 1, 12, -32),
    ),
} satisfies Record<string, Icon>;
