/** What many icons are made of: metals, light, coins, tallies, papers, bags. */
import { type Art, bar, blob, box, curve, form, ink, join, lightOf, mirrored, mix, oval, palette, patch,
  place, type Point, shadeOf, soft, star, strand, stroke, text } from '../board/index.ts';
import { type MotifName, printed } from './motifs/index.ts';

/** One icon, in a box of 100 × 100 around 0, 0. */
export type Icon = () => Art;

export const metals = {
  wood: '#b9713f',
  iron: '#76809a',
  copper: '#d8834c',
  bronze: '#b98a45',
  silver: '#cbd8e6',
  gold: '#ffc73a',
  jade: '#4fc795',
};
export const tones = {
  red: '#e2483a',
  paper: '#fff0cf',
  cream: '#fff6e2',
  soul: '#a56fd6',
  water: '#4fb3dc',
  leaf: '#7fc45a',
  night: '#4a5aa8',
};

export const bothSides = (draw: (side: 1 | -1) => Art) => join(draw(-1), draw(1));
export const leaning = (art: Art, turn: number, size = 1, x = 0, y = 0) => place(art, x, y, turn, size);
/** The lamp's reflection on a polished thing. */
export const gleam = (path: string, width = 5, colour = '#fffaf0') => stroke(path, width, colour);
/** A four-pointed flash: this thing is precious. */
export const sparkle = (x: number, y: number, size = 10) =>
  join(form(soft(star(x, y, size * 1.25, size * 0.42, 4), 1), '#fffbe8', 2.4));
export const dark = (colour: string) => mix(colour, '#5a1f2a', 0.45);

/** A word in the display face; `y` is the middle of the characters. */
export const lettered = (
  word: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  edge?: string,
  turn = 0,
): Art => place({ rim: '', paint: text(word, 0, 0, size, { fill: colour, outline: edge }) }, x, y, turn);

/** Two beads and a smile make anything a person. */
export const face = (
  x: number,
  y: number,
  size = 1,
  mood: 'smile' | 'grim' | 'sleepy' = 'smile',
  colour = ink,
) =>
  place(
    join(
      mood === 'sleepy'
        ? stroke('M-15 0Q-11 4 -7 0M7 0Q11 4 15 0', 3, colour)
        : bothSides((side) =>
          join(
            patch(oval(side * 11, 0, 4, 5.4), colour),
            patch(oval(side * 11 + 1.4, -2, 1.5, 1.9), '#ffffff'),
          )
        ),
      mood === 'grim' && stroke('M-18 -9L-6 -5M18 -9L6 -5M-6 11Q0 6 6 11', 3.4, colour),
      mood !== 'grim' && stroke('M-5 7Q0 12 5 7', 3, colour),
      bothSides((side) => patch(oval(side * 20, 7, 4.6, 3), '#f2705e', 0.5)),
    ),
    x,
    y,
    0,
    size,
  );

/** A thick coin: `outline` gives its edge at any place. */
export function coin(
  colour: string,
  stamp: Art,
  outline: (x: number, y: number) => string = (x, y) => oval(x, y, 40),
  ring = true,
): Art {
  return leaning(
    join(
      form(outline(-3, 5), dark(colour)),
      form(outline(1, -2), colour),
      ring && stroke(oval(1, -2, 31), 3, mix(colour, dark(colour), 0.55)),
      stamp,
      gleam('M17 -34Q32 -26 36 -10', 4.6),
    ),
    -6,
  );
}

const cord = (colour: string) =>
  join(stroke('M0 -28Q-9 -44 0 -46Q9 -44 0 -28', 8), stroke('M0 -28Q-9 -44 0 -46Q9 -44 0 -28', 3.6, colour));
export const tassel = (x: number, y: number, colour: string, size = 1) =>
  place(
    join(
      form(soft([[-5, 4], [5, 4], [9, 20], [3, 17], [0, 21], [-3, 17], [-9, 20]], 2), colour, 3),
      form(oval(0, 2, 6, 5), palette.gold, 2.6),
    ),
    x,
    y,
    0,
    size,
  );

const tallyShapes = {
  plank: soft([[-32, -25], [-17, -36], [17, -36], [32, -25], [32, 33], [-32, 33]], 7),
  shrine: soft([[-37, -20], [0, -39], [37, -20], [30, -10], [30, 30], [0, 41], [-30, 30], [-30, -10]], 5),
  cloud: blob(mirrored([[0, -36], [20, -33], [28, -20], [22, -4], [30, 14], [20, 32], [0, 36]])),
  disc: oval(0, 0, 36),
  lotus: soft([
    [0, -40],
    [15, -28],
    [33, -24],
    [30, -4],
    [36, 14],
    [18, 24],
    [0, 40],
    [-18, 24],
    [-36, 14],
    [-30, -4],
    [-33, -24],
    [-15, -28],
  ], 6),
};

