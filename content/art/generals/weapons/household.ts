/** Instruments, vessels and books: not made for fighting, but they will do. */
import { bar, blob, box, curve, form, ink, join, oval, palette, patch, place, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides } from '../kit.ts';

/**
 * Entries take a colour and return one drawing. Long instruments are drawn level or upright at the
 * origin and only then moved or turned by place, so their points are easiest to edit in that first
 * position. Parts listed later cover earlier ones.
 */
export const household = {
  // The legs come first and disappear behind the body. Each of the five strings rises by 4 from
  // left to right, as the body's upper edge does, from -20 to -24. Dots and tassel are joined in
  // before the shift, so they move with the body.
  longzither: (colour: string) =>
    place(
      join(
        bar('M-78 12V42', 11, shadeOf(colour)),
        bar('M78 12V42', 11, shadeOf(colour)),
        form(soft([[-112, -20], [104, -24], [116, -4], [108, 18], [-108, 20], [-118, 2]], 10), colour),
        ...[-11, -5, 1, 7, 13].map((y) => stroke(curve([-98, y], [98, y - 4]), 2, '#fff0c9')),
        ...[-70, -34, 2, 40, 76].map((x) => patch(oval(x, -1, 4), palette.gold)),
        form(strand([[112, 4], [122, 22], [116, 42]], [6, 11, 3]), '#8a4f9e', 2.6),
      ),
      -40,
      10,
    ),
  // The neck goes down to -52 while the body begins at -62, and the body, painted later, hides the
  // overlap. The strings end at 22, under the bridge that covers 18 to 27. The callback draws one
  // sound hole, with side mirroring its x.
  lute: (colour: string) =>
    place(
      join(
        bar('M0 -52V-128', 12, '#6b3a2a'),
        ...[-118, -106].map((y) => bar(`M-16 ${y}H16`, 5, palette.gold)),
        form(
          blob([[-10, -62], [-40, -24], [-44, 14], [-22, 40], [22, 40], [44, 14], [40, -24], [10, -62]]),
          colour,
        ),
        stroke('M-5 -110V22M5 -110V22', 2, '#fff6e0'),
        form(box(-17, 18, 34, 9, 3), '#6b3a2a', 2.6),
        bothSides((side) => stroke(curve([side * 20, -12], [side * 27, -2], [side * 21, 8]), 3, '#6b3a2a')),
      ),
      0,
      6,
    ),
  // Drawn level and then turned by -16, which lifts the right end; the holes and the tassel at x
  // 34 turn with the tube.
  flute: (colour: string) =>
    place(
      join(
        bar('M-62 0L34 0', 10, colour),
        ...[-42, -28, -14, 0].map((x) => patch(oval(x, -1, 2.6), ink)),
        form(strand([[34, 2], [40, 20], [36, 38]], [5, 10, 3]), '#e2433f', 2.6),
      ),
      0,
      -4,
      -16,
    ),
  // The tassel starts at y 26, exactly where the tube ends, so both numbers change together. The
  // holes are 18 apart.
  baton: (colour: string) =>
    join(
      bar('M0 26V-96', 11, colour),
      ...[-70, -52, -34, -16].map((y) => patch(oval(1, y, 2.8), ink)),
      form(strand([[0, 26], [8, 42], [2, 58]], [6, 11, 3]), '#e2433f', 2.8),
    ),
  // The two bulbs overlap between -27 and -19, where the upper one's outline would cut across the
  // lower. The small patch in the same colour wipes that line away, and the red cord then goes
  // over the waist. So bulbs, patch and cord must keep this order.
  gourd: (colour: string) =>
    place(
      join(
        form(oval(0, -4, 24, 23), colour),
        form(oval(0, -33, 15, 14), colour),
        patch(box(-9, -22, 18, 5, 2), colour),
        stroke(curve([-16, -21], [0, -17], [16, -21]), 5, '#e2433f'),
        form(box(-5, -55, 10, 11, 3), '#8a4b2d', 2.8),
        stroke(curve([16, -20], [27, -10], [24, 6]), 3.5, '#e2433f'),
      ),
      0,
      -20,
    ),
  // The cloth cover follows the body to hide its top at -96, and the gold cord covers the seam
  // between them. The diamond label is centred on (0, -48), with its sign painted last.
  jar: (colour: string) =>
    join(
      form(
        blob([[-16, -96], [-42, -74], [-46, -36], [-26, -8], [26, -8], [46, -36], [42, -74], [16, -96]]),
        colour,
      ),
      form(blob([[-24, -92], [-20, -114], [0, -120], [20, -114], [24, -92], [0, -86]]), '#e2433f'),
      stroke(curve([-20, -94], [0, -89], [20, -94]), 5, palette.gold),
      form(soft([[0, -70], [20, -48], [0, -26], [-20, -48]], 3), '#fff0cf', 3),
      stroke('M-7 -52H7M0 -58V-38', 4, '#b8332a'),
    ),
  // The rim is an oval 25 to each side, the same as the bowl's upper edge, so both need the same
  // width. The star's points reach down to about -61, clear of the rim's top at -53, which makes
  // it float. Only the cup takes the colour.
  cup: (colour: string) =>
    join(
      form(
        soft([[-25, -46], [25, -46], [17, -16], [8, -10], [10, 0], [-10, 0], [-8, -10], [-17, -16]], 5),
        colour,
      ),
      form(oval(0, -46, 25, 7), '#8a3f6a', 2.8),
      form(soft(star(4, -86, 25, 9, 5, 0.3), 2), '#d9a0ff', 3),
      patch(oval(4, -86, 6), '#ffffff'),
      patch(oval(-20, -66, 4), '#d9a0ff'),
      patch(oval(26, -62, 3), '#d9a0ff'),
    ),
  /** A bowl for each chicken that is polite. */
  ricescoop: (colour: string) =>
    join(
      bar('M0 28V-26', 9, '#8a5a36'),
      form(soft([[-30, -62], [30, -62], [24, -26], [-24, -26]], 5), '#c08a50'),
      form(blob([[-28, -62], [-20, -78], [0, -86], [20, -78], [28, -62], [0, -56]]), colour),
      ...[[-10, -72], [4, -77], [13, -68], [-2, -64]].map(([x, y]) => patch(oval(x, y, 3.4, 2.2), '#e4d6b4')),
    ),
  // The meat begins at -16 and hides the upper end of the bone, which goes up to -24. The bite is
  // a pale patch over the upper right corner; the line after it draws the toothed edge that the
  // patch itself lacks, so the two must be changed together.
  drumstick: (colour: string) =>
    join(
      bar('M0 12L0 -24', 9, '#fff3dc'),
      form(oval(-5, 15, 7), '#fff3dc', 3),
      form(oval(5, 15, 7), '#fff3dc', 3),
      form(blob([[-7, -16], [-24, -40], [-20, -66], [2, -76], [22, -62], [22, -38], [7, -16]]), colour),
      patch(soft([[6, -78], [26, -76], [30, -52], [18, -56], [14, -66], [4, -64]], 5), '#fff0cf'),
      stroke(curve([4, -74], [6, -65], [14, -66], [17, -56], [24, -54]), 3),
    ),
  // The line starts at the rod's tip (44, -164) and ends at (78, -98). The fish is drawn level,
  // facing right, then turned by -72 so that it hangs nose up: its nose at x 26 ends near (86,
  // -97), beside the end of the line. Moving the fish means moving that end too.
  fishingrod: (colour: string) =>
    join(
      bar(curve([-6, 30], [8, -80], [44, -164]), 7, colour),
      stroke(curve([44, -164], [74, -150], [78, -98]), 2.6, '#fff6e6'),
      place(
        join(
          form(soft([[-22, 4], [-42, -10], [-40, 16]], 3), '#ff9a4a', 3),
          form(oval(0, 3, 26, 15), '#ff9a4a'),
          patch(oval(13, 0, 3.4), ink),
          stroke(curve([-8, -8], [-2, 2], [-8, 12]), 3, '#d8602a'),
        ),
        78,
        -72,
        -72,
      ),
    ),
  // The gold brim follows the dome and covers its lower edge. The plume starts at -82, just below
  // the dome's top at -84, so no gap shows between them.
  helmet: (colour: string) =>
    join(
      form(blob([[-40, -30], [-36, -66], [0, -84], [36, -66], [40, -30], [0, -38]]), colour),
      form(box(-46, -38, 92, 12, 5), palette.gold, 3),
      form(strand([[0, -82], [-8, -108], [-36, -114], [-48, -94]], [10, 18, 18, 3]), '#e2433f'),
      patch(oval(14, -60, 7, 5), '#ffffff', 0.7),
    ),
  // The cover comes first and the two pages meet at the fold, x 0. The lines of text start lower
  // near the fold, as the page's upper edge does: the sum gives -47.6 at x 34 but -42.3 at x 10.
  // Its 45 is the outer edge of a page, and Math.abs makes both pages alike.
  book: (colour: string) =>
    join(
      form(soft([[-52, -58], [0, -48], [52, -58], [52, -4], [0, 8], [-52, -4]], 5), colour),
      form(soft([[-45, -60], [0, -48], [0, 0], [-45, -10]], 3), '#fff6e0', 2.8),
      form(soft([[45, -60], [0, -48], [0, 0], [45, -10]], 3), '#fff6e0', 2.8),
      ...[-34, -22, -10, 10, 22, 34].map((x) =>
        stroke(`M${x} ${-50 + Math.abs(Math.abs(x) - 45) * 0.22}V-16`, 3, '#6b5a6a')
      ),
    ),
  /** He reads it in the pauses. There are few pauses. */
  scroll: (colour: string) =>
    join(
      form(box(-17, -66, 34, 104, 11), colour),
      stroke('M-14 -44H14M-14 16H14', 6, '#2fa7a0'),
      form(box(-9, -80, 18, 16, 5), '#8a4b2d', 3),
      form(box(-9, 36, 18, 16, 5), '#8a4b2d', 3),
      stroke(curve([-2, -66], [5, -40], [1, 0], [6, 36]), 3, shadeOf(colour)),
    ),
};
