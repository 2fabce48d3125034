/** Animals that watch the battle. */
import { bar, blob, box, curve, form, ink, join, mirrored, oval, palette, patch, place, soft, strand,
  stroke } from '../../board/index.ts';
import { bead, bothSides, type Thing, thing } from './thing.ts';

/**
 * A blush on both sides of a face whose middle is at x = 0; `reach` is the distance from that
 * middle and `y` the height. It is partly see-through, so the fur tints it, and it has to come
 * after the head in a `join` or the head would cover it. The animals seen from the side go
 * without.
 */
const cheeks = (reach: number, y: number) =>
  bothSides((side) => patch(oval(side * reach, y, 7, 4.6), '#f79a9a', 0.65));
/**
 * A closed eye, 12 wide and centred on `x`. Since y grows downwards, the middle at y + 4 hangs
 * below the corners: for the camel, 80 and -148, the line runs from 74, -148 through 80, -144 to
 * 86, -148. The cat calls it once for each side.
 */
const shut = (x: number, y: number) => stroke(curve([x - 6, y], [x, y + 4], [x + 6, y]), 3.4);

/**
 * Feet stand near y = 0 and bodies rise into negative y. Within a `join` the later shape covers
 * the earlier: the cat's tail precedes its body to lie behind it, and the panda's paws come last
 * to close over the bamboo. Animals that face the viewer give half an outline to `mirrored`, from
 * the top middle down the right side to the bottom middle, so both ends need x = 0; paired parts
 * multiply x by `side`. Those in profile spell out the full outline, and their legs come before
 * the belly that hides the joints.
 */
