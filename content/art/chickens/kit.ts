/** Small things that many chickens share: colours, cords, flames, steam, feathers. */
import { type Art, bar, blob, box, curve, form, join, lightOf, mix, oval, palette, patch, place, type Point,
  shadeOf, soft, strand, stroke } from '../board/index.ts';

/**
 * These named fills are shared, so a change here recolours each drawing that uses the name: below,
 * beakGold fills the beak of chick, combRed the open mouth of badge, and wood is what wheel uses
 * when it is given no colour.
 */
export const beakGold = '#f79a2b';
export const combRed = '#e2433f';
export const hornPlum = '#8f5ab0';
export const wood = '#b8703f';
export const darkWood = '#7b4a2c';
export const ironGrey = '#6d7687';

/**
 * This does not mirror anything by itself: draw is called with -1 and then with 1, and must
 * multiply its own x values by side. In bomb with radius 15 the eyes land at -5.4 and 5.4. A
 * callback that ignores side paints the same thing twice on one spot.
 */
export const bothSides = (draw: (side: 1 | -1) => Art) => join(draw(-1), draw(1));
/** One drawing at many places: rivets, beads, coins. */
export const scattered = (draw: () => Art, ...points: Point[]) =>
  join(...points.map(([x, y]) => place(draw(), x, y)));

/** A thin line with an outline: ropes, straps, wires. */
export const cord = (path: string, width: number, colour: string): Art =>
  join(stroke(path, width + 5), stroke(path, width, colour));
/**
 * It is centred on 0, 0 because scattered builds it anew for each point and moves it there. Since
 * scattered calls its drawer without arguments, passing rivet itself gives gold ones of radius 4;
 * another colour needs a wrapper such as () => rivet(ironGrey).
 */
export const rivet = (colour: string = palette.gold, radius = 4) => form(oval(0, 0, radius), colour, 2.2);

/**
 * The outline runs round the flame once, with its root near y 2 to 4 and its tip at 4, -58;
 * negative y is up. The root has to stay close to 0, 0, because flame shrinks these same points
 * towards that spot for its inner layers.
 */
const tongue: Point[] = [[-15, 2], [-19, -16], [-9, -25], [-8, -42], [4, -58], [9, -38], [19, -26], [18, -6],
  [8, 4]];
/**
 * Shrinking is towards 0, 0 and not towards the middle of the shape, so the layers of a flame
 * share their root and differ in height: the tip at -58 becomes about -38 with share 0.66 and
 * about -20 with 0.34. It returns new points, so tongue keeps its full size for the outer layer.
 */
const scaled = (points: Point[], share: number): Point[] => points.map(([x, y]) => [x * share, y * share]);
/** A flame that burns upwards from 0, 0; about 60 high. */
export const flame = (outer = '#f2542d', inner = '#ffc93c', heart = '#fff3b0') =>
  join(
    form(blob(tongue), outer, 3),
    patch(blob(scaled(tongue, 0.66)), inner),
    patch(blob(scaled(tongue, 0.34)), heart),
  );

/** Three puffs that rise from 0, 0. */
export const steam = (colour = '#ffffff') =>
  join(
    form(oval(0, -10, 11, 9), colour, 2.6),
    form(oval(12, -28, 9, 8), colour, 2.4),
    form(oval(2, -44, 6), colour, 2.2),
  );

/** A feather that stands on 0, 0. */
export const quill = (length: number, colour: string, width = 18) =>
  join(
    form(strand([[0, 0], [2, -length * 0.5], [0, -length]], [width * 0.45, width, width * 0.3]), colour, 3),
    stroke(curve([0, -4], [2, -length * 0.5], [1, -length * 0.8]), 2.2, shadeOf(colour)),
  );

/**
 * The square hole follows the radius and stays centred: with radius 10 it runs from -3 to 3 both
 * ways, 6 wide. The outline of 2.6 does not grow with it, so a very small coin looks heavier.
 */
export const coin = (radius = 10) =>
  join(
    form(oval(0, 0, radius), palette.gold, 2.6),
    patch(box(-radius * 0.3, -radius * 0.3, radius * 0.6, radius * 0.6, 1), '#b0671f'),
  );

