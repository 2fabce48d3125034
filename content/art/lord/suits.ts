/** What he wears below the head: bodies, sleeves, boots, and what hangs behind him. */
import { type Art, bar, blob, box, curve, form, ink, join, mirrored, mix, oval, palette, patch, place,
  type Point, shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, cloud, flame, flat, gem, gleam, glow, icicle, moved, twinkle } from './bits.ts';
import { skin } from './face.ts';

const { gold } = palette;

// ---------------------------------------------------------------- bodies

/** A lord who likes his dinner: wide at the belly. */
const belly = (flare = 58) =>
  blob(mirrored([[0, -106], [28, -104], [43, -84], [52, -56], [flare, -24], [flare - 8, -12], [0, -9]]));
const lapels = (colour: string) =>
  join(...[curve([-25, -102], [-13, -92], [-3, -80]), curve([25, -102], [8, -84], [-15, -64])].flatMap(
    (lapel) => [stroke(lapel, 12), stroke(lapel, 6.6, colour)],
  ));
const girdle = (colour: string, buckle: string, y = -50) =>
  join(
    form(blob([[-52, y - 6], [0, y - 2], [52, y - 6], [54, y + 7], [0, y + 12], [-54, y + 7]]), colour, 3),
    form(oval(3, y + 4, 10), buckle, 3),
  );
const hem = (colour: string, width = 6.5) => stroke(curve([-54, -22], [0, -17], [54, -22]), width, colour);
const fold = (colour: string) => stroke(curve([6, -38], [10, -14]), 3, shadeOf(colour));
const breastplate = (colour: string, line = 3.4) =>
  form(blob(mirrored([[0, -103], [27, -104], [43, -84], [50, -60], [0, -50]])), colour, line);
const skirtPlates = (colour: string) =>
  join(
    ...[-1, 1].map((side) =>
      form(
        soft(
          [[side * 6, -48], [side * 50, -52], [side * 58, -20], [side * 10, -15]],
          6,
        ),
        colour,
        3,
      )
    ),
    ...[-37, -27].map((y) => stroke(curve([-54, y], [0, y + 5], [54, y]), 2.6, shadeOf(colour))),
  );