export const animals = {
  panda: thing(
    52,
    0.62,
    () =>
      join(
        bothSides((side) => form(oval(side * 30, -8, 21, 15), '#4b3a44')),
        form(blob(mirrored([[0, -78], [36, -66], [44, -30], [30, 0], [0, 4]])), '#fff6e6'),
        bothSides((side) => form(oval(side * 29, -124, 14), '#4b3a44')),
        form(blob(mirrored([[0, -136], [34, -126], [44, -98], [30, -72], [0, -66]])), '#fff6e6'),
        bothSides((side) =>
          join(
            place(patch(oval(0, 0, 11, 14), '#4b3a44'), side * 17, -100, side * 24),
            patch(oval(side * 15.5, -102, 4), '#ffffff'),
            patch(oval(side * 15, -101, 2.6), ink),
          )
        ),
        patch(oval(0, -88, 6, 4.4), ink),
        stroke('M-7 -80Q0 -75 7 -80', 3),
        cheeks(28, -84),
        bar('M-4 -18L48 -66', 7, '#86b05a'),
        form(strand([[40, -60], [58, -78], [74, -76]], [4, 13, 3]), '#7fb850', 3),
        form(oval(22, -38, 13, 11), '#4b3a44'),
        form(oval(-24, -42, 12, 16), '#4b3a44'),
      ),
  ),
  frog: thing(
    58,
    0.56,
    () =>
      join(
        bothSides((side) => form(oval(side * 34, -8, 20, 12), '#5f9f4a')),
        form(blob(mirrored([[0, -52], [34, -46], [44, -22], [30, 0], [0, 4]])), '#7fc45a'),
        bothSides((side) =>
          join(
            form(oval(side * 20, -52, 14), '#7fc45a'),
            patch(oval(side * 20, -54, 9), '#fff6e6'),
            patch(oval(side * 20 + 3, -53, 5), ink),
          )
        ),
        patch(blob([[-26, -16], [0, -22], [26, -16], [16, 0], [-16, 0]]), '#d9efa0', 0.8),
        stroke('M-24 -30Q0 -16 24 -30', 3.6),
        cheeks(32, -28),
        form(
          soft([[-13, -62], [-17, -82], [-6, -74], [0, -88], [6, -74], [17, -82], [13, -62]], 3),
          palette.gold,
          3,
        ),
      ),
  ),
  cat: thing(
    58,
    0.56,
    () =>
      join(
        form(strand([[34, -6], [58, -14], [58, -44], [46, -54]], [13, 13, 12, 5]), '#f0a24a'),
        form(blob(mirrored([[0, -66], [24, -56], [36, -18], [30, 2], [0, 5]])), '#f0a24a'),
        bothSides((side) =>
          form(soft([[side * 30, -90], [side * 30, -122], [side * 6, -106]], 4), '#f0a24a')
        ),
        form(blob(mirrored([[0, -108], [28, -102], [36, -80], [24, -62], [0, -58]])), '#f6b25f'),
        bothSides((side) => shut(side * 14, -84)),
        patch(oval(0, -77, 4, 3), '#c9503a'),
        stroke('M-7 -72Q-3 -68 0 -73Q3 -68 7 -72', 2.8),
        stroke('M-8 -104V-96M0 -106V-96M8 -104V-96', 4, '#c9743a'),
        patch(blob([[-14, -40], [0, -46], [14, -40], [12, -6], [-12, -6]]), '#fff0d8'),
        cheeks(24, -76),
        /* it has eaten */ form(strand([[-66, -2], [-44, -2], [-30, -2]], [3, 5, 3]), '#fff6e6', 2.6),
        form(soft([[-74, -10], [-62, -2], [-74, 6]], 2), '#fff6e6', 2.6),
      ),
  ),
  duck: thing(
    54,
    0.52,
    () =>
      join(
        form(
          blob([[-50, -10], [-40, -34], [-58, -48], [-20, -40], [14, -42], [36, -20], [24, 2], [-26, 4]]),
          '#fff6e6',
        ),
        form(strand([[16, -20], [24, -50], [22, -74]], [30, 22, 24]), '#fff6e6'),
        form(oval(24, -80, 22, 20), '#fff6e6'),
        form(soft([[40, -84], [62, -78], [60, -70], [40, -70]], 4), '#f6a92c', 3),
        bead(30, -84, 4.4),
        stroke(curve([-28, -22], [-8, -14], [10, -24]), 3.4, '#d9c2a4'),
        form(soft([[4, -98], [24, -114], [46, -98], [24, -94]], 5), '#e3b458', 3),
      ),
  ),
  crane: thing(
    50,
    0.6,
    () =>
      join(
        stroke('M-4 0V-50M8 0L14 -24L6 -50', 5.4, '#5d5668'),
        form(blob([[-52, -54], [-34, -84], [0, -88], [26, -76], [18, -52], [-14, -42]]), '#fff6e6'),
        form(soft([[-70, -48], [-40, -74], [-18, -52], [-44, -42]], 6), '#4b4558'),
        form(strand([[16, -70], [34, -104], [22, -140], [30, -158]], [24, 14, 13, 18]), '#fff6e6'),
        form(oval(32, -160, 14, 12), '#fff6e6'),
        patch(oval(32, -170, 9, 5), '#d8412f'),
        form(soft([[42, -164], [72, -154], [42, -152]], 2), '#e0a83c', 3),
        bead(35, -160, 3.2),
      ),
  ),
  camel: thing(
    40,
    0.62,
    () =>
      join(
        ...[-40, -18, 22, 42].map((x) => form(box(x - 7, -54, 14, 58, 5), '#c98a4f')),
        form(
          blob([
            [-58, -50],
            [-54, -84],
            [-34, -116],
            [-14, -88],
            [4, -88],
            [24, -116],
            [42, -86],
            [50, -50],
            [0, -42],
          ]),
          '#dba062',
        ),
        form(strand([[40, -74], [66, -84], [70, -122], [76, -140]], [30, 24, 20, 26]), '#dba062'),
        form(blob([[58, -156], [78, -164], [104, -146], [104, -130], [78, -126], [62, -134]]), '#e6b177'),
        shut(80, -148),
        stroke('M90 -134Q98 -130 103 -136', 3),
        form(soft([[-20, -92], [10, -92], [16, -54], [-26, -54]], 4), '#d8412f'),
        stroke('M-20 -64H11', 4, palette.gold),
      ),
  ),
  horse: thing(
    38,
    0.64,
    () =>
      join(
        ...[-38, -20, 18, 36].map((x) => form(box(x - 7, -56, 14, 60, 5), '#a8603f')),
        form(strand([[-46, -82], [-70, -66], [-68, -26]], [12, 20, 6]), '#5d2f2a'),
        form(blob([[-52, -62], [-44, -94], [0, -92], [40, -98], [46, -58], [0, -46]]), '#b96d48'),
        form(
          soft([[18, -78], [36, -146], [60, -152], [88, -118], [82, -106], [60, -116], [50, -70]], 9),
          '#b96d48',
        ),
        form(blob([[14, -90], [18, -130], [36, -162], [46, -150], [34, -116], [32, -88]]), '#5d2f2a'),
        form(soft([[44, -146], [46, -166], [56, -150]], 3), '#b96d48', 3),
        bead(60, -134, 4.4),
        form(soft([[-24, -96], [12, -96], [16, -62], [-28, -62]], 4), '#d8412f'),
        stroke('M-24 -70H14', 4, palette.gold),
      ),
  ),
  /** Built by the sentries; they regret it every night. */
  snowHen: thing(
    52,
    0.62,
    () =>
      join(
        form(blob(mirrored([[0, -70], [36, -62], [50, -28], [34, 2], [0, 6]])), '#f7fbff'),
        form(oval(0, -92, 33, 30), '#ffffff'),
        form(soft([[-12, -116], [-10, -136], [0, -124], [8, -138], [13, -116]], 4), '#d8412f', 3),
        bead(-11, -96),
        bead(11, -96),
        form(soft([[-6, -86], [6, -86], [22, -78], [0, -76]], 2), '#f08a34', 3),
        form(soft([[-30, -68], [30, -68], [32, -54], [-30, -54]], 5), '#3fae7f', 3),
        form(soft([[12, -58], [28, -58], [30, -26], [16, -26]], 3), '#3fae7f', 3),
        stroke('M-44 -46L-78 -70M-64 -60l-14 4M44 -46L76 -74M62 -62l14 2', 5.4, '#7a4a3c'),
        ...[-40, -22].map((y) => patch(oval(-6, y, 3.6), ink)),
      ),
  ),
} satisfies Record<string, Thing>;
