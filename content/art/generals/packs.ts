/** What generals carry on the back, sit on, or keep as company. The back's middle is at 0, -70; seats stand on the ground. */
import { type Art, bar, blob, box, curve, form, ink, join, lightOf, mirrored, oval, palette, patch, place,
  type Point, shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, chain, drawer, light } from './kit.ts';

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
const knife = (colour: string) =>
  join(
    form(soft([[-8, -60], [-11, -104], [0, -132], [11, -104], [8, -60]], 4), colour, 3),
    stroke('M0 -112V-68', 2.4, shadeOf(colour)),
    form(box(-13, -64, 26, 8, 3), palette.gold, 2.6),
    bar('M0 -54V-36', 8, '#8e2433'),
  );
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
const wings = (...colours: [outer: string, middle: string, inner: string]) =>
  bothSides((side) => join(...wingLayers.map((layer, i) => {
    const outline = soft(layer.map(([x, y]): Point => [side * x, y]), 8 - i);
    return i ? patch(outline, colours[i]) : form(outline, colours[i]);
  })));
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
  hawkwings: (colour) => wings(colour, lightOf(colour), '#fff6e0'),
  /** The old plan of the stars, pinned to nothing. */
  stars: (colour) => light(join(
    stroke(curve([-108, -110], [-96, -172], [-118, -222], [-62, -262], [-8, -276]), 3.5, lightOf(colour)),
    ...([[-108, -110], [-96, -172], [-118, -222], [-62, -262], [-8, -276]] as Point[]).map(([x, y], i) =>
      form(soft(star(x, y, i % 2 ? 14 : 20, i % 2 ? 6 : 9, 5), 2), colour, 3)
    ),
  )),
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

/** What lies over the chest: moves with the body, above the robe and below the arms. */
export const fronts = drawer()({
  chains: (colour) =>
    join(
      chain([[-40, -50], [-14, -42], [14, -42], [40, -50]], colour, 8),
      chain([[22, -44], [28, -24]], colour, 7),
    ),
  bells: (colour) =>
    join(
      stroke(curve([-38, -52], [0, -44], [38, -52]), 7, '#7b3a2c'),
      ...[-30, -15, 0, 15, 30].map((x) =>
        join(
          form(oval(x, -41 - Math.abs(x) * 0.16, 7.5), colour, 2.6),
          stroke(`M${x - 3} ${-39 - Math.abs(x) * 0.16}H${x + 3}`, 2.2),
        )
      ),
    ),
  flute: (colour) =>
    place(
      join(
        bar('M-30 0H32', 8, colour),
        ...[-16, -4, 8].map((x) => patch(oval(x, -1, 2), ink)),
        form(strand([[32, 2], [38, 16], [34, 30]], [4, 8, 3]), '#e2433f', 2.4),
      ),
      -6,
      -56,
      24,
    ),
  scarf: (colour) =>
    join(
      form(blob(mirrored([[0, -98], [32, -102], [36, -88], [0, -78]])), colour),
      form(strand([[-14, -88], [-30, -56], [-34, -18], [-28, 4]], [16, 20, 20, 12]), colour),
      form(strand([[-6, -88], [-8, -64], [-4, -42]], [12, 16, 10]), colour),
    ),
  scroll: (colour) =>
    place(
      join(form(box(-11, -34, 22, 62, 8), colour), stroke('M-9 -12H9M-9 8H9', 4, '#c9433f')),
      -34,
      -56,
      -62,
    ),
  /** Slept through the whole battle. */
  baby: (colour) =>
    join(
      stroke(curve([-34, -100], [0, -60], [36, -98]), 9, '#e9f3f8'),
      form(blob([[-32, -66], [-28, -28], [0, -14], [28, -28], [32, -66], [0, -76]]), colour),
      stroke(curve([-29, -38], [0, -26], [29, -38]), 4, '#e8902e'),
      form(oval(0, -62, 27, 23), '#ffe0c4', 3),
      stroke('M-16 -61Q-11 -56 -6 -61M6 -61Q11 -56 16 -61', 3.4),
      form(oval(0, -50, 5.5, 4), '#f0798a', 2.4),
      stroke(curve([0, -84], [5, -92], [12, -87]), 4),
      bothSides((side) => patch(oval(side * 18, -54, 5, 3.5), '#f2705e', 0.6)),
    ),
  notes: (colour) => join(...([[-30, -32], [4, -22], [30, -36]] as Point[]).map(([x, y]) =>
    join(
      patch(oval(x, y, 5, 4), colour),
      stroke(`M${x + 4} ${y}V${y - 14}L${x + 10} ${y - 11}`, 2.8, colour),
    )
  )),
});
export type Front = keyof typeof fronts;