/** An order on a cord: it opens doors, fights and tables. */
export const tally = (
  shape: keyof typeof tallyShapes,
  colour: string,
  sign: Art,
  { trim = lightOf(colour), silk = tones.red }: { trim?: string; silk?: string } = {},
) =>
  leaning(
    join(
      cord(silk),
      tassel(0, shape === 'plank' ? 30 : 34, silk, 0.72),
      form(tallyShapes[shape], colour),
      place(stroke(tallyShapes[shape], 3.2, trim), 0, 0, 0, 0.82),
      sign,
      gleam('M14 -27L19 -23', 5),
    ),
    9,
    0.98,
    0,
    -3,
  );

/** A sheet between two rods. */
export const scroll = (paper: string, rods: string, content: Art, turn = -8) =>
  leaning(
    join(
      form(box(-29, -34, 58, 68, 4), paper),
      ...[-44, 28].map((y) => join(form(box(-39, y, 78, 17, 8), rods), gleam(`M14 ${y + 5.4}H28`, 3.4))),
      bothSides((side) => join(...[-35.5, 36.5].map((y) => form(oval(side * 43, y, 5, 7), palette.gold, 3)))),
      content,
    ),
    turn,
    0.97,
  );

/** Wax with a sign. */
export const waxSeal = (sign: MotifName, x = 0, y = 0, colour = tones.red, size = 1) =>
  place(
    join(
      form(
        blob([[0, -19], [14, -15], [19, 0], [15, 13], [1, 19], [-14, 15], [-19, 1], [-14, -14]]),
        colour,
        3.2,
      ),
      printed(sign, tones.paper, colour, { size: 25 }),
    ),
    x,
    y,
    0,
    size,
  );

/** A lucky bag; what it holds looks out below or above. */
export const bag = (colour: string, sign: Art, spill?: Art) =>
  join(
    form(
      soft([[-22, -16], [-32, -40], [-14, -34], [0, -44], [14, -34], [32, -40], [22, -16]], 6),
      lightOf(colour),
    ),
    form(blob([[-20, -14], [20, -14], [38, 8], [38, 32], [20, 42], [-20, 42], [-38, 32], [-38, 8]]), colour),
    stroke('M-23 -15Q0 -8 23 -15', 10),
    stroke('M-23 -15Q0 -8 23 -15', 5, palette.gold),
    sign,
    gleam('M25 2Q31 8 31 16', 5),
    spill,
  );

/** Presents are wrapped in cloth; two ears stick out of the knot. */
export const parcel = (colour: string, front: Art, ears = lightOf(colour)) =>
  join(
    bothSides((side) => form(blob([[0, -16], [side * 10, -38], [side * 36, -44], [side * 32, -22]]), ears)),
    form(blob([[-36, -8], [0, -20], [36, -8], [42, 22], [32, 40], [-32, 40], [-42, 22]]), colour),
    stroke(curve([-37, -4], [-14, 6], [0, -12]), 3, shadeOf(colour)),
    stroke(curve([37, -4], [14, 6], [0, -12]), 3, shadeOf(colour)),
    form(oval(0, -15, 11, 9), ears, 3.2),
    front,
  );

/** A faceted or rolled stone with a broad light. */
export function stone(outline: Point[], colour: string, content?: Art, radius = 9): Art {
  const small = outline.map(([x, y]): Point => [x * 0.62 + 5, y * 0.62 - 6]);
  return join(
    form(soft(outline, radius), colour),
    patch(soft(small, radius * 0.6), lightOf(colour), 0.55),
    content,
  );
}

/** A rope hangs in three coils; its loop waits for a neck. */
export const coil = (colour: string, band: string, twist: string) => {
  const loop = 'M-8 14C-42 6 -40 -36 -4 -38C34 -40 44 -4 14 12C4 17 -4 16 -12 12';
  const tail = 'M14 10Q30 18 24 40';
  const marks = star(0, -13, 30, 30, 9).map(([x, y]) =>
    `M${(x * 0.96 - 4).toFixed(1)} ${(y - 3).toFixed(1)}l7 6`
  ).join('');
  return join(
    bar(tail, 10, colour),
    bar(loop, 12, colour),
    stroke(marks, 2.8, twist),
    form(soft([[-14, 4], [14, 2], [16, 26], [-12, 28]], 5), band, 3.2),
    stroke('M-12 12L14 10M-12 20L14 18', 2.6, dark(band)),
    form(strand([[24, 34], [27, 40], [22, 46]], [8, 12, 5]), colour, 3),
  );
};

const grey = (colour: string) => {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  const light = Math.round(60 + (red * 0.3 + green * 0.59 + blue * 0.11) * 0.66);
  return '#' + light.toString(16).padStart(2, '0').repeat(3);
};

/** What one does not have yet: the same art without colour. */
export const greyed = ({ rim, paint }: Art): Art => ({ rim, paint: paint.replace(/#[0-9a-f]{6}\b/g, grey) });
