/** What the great ones hold: 0, 0 is the hand. */
import { bar, blob, box, curve, form, join, oval, palette, patch, place, soft, star,
  stroke } from '../../board/index.ts';
import { flipped } from '../../generals/kit.ts';
import { bothSides, coin, combRed, cord, flame, pole, scattered } from '../kit.ts';
import { held, offhand } from './gear.ts';

/**
 * The shaft runs from -134 to 54, so it passes through the hand at 0, 0. Every x of a blade is
 * multiplied by side, which lets one outline serve both: 62, -106 becomes -62, -106 when side is
 * -1. The inner blade edges stop at 4 from the middle, between -112 and -94. The collar spans -12
 * to 12 and -118 to -88, so it has to come after the blades to hide those joints. Its middle is
 * -118 + 15 = -103, which is where the gold stud sits. The lone green patch on the left breaks the
 * symmetry, so a mirrored axe differs from a plain one.
 */
const axe = () =>
  join(
    pole(-134, 54, '#8a6446', 10),
    bothSides((side) =>
      join(
        form(
          soft([[side * 4, -112], [side * 26, -122], [side * 50, -142], [side * 62, -106], [side * 52, -66], [
            side * 26,
            -88,
          ], [side * 4, -94]], 6),
          '#c2a684',
        ),
        patch(
          soft([[side * 46, -130], [side * 56, -106], [side * 48, -78], [side * 44, -104]], 4),
          '#f2e6cf',
        ),
      )
    ),
    patch(blob([[-44, -118], [-28, -116], [-26, -96], [-42, -92]]), '#4fa894', 0.85),
    form(box(-12, -118, 24, 30, 6), '#4fa894'),
    form(oval(0, -103, 6), palette.gold, 2.6),
    form(box(-9, -64, 18, 10, 4), '#4fa894', 3),
  );

/**
 * The blade sweeps up and to the right, from a foot near -10 to a tip at 56, -132. The guard
 * covers -14 to -4 and is painted after the blade, which hides the foot. The grip starts at the
 * guard's lower edge, -4, and runs to 20, so the hand at 0, 0 closes around it. Move these three
 * together, or a gap opens between blade, guard and grip. The shape stands upright here; both
 * entries that use it add the turn of 18 themselves, and an edit shows in both.
 */
const curvedBlade = () =>
  join(
    form(blob([[-8, -10], [-6, -60], [16, -104], [56, -132], [42, -88], [22, -52], [10, -8]]), '#b9a3e6'),
    stroke(curve([44, -118], [18, -76], [4, -20]), 3, '#efe6ff'),
    form(box(-16, -14, 32, 10, 4), '#6a4a9a', 3),
    bar('M0 -4V20', 9, '#3d2b5a'),
  );

/**
 * Whatever is held turns about 0, 0, so each drawing keeps its grip there and the outer place only
 * adds a small shift, a lean or a scale. held puts a piece in the hand as the part 'weapon';
 * offhand uses nearHand and names no part. For the second axe and second blade, flipped wraps the
 * finished place, so the lean is mirrored along with the shape. The mitten passes 36 instead of
 * the usual 50, which leaves it just above the wing at 35. In emberSword the same zigzag is
 * stroked at 7 and then at 2.8 for a glowing core, so both path strings must stay equal.
 */
