/** What the lord wears on his trunk. */
import { blob, box, curve, form, ink, join, mirrored, mix, oval, palette, patch, place, shadeOf, soft, star,
  strand, stroke } from '../board/index.ts';
import { bothSides, gem, gleam, icicle, twinkle } from './bits.ts';

const { gold } = palette;

/** A lord who likes his dinner: wide at the belly. */
const belly = (flare = 58) =>
  blob(mirrored([[0, -106], [28, -104], [43, -84], [52, -56], [flare, -24], [flare - 8, -12], [0, -9]]));

/**
 * The right lapel comes second and runs past the middle to -15, so it closes over the left one.
 * `flatMap` keeps each wide stroke directly under its coloured one, which leaves (12 - 6.6) / 2 =
 * 2.7 of outline on either side, also where the lapels cross.
 */
const lapels = (colour: string) =>
  join(...[curve([-25, -102], [-13, -92], [-3, -80]), curve([25, -102], [8, -84], [-15, -64])].flatMap(
    (lapel) => [stroke(lapel, 12), stroke(lapel, 6.6, colour)],
  ));

/**
 * With the usual `y` of -50 the band runs from -56 at the sides to -38 at the middle. It goes on
 * after the breastplate and the skirt plates, because it hides the edges where they meet.
 */
const girdle = (colour: string, buckle: string, y = -50) =>
  join(
    form(blob([[-52, y - 6], [0, y - 2], [52, y - 6], [54, y + 7], [0, y + 12], [-54, y + 7]]), colour, 3),
    form(oval(3, y + 4, 10), buckle, 3),
  );

/**
 * It follows the lower edge of the belly from a little above, so it has to be drawn after the
 * belly.
 */
const hem = (colour: string, width = 6.5) => stroke(curve([-54, -22], [0, -17], [54, -22]), width, colour);

/**
 * The crease starts at -38, exactly where the girdle's lower edge lies in the middle. Moving the
 * girdle would leave a gap or hide part of it.
 */
const fold = (colour: string) => stroke(curve([6, -38], [10, -14]), 3, shadeOf(colour));

/**
 * Only the right half is listed, from neck to waist, with its ends on the axis for `mirrored`. The
 * point 43, -84 is also on the belly's outline, so that plate and trunk share one edge at the
 * chest.
 */
const breastplate = (colour: string, line = 3.4) =>
  form(blob(mirrored([[0, -103], [27, -104], [43, -84], [50, -60], [0, -50]])), colour, line);

/**
 * Between the two plates the cloth shows through a gap that widens from 12 at the top to 20 at the
 * bottom. The two shaded bands run across both plates and the gap. The upper edges are left for
 * the girdle to cover.
 */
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

/**
 * Later pieces lie over earlier ones, so the order inside each `join` is the order of dressing:
 * trunk first, then cloth, plates and belt. Heights are negative upwards, with the bottom of the
 * trunk near -9.
 */
export const suits = {
  // The collar follows the girdle and the chain follows the collar, so that the gold stays on top
  // of the fur. The chain is lowest at 0, -58, which is also the middle of the pendant; its square
  // starts at -62.5 and is 9 high, so it is centred there too.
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
  // Both patches are drawn around 0, 0 together with their stitches and only then placed, so that
  // the stitches turn with the cloth. The beads come last and lie over the lapels and the girdle.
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
  // The factor 1.12 fans the strips out towards the bottom: the one at 34 is centred on 38.08
  // below, while the middle one stays upright. Strips are 18 wide and 17 apart, so they overlap by
  // 1 at the top and part slightly at the foot. Breastplate and girdle then hide their upper ends.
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
  // The shoulder strap ends at 50, -34, below the belt, and is painted before the girdle so that
  // it passes underneath. The stripes are listed as start and end in one row of four numbers.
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
  // The plate is the main colour mixed with white, so it stays in tune with the cloth whatever
  // colour the skin picks.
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
  // Glow, star, disc and face all share the middle x of 3: the eyes at -0.5 and 6.5 and the mouth
  // from 0 to 6 balance around it. Move them together. The glow has to come before the star, or it
  // would wash over the face.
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
  // The waist here is only 37 wide to each side, where `belly` has 52. The shared `breastplate`
  // and `girdle` would stick out beyond it, so this suit draws narrower ones of its own.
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
  // The folds are drawn before the jagged border, which covers their lower ends. That border
  // reaches down to -4, past the belly's own edge at -9, so it also hides the outline of the trunk
  // there.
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
  // `strand` gets one width for each point, so a point added to the tassel or the shawl needs a
  // width as well. The shawl is last because it lies over the lapels.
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
  // The colours change places here: the trunk takes the second and the armour the main one, with
  // the skirt plates mixed between them. The icicles pick their size by position, so a fifth x
  // needs a fifth number in that list.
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
  // Eyes and mouth are balanced around x = 2, the middle of the glow, not around 0. They lie on
  // the shape in the second colour and must follow it.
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
  // Both sashes start at -44, inside the girdle's band, and come after it, so that they hang over
  // the belt instead of from behind it.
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

/**
 * Taken from the object itself, so a new suit can be named in `skins` at once and a misspelt one
 * does not compile.
 */
export type SuitName = keyof typeof suits;