export const suits = {
  rich: (main: string, second: string) =>
    join(
      form(belly(), main),
      fold(main),
      hem(second),
      ...[[-30, -34], [30, -32]].map(([x, y]) =>
        join(stroke(oval(x, y, 8), 3, second), patch(box(x - 2.5, y - 2.5, 5, 5, 1), second))
      ),
      girdle('#7a3b2c', gold),
      form(
        soft([[-46, -98], [-56, -82], [-42, -82], [-38, -68], [-24, -76], [-14, -62], [0, -74], [14, -62], [
          24,
          -76,
        ], [38, -68], [42, -82], [56, -82], [46, -98], [0, -92]], 6),
        '#b98050',
      ),
      stroke(curve([-24, -88], [0, -58], [24, -88]), 10),
      stroke(curve([-24, -88], [0, -58], [24, -88]), 5.6, gold),
      form(oval(0, -58, 13), gold, 3),
      patch(box(-4.5, -62.5, 9, 9, 2), '#a8652a'),
    ),
  patched: (main: string, second: string) =>
    join(
      form(belly(), main),
      fold(main),
      lapels(second),
      girdle('#8a6a4f', '#c9a06a'),
      place(
        join(
          form(box(-11, -10, 22, 20, 4), '#7fae86', 2.8),
          stroke('M-14 -4L-8 -4M-14 4L-8 4M8 -4L14 -4M8 4L14 4', 2.4, '#fff3d8'),
        ),
        32,
        -28,
        9,
      ),
      place(
        join(form(box(-8, -8, 16, 16, 4), '#e09a6a', 2.8), stroke('M-11 0L-5 0M5 0L11 0', 2.4, '#fff3d8')),
        -34,
        -26,
        -8,
      ),
      ...[[-22, -86], [-17, -74], [-7, -66], [5, -64], [16, -69], [23, -80]].map(([x, y]) =>
        form(oval(x, y, 5.6), '#8a4b2d', 2.4)
      ),
    ),
  warrior: (main: string, second: string) =>
    join(
      form(belly(56), main),
      ...[-34, -17, 0, 17, 34].map((x) =>
        form(soft([[x - 9, -46], [x + 9, -46], [x * 1.12 + 9, -17], [x * 1.12 - 9, -17]], 4), second, 3)
      ),
      breastplate('#b0663a'),
      stroke(curve([-24, -78], [-10, -72], [0, -78], [10, -72], [24, -78]), 3.2, '#7a3f26'),
      stroke('M0 -76L0 -60', 3, '#7a3f26'),
      stroke(curve([-40, -94], [0, -78], [44, -56]), 9),
      stroke(curve([-40, -94], [0, -78], [44, -56]), 5, main),
      girdle('#7a3b2c', gold),
    ),
  hunter: (main: string, second: string) =>
    join(
      form(belly(), main),
      fold(main),
      form(
        soft([[-44, -98], [-50, -74], [-28, -64], [-8, -72], [4, -56], [22, -70], [48, -66], [46, -98], [0,
          -84]], 7),
        '#fbf3e6',
      ),
      ...[[-40, -84, -28, -78], [36, -86, 24, -78], [-12, -80, -6, -74]].map(([x, y, toX, toY]) =>
        stroke(curve([x, y], [toX, toY]), 5.5, second)
      ),
      stroke(curve([-38, -92], [4, -66], [50, -34]), 10),
      stroke(curve([-38, -92], [4, -66], [50, -34]), 5.6, '#8a4b2d'),
      girdle('#8a4b2d', '#fff3dc'),
    ),
  storm: (main: string, second: string) =>
    join(
      form(belly(), main),
      fold(main),
      hem(second, 7),
      breastplate(mix(main, '#ffffff', 0.28)),
      ...[-28, 28].map((x) => stroke(curve([x, -92], [x * 1.1, -62]), 4, second)),
      girdle(second, '#fff3c4'),
      stroke('M-36 -32L-28 -40L-20 -30L-12 -38M14 -36L22 -28L30 -38L38 -30', 3.6, second),
    ),
  sunPlate: (main: string, second: string) =>
    join(
      form(belly(60), mix(second, '#f28a2e', 0.3)),
      skirtPlates(main),
      breastplate(main),
      stroke(curve([-46, -64], [0, -54], [46, -64]), 5, second),
      gleam(3, -78, 30, '#fff2a0', 0.9),
      form(soft(star(3, -78, 21, 13, 10), 2), second, 3),
      form(oval(3, -78, 10.5), '#fff3c4', 2.6),
      patch(oval(-0.5, -79, 1.7, 2.3), ink),
      patch(oval(6.5, -79, 1.7, 2.3), ink),
      stroke(curve([0, -74], [3, -72.5], [6, -74]), 2),
      girdle(second, '#fff3c4'),
    ),
  slimPlate: (main: string, second: string) =>
    join(
      form(
        blob(mirrored([[0, -106], [26, -104], [40, -84], [37, -56], [50, -22], [42, -12], [0, -9]])),
        second,
      ),
      bothSides((side) =>
        form(
          soft([[side * 5, -50], [side * 36, -52], [side * 50, -20], [side * 28, -12], [side * 9, -20]], 5),
          main,
          3,
        )
      ),
      form(blob(mirrored([[0, -104], [26, -104], [40, -84], [36, -60], [0, -50]])), main),
      stroke(curve([0, -98], [0, -58]), 3, shadeOf(main)),
      stroke(curve([-30, -76], [0, -66], [30, -76]), 3.4, '#fff0b8'),
      form(blob([[-37, -58], [0, -53], [37, -58], [38, -48], [0, -42], [-38, -48]]), second, 3),
      gem(3, -50, 8, '#c98bf0'),
    ),
  frostRobe: (main: string, second: string) =>
    join(
      form(belly(64), main),
      ...[-34, 28].map((x) => stroke(curve([x * 0.8, -42], [x, -18]), 3, shadeOf(main))),
      form(
        soft([[-60, -24], [-46, -16], [-38, -30], [-24, -12], [-12, -26], [2, -10], [14, -26], [28, -12], [40,
          -30], [48, -16], [62, -24], [56, -8], [0, -4], [-56, -8]], 3),
        second,
        3,
      ),
      lapels(second),
      girdle(second, '#8ff0ff'),
      twinkle(-28, -72, 8),
      twinkle(32, -78, 6),
    ),
  heavenly: (main: string, second: string) =>
    join(
      form(belly(60), main),
      fold(main),
      hem(second, 7),
      lapels(second),
      girdle(second, gold),
      form(strand([[-10, -44], [-16, -30], [-12, -12]], [9, 14, 6]), gold, 3),
      form(
        strand([[-34, -92], [-14, -66], [22, -64], [44, -88]], [10, 17, 17, 10]),
        mix(second, '#ffffff', 0.5),
        3,
      ),
    ),
  frostPlate: (main: string, second: string) =>
    join(
      form(belly(60), second),
      skirtPlates(mix(main, second, 0.35)),
      breastplate(main),
      form(soft([[-40, -96], [-20, -60], [0, -84], [20, -60], [40, -96], [0, -102]], 3), '#c9f7fa', 3),
      girdle(second, '#8ff6ff'),
      gem(2, -78, 9, '#eaffff', 13),
      ...[-40, -22, 22, 40].map((x, i) => icicle(x, -42, [16, 20, 20, 16][i], 9)),
    ),
  infernal: (main: string, second: string) =>
    join(
      form(belly(60), main),
      skirtPlates(mix(main, '#6a3040', 0.5)),
      breastplate(main),
      stroke(curve([-30, -92], [-18, -78], [-26, -64]), 4.6, '#ff8a2e'),
      stroke(curve([32, -90], [20, -76], [30, -62]), 4.6, '#ff8a2e'),
      gleam(2, -76, 34, '#ff7a2e', 0.85),
      form(soft([[2, -96], [20, -80], [12, -60], [-8, -60], [-16, -80]], 4), second, 3),
      patch(soft([[-8, -82], [0, -77], [-7, -74]], 1), '#ffe27a'),
      patch(soft([[12, -82], [4, -77], [11, -74]], 1), '#ffe27a'),
      patch(soft([[-6, -69], [10, -69], [2, -63]], 1), '#ffe27a'),
      girdle(second, '#ffc94a'),
    ),
  swordMaster: (main: string, second: string) =>
    join(
      form(belly(58), main),
      fold(main),
      hem(second),
      lapels(second),
      girdle('#e9f2ff', second),
      form(strand([[12, -44], [22, -28], [16, -6]], [8, 14, 5]), second, 3),
      form(strand([[6, -44], [0, -30], [2, -16]], [8, 12, 4]), '#8fe0c0', 3),
      stroke(curve([-44, -34], [-34, -42], [-26, -34], [-34, -30]), 3, second),
    ),
};
export type SuitName = keyof typeof suits;

