/** Capes, and other things behind the lord. */
import { bar, blob, box, curve, form, join, mirrored, oval, palette, patch, place, type Point, soft, strand,
  stroke } from '../board/index.ts';
import { bothSides, flame, glow, twinkle } from './bits.ts';

const { gold } = palette;

/**
 * Lists the right half only and lets `mirrored` add the left. `wide` is half the width at y -14,
 * `low` the height of the hem's middle. With 80 and -4 the hem runs through 58, -8 and 29, -14 to
 * 0, -4, which gives it its waves.
 */
const capeShape = (wide: number, low = -4) =>
  blob(
    mirrored([
      [0, -104],
      [42, -102],
      [wide * 0.84, -52],
      [wide, -14],
      [wide * 0.72, low - 4],
      [wide * 0.36, low - 10],
      [0, low],
    ]),
  );

/**
 * Drawn upright with the guard at 0, 0, the tip at -90 and the grip below, so `turn` swings the
 * sword about its guard.
 */
const sword = (x: number, y: number, turn: number, scale = 1) =>
  place(
    join(
      form(soft([[-8, 0], [-8, -70], [0, -90], [8, -70], [8, 0]], 3), '#eaf6ff', 3),
      stroke('M0 -74L0 -4', 2.8, '#8fb8e0'),
      form(box(-16, -3, 32, 8, 4), gold, 3),
      bar('M0 8L0 22', 7, '#8fe0c0'),
    ),
    x,
    y,
    turn,
    scale,
  );

/**
 * Within a cape, what `join` gets later lies in front, so the order of the pieces matters. Each
 * entry is a function and draws only when called.
 */