// ---------------------------------------------------------------- seats: `lift` is the height of whoever sits or stands on it

const wheel = (x: number, size: number) =>
  join(
    form(oval(x, -size, size), '#b8754a'),
    form(oval(x, -size, size * 0.35), palette.gold, 2.6),
    stroke(`M${x} ${-size * 1.8}V${-size * 0.2}M${x - size * 0.8} ${-size}H${x + size * 0.8}`, 2.6),
  );
const seat = (lift: number, front: boolean, draw: (colour: string) => Art) => ({ lift, front, draw });

export const seats = {
  cushion: seat(
    24,
    false,
    (colour) =>
      join(
        form(blob(mirrored([[0, -36], [52, -34], [76, -18], [66, 0], [0, 5]])), colour),
        stroke(curve([-62, -16], [0, -8], [62, -16]), 4, palette.gold),
        bothSides((side) =>
          form(
            soft([[side * 68, -14], [side * 86, -20], [side * 88, 2], [side * 78, -4], [side * 70, 4]], 3),
            palette.gold,
            2.8,
          )
        ),
      ),
  ),
  barrel: seat(
    46,
    false,
    (colour) =>
      join(
        form(soft([[-44, -56], [-52, -28], [-44, 2], [44, 2], [52, -28], [44, -56]], 9), colour),
        stroke(curve([-48, -42], [0, -36], [48, -42]), 6, '#59606e'),
        stroke(curve([-47, -12], [0, -6], [47, -12]), 6, '#59606e'),
      ),
  ),
  cloud: seat(
    44,
    false,
    (colour) =>
      join(
        form(
          blob([[-70, -14], [-92, -30], [-72, -52], [-48, -48], [-30, -66], [4, -62], [24, -70], [50, -56], [
            78,
            -54,
          ], [94, -32], [76, -14], [40, -6], [0, -12], [-36, -4]]),
          colour,
        ),
        stroke(curve([-60, -30], [-44, -38], [-32, -26], [-42, -20]), 4, shadeOf(colour)),
        stroke(curve([20, -30], [36, -42], [52, -30], [40, -22]), 4, shadeOf(colour)),
      ),
  ),
  /** The moon came down to look at her. */
  moon: seat(
    34,
    true,
    (colour) =>
      join(
        form(
          blob([[-108, -118], [-98, -54], [-56, -12], [0, 2], [56, -12], [98, -54], [108, -118], [80, -72], [
            44,
            -40,
          ], [0, -30], [-44, -40], [-80, -72]]),
          colour,
        ),
        patch(oval(-40, -20, 7, 5), shadeOf(colour)),
        patch(oval(26, -16, 9, 5), shadeOf(colour)),
        patch(oval(62, -36, 5), shadeOf(colour)),
      ),
  ),
  wave: seat(
    14,
    true,
    (colour) =>
      join(
        form(
          blob([[-84, 2], [-96, -22], [-80, -48], [-58, -46], [-54, -32], [-68, -30], [-56, -14], [-20, -26],
            [20, -12], [56, -26], [84, -10], [88, 4], [0, 10]]),
          colour,
        ),
        stroke(curve([-60, -6], [-20, -14], [20, -2], [60, -12]), 4, '#ffffff'),
      ),
  ),
  toytiger: seat(
    50,
    true,
    (colour) =>
      join(
        ...[-44, 40].map((x) => wheel(x, 15)),
        form(
          blob([[-70, -58], [-40, -66], [20, -64], [58, -58], [62, -26], [30, -20], [-50, -20], [-74, -34]]),
          colour,
        ),
        ...[-40, -20, 0, 20].map((x) => stroke(curve([x, -62], [x + 4, -44]), 6, '#4b3040')),
        bar(curve([-68, -50], [-92, -66], [-88, -90]), 10, colour),
        form(oval(66, -62, 33, 30), colour),
        form(oval(48, -90, 10), colour),
        form(oval(84, -90, 10), colour),
        patch(oval(58, -66, 4.5, 6), ink),
        patch(oval(78, -66, 4.5, 6), ink),
        form(oval(68, -52, 13, 9), '#fff3e0', 2.6),
        patch(oval(68, -56, 5, 3.5), '#e0627c'),
        stroke(curve([62, -86], [68, -80], [74, -86]), 4.5, '#4b3040'),
      ),
  ),
  woodenox: seat(
    52,
    true,
    (colour) =>
      join(
        ...[-46, 42].map((x) => wheel(x, 17)),
        form(box(-74, -66, 132, 44, 12), colour),
        stroke('M-64 -50H48M-64 -36H48', 2.8, shadeOf(colour)),
        bar(curve([60, -96], [42, -114], [52, -128]), 9, '#fff0cf'),
        bar(curve([86, -96], [106, -112], [98, -128]), 9, '#fff0cf'),
        form(soft([[44, -100], [102, -100], [98, -56], [84, -38], [60, -38], [48, -56]], 10), colour),
        patch(oval(62, -78, 4.5, 6), ink),
        patch(oval(84, -78, 4.5, 6), ink),
        form(box(58, -60, 31, 17, 7), lightOf(colour), 2.8),
        patch(oval(67, -52, 2.6), ink),
        patch(oval(80, -52, 2.6), ink),
        bar(curve([-74, -56], [-92, -48], [-90, -24]), 6, shadeOf(colour)),
      ),
  ),
  snow: seat(
    6,
    true,
    (colour) =>
      form(
        blob([[-70, 4], [-62, -12], [-34, -18], [-10, -12], [16, -20], [48, -14], [70, -2], [60, 8], [0,
          10]]),
        colour,
      ),
  ),
};
export type Seat = keyof typeof seats;

