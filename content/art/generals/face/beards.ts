/** Beards, and where they lie. */
import { type Art, blob, curve, form, join, lightOf, patch, type Point, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';

/**
 * Draws beards from one colour each and sorts them into lists that say how they lie against mouth
 * and head. The shapes share the coordinates of the face, with the upper lip at about y -120.
 * `whiskers` is the thin moustache that several entries reuse: each half starts beside the middle
 * and runs out to `reach`, `end`. The three lists at the end are kept by hand, so a new beard has
 * to be entered there where it belongs.
 */
export const whiskers = (colour: string, reach: number, end: number): Art =>
  bothSides((side) =>
    form(strand([[side * 3, -120], [side * 17, -119], [side * reach, end]], [5, 8, 2]), colour, 2.6)
  );

/** `covers` beards leave only the mouth free and need a moustache on top. */
export const beards = drawer()({
  /** Down to the belt, as the books say. */
  long: (beard) =>
    join(
      form(
        blob([[-56, -136], [-46, -118], [-24, -123], [0, -119], [24, -123], [46, -118], [56, -136], [57, -96],
          [48, -58], [38, -30], [24, -42], [16, -14], [2, 6], [-12, -14], [-22, -42], [-38, -28], [-49, -58],
          [-57, -96]]),
        beard,
      ),
      ...([
        [[-34, -100], [-34, -70], [-30, -46]],
        [[-14, -92], [-14, -58], [-6, -22]],
        [[12, -92], [14, -56], [7, -20]],
        [[36, -102], [36, -72], [32, -46]],
      ] satisfies Point[][]).map((lock) => stroke(curve(...lock), 3.2, lightOf(beard))),
    ),
  wild: (beard) =>
    form(
      soft([[-58, -150], [-50, -126], [-28, -126], [0, -128], [28, -126], [50, -126], [58, -150], [80, -144],
        [70, -124], [92, -108], [68, -98], [74, -72], [48, -80], [36, -52], [14, -74], [0, -48], [-14, -74], [
        -36,
        -52,
      ], [-48, -80], [-74, -72], [-68, -98], [-92, -108], [-70, -124], [-80, -144]], 4),
      beard,
    ),
  full: (beard) =>
    form(
      blob([[-58, -142], [-46, -122], [-24, -125], [0, -121], [24, -125], [46, -122], [58, -142], [58, -104],
        [36, -78], [0, -62], [-36, -78], [-58, -104]]),
      beard,
    ),
  /** Soft and white, with a curl at the end. */
  wise: (beard) =>
    join(
      form(
        blob([[-56, -138], [-44, -120], [-22, -124], [0, -120], [22, -124], [44, -120], [56, -138], [54,
          -100], [38, -62], [22, -34], [2, -20], [-14, -26], [-10, -40], [-34, -62], [-54, -100]]),
        beard,
      ),
      stroke(curve([-20, -96], [-12, -70], [2, -48]), 3, shadeOf(beard)),
      stroke(curve([18, -98], [20, -76], [12, -52]), 3, shadeOf(beard)),
    ),
  // Brings its own moustache through `whiskers`, so it is absent from `withMoustache`.
  forked: (beard) =>
    join(
      bothSides((side) =>
        form(strand([[side * 8, -98], [side * 14, -76], [side * 26, -50]], [20, 18, 3]), beard, 3)
      ),
      whiskers(beard, 28, -108),
    ),
  goatee: (beard) =>
    join(form(strand([[0, -98], [1, -84], [4, -64]], [20, 18, 3]), beard, 3), whiskers(beard, 22, -112)),
  /** Three long thin hairs and very proud of them. */
  threads: (beard) =>
    join(
      bothSides((side) =>
        form(
          strand([[side * 3, -119], [side * 24, -116], [side * 34, -84], [side * 30, -58]], [6, 8, 6, 2]),
          beard,
          2.8,
        )
      ),
      form(strand([[0, -98], [3, -76], [-2, -48]], [14, 11, 2]), beard, 2.8),
    ),
  // One-sided on purpose of its shape: no `bothSides`, and the single moustache half runs from x 3
  // to 30.
  half: (beard) =>
    join(
      form(soft([[-6, -100], [18, -100], [22, -72], [10, -76], [8, -58], [-4, -74]], 4), beard, 3),
      form(strand([[3, -120], [17, -119], [30, -104]], [5, 8, 2]), beard, 2.6),
    ),
  // Inside the arrow the name means the function above, not this key, so it does not call itself.
  whiskers: (beard) => whiskers(beard, 34, -96),
  moustache: (beard) =>
    bothSides((side) =>
      form(strand([[side * 1, -121], [side * 16, -122], [side * 32, -130]], [8, 11, 3]), beard, 2.8)
    ),
  // The ends climb to y -142, well above the lip; `moustache` stops at -130.
  handlebar: (beard) =>
    bothSides((side) =>
      form(
        strand([[side * 1, -119], [side * 20, -115], [side * 42, -124], [side * 50, -142]], [9, 14, 11, 3]),
        beard,
        3,
      )
    ),
  chin: (beard) => form(blob([[-18, -98], [0, -95], [18, -98], [13, -80], [0, -70], [-13, -80]]), beard, 3),
  // A patch at 0.35, so the skin shows through.
  stubble: (beard) =>
    patch(
      blob([[-50, -118], [-30, -114], [0, -119], [30, -114], [50, -118], [38, -99], [0, -93], [-38, -99]]),
      beard,
      0.35,
    ),
  // Both stars share centre, number of points and last value, so their points line up; the lighter
  // one leaves a border of 24 at the tips and 12 in the hollows.
  mane: (beard) =>
    join(
      form(soft(star(0, -140, 108, 78, 15, 0.1), 10), beard),
      patch(soft(star(0, -140, 84, 66, 15, 0.1), 6), lightOf(beard), 0.8),
    ),
});

export type Beard = keyof typeof beards;

/** These grow around the mouth, which is drawn over them. */
export const aroundMouth: Beard[] = ['long', 'full', 'wild', 'chin', 'wise', 'forked', 'stubble', 'half'];

/**
 * Each of these is in `aroundMouth` too. Of the others there, `forked` and `half` draw their own
 * moustache, while `chin` and `stubble` go without.
 */
export const withMoustache: Beard[] = ['long', 'full', 'wild', 'wise'];

/**
 * The mane reaches 108 around y -140, so laid over the head it would cover the whole face.
 */
export const behindHead: Beard[] = ['mane'];
