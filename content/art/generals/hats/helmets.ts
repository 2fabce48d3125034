/** Helmets and masks. */
import { type Art, bar, blob, box, cap, curve, form, ink, join, mirrored, oval, palette, patch, shadeOf, soft,
  star, strand, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { brim, dome, horn } from './pieces.ts';

const cheekGuards = (colour: string) =>
  bothSides((side) =>
    form(soft([[side * 52, -164], [side * 72, -160], [side * 70, -114], [side * 54, -120]], 8), colour)
  );

export const helmets = drawer<[string]>()({
  helm: (main, trim) =>
    join(
      cheekGuards(main),
      dome(main),
      stroke(curve([0, -226], [0, -190]), 4, shadeOf(main)),
      brim(trim),
      form(soft([[-13, -196], [0, -210], [13, -196], [9, -174], [-9, -174]], 5), trim, 3),
      patch(oval(0, -188, 5), '#e2433f'),
    ),
  /** Two sizes too small. He says it has shrunk. */
  tinyhelm: (main, trim) =>
    join(
      form(blob(mirrored([[0, -236], [20, -230], [30, -206], [0, -204]])), main),
      form(box(-36, -211, 72, 10, 5), trim, 3),
      form(oval(0, -240, 6), trim, 2.6),
      stroke(curve([-33, -203], [-58, -150], [-44, -106]), 3.4, '#6b3a2a'),
      stroke(curve([33, -203], [58, -150], [44, -106]), 3.4, '#6b3a2a'),
    ),
  horned: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[50, -196], [92, -206], [104, -250]], [24, 20, 3], trim),
          stroke(curve([side * 70, -212], [side * 76, -194]), 3, shadeOf(trim)),
        )
      ),
      cheekGuards(main),
      dome(main),
      brim(shadeOf(main)),
      form(soft([[-9, -228], [9, -228], [11, -176], [0, -166], [-11, -176]], 4), trim, 3),
    ),
  /** Buffalo horns: one has to go through doors sideways. */
  buffalo: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[34, -198], [90, -196], [124, -226], [112, -268]], [30, 30, 22, 3], trim),
          stroke(curve([side * 84, -212], [side * 84, -182]), 3, shadeOf(trim)),
          stroke(curve([side * 102, -218], [side * 112, -198]), 3, shadeOf(trim)),
        )
      ),
      dome(main),
      ...[[-30, -206], [0, -214], [30, -206], [-14, -196], [16, -198]].map(([x, y]) =>
        patch(oval(x, y, 6, 5), '#4b3a44')
      ),
      brim('#e2433f'),
    ),
  /** Closed iron: nobody knows what he looks like, not even his mother. */
  closed: (main, trim) =>
    join(
      form(blob(mirrored([[0, -226], [42, -216], [68, -180], [68, -134], [52, -98], [0, -84]])), main),
      form(
        blob(mirrored([[0, -160], [52, -158], [58, -138], [30, -130], [8, -124], [0, -118]])),
        '#2a1a24',
        3.4,
      ),
      bothSides((side) =>
        join(
          patch(
            soft([[side * 12, -142], [side * 44, -152], [side * 44, -139], [side * 18, -135]], 4),
            '#ffd24a',
          ),
          patch(oval(side * 30, -144, 5, 4), '#fffbe0'),
          ...[0, 1, 2].map((i) => stroke(`M${side * (16 + i * 11)} ${-112 + i * -2}v9`, 4)),
        )
      ),
      form(soft([[-8, -228], [8, -228], [10, -168], [0, -156], [-10, -168]], 4), trim, 3),
      stroke(curve([-60, -172], [0, -180], [60, -172]), 4, trim),
    ),
  goggles: (main, trim) =>
    join(
      form(blob(mirrored([[0, -198], [44, -190], [67, -168], [65, -156], [38, -176], [0, -184]])), main),
      bothSides((side) =>
        join(
          form(oval(side * 21, -194, 21, 19), palette.gold),
          form(oval(side * 21, -194, 14, 12.5), trim, 2.6),
          patch(cap(side * 21, -194, 9, 8, 200, 300), '#ffffff', 0.9),
        )
      ),
    ),
  visor: (main, trim) =>
    join(
      form(
        soft([[-74, -142], [-74, -186], [-40, -224], [0, -234], [40, -224], [74, -186], [74, -142], [58,
          -138], [56, -166], [0, -180], [-56, -166], [-58, -138]], 8),
        main,
      ),
      form(soft(star(0, -200, 30, 13, 5), 4), trim, 3),
      form(
        soft([[-66, -166], [66, -166], [60, -126], [10, -126], [0, -134], [-10, -126], [-60, -126]], 10),
        '#ffdc5a',
        3.5,
      ),
      patch(soft([[-50, -160], [-22, -160], [-34, -132], [-50, -132]], 3), '#fffbe0', 0.9),
      bothSides((side) =>
        join(
          stroke(curve([side * 12, -146], [side * 26, -152], [side * 44, -154]), 6.5),
          patch(oval(side * 28, -141, 6, 7), ink),
        )
      ),
    ),
  mask: (main) =>
    join(
      form(blob(mirrored([[0, -228], [46, -216], [68, -178], [66, -152], [0, -168]])), main),
      form(blob(mirrored([[0, -126], [40, -128], [62, -140], [54, -104], [24, -88], [0, -84]])), main),
      form(strand([[-56, -176], [-88, -184], [-112, -160]], [12, 15, 3]), main),
    ),
  ram: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          bar(
            curve(
              [side * 48, -206],
              [side * 92, -222],
              [side * 110, -182],
              [side * 84, -156],
              [side * 74, -180],
            ),
            22,
            trim,
          ),
          stroke(curve([side * 86, -228], [side * 84, -208]), 3, shadeOf(trim)),
          stroke(curve([side * 118, -190], [side * 100, -188]), 3, shadeOf(trim)),
        )
      ),
      hatsClosed(main, trim),
    ),
});

function hatsClosed(main: string, trim: string): Art {
  return join(
    form(blob(mirrored([[0, -226], [42, -216], [68, -180], [68, -134], [52, -98], [0, -84]])), main),
    form(
      blob(mirrored([[0, -160], [52, -158], [58, -138], [30, -130], [8, -124], [0, -118]])),
      '#2a1a24',
      3.4,
    ),
    bothSides((side) =>
      patch(soft([[side * 12, -142], [side * 44, -152], [side * 44, -139], [side * 18, -135]], 4), '#ffd24a')
    ),
    form(soft([[-8, -228], [8, -228], [10, -168], [0, -156], [-10, -168]], 4), trim, 3),
  );
}
