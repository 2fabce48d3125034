/** Cloths, caps, and whatever else fits on a head. */
import { type Art, bar, blob, curve, form, ink, join, lightOf, mirrored, oval, palette, patch, place, shadeOf,
  soft, strand, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { brim, dome, jewel } from './pieces.ts';

/** Soft ring of fur round the face. */
const furRing = (colour: string) =>
  form(
    soft([[-72, -150], [-76, -174], [-56, -190], [-36, -200], [-12, -206], [12, -206], [36, -200], [56, -190],
      [76, -174], [72, -150], [52, -164], [30, -178], [0, -184], [-30, -178], [-52, -164]], 8),
    colour,
  );

/**
 * The second colour goes by trim or fur, but it is the same position in the call, and fishbowl
 * ignores both colours. Many of these outlines are lopsided and list their points all the way
 * round, so moving a point on one side leaves the other as it was; just the shapes built with
 * mirrored or bothSides change in pairs.
 */
export const caps = drawer<[string]>()({
  // The loose end starts at (44, -196), inside the area of the dome, and is painted first so that
  // the cloth hides where it begins. Its widths 14, 22, 20 and 6 go with the four points in turn:
  // it swells, then thins out. The folds need the dome beneath them, and the gold badge comes last
  // to sit on the brim.
  wrap: (main, trim) =>
    join(
      form(strand([[44, -196], [76, -188], [84, -150], [78, -120]], [14, 22, 20, 6]), main),
      dome(main, -232),
      stroke(curve([-40, -208], [0, -216], [42, -206]), 3, shadeOf(main)),
      stroke(curve([-52, -192], [0, -204], [54, -192]), 3, shadeOf(main)),
      brim(trim),
      form(oval(0, -182, 9), palette.gold, 3),
    ),
  /** A cloth knotted at the back, its ends in the wind. */
  kerchief: (main, trim) =>
    join(
      form(strand([[-46, -190], [-84, -208], [-116, -190], [-132, -206]], [14, 22, 20, 5]), main),
      form(strand([[-46, -184], [-80, -182], [-104, -156]], [12, 18, 5]), main),
      dome(main, -230),
      stroke(curve([-56, -186], [-10, -208], [44, -210]), 3.4, shadeOf(main)),
      stroke(curve([-50, -178], [0, -192], [56, -182]), 3.4, shadeOf(main)),
      brim(trim),
      jewel(0, -183, 9, '#9fe8f2'),
    ),
  // The fur ring follows the dome and covers its lower edge; in the middle it reaches from y =
  // -206 to -184, a band 22 high. The highlight ends at (52, -186), inside that band, so its end
  // disappears under the fur. The tail is painted after the ring and therefore hangs over it.
  hood: (main, fur) =>
    join(
      dome(main, -232),
      stroke(curve([20, -222], [40, -208], [52, -186]), 5, lightOf(main)),
      furRing(fur),
      form(strand([[30, -214], [48, -244], [80, -246], [92, -222]], [8, 17, 20, 5]), fur),
    ),
  /** It snowed on him. He is still waiting for the order to move. */
  snowhood: (main, fur) =>
    join(
      form(
        blob(
          mirrored([[0, -232], [46, -224], [76, -186], [78, -130], [64, -92], [48, -100], [60, -140], [46,
            -172], [0, -184]]),
        ),
        main,
      ),
      furRing(fur),
      form(
        blob([[-74, -206], [-62, -234], [-34, -246], [-20, -268], [10, -274], [32, -254], [60, -238], [74,
          -208], [52, -212], [36, -202], [14, -212], [-8, -200], [-30, -212], [-54, -202]]),
        '#ffffff',
      ),
      patch(blob([[-50, -222], [-30, -234], [-22, -224], [-40, -214]]), '#cfe6f2'),
    ),
  /** Fur hat with ear flaps. */
  furcap: (main, fur) =>
    join(
      form(blob(mirrored([[0, -250], [46, -240], [64, -204], [0, -196]])), main),
      bothSides((side) =>
        form(
          soft([[side * 48, -182], [side * 80, -186], [side * 86, -128], [side * 74, -104], [side * 58,
            -118]], 10),
          fur,
        )
      ),
      form(
        soft([[-82, -178], [-74, -206], [-50, -204], [-36, -214], [-14, -208], [0, -216], [14, -208], [36,
          -214], [50, -204], [74, -206], [82, -178], [62, -170], [44, -178], [20, -174], [0, -180], [-20,
          -174], [-44, -178], [-62, -170]], 8),
        fur,
      ),
      jewel(0, -194, 8, '#ffcf4a'),
    ),
  /** Sat on, slept on, still a hat. */
  strawhat: (main, trim) =>
    place(
      join(
        form(
          soft([[-116, -178], [-60, -200], [-22, -250], [26, -244], [58, -196], [104, -160], [40, -178], [0,
            -184], [-50, -176]], 12),
          main,
        ),
        ...[-84, -50, -14, 22, 56].map((x) => stroke(curve([x * 0.34, -226], [x, -186]), 3, shadeOf(main))),
        form(soft([[70, -186], [96, -190], [88, -170]], 4), shadeOf(main), 2.6),
        stroke(curve([-44, -206], [0, -214], [44, -204]), 7, trim),
        place(chick('#ffd84f'), 4, -240, 0, 0.9),
      ),
      4,
      4,
      -9,
    ),
  // No dome here, so the top of the head stays bare. The knot's end starts at (50, -176), behind
  // the band, which is painted over it. The badge reaches from y = -192 to -176 and just fits the
  // band's middle, -193 to -176; a thinner band needs a smaller badge.
  band: (main, trim) =>
    join(
      form(strand([[50, -176], [78, -184], [92, -164]], [12, 14, 4]), main),
      form(blob(mirrored([[0, -193], [40, -187], [67, -167], [65, -150], [38, -170], [0, -176]])), main),
      form(oval(0, -184, 8), trim, 3),
    ),
  /** Camouflage. He is sure that nobody sees him. */
  bush: (main, trim) =>
    join(
      form(
        soft([[-70, -162], [-96, -182], [-78, -200], [-96, -226], [-66, -230], [-62, -260], [-34, -250], [-16,
          -276], [8, -254], [34, -272], [44, -246], [76, -248], [70, -222], [98, -212], [78, -190], [90,
          -170], [66, -160], [34, -176], [0, -180], [-34, -174]], 8),
        main,
      ),
      ...([[-56, -206, -30], [-24, -232, 10], [18, -226, -14], [52, -212, 34], [-4, -202, 60]] as [
        number,
        number,
        number,
      ][]).map(([x, y, turn]) =>
        place(patch(soft([[0, 10], [-8, -2], [0, -16], [8, -2]], 4), lightOf(main)), x, y, turn)
      ),
      ...[[-40, -218], [34, -238], [4, -248]].map(([x, y]) => form(oval(x, y, 5.5), trim, 2.2)),
      stroke(curve([-62, -164], [-50, -110], [0, -88], [50, -110], [62, -164]), 4, '#8a6a3f'),
    ),
  // The single fold has uneven ends, -190 on the left and -196 on the right, which keeps the cloth
  // from looking stiff. It goes on after the dome, or the dome would cover it.
  headcloth: (main, trim) =>
    join(
      dome(main, -226),
      stroke(curve([-50, -190], [10, -212], [50, -196]), 3.4, shadeOf(main)),
      brim(trim),
    ),
  // The veins fan out from the stem because their upper ends use a tenth of x: the one for -70
  // runs from (-7, -224) to (-70, -188), the one for 0 straight down. The petals have their root
  // at (0, 0), so turning them by -34, 0 and 34 degrees opens them around one shared point, which
  // place then sets at (-52, -196).
  lotus: (main, trim) =>
    join(
      form(
        blob([[-108, -182], [-70, -210], [-20, -228], [30, -230], [82, -208], [112, -176], [78, -186], [52,
          -172], [20, -186], [-8, -176], [-40, -188], [-72, -174]]),
        main,
      ),
      ...[-70, -36, 0, 36, 70].map((x) => stroke(curve([x * 0.1, -224], [x, -188]), 3.2, lightOf(main))),
      stroke(curve([0, -226], [6, -246]), 6, shadeOf(main)),
      ...[-1, 0, 1].map((i) =>
        place(form(soft([[0, 0], [-9, -14], [0, -30], [9, -14]], 5), trim, 2.8), -52, -196, i * 34)
      ),
    ),
  // The band is painted over the open foot of the puffed crown: its top at y = -210 lies above the
  // crown's lower edge at -198. The pleats are one path with three separate lines, each M starting
  // a new one, and all stop at -206 so that the band covers their ends. Raise or lower the three
  // together.
  chef: (main, trim) =>
    join(
      form(
        blob([[-46, -198], [-80, -222], [-74, -258], [-42, -264], [-22, -288], [18, -288], [40, -266], [76,
          -258], [80, -222], [46, -198]]),
        main,
      ),
      stroke(`M-22 -232V-206M8 -236V-206M34 -230V-206`, 4, shadeOf(main)),
      form(blob(mirrored([[0, -210], [46, -204], [66, -178], [64, -162], [36, -176], [0, -182]])), main),
      stroke(curve([-56, -176], [0, -194], [56, -176]), 5, trim),
    ),
  // Seven petals form an arch: the square of i drops the outer ones faster, from -186 in the
  // middle to -183, -174 and -159, while the turn grows to 51 degrees. For negative odd i the
  // remainder is -1, which still counts as true, so light and main alternate on both sides. The
  // plums come last and cover the petals where they meet.
  plums: (main, trim) =>
    join(
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
        place(
          form(soft([[0, 8], [-10, -8], [0, -28], [10, -8]], 6), i % 2 ? lightOf(main) : main, 2.8),
          i * 19,
          -186 + Math.abs(i) ** 2 * 3,
          i * 17,
        )
      ),
      ...[[-38, -192], [0, -202], [36, -194]].map(([x, y]) => jewel(x, y, 11, trim)),
    ),
  // Painted from back to front. The rim oval hides the foot of the chimney, and the broth, 10
  // narrower at either side, leaves the rim showing. The bowl's front follows the food and starts
  // at y = -220, exactly the lowest point of the rim, so a change to the rim's height has to be
  // repeated there. Pieces 0 and 2 are cream, 1 and 3 green.
  hotpot: (main, trim) =>
    join(
      form(
        blob([[-14, -262], [-6, -286], [-14, -304], [4, -318], [2, -296], [14, -282], [14, -262]]),
        '#ff9a3c',
        3,
      ),
      form(soft([[-14, -270], [14, -270], [18, -234], [-18, -234]], 4), main),
      form(oval(0, -234, 66, 14), main),
      patch(oval(0, -236, 56, 9), '#d8331f'),
      ...[[-38, -238], [-24, -232], [28, -234], [42, -238]].map(([x, y], i) =>
        form(oval(x, y, 8, 5), i % 2 ? '#7fbf5a' : '#fff0d0', 2.2)
      ),
      form(blob(mirrored([[0, -220], [64, -230], [54, -196], [30, -186], [0, -184]])), main),
      stroke(curve([-40, -204], [0, -196], [40, -204]), 5, trim),
      bothSides((side) => bar(curve([side * 62, -226], [side * 82, -222], [side * 70, -206]), 6, trim)),
    ),
  // The cloth falls on one side, down to (74, -60). The trim line retraces its inner edge with
  // points of its own, so both lists have to change together. Where i is 0 the test fails and
  // gives the larger golden jewel, size 10 at y = -206; the two beside it have size 7 and hang 8
  // lower, along the curve of the edge.
  veil: (main, trim) =>
    join(
      form(
        blob([[-52, -200], [-20, -240], [26, -238], [60, -204], [84, -160], [94, -96], [74, -60], [70, -120],
          [56, -170], [0, -194], [-50, -176]]),
        main,
      ),
      stroke(curve([-48, -182], [0, -200], [54, -178], [70, -120], [76, -66]), 5, trim),
      ...[-1, 0, 1].map((i) => jewel(i * 24, -206 + Math.abs(i) * 8, i ? 7 : 10, i ? '#fff3e0' : '#ffcf4a')),
    ),
  /** Somebody lives here. */
  fishbowl: () =>
    join(
      form(oval(0, -252, 60, 50), '#bfe6f5'),
      patch(
        blob([[-55, -258], [-30, -264], [0, -257], [30, -264], [55, -258], [46, -224], [0, -206], [-46,
          -224]]),
        '#5fb8e0',
      ),
      form(
        blob([[-26, -238], [-8, -250], [14, -246], [24, -238], [38, -250], [36, -226], [24, -234], [10, -224],
          [-14, -226]]),
        '#ff8a3c',
        3,
      ),
      patch(oval(-14, -239, 3), ink),
      patch(oval(30, -274, 9, 6), '#ffffff', 0.9),
      patch(oval(-30, -248, 4), '#e9fbff'),
      form(soft([[-46, -292], [46, -292], [40, -282], [-40, -282]], 4), '#e9f6fb', 3),
      form(blob(mirrored([[0, -212], [30, -210], [44, -194], [0, -190]])), '#8a5a36'),
    ),
});

/** The small phoenix-to-be that lives on Pang Tong's hat. */
function chick(colour: string): Art {
  // Drawn around its own origin, with the body's lowest point at y = 3, so the position given to
  // place is roughly where it sits. Scaled by 0.9 on strawhat, it reaches 2.7 below -240, and it
  // tilts with the hat because it is joined before the hat is turned. Eyes and beak lie right of
  // the middle, so it looks that way. The feathers start at -27, the very top of the body.
  return join(
    form(oval(0, -12, 17, 15), colour),
    patch(oval(-3, -15, 2.8), ink),
    patch(oval(9, -15, 2.8), ink),
    form(soft([[1, -12], [8, -12], [4, -5]], 1), '#f28a2e', 2.2),
    stroke(curve([0, -27], [-3, -34]), 3),
    stroke(curve([1, -27], [5, -33]), 3),
  );
}