// ---------------------------------------------------------------- in the air: a few small things around the splendid

const floating = (
  draw: (size: number, i: number) => Art,
  spots: [x: number, y: number, turn: number, size: number][] = [[-104, -118, -20, 1], [-84, -226, 24, 0.8], [
    98,
    -214,
    -30,
    0.9,
  ], [-122, -176, 50, 0.7], [112, -30, 12, 0.8]],
) => light(join(...spots.map(([x, y, turn, size], i) => place(draw(size, i), x, y, turn, size))));

export const airs = drawer()({
  petals: (colour) =>
    floating((_, i) =>
      form(
        blob([[0, 12], [-11, -2], [-6, -13], [0, -9], [6, -13], [11, -2]]),
        i % 2 ? lightOf(colour) : colour,
        3,
      )
    ),
  sparks: (colour) =>
    floating((_, i) => form(soft(star(0, 0, 17, 5, 4), 1), i % 2 ? lightOf(colour) : colour, 2.8)),
  shards: (colour) =>
    floating((_, i) => form(soft([[0, -17], [9, 0], [0, 17], [-9, 0]], 2), i % 2 ? '#ffffff' : colour, 3)),
  embers: (colour) =>
    floating((_, i) =>
      form(blob([[-9, 8], [-10, -4], [0, -19], [10, -3], [8, 9], [0, 12]]), i % 2 ? '#ffb13c' : colour, 3)
    ),
  feathers: (colour) => floating((_, i) =>
    join(
      form(strand([[0, 17], [-2, 0], [4, -19]], [4, 14, 3]), i % 2 ? lightOf(colour) : colour, 3),
      stroke('M0 14L1 -10', 2),
    )
  ),
  notes: (colour) => floating((_, i) =>
    join(
      stroke('M4 8V-16L17 -11', 9),
      form(oval(-2, 9, 9, 7), i % 2 ? lightOf(colour) : colour, 3),
      stroke('M4 8V-16L17 -11', 4.5, i % 2 ? lightOf(colour) : colour),
    )
  ),
  ink: (colour) =>
    floating((_, i) =>
      form(blob([[0, -17], [8, 0], [7, 11], [0, 15], [-7, 11], [-8, 0]]), colour, i % 2 ? 2 : 3)
    ),
  bubbles: (colour) =>
    floating(() => join(form(oval(0, 0, 12), colour, 3), patch(oval(4, -4, 3), '#ffffff'))),
  chillies: (colour) => floating((_, i) =>
    join(
      form(strand([[0, -12], [6, 0], [-4, 16]], [12, 12, 2]), i % 2 ? '#f2922a' : colour, 3),
      stroke('M0 -13L-4 -20', 4, '#5fa04a'),
    )
  ),
  snow: (colour) => floating(() => stroke('M-12 0H12M-6 -10L6 10M6 -10L-6 10', 5, colour)),
});
export type Air = keyof typeof airs;

