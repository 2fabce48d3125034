/** What an army brings to its camp. */
import { bar, blob, box, curve, form, join, mirrored, mix, oval, palette, patch, place, soft,
  stroke } from '../../board/index.ts';
import { darker } from '../brush.ts';
import { flame, pennant, type Thing, thing, wood, woodDark } from './thing.ts';

/**
 * Shapes are painted in order, so the brazier's flame precedes the bowl that hides its foot, and
 * the tent's dark opening precedes the feet. A crate's x and y mark the middle of its base: the
 * third, at -56, rests on the first, whose top is at -58. The drum's studs are drawn 42 above 0, 0
 * and turned in steps of 60 before they move to the centre of the skin at -66. The lantern burns
 * orange when `lamps` is above 0.5 and is plain red at 0.5 or less. A toe offset of 0 marks the
 * middle toe, set 2 higher.
 */
export const camp = {
  banner: thing(74, 0.5, pennant),
  lantern: thing(
    34,
    0.56,
    ({ lamps }) =>
      join(
        bar(curve([0, 2], [0, -176]), 10, woodDark),
        bar(curve([-4, -172], [34, -172]), 8, woodDark),
        stroke('M30 -170v16', 3),
        form(
          blob([[30, -158], [54, -146], [58, -122], [50, -100], [30, -92], [10, -100], [2, -122], [6, -146]]),
          lamps > 0.5 ? '#ff9a3c' : '#e2483a',
        ),
        stroke(curve([18, -152], [12, -125], [18, -98]), 3, '#a52f2c'),
        stroke(curve([42, -152], [48, -125], [42, -98]), 3, '#a52f2c'),
        form(box(14, -164, 32, 9, 4), palette.gold, 3),
        form(box(16, -96, 28, 8, 4), palette.gold, 3),
        form(soft([[24, -88], [36, -88], [39, -62], [30, -66], [21, -62]], 3), palette.gold, 3),
      ),
  ),
  rack: thing(
    46,
    0.44,
    () =>
      join(
        bar('M-50 2L-50 -92', 10, woodDark),
        bar('M50 2L50 -92', 10, woodDark),
        ...[-28, 0, 28].map((x, i) =>
          join(
            bar(`M${x} 0L${x + 3} -132`, 7, '#c98a4f'),
            form(soft([[x - 9, -128], [x + 3, -168], [x + 15, -128]], 4), palette.steel),
            form(
              soft([[x - 7, -126], [x + 13, -126], [x + 8, -106], [x - 2, -106]], 3),
              ['#e2433f', '#ffc62e', '#3fae7f'][i],
              3,
            ),
          )
        ),
        bar('M-56 -72L56 -72', 10, wood),
        bar('M-56 -28L56 -28', 10, wood),
      ),
  ),
  /** Somebody sleeps on duty. */
  tent: thing(
    34,
    0.66,
    ({ pillars }) =>
      join(
        form(soft([[-84, 4], [-64, -60], [0, -138], [64, -60], [84, 4]], 9), mix(pillars, '#f3dcae', 0.5)),
        form(soft([[-26, 4], [0, -104], [30, 4]], 5), '#4a2a44', 3),
        stroke('M0 -134L-58 -50L-74 0M0 -134L58 -50', 3, darker('#f3dcae', 0.3)),
        form(oval(0, -140, 9), palette.gold, 3),
        ...[-9, 13].map((x, i) =>
          join(
            form(blob([[x - 9, 8], [x - 9, -14], [x, -24], [x + 9, -14], [x + 9, 8]]), '#f6c9a4', 3),
            ...[-5, 0, 5].map((toe) =>
              patch(oval(x + toe, -16 - (toe ? 0 : 2), 2.2, 2.8), i ? '#e59a86' : '#ef9f8a')
            ),
          )
        ),
      ),
  ),
  campfire: thing(
    56,
    0.56,
    () =>
      join(
        bar('M-34 2L30 -14', 14, woodDark),
        bar('M34 2L-30 -14', 14, wood),
        flame(0, -10, 1.05),
        ...[-44, -22, 24, 46].map((x, i) => form(oval(x, 8 - i % 2 * 4, 13, 9), '#a9a0a6', 3)),
        /* whatever is on the stick, it is not a chicken. Officially. */ bar('M44 4L20 -76', 5, '#c98a4f'),
        form(blob([[6, -72], [16, -94], [34, -90], [34, -70], [20, -62]]), '#d9813a', 3),
      ),
  ),
  brazier: thing(
    44,
    0.56,
    () =>
      join(
        bar('M-26 4L-8 -62', 8, '#5d5668'),
        bar('M26 4L8 -62', 8, '#5d5668'),
        bar('M0 4V-60', 8, '#5d5668'),
        flame(0, -84, 0.95),
        form(soft([[-36, -94], [36, -94], [24, -62], [-24, -62]], 7), '#7a7488'),
        stroke('M-24 -84H24', 3, '#4b4558'),
      ),
  ),
  drum: thing(
    50,
    0.56,
    ({ pillars }) =>
      join(
        bar('M-40 6L30 -30', 9, woodDark),
        bar('M40 6L-30 -30', 9, woodDark),
        form(blob(mirrored([[0, -110], [42, -104], [54, -66], [42, -28], [0, -20]])), pillars),
        form(oval(0, -66, 36, 36), '#fff0cf'),
        stroke(oval(0, -66, 25), 3, '#e2b77a'),
        ...[0, 60, 120, 180, 240, 300].map((turn) =>
          place(patch(oval(0, -42, 3.6), palette.gold), 0, -66, turn)
        ),
      ),
  ),
  crates: thing(
    50,
    0.54,
    () =>
      join(
        ...([[-32, 0, 58, '#c98a4f'], [30, 2, 50, '#b5733f'], [-8, -56, 48, '#d59a5c']] as const).map((
          [x, y, size, colour],
        ) =>
          join(
            form(box(x - size / 2, y - size, size, size, 5), colour),
            stroke(
              `M${x - size / 2 + 7} ${y - size + 8}L${x + size / 2 - 7} ${y - 8}`,
              7,
              darker(colour, 0.24),
            ),
            stroke(box(x - size / 2 + 5, y - size + 5, size - 10, size - 10, 3), 3, darker(colour, 0.3)),
          )
        ),
      ),
  ),
  barrel: thing(
    56,
    0.5,
    () =>
      join(
        ...([[-22, 0], [26, 6]] as const).map(([x, y]) =>
          place(
            join(
              form(blob(mirrored([[0, -72], [22, -70], [30, -36], [22, -2], [0, 2]])), '#b5733f'),
              ...[-54, -16].map((band) =>
                stroke(curve([-26, band], [0, band + 6], [26, band]), 6, '#6d7687')
              ),
              form(oval(0, -68, 20, 7), '#d8a066', 3),
            ),
            x,
            y,
          )
        ),
      ),
  ),
  pot: thing(
    54,
    0.54,
    () =>
      join(
        bar('M-48 4L-36 -92', 7, woodDark),
        bar('M48 4L36 -92', 7, woodDark),
        bar('M-44 -88H44', 7, woodDark),
        stroke('M0 -84V-64', 4),
        flame(-14, 4, 0.5),
        flame(16, 4, 0.56),
        form(blob(mirrored([[0, -64], [34, -62], [38, -40], [24, -20], [0, -16]])), '#5d5668'),
        form(oval(0, -62, 32, 9), '#f3dfae', 3),
        stroke(curve([-10, -78], [-16, -90], [-8, -98], [-14, -110]), 5, '#fff6e6'),
      ),
  ),
} satisfies Record<string, Thing>;
