/** Robes of metal. */
import { blob, box, cap, curve, form, ink, join, mirrored, mix, oval, palette, patch, place, shadeOf, soft,
  star, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { belt, collar, torso } from './pieces.ts';

/**
 * Builds robes of metal as layers of shapes, each robe a function of a main and a second colour.
 * Upwards is negative: shoulders lie near -104, the waist near -56 and the hem near 0. Apart from
 * the regalia, a robe starts with the torso in the second colour and puts plates on top, sharing
 * the skirt plates, breastplate and belt beast defined here. The order of the pieces is the order
 * of painting, so belts and beasts come late to cover the seam at the waist. These skirt plates
 * take the heights of their lames as rows, and an empty list leaves them plain.
 */
const tassets = (main: string, rows = [-42, -31]) =>
  join(
    bothSides((side) =>
      form(soft([[side * 4, -54], [side * 38, -56], [side * 45, -20], [side * 8, -18]], 6), main, 3)
    ),
    ...rows.map((y) => stroke(curve([-40, y], [0, y + 3], [40, y]), 2.6, shadeOf(main))),
  );

/**
 * Only the right half is given, and mirrored adds the left. The first and last points lie on the
 * middle line at x 0, where the halves meet; moving them sideways would break the outline.
 */
const breast = (main: string) =>
  form(blob(mirrored([[0, -100], [22, -102], [35, -84], [34, -60], [0, -56]])), main);

/** Somebody has to hold the belt. */
const beltBeast = (size: number) =>
  place(
    join(
      bothSides((side) => form(oval(side * 11, -9, 5), palette.gold, 2.6)),
      form(blob([[-14, -8], [0, -12], [14, -8], [15, 4], [7, 11], [-7, 11], [-15, 4]]), palette.gold, 3),
      bothSides((side) =>
        join(
          stroke(`M${side * 3} -3L${side * 10} -6`, 3),
          patch(oval(side * 6, 0, 2.2), ink),
          form(soft([[side * 3, 5], [side * 8, 5], [side * 5.5, 13]], 1), '#ffffff', 2),
        )
      ),
    ),
    0,
    -57,
    0,
    size,
  );

/**
 * The keys are the names by which a robe is chosen, and the sleeves sort robes by the same names.
 * A new robe of metal should also join the iron sleeves there, or its arms come out as plain cloth
 * in the main colour.
 */
export const armours = drawer<[string, string]>()({
  /** A cloak of state over everything else. */
  regalia: (main, second) =>
    join(
      form(blob(mirrored([[0, -106], [24, -104], [38, -84], [38, -56], [54, -18], [58, -2], [0, 2]])), main),
      form(blob([[-15, -56], [15, -56], [20, -30], [16, -6], [-16, -6], [-20, -30]]), second, 3),
      stroke(curve([-54, -6], [0, -3], [54, -6]), 6, palette.gold),
      collar(second),
      belt(palette.gold, '#5fc79a'),
      patch(soft(star(0, -30, 9, 4, 5), 2), palette.gold),
      bothSides((side) => patch(soft(star(side * 36, -24, 7, 3, 4), 1), palette.gold)),
    ),
  // The plainest of the set, and the pattern for the others: cloth in the second colour, skirt
  // plates, breastplate, then a round boss in the main colour lightened by 0.4. The belt goes last
  // because the breastplate ends at -56, right at the waist.
  armour: (main, second) =>
    join(
      form(torso(42), second),
      tassets(main),
      breast(main),
      form(oval(0, -79, 12.5), mix(main, '#ffffff', 0.4), 3),
      stroke(curve([-28, -88], [-14, -96]), 2.6, shadeOf(main)),
      stroke(curve([28, -88], [14, -96]), 2.6, shadeOf(main)),
      belt(second, palette.gold),
    ),
  /** Scale upon scale, and a beast that bites the belt. */
  scales: (main, second) =>
    join(
      form(torso(46), second),
      tassets(main),
      breast(main),
      ...[[-18, -90], [0, -90], [18, -90], [-9, -79], [9, -79], [-25, -79], [25, -79], [-18, -68], [0, -68], [
        18,
        -68,
      ]].map(([x, y]) => patch(cap(x, y, 8, 8, 0, 180), shadeOf(main))),
      ...[-30, -18, 18, 30].map((x) => patch(cap(x, -38, 6, 7, 0, 180), shadeOf(main))),
      belt(second, palette.gold),
      beltBeast(0.78),
    ),
  /** What a warlord puts on when he wants to be looked at. */
  gilded: (main, second) =>
    join(
      form(torso(48), second),
      bothSides((side) =>
        join(
          form(
            soft([[side * 8, -54], [side * 38, -58], [side * 58, -12], [side * 36, -3], [side * 14, -20]], 6),
            main,
          ),
          stroke(curve([side * 15, -23], [side * 36, -8], [side * 54, -15]), 4.5, palette.gold),
          ...[26, 38].map((x) => patch(cap(side * x, -36, 6, 7, 0, 180), shadeOf(main))),
        )
      ),
      breast(main),
      stroke(curve([-24, -98], [0, -84], [24, -98]), 5, palette.gold),
      bothSides((side) => form(oval(side * 17, -78, 9.5), palette.gold, 3)),
      belt(second, palette.gold),
      beltBeast(1.15),
    ),
  /** Thick plates for people who do not step aside. */
  plates: (main, second) =>
    join(
      form(torso(50), second),
      form(soft([[-48, -52], [48, -52], [54, -16], [-54, -16]], 7), main, 3),
      stroke('M-16 -50L-18 -18M16 -50L18 -18', 3.2),
      form(soft([[-34, -104], [34, -104], [42, -60], [28, -52], [-28, -52], [-42, -60]], 8), main),
      stroke(curve([0, -102], [0, -56]), 3, shadeOf(main)),
      ...[[-26, -92], [26, -92], [-28, -66], [28, -66]].map(([x, y]) => form(oval(x, y, 4), second, 2.2)),
      form(box(-40, -60, 80, 11, 5), shadeOf(main), 3),
      form(soft([[-10, -64], [10, -64], [8, -46], [-8, -46]], 4), palette.gold, 3),
    ),
  /** Merchant white outside, iron inside. */
  disguise: (main, second) =>
    join(
      form(torso(44), second),
      breast(second),
      ...[-90, -78, -66].map((y) => stroke(curve([-16, y], [0, y + 3], [16, y]), 2.8, shadeOf(second))),
      bothSides((side) =>
        form(
          blob([[side * 12, -106], [side * 34, -102], [side * 44, -60], [side * 56, -8], [side * 30, -6], [
            side * 16,
            -50,
          ]]),
          main,
        )
      ),
      stroke(curve([-30, -58], [0, -53], [30, -58]), 9),
      stroke(curve([-30, -58], [0, -53], [30, -58]), 4.6, palette.gold),
    ),
});
