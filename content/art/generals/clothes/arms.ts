/** Sleeves, and the pieces on the shoulders. For those the shoulder is at 0, 0, and the right one is drawn. */
import { type Art, blob, curve, form, ink, join, oval, patch, type Point, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { drawer } from '../kit.ts';
import { bareRobes, type Robe } from './robes.ts';

/** Naked arms under a dressed chest. */
const bareArmed: Robe[] = [...bareRobes, 'apron', 'sleeveless'];

/**
 * Looked up before the other two lists, so a robe named here gets wide sleeves even if it stood in
 * another one.
 */
const wideSleeved: Robe[] = ['robe', 'dress', 'gown', 'regalia', 'disguise', 'insideout'];

/**
 * These arms take the second colour, like the torso beneath the plates, and a bracelet in the main
 * one.
 */
const ironSleeved: Robe[] = ['armour', 'scales', 'gilded', 'plates'];

/** A sleeve that hangs from the wrist almost to the ground. */
function trailingSleeve([sx, sy]: Point, [ex, ey]: Point, [x, y]: Point, cloth: string, hem: string): Art {
  const side = Math.sign(sx);
  // Runs down the outer side past the hand, to 60 below it, and back along the inner side to the
  // armpit. Every sideways offset is multiplied by side, so the left sleeve mirrors the right.
  const outline: Point[] = [
    [sx, sy - 8],
    [ex + side * 3, ey - 12],
    [x + side * 7, y - 10],
    [x + side * 10, y + 30],
    [x + side * 2, y + 60],
    [x - side * 16, y + 42],
    [ex - side * 8, ey + 9],
  ];
  return join(
    form(blob(outline), cloth),
    stroke(curve([x + side * 7, y + 34], [x + side * 1, y + 53], [x - side * 12, y + 42]), 5, hem),
  );
}

/** An arm from the shoulder to the hand; the sleeve follows the robe. `bulk` is its thickness. */
export function arm(
  [style, main, second]: [style: Robe, main: string, second: string],
  skin: string,
  shoulder: Point,
  hand: Point,
  bulk: number,
  trailing = false,
): Art {
  // 1 for a shoulder right of the middle and -1 for one on the left. A shoulder at x 0 would give
  // 0 and lose all sideways offsets.
  const side = Math.sign(shoulder[0]);
  const [x, y] = hand;
  const wrist: Point = [x - side * 4, y - 2];
  // Halfway between shoulder and hand, pushed 3 outwards and 5 down so the arm is never quite
  // straight. Shoulder 30, -80 and hand 50, -40 give 43, -55.
  const elbow: Point = [(shoulder[0] + x) / 2 + side * 3, (shoulder[1] + y) / 2 + 5];
  // Leaves before the style is looked at, so skin and bulk have no effect on a trailing sleeve.
  if (trailing) return trailingSleeve(shoulder, elbow, hand, main, second);
  // The widths belong to shoulder, elbow and wrist in turn. With a bulk of 1.5, 20 becomes 30.
  const along = (widths: number[], colour: string) =>
    form(strand([shoulder, elbow, wrist], widths.map((width) => width * bulk)), colour);
  if (wideSleeved.includes(style)) {
    return join(
      along([18, 26, 34], main),
      stroke(`M${wrist[0] - side * 12} ${wrist[1] + 2}L${wrist[0] + side} ${wrist[1] - 12}`, 4.5, second),
    );
  }
  const bare = bareArmed.includes(style);
  const iron = ironSleeved.includes(style);
  const sleeve = along([20, 22, 20], bare ? skin : iron ? second : main);
  const bracelet = curve([wrist[0] - 8, wrist[1] - 3], [wrist[0] + 8, wrist[1] - 9]);
  // The bracelet is stroked twice along one path: 8.5 wide, then 4 wide in colour, which leaves a
  // rim of 2.25 on either side.
  return bare || iron
    ? join(sleeve, stroke(bracelet, 8.5), stroke(bracelet, 4, iron ? main : second))
    : sleeve;
}

export const pads = drawer<[string]>()({
  plate: (main) =>
    join(
      form(blob([[-12, -13], [12, -13], [28, 6], [14, 18], [-8, 8]]), main),
      stroke(curve([-4, 6], [12, 2], [24, 6]), 2.5, shadeOf(main)),
    ),
  // The lowest plate is painted first, so each one overlaps the plate below it. The middle one
  // takes the trim.
  layered: (main, trim) =>
    join(
      ...[16, 8, 0].map((y, i) =>
        form(
          blob([[-12, -14 + y], [14, -13 + y], [31 - i, 5 + y], [16, 13 + y], [-8, 7 + y]]),
          i === 1 ? trim : main,
          3,
        )
      ),
    ),
  // The spikes come first so that the plate hides their bases.
  spiked: (main, trim) =>
    join(
      form(soft([[2, -12], [16, -36], [20, -8]], 2), trim, 3),
      form(soft([[14, -8], [40, -20], [26, 6]], 2), trim, 3),
      form(blob([[-12, -13], [12, -15], [30, 4], [16, 18], [-8, 9]]), main),
    ),
  fur: (main) =>
    form(
      soft([[-20, -12], [-6, -20], [4, -14], [16, -20], [22, -8], [38, -4], [32, 8], [40, 18], [24, 18], [16,
        26], [6, 14], [-10, 12]], 5),
      main,
    ),
  /** A small beast that bites the arm. */
  beast: (main, trim) =>
    join(
      form(blob([[-12, -14], [14, -18], [34, 0], [30, 20], [10, 16], [-8, 9]]), main),
      form(oval(6, -18, 7), main, 2.8),
      form(oval(28, -11, 7), main, 2.8),
      patch(oval(13, -3, 3), ink),
      patch(oval(24, 2, 3), ink),
      form(soft([[14, 14], [20, 15], [15, 25]], 1), trim, 2.2),
      form(soft([[24, 16], [30, 16], [27, 26]], 1), trim, 2.2),
    ),
  // Feathers are laid from the lowest to the topmost and grow longer: the tips reach 38, 45 and
  // 52.
  wing: (main, trim) =>
    join(
      ...[2, 1, 0].map((i) =>
        form(
          strand([[-4, -2 + i * 7], [26, -14 + i * 9], [52 - i * 7, -26 + i * 14]], [18, 16, 3]),
          i % 2 ? trim : main,
          3,
        )
      ),
    ),
  paw: (main, trim) =>
    join(
      form(blob([[-12, -13], [14, -15], [30, 4], [22, 20], [-8, 12]]), main),
      ...[4, 14].map((x) => stroke(curve([x, -13], [x + 5, 0]), 5, trim)),
    ),
});

/**
 * Follows the keys above, so a new pad is a valid name at once.
 */
export type Pad = keyof typeof pads;