export const capes = {
  fur: () =>
    join(
      form(capeShape(76), '#8a5a3c'),
      form(
        soft([[-78, -20], [-66, -2], [-50, -12], [-34, 2], [-18, -10], [0, 4], [18, -10], [34, 2], [50, -12],
          [66, -2], [78, -20], [60, -26], [0, -18], [-60, -26]], 6),
        '#b98050',
      ),
    ),
  bundle: () =>
    join(
      bar(curve([-84, -70], [-20, -128]), 7, '#a8703f'),
      form(blob([[-98, -70], [-76, -78], [-60, -58], [-66, -30], [-90, -26], [-108, -44]]), '#7fae86'),
      form(soft([[-90, -76], [-80, -68], [-70, -78], [-76, -90]], 4), '#7fae86', 3),
      ...[[-92, -52], [-76, -44], [-86, -36]].map(([x, y]) => patch(oval(x, y, 3.6), '#fff3d8')),
    ),
  red: () => form(capeShape(80), '#c9352f'),
  // Drawn upright around 0, 0 and then tilted as a whole. The arrows precede the case, so its
  // mouth hides their lower ends. The second number of each pair shifts the arrow's head: -8 lifts
  // the middle one from -62 to -70.
  quiver: () =>
    place(
      join(
        ...[[-12, 0], [2, -8], [14, 2]].map(([x, y]) =>
          join(
            bar(`M${x} -20L${x} ${y - 46}`, 4, '#f1d7a4'),
            form(
              soft([[x - 8, y - 62], [x, y - 52], [x + 8, y - 62], [x + 8, y - 42], [x, y - 34], [x - 8,
                y - 42]], 2),
              '#ef8f3a',
              2.8,
            ),
          )
        ),
        form(soft([[-22, -26], [22, -26], [16, 56], [-16, 56]], 8), '#8a4b2d'),
        form(box(-25, -30, 50, 13, 5), '#fbf3e6', 3),
        stroke(curve([-18, 10], [0, 14], [18, 10]), 5, '#ef8f3a'),
      ),
      -50,
      -100,
      -30,
    ),
  storm: () =>
    join(
      form(capeShape(84), '#f2b53a'),
      stroke('M-70 -22L-58 -34L-46 -20L-34 -32', 4, '#fff3c4'),
      stroke('M70 -22L58 -34L46 -20L34 -32', 4, '#fff3c4'),
    ),
  holy: () =>
    join(
      form(capeShape(88), '#fff8ea'),
      stroke(curve([-78, -14], [-50, -8], [0, -8], [50, -8], [78, -14]), 6, gold),
    ),
  // Not mirrored: the cloth reaches -96 on the left but 58 on the right, as if blown aside.
  purple: () =>
    join(
      form(
        blob([[-30, -104], [30, -104], [54, -56], [58, -14], [0, -6], [-60, -10], [-96, -22], [-82, -40], [
          -58,
          -66,
        ]]),
        '#8a4f9e',
      ),
      stroke(curve([-88, -24], [-58, -16], [0, -12]), 5, gold),
    ),
  snow: () =>
    join(form(capeShape(86), '#e9f7ff'), ...[-60, -30, 30, 60].map((x) => twinkle(x, -24, 8, '#8fc9f0'))),
  // `side` multiplies x alone, so one list of points serves both ribbons. The five widths belong
  // to the five points in order, and a new point needs a width too.
  ribbons: () =>
    bothSides((side) =>
      join(
        form(
          strand(
            [[side * 30, -92], [side * 84, -116], [side * 108, -76], [side * 92, -40], [side * 122, -14]],
            [8, 17, 19, 15, 3],
          ),
          '#cfa4f0',
          3,
        ),
        stroke(curve([side * 60, -106], [side * 96, -92], [side * 100, -62]), 2.8, '#f3e3ff'),
      )
    ),
  frozen: () =>
    join(
      glow(0, -40, 118, '#7fe8f2', 0.55),
      form(
        soft([[-42, -104], [42, -104], [70, -60], [98, -26], [84, -30], [80, 2], [60, -18], [44, 8], [24,
          -14], [0, 6], [-24, -14], [-44, 8], [-60, -18], [-80, 2], [-84, -30], [-98, -26], [-70, -60]], 3),
        '#2c5566',
      ),
      ...[[-56, -64, -70, -24], [56, -64, 70, -24]].map(([x, y, toX, toY]) =>
        stroke(curve([x, y], [toX, toY]), 5, '#8fe6ec')
      ),
    ),
  // There is no flame for 0, since the dark piece drawn last covers the middle and hides the roots
  // of the others.
  fire: () =>
    join(
      glow(0, -40, 124, '#ff6a2e', 0.6),
      ...[-3, -2, -1, 1, 2, 3].map((i) =>
        flame(
          [[i * 16, -84], [i * 27, -50], [i * 33, -22], [i * 40 + Math.sign(i) * 8, -44 - Math.abs(i) * 9]]
            .map(
              ([x, y], at): Point => at === 3 ? [i * 38, 8 - Math.abs(i) * 6] : [x, y],
            ),
          [26, 42, 32, 3],
        )
      ),
      form(blob(mirrored([[0, -104], [42, -102], [66, -58], [62, -30], [0, -24]])), '#7c2b2b'),
    ),
  // Each guard sits on a circle of radius 76 around 0, -140, and the same angle turns the blade,
  // so every sword points away from the centre. At 72 degrees the guard is at about 72, -163. The
  // gap between -44 and 44 keeps the space straight above free.
  swords: () =>
    join(
      glow(0, -140, 190, '#fff2b8', 0.95),
      ...[-100, -72, -44, 44, 72, 100].map((turn) =>
        sword(Math.sin(turn * Math.PI / 180) * 76, -140 - Math.cos(turn * Math.PI / 180) * 76, turn, 1.2)
      ),
      form(capeShape(72), '#fff8ea'),
      stroke(curve([-62, -14], [0, -8], [62, -14]), 5, gold),
    ),
};

/**
 * Follows the keys of the table, so a new cape needs no second entry here.
 */
export type CapeName = keyof typeof capes;