/** A bomb with a worried little face; its middle is at 0, 0. */
export const bomb = (radius = 15, colour = '#4b3f5c') =>
  join(
    cord(
      curve([radius * 0.4, -radius * 0.8], [radius * 0.8, -radius * 1.5], [radius * 1.5, -radius * 1.5]),
      2.6,
      '#f2dfc0',
    ),
    form(oval(0, 0, radius), colour, 3),
    patch(oval(radius * 1.6, -radius * 1.5, radius * 0.32), '#ffb52e'),
    bothSides((side) =>
      patch(oval(side * radius * 0.36, -radius * 0.05, radius * 0.17, radius * 0.24), '#fff3d8')
    ),
    stroke(
      curve([-radius * 0.24, radius * 0.45], [0, radius * 0.32], [radius * 0.24, radius * 0.45]),
      2,
      '#fff3d8',
    ),
  );

/** A round pot without its lid; the middle of its mouth is at 0, 0. */
export const pot = (width: number, high: number, colour: string, rim = lightOf(colour)) =>
  join(
    bothSides((side) => form(oval(side * width * 0.5, high * 0.3, 7, 6), shadeOf(colour), 3)),
    form(
      blob([
        [-width * 0.46, 0],
        [0, -3],
        [width * 0.46, 0],
        [width * 0.5, high * 0.4],
        [width * 0.36, high * 0.9],
        [0, high],
        [-width * 0.36, high * 0.9],
        [-width * 0.5, high * 0.4],
      ]),
      colour,
    ),
    form(box(-width * 0.53, -6, width * 1.06, 11, 5), rim, 3),
  );

/** The flock's sign: a face that has had enough. */
export const badge = (radius = 16, colour = palette.gold) =>
  join(
    form(oval(0, 0, radius), colour, 3),
    bothSides((side) =>
      patch(
        soft([
          [side * radius * 0.16, -radius * 0.16],
          [side * radius * 0.66, -radius * 0.44],
          [side * radius * 0.6, radius * 0.06],
        ], 1.5),
        '#43201a',
      )
    ),
    form(
      soft([[-radius * 0.3, radius * 0.12], [radius * 0.3, radius * 0.12], [0, radius * 0.62]], 2),
      combRed,
      2.2,
    ),
  );

/** A chick that sits on 0, 0 and understands nothing. */
export const chick = (feathers = '#ffdc5e') =>
  join(
    form(oval(0, -15, 18, 17), feathers, 3),
    patch(oval(-4, -18, 3.2, 4.2), '#3b1a24'),
    patch(oval(8, -18, 3, 4), '#3b1a24'),
    form(soft([[-1, -13], [10, -13], [5, -6]], 2), beakGold, 2.4),
    stroke(curve([0, -31], [3, -39], [9, -39]), 3.2),
  );

/** A wheel with four spokes. */
export const wheel = (radius: number, colour = wood) =>
  join(
    form(oval(0, 0, radius), colour, 3),
    stroke(
      `M${-radius * 0.7} 0H${radius * 0.7}M0 ${-radius * 0.7}V${radius * 0.7}`,
      3,
      mix(colour, '#43201a', 0.5),
    ),
    form(oval(0, 0, radius * 0.3), palette.gold, 2.2),
  );

/** A stick with its grip at 0, 0. */
export const pole = (top: number, bottom: number, colour = '#a8603a', width = 8) =>
  bar(curve([0, bottom], [0, top]), width, colour);

/**
 * Here size is half the whole breadth: size 10 reaches from -10 to 10, with arms 6 thick. The
 * twelve corners go clockwise from the top left of the upper arm, and their order matters, because
 * the outline joins neighbours and a swapped pair would make its edges cross. The rounding of 1.5
 * stays the same at any size.
 */
export const cross = (size: number, colour: string) =>
  patch(
    soft([
      [-size * 0.3, -size],
      [size * 0.3, -size],
      [size * 0.3, -size * 0.3],
      [size, -size * 0.3],
      [size, size * 0.3],
      [size * 0.3, size * 0.3],
      [size * 0.3, size],
      [-size * 0.3, size],
      [-size * 0.3, size * 0.3],
      [-size, size * 0.3],
      [-size, -size * 0.3],
      [-size * 0.3, -size * 0.3],
    ], 1.5),
    colour,
  );
