/** The bodies of common chickens, feet at 0, 0. */
import { bar, blob, curve, form, join, mix, oval, patch, place, type Point, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { type Body, bone, boneSkull, cage, chest, roundSkull } from './pieces.ts';

/**
 * Used by both egg and seated, so an edit here changes two birds. Up is negative y: the outline
 * runs from -130 down to -10 and so ends 10 above the ground line at 0.
 */
const eggShape: Point[] = [[8, -130], [38, -121], [57, -94], [66, -60], [57, -28], [28, -12], [-8, -10], [-38,
  -17], [-57, -38], [-59, -66], [-48, -98], [-24, -123]];

/**
 * Nearly as wide as high: x runs from -57 to 61 and y from -118 to -9, about 118 by 109.
 */
const ballShape: Point[] = [[6, -118], [42, -106], [61, -74], [60, -40], [38, -15], [2, -9], [-36, -16], [-57,
  -42], [-56, -76], [-34, -106]];

/**
 * Wider than high, 172 by 134, with its greatest width low down, at y = -34.
 */
const fatShape: Point[] = [[10, -140], [46, -130], [64, -100], [86, -68], [90, -34], [62, -11], [6, -6], [-52,
  -11], [-82, -34], [-80, -70], [-54, -100], [-28, -130]];

/**
 * Shared by egg, pear, hunched, plucked and carved. It fits them because their outlines all end
 * near y = -10, which leaves these points just inside the lower edge. The tuple type is needed,
 * since a bare constant would widen to number[][].
 */
const eggHips: [Point, Point] = [[-16, -18], [20, -20]];

/**
 * Built once when the module loads, which works because its colour is fixed and does not depend on
 * the plumage.
 */
const bonePelvis = form(
  blob([[-44, -46], [-26, -54], [-2, -40], [0, -24], [-18, -16], [-40, -26]]),
  '#e6d9c2',
);

/**
 * Each trunk is a function because the colours arrive only with the plumage, while the anchor
 * points are plain numbers in the same coordinates. Parts joined later cover earlier ones. In each
 * entry face and far have positive x, near and rump negative. Where no skull is given, the face
 * lies inside the trunk outline; where one is given, the face sits at about the top of the trunk
 * or beyond it.
 */
export const bodies = {
  egg: {
    trunk: ({ feathers }) => join(form(blob(eggShape), feathers), chest(16, -38, 36, 23, feathers)),
    face: [10, -90],
    near: [-32, -66],
    far: [56, -58],
    hips: eggHips,
    rump: [-50, -54],
  },
  pear: {
    // The width grows downward: about 80 at y = -97, but 142 near y = -45. The near point is
    // therefore lower and further out than that of the egg.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[10, -130], [36, -120], [46, -97], [54, -74], [76, -44], [64, -18], [26, -9], [-14, -9], [-56,
            -18], [-66, -46], [-44, -76], [-34, -100], [-18, -122]]),
          feathers,
        ),
        chest(18, -36, 42, 22, feathers),
      ),
    face: [10, -94, 0.94],
    near: [-42, -58],
    far: [62, -52],
    hips: eggHips,
    rump: [-58, -46],
  },
  /** Broad above, narrow below: an athlete. */
  strong: {
    // About 140 wide near y = -75 and only some 62 near y = -20. The outline stops at -16, so the
    // hips are set at -24 instead of using eggHips.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[12, -138], [50, -128], [74, -102], [76, -72], [56, -42], [32, -18], [-4, -16], [-30, -24], [
            -50,
            -54,
          ], [-64, -82], [-58, -110], [-26, -132]]),
          feathers,
        ),
        chest(22, -50, 32, 20, feathers),
      ),
    face: [14, -98, 1.02],
    near: [-46, -82],
    far: [68, -78],
    hips: [[-12, -24], [18, -24]],
    rump: [-46, -54],
  },
  /** The back is higher than the head. */
  hunched: {
    // The outline peaks at x = -10, behind the middle, while the face sits forward at 22 and 46
    // below that peak. Moving either one flattens the hump.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[-10, -128], [26, -122], [58, -104], [72, -74], [60, -38], [30, -14], [-8, -10], [-42, -16], [
            -64,
            -42,
          ], [-66, -80], [-44, -112]]),
          feathers,
        ),
        chest(22, -34, 34, 19, feathers),
      ),
    face: [22, -82],
    near: [-34, -66],
    far: [62, -52],
    hips: eggHips,
    rump: [-56, -54],
  },
  /** Lies in the air. */
  gliding: {
    // The lowest edge stays 32 above the ground line, and both hips lie left of the middle, so
    // that the legs start towards the rear.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[-82, -70], [-50, -100], [-6, -122], [42, -120], [72, -92], [70, -56], [36, -34], [-14, -32],
            [-60, -46]]),
          feathers,
        ),
        chest(18, -50, 38, 15, feathers),
      ),
    face: [24, -82],
    near: [-34, -78],
    far: [62, -74],
    hips: [[-34, -40], [-8, -36]],
    rump: [-74, -72],
  },
  ball: {
    trunk: ({ feathers }) => join(form(blob(ballShape), feathers), chest(16, -32, 32, 18, feathers)),
    face: [10, -78, 1.06],
    near: [-40, -50],
    far: [54, -40],
    hips: [[-14, -14], [18, -15]],
    rump: [-48, -44],
  },
  fat: {
    // The hips stand 56 apart, against 36 in eggHips, and lie lower because this belly reaches
    // down to y = -6.
    trunk: ({ feathers }) => join(form(blob(fatShape), feathers), chest(20, -36, 50, 24, feathers)),
    face: [12, -106, 0.95],
    near: [-46, -62],
    far: [76, -56],
    hips: [[-26, -12], [30, -13]],
    rump: [-72, -54],
  },
  lanky: {
    // The belly ends at y = -32 and the hips sit at -40, which leaves the legs much more height
    // than the egg's 18 to 20.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[12, -124], [30, -112], [34, -86], [44, -62], [34, -40], [6, -32], [-26, -38], [-40, -58], [
            -28,
            -78,
          ], [-8, -94], [-6, -114]]),
          feathers,
        ),
        chest(16, -58, 20, 16, feathers),
      ),
    skull: roundSkull,
    face: [12, -132, 0.84],
    near: [-14, -72],
    far: [34, -72],
    hips: [[-12, -40], [16, -40]],
    rump: [-34, -62],
  },
  longneck: {
    // The neck takes one width for each point, from 56 at the root to 30 at the head. It comes
    // before the trunk so that the trunk hides its root at y = -40. The creases must stay within
    // the neck: at y = -108 it spans about x = -6 to 22, and the nearby crease runs from 0 to 15.
    trunk: ({ feathers }) =>
      join(
        form(
          strand([[16, -40], [30, -74], [8, -108], [16, -150], [18, -186]], [56, 36, 28, 27, 30]),
          feathers,
        ),
        stroke('M20 -98q8 5 15 0M0 -118q8 5 15 0M4 -140q8 5 15 0', 2.6, shadeOf(feathers)),
        form(
          blob([[14, -84], [46, -72], [56, -44], [38, -18], [2, -12], [-36, -18], [-54, -42], [-38, -68], [
            -10,
            -76,
          ]]),
          feathers,
        ),
        chest(18, -40, 28, 19, feathers),
      ),
    skull: roundSkull,
    face: [20, -196, 0.84],
    near: [-28, -54],
    far: [48, -52],
    hips: [[-14, -20], [18, -20]],
    rump: [-46, -50],
  },
  cockerel: {
    // The second shape is a collar whose lower edge jumps between about -76 and -56 to look
    // ragged. Its colour is mixed from tail and feathers, so it follows both.
    trunk: ({ feathers, tail }) =>
      join(
        form(
          blob([[14, -130], [36, -110], [52, -82], [62, -54], [46, -30], [14, -24], [-26, -30], [-52, -54], [
            -46,
            -70,
          ], [-18, -78], [-10, -104]]),
          feathers,
        ),
        form(
          soft([[-14, -106], [34, -108], [52, -72], [42, -76], [36, -60], [26, -72], [14, -56], [6, -72], [-8,
            -62], [-8, -78], [-24, -74]], 5),
          mix(tail, feathers, 0.35),
        ),
        chest(24, -44, 24, 13, feathers),
      ),
    skull: roundSkull,
    face: [16, -128, 0.86],
    near: [-18, -58],
    far: [54, -62],
    hips: [[-8, -32], [20, -32]],
    rump: [-40, -58],
  },
  plucked: {
    // Eight small spots and a crease take the place of a chest. They are spread into join as
    // separate parts and use the shade of the skin, so they suit any plumage.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[10, -126], [34, -118], [46, -96], [48, -72], [60, -48], [50, -22], [22, -12], [-12, -10], [
            -40,
            -18,
          ], [-54, -42], [-46, -68], [-34, -92], [-20, -118]]),
          feathers,
        ),
        ...[[30, -50], [12, -38], [38, -32], [-8, -26], [20, -24], [-30, -34], [44, -46], [0, -52]].map((
          [x, y],
        ) => patch(oval(x, y, 2.6, 2), shadeOf(feathers))),
        stroke('M-18 -18q14 8 30 5', 3, shadeOf(feathers)),
      ),
    face: [8, -90, 0.96],
    near: [-34, -62],
    far: [48, -58],
    hips: eggHips,
    rump: [-48, -40],
  },
  bones: {
    // Ignores the plumage. The spine comes first so that the pelvis and the cage cover its ends.
    trunk: () =>
      join(bar(curve([14, -90], [2, -70], [-14, -46]), 10, bone), bonePelvis, cage(4, -58, 32, 25)),
    // boneSkull is finished art, not a function like roundSkull, so it has to be wrapped.
    skull: () => boneSkull,
    face: [20, -112, 0.9],
    near: [-2, -72],
    far: [34, -68],
    hips: [[-22, -26], [0, -26]],
    rump: [-38, -46],
  },
  carved: {
    // The last stroke is a closed loop, 12 to the right and 12 back, like a knot in wood. The
    // others are open lines of grain.
    trunk: ({ feathers }) =>
      join(
        form(
          soft([[-34, -128], [34, -132], [56, -104], [62, -52], [52, -12], [-46, -10], [-60, -46], [-52,
            -100]], 13),
          feathers,
        ),
        stroke(
          'M-40 -112q-12 34 -6 62M44 -118q12 24 10 46M-44 -30q8 8 6 18M50 -40q-3 12 -2 22',
          3,
          shadeOf(feathers),
        ),
        stroke('M-46 -62q6 -7 12 0q-6 7 -12 0', 2.6, shadeOf(feathers)),
      ),
    face: [8, -92],
    near: [-40, -62],
    far: [54, -62],
    hips: eggHips,
    rump: [-50, -54],
  },
  /** Sits high in something that hides its belly. */
  seated: {
    // Repeats the trunk of the egg, raised by 40. The shift moves the art only, so the anchor
    // points carry it themselves: the rump goes from -54 to -94. No hips are given.
    trunk: ({ feathers }) =>
      place(join(form(blob(eggShape), feathers), chest(16, -38, 36, 23, feathers)), 0, -40),
    face: [10, -132],
    near: [-32, -104],
    far: [52, -94],
    rump: [-50, -94],
  },
  crane: {
    // The belly ends at y = -50 and the hips are only 16 apart, for long legs close together. No
    // other entry here sets folded.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[14, -146], [34, -132], [40, -104], [48, -82], [36, -58], [6, -50], [-26, -58], [-38, -78], [
            -26,
            -98,
          ], [-8, -114], [-4, -134]]),
          feathers,
        ),
        chest(18, -76, 20, 14, feathers),
      ),
    skull: roundSkull,
    face: [14, -154, 0.84],
    near: [-14, -92],
    far: [38, -92],
    hips: [[-6, -56], [10, -56]],
    rump: [-32, -80],
    folded: true,
  },
  /** Lies on its belly and looks up. */
  lying: {
    // The outline is about 126 long but only 46 high, so the chest is flat as well and is moved
    // back to x = -2. The face lies above the front end, clear of the trunk, and therefore needs a
    // skull.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[-74, -58], [-56, -84], [-20, -90], [18, -88], [46, -84], [52, -62], [40, -48], [-10, -44], [
            -56,
            -44,
          ]]),
          feathers,
        ),
        chest(-2, -60, 26, 10, feathers),
      ),
    skull: roundSkull,
    face: [48, -112, 0.86, 6],
    near: [-14, -68],
    far: [62, -60],
    rump: [-66, -66],
  },
} satisfies Record<string, Body>;

/**
 * A union of the exact keys. This works because bodies is checked with satisfies; a Record<string,
 * Body> annotation would reduce it to string.
 */
export type BodyName = keyof typeof bodies;