// ---------------------------------------------------------------- arms and legs

export type SleeveName = 'wide' | 'tight' | 'bare' | 'plate' | 'fur';

export function sleeve(style: SleeveName, side: number, [x, y]: Point, main: string, trim: string): Art {
  const shoulder: Point = [side * 35, -92],
    elbow: Point = [(side * 46 + x) / 2, (y - 84) / 2],
    wrist: Point = [x - side * 4, y - 4];
  const colour = style === 'bare' ? skin : main;
  return join(
    form(
      strand(
        [shoulder, elbow, wrist],
        style === 'wide' ? [20, 29, 40] : style === 'fur' ? [22, 28, 30] : [21, 23, 20],
      ),
      colour,
    ),
    style === 'wide'
      && stroke(`M${wrist[0] - side * 15} ${wrist[1] + 4}L${wrist[0] + side * 3} ${wrist[1] - 14}`, 5, trim),
    style === 'fur' && form(soft(star(wrist[0] - side * 2, wrist[1] - 2, 19, 13, 8), 4), trim, 3),
    style === 'bare'
      && form(
        strand([[wrist[0] - side * 9, wrist[1] - 12], [wrist[0] - side * 1, wrist[1] - 3]], [21, 21]),
        trim,
        3,
      ),
    style === 'plate'
      && join(
        form(strand([[wrist[0] - side * 10, wrist[1] - 13], [wrist[0], wrist[1] - 2]], [24, 24]), trim, 3),
        form(
          blob([[side * 22, -106], [side * 50, -108], [side * 66, -86], [side * 52, -72], [side * 26, -82]]),
          main,
        ),
        stroke(curve([side * 32, -82], [side * 50, -88], [side * 62, -88]), 2.8, trim),
      ),
  );
}

