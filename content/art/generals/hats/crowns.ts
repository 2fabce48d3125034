/** Crowns, and the hats of scholars and officials. */
import { blob, box, curve, form, join, mirrored, oval, palette, patch, place, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { jewel } from './pieces.ts';

export const crowns = drawer<[string]>()({
  scholar: (main, trim) =>
    join(
      form(
        soft([[-52, -178], [-42, -240], [-14, -250], [14, -250], [42, -240], [52, -178], [0, -190]], 10),
        main,
      ),
      ...[-22, 0, 22].map((x) => stroke(curve([x, -242], [x * 1.2, -196]), 4, trim)),
      form(blob(mirrored([[0, -198], [38, -194], [60, -176], [60, -163], [34, -178], [0, -182]])), trim, 3),
      form(oval(0, -190, 8), '#5fc79a', 2.8),
    ),
  /** Tall and square; the wiser, the taller. */
  tower: (main, trim) =>
    join(
      bothSides((side) =>
        form(strand([[side * 34, -188], [side * 74, -176], [side * 82, -130]], [12, 16, 9]), trim)
      ),
      form(
        soft([[-50, -180], [-46, -256], [-34, -290], [34, -290], [46, -256], [50, -180], [0, -192]], 9),
        main,
      ),
      stroke(curve([-44, -258], [0, -248], [44, -258]), 3.4, shadeOf(main)),
      ...[-24, 0, 24].map((x) => stroke(curve([x * 0.9, -246], [x * 1.1, -206]), 3, shadeOf(main))),
      form(blob(mirrored([[0, -202], [38, -198], [60, -178], [60, -163], [34, -178], [0, -184]])), trim, 3),
      jewel(0, -192, 9, '#5fc79a'),
    ),
  /** Points to the yellow heaven. */
  pointed: (main, trim) =>
    join(
      form(
        blob([[-68, -168], [-66, -196], [-44, -222], [-20, -262], [14, -298], [30, -292], [26, -256], [46,
          -220], [68, -194], [69, -166], [36, -178], [0, -182], [-36, -178]]),
        main,
      ),
      stroke(curve([-60, -186], [0, -204], [54, -206]), 4, shadeOf(main)),
      stroke(curve([-44, -216], [0, -224], [40, -230]), 4, shadeOf(main)),
      stroke(curve([-22, -250], [4, -250], [26, -258]), 4, shadeOf(main)),
      jewel(0, -196, 12, trim),
    ),
  /** The chancellor's: tall, flat on top, with a board that keeps the rain off his plans. */
  chancellor: (main, trim) =>
    join(
      form(soft([[-38, -190], [-34, -254], [34, -254], [38, -190]], 5), main),
      form(soft([[-74, -272], [74, -272], [82, -254], [-82, -254]], 5), main),
      patch(box(-70, -268, 140, 5, 2), trim),
      stroke(`M-16 -248V-206M16 -248V-206`, 4, trim),
      form(blob(mirrored([[0, -204], [44, -198], [66, -174], [64, -161], [36, -178], [0, -184]])), main),
      form(box(-46, -207, 92, 11, 5), trim, 3),
      jewel(0, -202, 8, '#e2433f'),
    ),
  crown: (main, trim) =>
    join(
      form(
        soft([[-28, -206], [-34, -238], [-16, -226], [0, -248], [16, -226], [34, -238], [28, -206]], 4),
        main,
      ),
      form(oval(0, -221, 7), trim, 2.6),
      patch(oval(-17, -217, 3), trim),
      patch(oval(17, -217, 3), trim),
    ),
  crooked: (main, trim) =>
    place(
      join(
        form(
          soft([[-44, -196], [-52, -246], [-26, -224], [0, -256], [26, -224], [52, -246], [44, -196]], 5),
          main,
        ),
        jewel(0, -214, 9, trim),
        patch(oval(-25, -211, 4), '#e2433f'),
        patch(oval(25, -211, 4), '#e2433f'),
      ),
      -44,
      2,
      15,
    ),
  phoenix: (main, trim) =>
    join(
      ...[-2, -1, 0, 1, 2].map((i) =>
        form(
          strand([[i * 8, -206], [i * 15, -230], [i * 23, -246 + Math.abs(i) * 8]], [9, 12, 3]),
          i % 2 ? trim : main,
          2.8,
        )
      ),
      form(oval(0, -208, 11, 9), main, 3),
      patch(oval(0, -208, 5), '#e2433f'),
    ),
  /** Half a treasury, with pearls that tremble when she shakes her head. She often does. */
  phoenixcrown: (main, trim) =>
    join(
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
        join(
          form(
            strand(
              [[i * 9, -204], [i * 20, -238 + Math.abs(i) * 5], [i * 29, -262 + Math.abs(i) * 16]],
              [10, 17, 5],
            ),
            i % 2 ? trim : main,
            2.8,
          ),
          jewel(i * 29, -262 + Math.abs(i) * 16, 7, i % 2 ? '#ff8fb0' : '#8fe0d0'),
        )
      ),
      form(blob(mirrored([[0, -214], [40, -206], [66, -182], [66, -166], [36, -182], [0, -188]])), main),
      jewel(0, -201, 12, '#e2433f'),
      bothSides((side) =>
        join(
          jewel(side * 28, -196, 6, '#8fe0d0'),
          stroke(`M${side * 66} -172V-130`, 3, palette.gold),
          ...[-160, -146, -131].map((y) => form(oval(side * 66, y, 5.4), '#fff3e6', 2.2)),
        )
      ),
    ),
  pearls: (main, trim) =>
    join(
      ...[-2, -1, 0, 1, 2].map((i) =>
        form(
          soft([
            [i * 17 - 9, -198],
            [i * 17 - 12, -216],
            [i * 20, -240 + Math.abs(i) * 8],
            [i * 17 + 12, -216],
            [i * 17 + 9, -198],
          ], 6),
          i % 2 ? trim : main,
          2.8,
        )
      ),
      ...[-2, -1, 0, 1, 2].map((i) => form(oval(i * 19, -197 + Math.abs(i) * 4, 6.5), '#ffffff', 2.4)),
    ),
  /** Four generations of ministers, all on one head. */
  fourhats: (main, trim) =>
    join(
      ...[3, 2, 1, 0].map((i) =>
        place(
          place(
            join(
              form(
                soft([[-36, -196], [-30, -232], [30, -232], [36, -196]], 6),
                [main, '#4a78b8', '#c9433f', '#4f9f6a'][i],
              ),
              form(box(-48, -204, 96, 11, 5), trim, 3),
              bothSides((side) =>
                form(
                  box(side < 0 ? -84 : 46, -206, 38, 9, 4),
                  [main, '#4a78b8', '#c9433f', '#4f9f6a'][i],
                  2.8,
                )
              ),
            ),
            0,
            200,
          ),
          [0, 5, -6, 8][i],
          -200 - i * 29,
          [0, 5, -6, 11][i],
        )
      ),
    ),
});
