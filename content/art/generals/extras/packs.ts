/** What generals carry on their backs. */
import { bar, blob, box, curve, form, join, lightOf, oval, palette, patch, place, type Point, shadeOf, soft,
  star, strand, stroke } from '../../board/index.ts';
import { bothSides, drawer, light } from '../kit.ts';

/**
 * Draws what is seen behind a general's back, one entry of `packs` for each kind, from a single
 * main colour. Repeated pieces such as arrows, knives, petals and spears are drawn upright about
 * 0, 0 and then set out by `place`, whose turn swings them around that point. The order inside
 * `join` matters, since later pieces lie over earlier ones. So `arrowEnds` comes before the body
 * of a quiver: its shafts run 40 below each spot, and an arrow at y -62 ends at -22, hidden behind
 * a quiver whose mouth is at -40.
 */
const arrowEnds = (spots: Point[], colour: string) => join(...spots.map(([x, y]) =>
  join(
    bar(curve([x * 0.8, y + 40], [x, y]), 4, '#f1d7a4'),
    form(
      soft([[x - 9, y - 12], [x, y - 4], [x + 9, y - 12], [x + 6, y + 12], [x - 6, y + 12]], 3),
      colour,
      2.6,
    ),
  )
));

/**
 * The grip ends at y -36 and not at 0, so that knives turned about 0, 0 keep their grips apart. In
 * `knifefan`, at size 1.42, the grips start about 51 from the shared point and the tips reach
 * about 187.
 */
const knife = (colour: string) =>
  join(
    form(soft([[-8, -60], [-11, -104], [0, -132], [11, -104], [8, -60]], 4), colour, 3),
    stroke('M0 -112V-68', 2.4, shadeOf(colour)),
    form(box(-13, -64, 26, 8, 3), palette.gold, 2.6),
    bar('M0 -54V-36', 8, '#8e2433'),
  );

/**
 * The root lies at 0, 0, so a turn swings the petal around its root. With width 34 and length 150
 * it is 17 wide at the root, 34 at y -75 and 3 at the tip.
 */
const petal = (colour: string, width: number, length: number) =>
  form(strand([[0, 0], [0, -length * 0.5], [0, -length]], [width * 0.5, width, 3]), colour, 3);

/** Spread wings in three layers, from the outside in. */
const wingLayers: Point[][] = [
  [[12, -92], [48, -150], [92, -206], [150, -238], [138, -196], [168, -186], [146, -154], [168, -136], [138,
    -116], [148, -92], [114, -84], [112, -60], [72, -62], [30, -52]],
  [[34, -92], [64, -138], [102, -176], [122, -182], [112, -152], [124, -140], [108, -122], [114, -106], [88,
    -98], [82, -82], [46, -74]],
  [[48, -94], [72, -126], [92, -140], [86, -118], [92, -108], [72, -98], [62, -88]],
];

/**
 * Takes exactly three colours, matched by index to `wingLayers`, from the outside in. A fourth
 * layer would need a fourth colour here and in both callers, or `colours[3]` would be undefined.
 */
const wings = (...colours: [outer: string, middle: string, inner: string]) =>
  bothSides((side) => join(...wingLayers.map((layer, i) => {
    // The layers are stored for the right side only; `side` flips x for the other wing. The
    // rounding shrinks with the layers, 8, 7 and 6, as the inner shapes are smaller.
    const outline = soft(layer.map(([x, y]): Point => [side * x, y]), 8 - i);
    // Index 0 is falsy, so only the outermost layer becomes a `form`; the two inside it are flat
    // patches on top.
    return i ? patch(outline, colours[i]) : form(outline, colours[i]);
  })));

/**
 * The three petals share one root and lie 18 degrees apart, around -94, which is nearly level. The
 * middle one keeps its own orange whatever `colour` is. The golden eye sits at y -128, inside a
 * petal 150 long, so a shorter petal needs a lower eye.
 */
const tailOfFire = (colour: string) => join(...[-112, -94, -76].map((turn, i) =>
  place(
    join(
      petal(i % 2 ? '#ffb13c' : colour, 34, 150),
      form(oval(0, -128, 11, 14), palette.gold, 2.6),
    ),
    -14,
    -24,
    turn,
  )
));