export const glove = (colour: string, [x, y]: Point) => form(oval(x, y, 12, 11.5), colour, 3);

export const boot = (side: number, colour: string) =>
  join(
    form(box(side * 21 - 11, -25, 22, 21, 5), mix(colour, ink, 0.3)),
    form(
      blob([
        [side * 21 - 14, -5],
        [side * 21 - 11, -18],
        [side * 21 + 9, -18],
        [side * 21 + 19, -6],
        [side * 21 + 3, 1],
      ]),
      colour,
    ),
  );

/** On the throne his feet don't reach the floor: one sees the soles. */
export const sole = (side: number, colour: string) =>
  place(
    join(
      form(oval(0, 0, 17, 20), mix(colour, ink, 0.2)),
      form(oval(0, 0.5, 11.5, 14.5), '#f2dfc0', 2.8),
      stroke(curve([-5, -4], [0, -6], [5, -4]), 2.4, '#b5763c'),
    ),
    side * 27,
    -8,
    side * 16,
  );

/** In the saddle only the near leg is seen: knee forward, toe up. */
export const ridingBoot = (colour: string, trouser: string) =>
  join(
    form(strand([[0, -26], [32, -16], [40, 12]], [38, 38, 27]), trouser),
    form(soft([[27, 4], [53, 2], [54, 19], [74, 25], [73, 39], [29, 39]], 7), colour),
    stroke(curve([24, 43], [74, 43]), 9),
    stroke(curve([24, 43], [74, 43]), 4.6, gold),
  );

export const cloudSeat = (side: number) =>
  side < 0 ? cloud([[-40, -8, 20], [-62, 0, 13], [-14, -4, 19]], '#fffaf0') : cloud(
    [[40, -8, 20], [64, 0, 13], [12, -2, 20]],
    '#fffaf0',
  );

// ---------------------------------------------------------------- capes and other things behind him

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
export type CapeName = keyof typeof capes;

// ---------------------------------------------------------------- what the free hand carries

export const carried = {
  shield: ([x, y]: Point) =>
    moved(
      join(
        form(oval(0, 0, 36, 38), '#c9453a'),
        flat(join(stroke(oval(0, 0, 30, 32), 5, gold))),
        form(oval(0, 0, 12), gold, 3),
        ...[0, 90, 180, 270].map((turn) => place(patch(oval(0, -21, 3.4), gold), 0, 0, turn + 45)),
      ),
      x - 4,
      y + 2,
    ),
  horn: ([x, y]: Point) =>
    place(
      join(
        form(strand([[-6, 4], [-30, 2], [-50, -18], [-56, -46]], [12, 20, 30, 44]), '#e9d3b4'),
        stroke(curve([-26, -8], [-22, 12]), 5, gold),
        stroke(curve([-58, -20], [-32, -30]), 5, gold),
        place(form(oval(0, 0, 23, 9), '#5a2a30', 3), -56, -48, -8),
      ),
      x,
      y,
    ),
};
export type CarriedName = keyof typeof carried;