export const greatArms = {
  coinCannon: held(() =>
    place(
      join(
        form(
          blob([[-48, -26], [20, -30], [82, -34], [88, 0], [82, 32], [20, 26], [-48, 22], [-60, -2]]),
          '#e9b23b',
        ),
        ...[-24, 24].map((x) => form(box(x - 7, -34, 14, 64, 5), '#a866cf', 3.2)),
        form(oval(84, -1, 15, 36), '#ffdf7f'),
        patch(oval(86, -1, 9, 25), '#5d2f3a'),
        place(coin(11), 86, -6),
        place(coin(13), 112, -22),
        place(coin(11), 122, 6),
        cord(curve([-54, -14], [-66, -30], [-60, -44]), 3, '#f2dfc0'),
        patch(oval(-60, -48, 6), '#ff8a3c'),
      ),
      -14,
      4,
      -12,
      0.92,
    )
  ),
  axe: held(() => place(axe(), 0, 0, 10)),
  secondAxe: offhand(() => flipped(place(axe(), 0, 0, 10))),
  tombHammer: held(() =>
    place(
      join(
        pole(-96, 66, '#fff0d8', 13),
        scattered(() => form(oval(0, 0, 8), '#fff0d8', 3), [-7, 68], [7, 68]),
        form(soft([[-58, -96], [-60, -164], [-34, -190], [34, -190], [60, -164], [58, -96]], 10), '#9a9ab8'),
        patch(soft([[26, -182], [52, -160], [50, -104], [38, -104], [40, -156]], 6), '#c9c9e0', 0.8),
        place(
          join(
            bar('M0 22V2', 7, '#fff3dc'),
            form(oval(-4, 24, 5), '#fff3dc', 2.6),
            form(oval(4, 24, 5), '#fff3dc', 2.6),
            form(
              blob([[-6, 6], [-18, -10], [-12, -28], [4, -32], [18, -22], [16, -4], [6, 6]]),
              '#c98a55',
              3,
            ),
          ),
          0,
          -140,
          20,
        ),
        stroke('M-56 -128L-40 -122L-44 -108', 3.4),
        form(
          blob([[-60, -98], [-40, -106], [-20, -98], [0, -104], [20, -97], [40, -105], [60, -98], [54, -90], [
            -54,
            -90,
          ]]),
          '#7fae4f',
          3,
        ),
      ),
      0,
      10,
      14,
    )
  ),
  warHorn: held(() =>
    place(
      join(
        form(
          blob([[-40, 4], [-34, -6], [0, -2], [34, -18], [52, -52], [88, -56], [96, -30], [70, 6], [30, 26], [
            -10,
            22,
          ]]),
          '#f2dfc0',
        ),
        form(oval(74, -46, 25, 15), '#c98a50'),
        patch(oval(75, -45, 17, 9), '#5d2f3a'),
        stroke(curve([0, -2], [4, 10], [0, 22]), 6, palette.gold),
        stroke(curve([34, -16], [46, -4], [44, 16]), 6, palette.gold),
        cord(curve([-30, 6], [0, 54], [38, 26]), 3.4, combRed),
      ),
      6,
      -10,
      -16,
    )
  ),
  heavySpear: offhand(() =>
    place(
      join(
        pole(-170, 70, '#7b3f33', 10),
        form(soft([[0, -232], [22, -190], [10, -160], [-10, -160], [-22, -190]], 4), '#d9e2ee'),
        form(
          blob([[4, -158], [32, -152], [56, -158], [46, -136], [56, -118], [28, -124], [4, -116]]),
          combRed,
          3.2,
        ),
      ),
      0,
      0,
      -8,
    )
  ),
  emberSword: held(() =>
    place(
      join(
        place(flame(), 20, -130, 30, 1),
        place(flame(), -22, -96, -30, 0.85),
        form(
          soft([[-18, -14], [-26, -100], [-14, -120], [0, -178], [16, -120], [26, -100], [18, -14]], 5),
          '#5d4048',
        ),
        stroke('M0 -156L-8 -120L8 -92L-6 -62L6 -26', 7, '#ff8f2e'),
        stroke('M0 -156L-8 -120L8 -92L-6 -62L6 -26', 2.8, '#fff0a0'),
        form(soft([[-34, -20], [34, -20], [40, -6], [-40, -6]], 5), '#e9b23b'),
        bar('M0 -4V28', 12, '#4a3036'),
        form(oval(0, 32, 9), '#ff8f2e', 3),
      ),
      0,
      0,
      16,
    )
  ),
  mitten: offhand(
    () =>
      place(
        join(
          form(blob([[-20, -16], [18, -16], [24, 14], [4, 30], [-20, 18]]), '#4f86c9'),
          form(oval(-22, -2, 9, 12), '#4f86c9', 3),
          stroke('M-12 2L-2 10L8 2L16 8', 4, '#fff6e6'),
          form(box(-24, -26, 46, 14, 6), '#fff6e6', 3),
        ),
        2,
        4,
        34,
        1.1,
      ),
    36,
  ),
  curvedBlade: held(() => place(curvedBlade(), 0, 0, 18)),
  secondBlade: offhand(() => flipped(place(curvedBlade(), 0, 0, 18))),
  wand: held(() =>
    place(
      join(
        pole(-96, 60, '#7fa9cf', 10),
        form(soft(star(0, -124, 42, 15, 6), 3), '#bfe9fb'),
        form(oval(0, -124, 12), '#ffffff', 3),
      ),
      0,
      0,
      10,
    )
  ),
};
