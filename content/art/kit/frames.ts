/** What lies below everything else: windows, boards, ribbons, bubbles. */
import { box, gradient, group, mix, oval, palette, type Point, soft } from '../board/index.ts';
import { cream, fill, flat, inner, line, night, outlined, piece, shadow, sliced,
  variants } from './surfaces.ts';

/**
 * Shared by the thin lines on the paper of the panel and the scroll.
 */
const rule = '#e0bd84';

/** The large window: wood with brass corners around paper. */
function panel(size = 170) {
  // One fitting, drawn for the upper left corner with its arms to the right and downwards. It
  // reaches 9 beyond its own origin, so at 11, 11 it starts 2 inside the edge.
  const brass = outlined('M-9 -9L34 -9L34 3L17 6L8 17L5 34L-9 34Z', palette.gold)
    + fill(oval(3, 3, 3.6), '#a8552f');
  // Clockwise from the upper left, and the order matters: the index times 90 is the turn. For 170
  // the second is 159, 11, where a quarter turn points the arms down and to the left.
  const corners: Point[] = [[11, 11], [size - 11, 11], [size - 11, size - 11], [11, size - 11]];
  // The layers go from the outside in, and the brass comes last because it lies over wood and
  // paper alike.
  return piece(
    size,
    size,
    16,
    shadow(box(0, 6, size, size, 30), 0.42),
    outlined(box(0, 0, size, size, 28), palette.wood, 5),
    line(inner(size, size, 6, 23), 2.4, '#b9744a'),
    fill(inner(size, size, 15, 16), '#6b3526'),
    flat(box(18, 20, size - 36, size - 38, 14), palette.paper, 2.4),
    line(box(27, 29, size - 54, size - 56, 9), 2, rule),
    ...corners.map(([x, y], i) => group(brass, x, y, 1, i * 90)),
  );
}

/** The small window: paper with a lacquered edge. */
const dialog = (size = 150) =>
  piece(
    size,
    size,
    16,
    shadow(box(0, 6, size, size, 34), 0.42),
    outlined(box(0, 0, size, size, 32), '#c9743a', 5),
    flat(box(11, 12, size - 22, size - 24, 23), palette.paper, 2.6),
    line(box(19, 20, size - 38, size - 40, 17), 2, '#e6c590'),
  );

/** A scroll that hangs open. */
function scroll(width = 200, height = 240) {
  // The knobs are drawn before the cylinder, which covers their inner edges. Their centre is 21
  // below the top, half of the roller's 42.
  const roller = (top: number) =>
    [-14, width + 14].map((knob) => outlined(oval(knob, top + 21, 15, 17), palette.gold)).join('')
    + outlined(box(-4, top, width + 8, 42, 14), '#a33b32', 4)
    + line(`M14 ${top + 12}H${width - 14}`, 3, '#e88a6a');
  // The rollers must come after the sheet, whose ends they hide. At a height of 240 the sheet runs
  // from 20 to 220, while the rollers cover 0 to 42 and 198 to 240. The faint band from 40 to 54
  // is the shade under the upper one.
  return piece(
    width,
    height,
    34,
    shadow(box(8, 10, width - 16, height - 6, 20), 0.4),
    flat(box(14, 20, width - 28, height - 40, 4), '#fdf1d6', 4),
    fill(box(16, 40, width - 32, 14, 2), '#c79a68', 0.36),
    line(box(30, 62, width - 60, height - 124, 8), 2.4, rule),
    roller(0),
    roller(height - 42),
  );
}

/** A sheet that comes from below and runs out of the view. */
const drawer = (width = 740, height = 150) =>
  piece(
    width,
    height,
    16,
    fill(box(-16, -10, width + 32, height + 80, 40), '#2b0f26', 0.4),
    outlined(box(-14, 0, width + 28, height + 80, 40), palette.wood, 5),
    fill(box(0, 12, width, height + 80, 30), palette.gold),
    flat(box(3, 17, width - 6, height + 80, 26), palette.paper, 2.4),
    fill(box(width / 2 - 46, 30, 92, 9, 4.5), '#d3a96c'),
  );

/** Dark lacquer that lets the game shine through. */
const glass = (width: number, height: number, radius: number) =>
  piece(
    width,
    height,
    4,
    fill(box(0, 0, width, height, radius), night, 0.88),
    line(box(0, 0, width, height, radius), 3.2),
    line(inner(width, height, 6, radius - 5), 2, '#c08f4c'),
  );

/**
 * The board recognises the chosen colour by its value, so no other entry may share it.
 */
const boardColours = {
  plain: '#f5deb2',
  deep: palette.paperDark,
  chosen: '#ffe58f',
  done: '#e3d5bd',
  good: '#d3e8bb',
  alarm: '#f7c9a8',
};

/**
 * Only the chosen board gets the extra orange line. The others pass an empty string, which adds
 * nothing to the drawing.
 */
const board = (colour: string) =>
  piece(
    60,
    60,
    4,
    fill(box(0, 0, 60, 60, 14), colour),
    line(box(0, 0, 60, 60, 14), 2.4, mix(colour, '#7a3f2c', 0.42)),
    colour === boardColours.chosen ? line(inner(60, 60, 2, 13), 4, '#f2a02e') : '',
  );

/**
 * Exported, unlike the other colour tables here, so other modules can use the same names and
 * tones.
 */
export const plateColours = {
  red: '#c9483b',
  rose: '#b8436a',
  plum: '#73449f',
  blue: '#3f6fb0',
  jade: '#35866a',
  amber: '#d4822a',
};