// ---------------------------------------------------------------- company: stands on the ground at 0, 0

export const pets = drawer()({
  tigercub: (colour) =>
    join(
      bar(curve([-18, -14], [-34, -22], [-32, -40]), 7, colour),
      form(blob([[-22, 0], [-20, -26], [6, -30], [20, -16], [20, 0]]), colour),
      form(oval(12, -38, 21, 18), colour),
      form(oval(-1, -54, 7), colour, 2.8),
      form(oval(26, -54, 7), colour, 2.8),
      patch(oval(7, -39, 3, 4), ink),
      patch(oval(20, -39, 3, 4), ink),
      stroke('M12 -55V-48M6 -54V-50M18 -54V-50', 3),
      patch(oval(14, -32, 4, 3), '#e0627c'),
    ),
  crane: (colour) =>
    join(
      stroke('M-4 -2V-26M6 -2V-26', 4, '#e8902e'),
      form(blob([[-26, -34], [-4, -46], [18, -36], [10, -20], [-14, -20]]), colour),
      form(soft([[-26, -34], [-42, -24], [-22, -20], [-14, -24]], 3), '#3f4a5c', 2.6),
      bar(curve([14, -36], [24, -56], [16, -74]), 8, colour),
      form(oval(18, -78, 9, 8), colour, 2.8),
      patch(oval(17, -84, 6, 3), '#e2433f'),
      form(soft([[25, -80], [46, -74], [25, -74]], 1), '#f2a23a', 2.4),
      patch(oval(20, -79, 2), ink),
    ),
  raven: (colour) =>
    join(
      form(soft([[-22, -12], [-46, 2], [-20, 2]], 3), colour),
      form(blob([[-24, -6], [-16, -32], [4, -38], [18, -24], [10, -4], [-8, 0]]), colour),
      form(oval(12, -38, 14, 13), colour),
      form(soft([[22, -42], [44, -34], [22, -30]], 2), '#f2a23a', 2.6),
      patch(oval(15, -41, 4), '#d9a0ff'),
      patch(oval(16, -41, 1.8), ink),
    ),
  rooster: (colour) =>
    join(
      form(oval(0, -18, 18, 17), colour),
      patch(oval(-4, -22, 2.6), ink),
      patch(oval(8, -22, 2.6), ink),
      form(soft([[0, -18], [8, -18], [4, -10]], 1), '#f28a2e', 2.2),
      form(soft([[-6, -34], [-4, -44], [1, -38], [6, -45], [8, -33]], 2), '#e2433f', 2.4),
      stroke('M-6 -2V2M6 -2V2', 3.5, '#e8902e'),
    ),
  inkpot: (colour) =>
    join(
      form(soft([[-20, -26], [20, -26], [24, 0], [-24, 0]], 7), colour),
      form(oval(0, -26, 18, 6), '#2f2833', 2.6),
      patch(oval(5, -27, 5, 2), '#ffffff', 0.7),
    ),
});
export type Pet = keyof typeof pets;
