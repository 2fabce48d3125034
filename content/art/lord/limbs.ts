/** The lord's arms and legs, and what his free hand carries. */
import { type Art, blob, box, curve, form, ink, join, mix, oval, palette, patch, place, type Point, soft,
  star, strand, stroke } from '../board/index.ts';
import { cloud, flat, moved } from './bits.ts';
import { skin } from './face.ts';

/**
 * Draws sleeves, hands, boots and hand-held things in the coordinates of the whole figure. The
 * caller gives the hand's position, and sleeve, glove and carried item are all placed from that
 * point, so they meet only if they get the same one. A side of -1 is the left of the picture and 1
 * the right.
 */
const { gold } = palette;

export type SleeveName = 'wide' | 'tight' | 'bare' | 'plate' | 'fur';

/**
 * The elbow is worked out from the hand, so the sign of side must match the side the hand is on.
 * For a hand at (70, -56) and side 1 the arm runs from (35, -92) through (58, -70) to (66, -60).
 */
export function sleeve(style: SleeveName, side: number, [x, y]: Point, main: string, trim: string): Art {
  const shoulder: Point = [side * 35, -92];
  const elbow: Point = [(side * 46 + x) / 2, (y - 84) / 2];
  const wrist: Point = [x - side * 4, y - 4];
  // A bare arm ignores main; its trim still colours the band at the wrist.
  const colour = style === 'bare' ? skin : main;
  return join(
    form(
      strand(
        [shoulder, elbow, wrist],
        style === 'wide' ? [20, 29, 40] : style === 'fur' ? [22, 28, 30] : [21, 23, 20],
      ),
      colour,
    ),
    style === 'wide'
      && stroke(`M${wrist[0] - side * 15} ${wrist[1] + 4}L${wrist[0] + side * 3} ${wrist[1] - 14}`, 5, trim),
    style === 'fur' && form(soft(star(wrist[0] - side * 2, wrist[1] - 2, 19, 13, 8), 4), trim, 3),
    style === 'bare'
      && form(
        strand([[wrist[0] - side * 9, wrist[1] - 12], [wrist[0] - side * 1, wrist[1] - 3]], [21, 21]),
        trim,
        3,
      ),
    style === 'plate'
      && join(
        form(strand([[wrist[0] - side * 10, wrist[1] - 13], [wrist[0], wrist[1] - 2]], [24, 24]), trim, 3),
        form(
          blob([[side * 22, -106], [side * 50, -108], [side * 66, -86], [side * 52, -72], [side * 26, -82]]),
          main,
        ),
        stroke(curve([side * 32, -82], [side * 50, -88], [side * 62, -88]), 2.8, trim),
      ),
  );
}

export const glove = (colour: string, [x, y]: Point) => form(oval(x, y, 12, 11.5), colour, 3);

/**
 * Only the boot's position depends on side. The toe's offset of 19 is added unmirrored, so both
 * feet point to the right.
 */
export const boot = (side: number, colour: string) =>
  join(
    form(box(side * 21 - 11, -25, 22, 21, 5), mix(colour, ink, 0.3)),
    form(
      blob([
        [side * 21 - 14, -5],
        [side * 21 - 11, -18],
        [side * 21 + 9, -18],
        [side * 21 + 19, -6],
        [side * 21 + 3, 1],
      ]),
      colour,
    ),
  );

/** In the saddle only the near leg is seen: knee forward, toe up. */
export const ridingBoot = (colour: string, trouser: string) =>
  join(
    form(strand([[0, -26], [32, -16], [40, 12]], [38, 38, 27]), trouser),
    form(soft([[27, 4], [53, 2], [54, 19], [74, 25], [73, 39], [29, 39]], 7), colour),
    stroke(curve([24, 43], [74, 43]), 9),
    stroke(curve([24, 43], [74, 43]), 4.6, gold),
  );

/**
 * The two clouds have their own puffs instead of mirrored ones: the outer puff lies at -62 on the
 * left but at 64 on the right.
 */
export const cloudSeat = (side: number) =>
  side < 0 ? cloud([[-40, -8, 20], [-62, 0, 13], [-14, -4, 19]], '#fffaf0') : cloud(
    [[40, -8, 20], [64, 0, 13], [12, -2, 20]],
    '#fffaf0',
  );

/**
 * Each item is drawn around its own origin and then moved to the hand, so a new one should have
 * its grip near (0, 0).
 */
export const carried = {
  shield: ([x, y]: Point) =>
    moved(
      join(
        form(oval(0, 0, 36, 38), '#c9453a'),
        flat(join(stroke(oval(0, 0, 30, 32), 5, gold))),
        form(oval(0, 0, 12), gold, 3),
        ...[0, 90, 180, 270].map((turn) => place(patch(oval(0, -21, 3.4), gold), 0, 0, turn + 45)),
      ),
      x - 4,
      y + 2,
    ),
  horn: ([x, y]: Point) =>
    place(
      join(
        form(strand([[-6, 4], [-30, 2], [-50, -18], [-56, -46]], [12, 20, 30, 44]), '#e9d3b4'),
        stroke(curve([-26, -8], [-22, 12]), 5, gold),
        stroke(curve([-58, -20], [-32, -30]), 5, gold),
        place(form(oval(0, 0, 23, 9), '#5a2a30', 3), -56, -48, -8),
      ),
      x,
      y,
    ),
};

export type CarriedName = keyof typeof carried;