/** Coloured lacquer behind a figure. */
const plate = (colour: string) =>
  piece(
    80,
    80,
    10,
    shadow(box(0, -2, 80, 80, 18), 0.22),
    flat(box(0, 0, 80, 80, 18), colour, 3.6),
    line(inner(80, 80, 6, 13), 2.4, '#f6c867'),
  );

/**
 * The type of the red entry serves as the parameter type of the ribbon, so each entry needs the
 * same three keys.
 */
const ribbonColours = {
  red: { band: '#dc4433', tail: '#b02f33', fold: '#6a1a28' },
  gold: { band: '#f5a524', tail: '#d97a1e', fold: '#8a4318' },
  jade: { band: '#3fae7f', tail: '#2b8765', fold: '#14523f' },
  plum: { band: '#7c6a94', tail: '#5c4d75', fold: '#33284a' },
};

/**
 * Built around a middle at x 0 and shifted at the end, so both halves can share one set of
 * numbers. A half of 150 gives a width of 300.
 */
function ribbon({ band, tail, fold }: typeof ribbonColours.red, half = 150) {
  // Side is -1 for the left and 1 for the right, and the points are mirrored through it.
  const end = (side: number) => {
    // Reach counts outwards from the edge of the cloth: 42 gives -192 on the left and 192 on the
    // right. Negative values lie under the cloth.
    const at = (reach: number, y: number): Point => [side * (half + reach), y];
    // The point at 22 between two at 42 cuts the notch into the tail. The small dark triangle
    // joins the lower edge of the cloth to the tail, as if the band were folded back.
    return outlined(soft([at(-22, -12), at(42, -12), at(22, 13), at(42, 40), at(-22, 40)], 4), tail)
      + flat(soft([at(-22, 29), at(0, 29), at(-22, 40)], 1), fold, 2.4);
  };
  // The middle stands 7 higher than the ends at the top and 6 higher at the bottom, which gives
  // the slight arch.
  const cloth = soft([[-half, -32], [0, -39], [half, -32], [half, 29], [0, 23], [-half, 29]], 5);
  // The control point is 7 higher than the ends, so the curve itself rises by half of that, 3.5,
  // and roughly follows the arch.
  const seam = (y: number) => line(`M${9 - half} ${y}Q0 ${y - 7} ${half - 9} ${y}`, 2.6, palette.gold);
  // Tails first, then the cloth that covers their inner ends, then the seams. The tails reach 42
  // past the width and need the margin of 46.
  return piece(
    2 * half,
    76,
    46,
    group(end(-1) + end(1) + outlined(cloth, band, 4) + seam(-25) + seam(18), half, 42),
  );
}

/**
 * Shadow and paper are cut from the same outline. A tail may leave the given size, but has to stay
 * within the margin of 24.
 */
const bubble = (width: number, height: number, outline: Point[]) =>
  piece(width, height, 24, shadow(soft(outline, 12), 0.22), flat(soft(outline, 12), cream));

/** White, to be tinted: a list runs out into its ground, downwards or to the right. */
const fade = (width: number, height: number, way: string) =>
  piece(
    width,
    height,
    0,
    gradient('linear', 'fade', `x1="0" y1="0" ${way}`, [0, '#fff', 0], [0.85, '#fff', 1]),
    `<rect width="${width}" height="${height}" fill="url(#fade)"/>`,
  );

/**
 * Keeps its size and is not sliced.
 */
const diamond = () => piece(16, 16, 3, flat(soft([[0, 8], [8, 0], [16, 8], [8, 16]], 1), palette.gold, 2.2));

/**
 * The cuts have to clear the bubbles' tails, or stretching would distort them. The side bubbles
 * cut at 44, past the lower foot of the tail at 41, and the one below cuts at 90, past its foot at
 * 74. The toast has a radius of 34, half its height of 68, which makes its ends fully round.
 */
export const frames = () => ({
  panel: sliced(panel(), 58),
  dialog: sliced(dialog(), 56),
  scroll: sliced(scroll(), 80, 60),
  drawer: sliced(drawer(), 110, 0, 20),
  glass: sliced(glass(100, 96, 24), 40),
  toast: sliced(glass(100, 68, 34), 33, 40),
  ...variants('board', boardColours, (colour) => sliced(board(colour), 22)),
  ...variants('plate', plateColours, (colour) => sliced(plate(colour), 26)),
  ...variants('ribbon', ribbonColours, (colours) => sliced(ribbon(colours), 0, 30)),
  bubble_left: sliced(
    bubble(90, 76, [[0, 0], [90, 0], [90, 76], [0, 76], [0, 41], [-17, 34], [0, 21]]),
    44,
    20,
    14,
  ),
  bubble_right: sliced(
    bubble(90, 76, [[0, 0], [90, 0], [90, 21], [107, 34], [90, 41], [90, 76], [0, 76]]),
    44,
    20,
    14,
  ),
  bubble_below: sliced(
    bubble(130, 70, [[0, 0], [130, 0], [130, 70], [74, 70], [48, 90], [46, 70], [0, 70]]),
    24,
    24,
    24,
    90,
  ),
  bubble_plain: sliced(bubble(70, 70, [[0, 0], [70, 0], [70, 70], [0, 70]]), 24),
  fade: sliced(fade(40, 70, 'x2="0" y2="1"'), 0, 4),
  fadeSideways: sliced(fade(70, 40, 'x2="1" y2="0"'), 4, 0),
  diamond: diamond(),
  /** White, to be tinted: veils, rules, shades. */
  blank: sliced(piece(12, 12, 0, '<rect x="-4" y="-4" width="20" height="20" fill="#fff"/>'), 4),
  /** The same with round corners. */
  rounded: sliced(piece(40, 40, 1, fill(box(0, 0, 40, 40, 12), '#fff')), 14),
});