export const packs = drawer()({
  // The arrows come first so that the body hides their lower ends. The whole is drawn upright and
  // tilted by -18 at the end.
  quiver: (colour) =>
    place(
      join(
        arrowEnds([[-13, -62], [4, -70], [17, -60]], '#fff3e0'),
        form(soft([[-20, -40], [24, -40], [18, 42], [-14, 42]], 7), colour),
        stroke('M-17 -26H22', 4, palette.gold),
      ),
      -36,
      -84,
      -18,
    ),
  /** It holds two hundred arrows and, at the very bottom, lunch. */
  hugequiver: (colour) =>
    place(
      join(
        arrowEnds([[-28, -124], [-10, -134], [9, -130], [27, -122]], '#e9f0d8'),
        arrowEnds([[-19, -112], [1, -116], [19, -112]], '#d8653a'),
        form(soft([[-36, -90], [38, -90], [30, 78], [-28, 78]], 10), colour),
        stroke('M-33 -70H35M-29 54H31', 6, '#e8c07a'),
        stroke('M-18 -50L14 30M18 -50L-12 30', 3.4, shadeOf(colour)),
      ),
      -44,
      -92,
      -13,
    ),
  /** Rice for a whole army. Bend your knees! */
  ricesack: (colour) =>
    join(
      form(
        blob([[-78, -92], [-104, -140], [-92, -200], [-40, -238], [26, -240], [78, -214], [92, -160], [70,
          -104], [20, -80], [-36, -78]]),
        colour,
      ),
      form(
        blob([[-2, -232], [-24, -262], [-8, -256], [6, -270], [18, -254], [36, -258], [20, -232]]),
        colour,
      ),
      stroke(curve([-10, -236], [8, -232], [26, -236]), 7, '#c9433f'),
      stroke(curve([-70, -120], [-84, -160], [-66, -200]), 4, shadeOf(colour)),
      form(soft([[-40, -214], [-12, -222], [-6, -194], [-34, -186]], 3), '#e2a05a', 2.8),
      patch(soft([[48, -176], [56, -168], [48, -160], [40, -168]], 1), '#c9433f'),
    ),
  // The lid comes after the body and its hoops to cover the upper edge, and the dark opening comes
  // after the lid. The last blob is oil running down the right side, so it has to lie over the
  // body.
  oilbarrel: (colour) =>
    place(
      join(
        form(soft([[-46, -64], [-54, 0], [-46, 60], [46, 60], [54, 0], [46, -64]], 12), colour),
        stroke(curve([-50, -34], [0, -28], [50, -34]), 8, '#59606e'),
        stroke(curve([-50, 32], [0, 38], [50, 32]), 8, '#59606e'),
        form(oval(0, -62, 42, 11), lightOf(colour)),
        form(oval(12, -64, 9, 4), '#3b2a30', 2.4),
        form(blob([[46, -20], [58, -8], [56, 14], [48, 16]]), '#3b2a30', 2.4),
      ),
      -38,
      -112,
      -14,
    ),
  /** Rain hat: on the head in the rain, on the back in the sun, lost in the wind. */
  rainhat: (colour) =>
    place(
      join(
        form(oval(0, 0, 88, 76), colour),
        stroke(oval(0, 0, 62, 53), 3, shadeOf(colour)),
        stroke(oval(2, -2, 36, 30), 3, shadeOf(colour)),
        ...[0, 45, 90, 135].map((turn) => place(stroke('M-84 0H84', 2.6, shadeOf(colour)), 0, 0, turn)),
        form(oval(4, -4, 13, 11), lightOf(colour), 3),
      ),
      -44,
      -106,
      -16,
    ),
  // Three rows times two columns give six drawers. Steps of 28 and 34 against drawers of 22 by 28
  // leave a gap of 6 both ways, and each knob lands on the centre, x + 14 and y + 11. The herbs
  // start at y -72, 2 below the upper edge of the chest, so that no gap shows; their tips step
  // down from -118 to -111 and -104.
  medicine: (colour) =>
    place(
      join(
        form(box(-44, -74, 84, 120, 9), colour),
        ...[-56, -28, 0].flatMap((y) => [-32, 2].map((x) =>
          join(
            form(box(x, y, 28, 22, 4), lightOf(colour), 2.8),
            patch(oval(x + 14, y + 11, 3.2), palette.gold),
          )
        )),
        ...[-26, -4, 20].map((x, i) =>
          form(
            soft([[x - 4, -72], [x - 13, -92], [x, -118 + i * 7], [x + 13, -92], [x + 4, -72]], 6),
            i % 2 ? '#8cc152' : '#6fa84a',
            3,
          )
        ),
      ),
      -42,
      -98,
      -10,
    ),
  /** Opens like a fan; combs his hair when he is careless. */
  knifefan: (colour) =>
    join(...[-84, 84, -60, 60, -36, 36, -12, 12].map((turn) => place(knife(colour), 0, -84, turn, 1.42))),
  // The turning point lies within the shaft, 40 above its lower end, so turns of 38 and -38 cross
  // the two. Only the turn changes with `side`: the blade stays on the same side of its own shaft
  // and is not mirrored.
  twohalberds: (colour) => join(...[-1, 1].map((side) =>
    place(
      join(
        bar('M0 40V-112', 8, '#7b3a2c'),
        form(soft([[0, -152], [11, -124], [6, -106], [-6, -106], [-11, -124]], 3), colour, 3),
        form(soft([[6, -128], [30, -138], [38, -112], [28, -88], [6, -100]], 6), colour, 3),
        form(soft([[-9, -100], [9, -100], [13, -80], [-13, -80]], 4), '#e2433f', 2.6),
      ),
      0,
      -70,
      side * 38,
    )
  )),
  // All three turns are negative, so the points fan out to one side, 20 degrees apart, while the
  // 30 of shaft below the turning point fans out to the other.
  threespears: (colour) => join(...[-64, -44, -24].map((turn) =>
    place(
      join(
        bar('M0 30V-170', 7, '#f1e6d4'),
        form(soft([[0, -222], [15, -188], [7, -166], [-7, -166], [-15, -188]], 3), colour, 3),
        form(soft([[-10, -168], [10, -168], [16, -144], [0, -152], [-16, -144]], 3), '#f2a23a', 2.6),
      ),
      -8,
      -74,
      turn,
    )
  )),
  /** Two ribbons that never touch the ground. */
  ribbons: (colour) =>
    join(
      bar(
        curve(
          [-28, -50],
          [-96, -62],
          [-118, -112],
          [-74, -186],
          [12, -228],
          [92, -194],
          [116, -124],
          [84, -66],
          [30, -50],
        ),
        11,
        colour,
      ),
      bar(curve([-22, -30], [-84, -16], [-126, -46], [-132, -92]), 9, lightOf(colour)),
      bar(curve([24, -28], [84, -14], [128, -44], [138, -100], [122, -136]), 9, lightOf(colour)),
    ),
  // Each triple is x, y and turn, where x, y is the end at the body. The feathers are at the far
  // end, around y -122, so these arrows are stuck in him and not carried.
  arrows: (colour) =>
    join(
      ...([[-20, -90, -76], [-16, -112, -52], [14, -112, 58], [-24, -60, -98], [22, -70, 96]] as [
        number,
        number,
        number,
      ][]).map(([x, y, turn]) =>
        place(
          join(
            bar('M0 6V-108', 6, '#f1d7a4'),
            form(soft([[-13, -122], [0, -110], [13, -122], [9, -84], [-9, -84]], 3), colour, 2.8),
          ),
          x,
          y,
          turn,
        )
      ),
    ),
  // A star of three points whose inner radius is 0.87 of the outer has six corners at almost the
  // same distance, so each plate comes out close to a hexagon: size 20 gives 20 and 17.4.
  shell: (colour) =>
    join(
      form(oval(0, -66, 82, 74), colour),
      stroke(curve([-74, -40], [0, -8], [74, -40]), 9, shadeOf(colour)),
      ...([[0, -116, 20], [-44, -92, 17], [44, -92, 17], [-58, -48, 14], [58, -48, 14]] as [
        number,
        number,
        number,
      ][]).map(([x, y, size]) => form(soft(star(x, y, size, size * 0.87, 3), 4), lightOf(colour), 3)),
    ),
  /** Wings and a tail of three fires. */
  phoenix: (colour) => join(tailOfFire(colour), wings(colour, '#ffb13c', '#fff0a8')),
  // Same wings as the phoenix, without the tail; the innermost layer keeps a fixed cream.
  hawkwings: (colour) => wings(colour, lightOf(colour), '#fff6e0'),
  /** The old plan of the stars, pinned to nothing. */
  stars: (colour) => light(join(
    stroke(curve([-108, -110], [-96, -172], [-118, -222], [-62, -262], [-8, -276]), 3.5, lightOf(colour)),
    ...[[-108, -110], [-96, -172], [-118, -222], [-62, -262], [-8, -276]].map(([x, y], i) =>
      form(soft(star(x, y, i % 2 ? 14 : 20, i % 2 ? 6 : 9, 5), 2), colour, 3)
    ),
  )),
  // Each drum sits 176 from the shared centre. At 37 degrees apart neighbours are about 112 from
  // middle to middle, so drums of radius 32 do not touch.
  drums: (colour) => join(...[-74, -37, 0, 37, 74].map((turn) =>
    place(
      join(
        form(oval(0, -176, 32), colour),
        form(oval(0, -176, 23), '#fff0cf', 3),
        patch(soft([[5, -192], [-10, -174], [-1, -174], [-6, -160], [11, -179], [2, -179]], 1), '#f2922a'),
      ),
      0,
      -78,
      turn,
    )
  )),
});

export type Pack = keyof typeof packs;
