/** What lies beside the walkable middle. */
import { blob, box, group, lightOf, mix, oval, type Point, shadeOf, soft } from '../board/index.ts';
import { darker, drawMany, far, flat, line, paler, tuft } from './brush.ts';
import type { Roll, Texture } from './look.ts';

/**
 * A point beside the yard, left for odd `i` and right for even, so the two sides fill evenly. It
 * takes two rolls, x before y. Strays into the yard do no harm, as `groundOf` paints the yard over
 * the margins.
 */
const sides = (roll: Roll, i: number): Point => [i % 2 ? roll(-74, 88) : roll(652, 812), roll(150, 1250)];
/**
 * Makes a texture for one crest colour, so that water and swamp can share the drawing.
 */
const waves = (colour: string): Texture => (_, roll) => drawMany(70, (i) => {
  const [x, y] = sides(roll, i);
  const w = roll(8, 20);
  // `w` is half the length: with 10 the line starts at x - 10, swells up, crosses x, y, dips and
  // ends at x + 10.
  return line(`M${x - w} ${y}q${w / 2} ${-w * 0.4} ${w} 0q${w / 2} ${w * 0.4} ${w} 0`, 2.8, colour);
});
/**
 * Large and faint, to break up the plain grass; it comes first in the lists that use it, so the
 * rest lies on top.
 */
const blotches: Texture = ({ grass }, roll) =>
  drawMany(
    30,
    (i) =>
      flat(oval(...sides(roll, i), roll(30, 66), roll(18, 42)), i % 3 ? shadeOf(grass) : lightOf(grass), 0.3),
  );
/**
 * The spread point fills the first two arguments of `tuft`. Each third tuft is light, the others
 * are darkened a little.
 */
const tufts: Texture = ({ grass }, roll) =>
  drawMany(
    92,
    (i) => tuft(...sides(roll, i), i % 3 ? mix(grass, '#2f5a3a', 0.24) : lightOf(grass), roll(0.7, 1.35)),
  );
/**
 * Does not use `sides`: pebbles gather in two narrow strips, 88 to 112 and 628 to 654, along the
 * rim of the yard.
 */
const pebbles: Texture = ({ earth }, roll) => drawMany(24, (i) => {
  const size = roll(3.5, 8);
  return far(
    oval(i % 2 ? roll(88, 112) : roll(628, 654), roll(150, 1210), size, size * 0.72),
    mix(earth, '#b9aea6', 0.6),
    1.8,
  );
});
const boulders: Texture = ({ grass, earth }, roll) => drawMany(40, (i) => {
  const [x, y] = sides(roll, i);
  const w = roll(14, 40);
  // `w` is half the width. The highest corner sits right of the middle, so the boulders all lean
  // the same way.
  return flat(
    soft(
      [[x - w, y + w * 0.4], [x - w * 0.7, y - w * 0.4], [x + w * 0.3, y - w * 0.6], [x + w, y + w * 0.3]],
      8,
    ),
    i % 2 ? mix(grass, earth, 0.3) : darker(grass, 0.14),
    0.6,
  );
});
const lilies: Texture = ({ grass, leaves, blossom }, roll) => drawMany(26, (i) => {
  const [x, y] = sides(roll, i);
  const size = roll(11, 20);
  // The outline starts in the middle, goes out to the right rim, round by the bottom and the left,
  // and stops short of its start; closing it leaves the notch of a lily pad at the upper right.
  // Each fourth pad carries a flower of five petals, turned from -60 to 60 in steps of 30.
  return far(
    `M${x} ${y}L${x + size} ${y - size * 0.3}Q${x + size * 0.7} ${y + size * 0.66} ${x} ${y + size * 0.6}Q${
      x - size * 1.1
    } ${y + size * 0.5} ${x - size} ${y}Q${x - size * 0.8} ${y - size * 0.66} ${x + size * 0.3} ${
      y - size * 0.55
    }Z`,
    mix(leaves, grass, 0.2),
    2,
  ) + (i % 4
    ? ''
    : group(
      drawMany(5, (k) => group(far('M0 0Q-7 -8 0 -17Q7 -8 0 0Z', blossom, 1.8), 0, 0, 1, -60 + k * 30)),
      x,
      y + 2,
      0.9,
    ));
});
/** Far below: mist, and no handrail. */
const depths: Texture = ({ grass }, roll) => drawMany(34, (i) => {
  const [x, y] = sides(roll, i);
  const size = roll(0.6, 1.4);
  // The cloud is drawn around 0, 0 and 116 wide, so the rolled size makes it anything from about
  // 70 to 162.
  return group(
    flat(
      blob([[-58, 8], [-44, -6], [-20, -8], [-4, -20], [20, -12], [40, -8], [58, 8], [0, 13]]),
      i % 3 ? paler(grass, 0.5) : '#ffffff',
      0.42,
    ),
    x,
    y,
    size,
  );
});
/**
 * Needs no dice. Slabs of 66 stand 76 apart across each side and 74 down, which leaves gaps of 10
 * and 8. The shade goes by the row alone, so a row has one tone in all four columns.
 */
const inlay: Texture = ({ grass }) =>
  [-60, 16, 672, 748].map((x) =>
    drawMany(
      15,
      (i) => flat(box(x, 152 + i * 74, 66, 66, 6), i % 2 ? darker(grass, 0.07) : paler(grass, 0.1)),
    )
  ).join('');

/**
 * The order in a list is the order of painting and also of rolling: pebbles come last to lie over
 * waves and lilies, and a swap changes the pattern as well as the overlap.
 */
export const margins = {
  meadow: [blotches, tufts, pebbles],
  moss: [blotches, boulders, tufts],
  rocks: [blotches, boulders, pebbles],
  water: [blotches, waves('#dff8fb'), pebbles],
  swamp: [blotches, waves('#c2e0b4'), lilies, pebbles],
  dunes: [blotches, pebbles],
  abyss: [depths],
  court: [inlay],
} satisfies Record<string, Texture[]>;
export type MarginName = keyof typeof margins;
