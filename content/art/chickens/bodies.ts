/**
 * Bodies of all kinds, seen from three quarters: chest to the right, back and tail to the left.
 * Feet stand at 0, 0; the egg is about 120 wide and 130 high.
 */
import { type Art, bar, blob, curve, form, join, lightOf, mix, oval, patch, place, type Point, shadeOf, soft,
  strand, stroke } from '../board/index.ts';
import { beakGold } from './kit.ts';

/**
 * Passed to each trunk and skull so that one body can come in many colours. `tail` is there
 * because a trunk may borrow the tail's colour, as the cockerel's collar does.
 */
export interface Plumage {
  feathers: string;
  tail: string;
}
/**
 * All points are in the figure's own coordinates, with the ground at y 0 and negative y above it.
 * They are plain numbers beside the drawing: whoever reshapes or moves a trunk has to move its
 * face, hips and other points by hand.
 */
export interface Body {
  /**
   * A function rather than finished art, because the colours are known only when a bird is put
   * together.
   */
  trunk: (plumage: Plumage) => Art;
  /** Where the face's 0, 0 lies, how large and how tilted it is. */
  face: [x: number, y: number, scale?: number, tilt?: number];
  /** Drawn around the face's 0, 0 for birds whose head isn't part of the egg. */
  skull?: (plumage: Plumage) => Art;
  /**
   * On the viewer's side, left of the middle in all bodies here, while `far` lies to the right,
   * past the chest.
   */
  near: Point;
  far: Point;
  /** The hips of the near and the far leg; none for those who float or lie. */
  hips?: [near: Point, far: Point];
  /**
   * Always at negative x, since the back points left. The tails are drawn around a 0, 0 of their
   * own and reach a little to the right of it.
   */
  rump: Point;
  /** One leg is drawn up. */
  folded?: true;
  /** Size of the wings and of the feet. */
  wing?: number;
  foot?: number;
}

// ---------------------------------------------------------------- pieces

/** Three rows of little feather marks on a light chest. */
export const chest = (x: number, y: number, wide: number, high: number, feathers: string) =>
  join(
    patch(oval(x, y, wide, high), lightOf(feathers), 0.72),
    stroke(
      [[-0.3, -0.32], [0.34, -0.3], [0.02, 0.08], [-0.42, 0.3], [0.44, 0.32]].map(
        ([dx, dy]) => `M${(x + dx * wide - 6).toFixed(1)} ${(y + dy * high).toFixed(1)}q6 8 12 0`,
      ).join(''),
      2.6,
      mix(feathers, shadeOf(feathers), 0.75),
    ),
  );

/**
 * Shared by the birds whose head stands apart from the trunk. It is 81 wide and 76 high at full
 * size, and those bodies give their face a scale between 0.84 and 0.86.
 */
export const roundSkull = ({ feathers }: Plumage) =>
  form(
    blob([[2, -41], [30, -33], [42, -6], [35, 22], [10, 35], [-20, 32], [-39, 10], [-36, -20], [-20, -37]]),
    feathers,
  );

/**
 * Drawn around the point where the leg meets the ground. The instep rises to -9 and `leg` ends its
 * bar at -5, so the foot covers the end of the bar.
 */
const toes = (colour: string) =>
  form(
    soft([[-13, 4], [-9, -3], [1, -9], [12, -6], [21, 1], [20, 5], [10, 3], [7, 8], [1, 4], [-6, 7]], 3),
    colour,
    3,
  );

/** A leg from its hip to the ground, with three toes that point ahead. */
export const leg = ([x, y]: Point, colour = beakGold, size = 1): Art =>
  join(bar(curve([x, y], [x - 2, y / 2], [x, -5]), 6.5 * size, colour), place(toes(colour), x, 0, 0, size));

/** A leg drawn up in front of the belly. */
export const foldedLeg = ([x, y]: Point, colour = beakGold): Art =>
  join(
    bar(curve([x, y], [x + 22, y + 3], [x + 18, y + 17]), 6.5, colour),
    place(toes(colour), x + 18, y + 22, 24),
  );

/**
 * Each tail grows to the left from around 0, 0, but its root reaches a few units to the right,
 * where the trunk can overlap it. Without that overlap a gap could open when the tail swings.
 */
export const tails = {
  // Listed from the lowest feather to the highest, and each paints over the one before. The middle
  // of a spine lies 2 left of and 4 above the halfway point, which bends the feather slightly: the
  // one ending at -40, -36 passes through -22, -22.
  fan: (colour: string) =>
    join(
      ...([[-46, -6, 18, 23], [-40, -36, 18, 24], [-20, -60, 17, 22]] as const).map(([x, y, root, wide]) =>
        form(strand([[10, 6], [x * 0.5 - 2, y * 0.5 - 4], [x, y]], [root, wide, 7]), colour)
      ),
    ),
  // `top` is the height of the arch and y the height to which the tip falls back. The first
  // feather climbs from 12, 8 to -57.6, -70 and ends at -74.9, -4. Every second feather is mixed
  // 45% towards teal, so that neighbours stay distinct.
  sickle: (colour: string) =>
    join(
      ...([[-72, -4, -70], [-64, -32, -84], [-44, -54, -90], [-22, -62, -80]] as const).map((
        [x, y, top],
        i,
      ) =>
        form(
          strand([[12, 8], [x * 0.42, top * 0.74], [x * 0.8, top], [x * 1.04, y]], [18, 22, 20, 5]),
          i % 2 ? mix(colour, '#2f7d74', 0.45) : colour,
        )
      ),
    ),
  // One jagged piece instead of several feathers, so no inner outlines crowd such a small shape.
  stub: (colour: string) =>
    form(soft([[8, 10], [-18, 8], [-12, -2], [-26, -10], [-8, -12], [-10, -26], [10, -14]], 4), colour),
  // The middle point takes only 0.3 of the drop and is then lifted by 8, so a feather leaves the
  // body almost level before it sinks. The lowest one goes from 10, 0 through -24, 1 to -40, 30.
  droop: (colour: string) =>
    join(
      ...([[-40, 30], [-48, 12], [-38, -6]] as const).map(([x, y]) =>
        form(strand([[10, 0], [x * 0.6, y * 0.3 - 8], [x, y]], [16, 17, 5]), colour)
      ),
    ),
  /** Two plumes that curl over the back. */
  curl: (colour: string) =>
    join(
      form(strand([[12, 8], [-16, -8], [-34, -28], [-34, -52], [-18, -54]], [16, 19, 18, 14, 5]), colour),
      form(strand([[10, 12], [-22, 4], [-46, -8], [-56, -28], [-44, -38]], [15, 18, 17, 13, 5]), colour),
    ),
  puff: (colour: string) =>
    form(
      blob([[10, 10], [-12, 14], [-30, 6], [-40, -10], [-34, -28], [-18, -34], [-4, -30], [10, -14]]),
      colour,
    ),
  // The quill is a stroke and adds nothing to the rim, so the outline follows the feather alone.
  // It stops at y -54, well short of the tip at -74.
  last: (colour: string) =>
    join(
      form(strand([[4, 4], [-16, -22], [-14, -52], [-30, -74]], [6, 18, 22, 5]), colour),
      stroke(curve([0, -4], [-14, -26], [-16, -54]), 2.4, shadeOf(colour)),
    ),
  // Gives empty art rather than nothing, so callers can treat a bird without a tail like the
  // others.
  none: () => join(),
};
export type TailName = keyof typeof tails;

// ---------------------------------------------------------------- wings, around the shoulder; tips as the motion expects them

/** `facets` are planes that catch the light: for wings of stone. */
interface WingLook {
  /**
   * Corners for `soft`, around a shoulder at 0, 0. On the near side the wing points left, except
   * for `forward`, which reaches across the chest.
   */
  shape: Point[];
  /**
   * Path data written by hand. It may use relative commands because it goes only to `stroke`,
   * which doesn't measure its path.
   */
  lines?: string;
  facets?: Point[][];
  /**
   * A point in the wing's own coordinates, so it has to be mirrored together with the shape.
   */
  hand: Point;
}
/**
 * Flips left and right and shrinks towards the shoulder, because the far side is further away. The
 * hand of `spread` at -58, -26 becomes 52.2, -23.4.
 */
const mirror = (points: Point[], share = 0.9): Point[] => points.map(([x, y]) => [-x * share, y * share]);
/**
 * The far wing is the near one mirrored, unless `far` gives its own values, which are spread last
 * and win one by one. `lines` are path text, not points, and can't be mirrored here, so a far wing
 * has none unless they are given.
 */
const wing = (near: WingLook, far?: Partial<WingLook>) => ({
  near,
  far: {
    shape: mirror(near.shape),
    facets: near.facets?.map((plane) => mirror(plane)),
    hand: mirror([near.hand])[0],
    ...far,
  },
});

/**
 * `satisfies` checks each entry while keeping the literal keys, from which `WingName` is made. A
 * plain type annotation would turn that name into any string.
 */
export const wings = {
  rest: wing(
    {
      shape: [[2, -12], [18, -2], [19, 18], [6, 34], [-14, 43], [-30, 42], [-25, 33], [-38, 27], [-27, 19], [
        -34,
        8,
      ], [-18, -6]],
      lines: 'M-20 31q10 0 16 -7M-22 16q8 0 13 -6',
      hand: [-22, 32],
    },
    { shape: [[-8, -8], [8, -9], [22, 6], [27, 22], [17, 22], [13, 31], [2, 27], [-8, 12]], hand: [20, 22] },
  ),
  spread: wing({
    shape: [[6, -8], [-24, -34], [-66, -46], [-60, -29], [-68, -16], [-51, -10], [-48, 6], [-29, 6], [0, 20]],
    lines: 'M-50 -29q14 2 22 9M-42 -12q10 2 18 7',
    hand: [-58, -26],
  }),
  raised: wing({
    shape: [[8, 4], [-12, -28], [-32, -60], [-44, -46], [-49, -27], [-39, -3], [-20, 16], [2, 20]],
    lines: 'M-36 -40q8 10 8 18',
    hand: [-38, -44],
  }),
  stiff: wing({
    shape: [[8, -12], [-48, -26], [-70, -21], [-67, -9], [-72, -1], [-55, 2], [-53, 11], [-36, 9], [4, 16]],
    lines: 'M-57 -12h24M-45 0h18',
    hand: [-60, 0],
  }),
  arm: wing({
    shape: [[6, -12], [-14, -12], [-33, -2], [-40, 10], [-32, 19], [-12, 17], [8, 14]],
    hand: [-33, 8],
  }),
  forward: wing(
    {
      shape: [[-10, -12], [14, -12], [40, -4], [46, 8], [38, 17], [12, 18], [-10, 12]],
      lines: 'M14 6q10 2 18 0',
      hand: [38, 6],
    },
    { shape: [[-8, -10], [10, -12], [30, -3], [37, 8], [29, 17], [8, 16], [-8, 10]], hand: [31, 7] },
  ),
  strong: wing({
    shape: [[12, -20], [-14, -24], [-36, -8], [-42, 14], [-34, 32], [-16, 30], [-12, 14], [12, 16]],
    lines: 'M-24 -8q12 0 14 10',
    hand: [-28, 26],
  }),
  tiny: wing({ shape: [[4, -7], [-10, -9], [-19, 0], [-12, 3], [-15, 9], [-2, 8]], hand: [-14, 0] }),
  bone: wing({
    shape: [[4, -5], [-16, 4], [-26, 16], [-34, 14], [-36, 22], [-28, 24], [-28, 32], [-20, 30], [-18, 20], [
      -4,
      10,
    ], [6, 6]],
    hand: [-24, 24],
  }),
  fist: wing({
    shape: [[14, -22], [-10, -30], [-30, -10], [-32, 14], [-52, 22], [-58, 48], [-40, 68], [-10, 66], [4, 46],
      [0, 22], [14, 12]],
    facets: [
      [[-8, -24], [-24, -8], [-20, 8], [0, -2]],
      [[-28, 18], [-48, 26], [-50, 38], [-30, 34]],
      [[-24, 40], [-6, 44], [-10, 56], [-24, 54]],
    ],
    hand: [-26, 46],
  }),
  dragon: wing({
    shape: [[8, 6], [-10, -34], [-36, -78], [-62, -96], [-66, -84], [-108, -76], [-92, -60], [-110, -36], [
      -84,
      -34,
    ], [-84, -10], [-58, -18], [-42, 4], [-22, -2], [-6, 18]],
    lines: 'M-62 -88L-84 -36M-62 -88L-56 -20M-62 -88L-24 -4',
    hand: [-60, -70],
  }),
  none: wing({ shape: [], hand: [-20, 20] }),
  hips: wing({
    shape: [[4, -10], [-22, 4], [-36, 22], [-24, 34], [0, 36], [4, 28], [-12, 22], [2, 8]],
    hand: [0, 30],
  }),
} satisfies Record<string, { near: WingLook; far: WingLook }>;
export type WingName = keyof typeof wings;

/**
 * Paints the shape first, then the facets, then the lines, so that the marks stay on top. Missing
 * lines come through as undefined, which `join` drops. The result still lies around the shoulder
 * at 0, 0 and has to be placed.
 */
export const wingOf = (name: WingName, side: 'near' | 'far', colour: string): Art => {
  // Only `fist` has facets; for the others the empty list lets the spread below add nothing.
  const { shape, lines, facets = [] } = wings[name][side] as WingLook;
  // An empty shape must not reach `form`: its path would hold no numbers, and `boundsOf` would
  // return infinite sizes to the lighting.
  return name === 'none'
    ? join()
    : join(
      form(soft(shape, 7), colour),
      ...facets.map((plane) => patch(soft(plane, 4), lightOf(colour), 0.5)),
      lines && stroke(lines, 2.6, shadeOf(colour)),
    );
};

// ---------------------------------------------------------------- bodies

const eggShape: Point[] = [[8, -130], [38, -121], [57, -94], [66, -60], [57, -28], [28, -12], [-8, -10], [-38,
  -17], [-57, -38], [-59, -66], [-48, -98], [-24, -123]];
/**
 * About as wide as the egg but 12 units lower at the top, which is why the ball's face sits at -78
 * instead of -90.
 */
const ballShape: Point[] = [[6, -118], [42, -106], [61, -74], [60, -40], [38, -15], [2, -9], [-36, -16], [-57,
  -42], [-56, -76], [-34, -106]];
/**
 * Widest near the ground, 172 units at y -34, so the weight seems to hang low.
 */
const fatShape: Point[] = [[10, -140], [46, -130], [64, -100], [86, -68], [90, -34], [62, -11], [6, -6], [-52,
  -11], [-82, -34], [-80, -70], [-54, -100], [-28, -130]];
const wisp: Point[] = [[8, -130], [40, -119], [60, -88], [64, -44], [62, -10], [44, -20], [28, 2], [8, -16], [
  -12,
  2,
], [-28, -16], [-52, -4], [-74, -22], [-58, -40], [-58, -74], [-46, -102], [-22, -123]];
/**
 * Shared by the bodies whose underside is close to the egg's, at about -10. The hips lie 8 to 10
 * units above that edge, so the tops of the legs overlap the trunk.
 */
const eggHips: [Point, Point] = [[-16, -18], [20, -20]];

/**
 * A fixed colour: skeleton parts take nothing from the plumage.
 */
const bone = '#f8f0df';
/**
 * Built once when the module loads and handed out as the same object each time. That works as long
 * as nobody changes it; `place`, `finer` and `join` all return new art.
 */
export const boneSkull = form(
  blob([[2, -42], [32, -34], [44, -8], [36, 14], [28, 28], [4, 33], [-16, 28], [-36, 12], [-39, -14], [-24,
    -36]]),
  bone,
);
/** A rib cage: bone with dark gaps, which stays readable when it is small. */
export const cage = (x: number, y: number, wide: number, high: number) =>
  join(
    form(
      blob([
        [x - wide * 0.5, y - high * 0.86],
        [x + wide * 0.3, y - high],
        [x + wide, y - high * 0.5],
        [x + wide * 0.94, y + high * 0.3],
        [x + wide * 0.3, y + high],
        [x - wide * 0.5, y + high * 0.84],
        [x - wide, y + high * 0.1],
      ]),
      bone,
    ),
    ...[-0.5, -0.04, 0.42].map((row, i) =>
      patch(
        strand(
          [
            [x - wide * 0.72, y + high * (row + 0.14)],
            [x - wide * 0.05, y + high * (row + 0.24)],
            [x + wide * (0.74 - i * 0.1), y + high * (row - 0.04)],
          ],
          [high * 0.14, high * 0.27, high * 0.14],
        ),
        '#4b3a52',
      )
    ),
  );

/**
 * Slightly darker than the ribs, which overlap its upper right part, so the two stay apart at
 * small sizes.
 */
const bonePelvis = form(
  blob([[-44, -46], [-26, -54], [-2, -40], [0, -24], [-18, -16], [-40, -26]]),
  '#e6d9c2',
);

/**
 * A new body needs a trunk, a face, both side points and a rump. Hips are left out for birds that
 * show no legs, and a skull is added only where the face would otherwise have no head behind it.
 * Scale and tilt of the face are optional; only `lying` gives a tilt.
 */
export const bodies = {
  egg: {
    // The chest lies right of the middle, on the side the bird faces, and goes after the egg
    // because it is painted on it. It has no rim, so the outline remains that of the egg alone.
    trunk: ({ feathers }) => join(form(blob(eggShape), feathers), chest(16, -38, 36, 23, feathers)),
    face: [10, -90],
    near: [-32, -66],
    far: [56, -58],
    hips: eggHips,
    rump: [-50, -54],
  },
  pear: {
    // Narrow at the face and 142 wide around y -45. The chest patch is broader than the egg's to
    // fill the heavier belly, and the face is a little smaller to suit the narrow top.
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
  /** Broad above, narrow below: goes to the gymnasium. */
  strong: {
    // The widest part is up at y -72 to -82. The underside ends at -16 instead of -10, so the hips
    // move up to -24; with the egg's hips the legs would barely reach into the trunk.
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
    // The outline peaks at -128 on the left, while the face sits forward at 22, -82, which is 46
    // units lower.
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
    // Stretched out sideways with its underside at -32, clear of the ground. Both hips lie left of
    // the middle, so the legs hang towards the tail.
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
    // Has the largest face of all bodies, 1.06, which suits a small round bird. The hips are at
    // -14 and -15, so little of the legs shows.
    trunk: ({ feathers }) => join(form(blob(ballShape), feathers), chest(16, -32, 32, 18, feathers)),
    face: [10, -78, 1.06],
    near: [-40, -50],
    far: [54, -40],
    hips: [[-14, -14], [18, -15]],
    rump: [-48, -44],
  },
  fat: {
    // The hips are 56 apart, against 36 for the egg, to carry the wider trunk.
    trunk: ({ feathers }) => join(form(blob(fatShape), feathers), chest(20, -36, 50, 24, feathers)),
    face: [12, -106, 0.95],
    near: [-46, -62],
    far: [76, -56],
    hips: [[-26, -12], [30, -13]],
    rump: [-72, -54],
  },
  lanky: {
    // The blob includes the neck, which narrows towards its top at -124. The skull is drawn around
    // 12, -132 and covers that end. The trunk stops at -32, so the hips at -40 give long legs.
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
    // The neck comes first and starts at y -40, deep inside the trunk, whose top is at -84.
    // Painting the trunk afterwards hides the neck's wide foot. The three creases lie at -98 and
    // above, or the trunk would cover them too.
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
    // The only trunk here that uses the tail's colour: the ragged collar is 65% tail and 35%
    // feathers, so it links the two. It goes over the trunk's neck and before the chest, which may
    // cover its lowest points.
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
    // Eight small bumps and a crease replace the feathered chest. Their colour is derived from the
    // skin, so they remain visible whatever colour is passed in. The cast makes each pair a
    // `Point`, as the literal alone would be read as plain number arrays.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[10, -126], [34, -118], [46, -96], [48, -72], [60, -48], [50, -22], [22, -12], [-12, -10], [
            -40,
            -18,
          ], [-54, -42], [-46, -68], [-34, -92], [-20, -118]]),
          feathers,
        ),
        ...([[30, -50], [12, -38], [38, -32], [-8, -26], [20, -24], [-30, -34], [44, -46], [0,
          -52]] as Point[]).map(([x, y]) => patch(oval(x, y, 2.6, 2), shadeOf(feathers))),
        stroke('M-18 -18q14 8 30 5', 3, shadeOf(feathers)),
      ),
    face: [8, -90, 0.96],
    near: [-34, -62],
    far: [48, -58],
    hips: eggHips,
    rump: [-48, -40],
  },
  bones: {
    // Takes no plumage, so a skeleton looks the same in any colours. The order is spine, pelvis,
    // ribs: the cage has to come last, because the spine passes behind it.
    trunk: () =>
      join(bar(curve([14, -90], [2, -70], [-14, -46]), 10, bone), bonePelvis, cage(4, -58, 32, 25)),
    // Returns the shared skull; the function is there only because `Body` asks for one.
    skull: () => boneSkull,
    face: [20, -112, 0.9],
    near: [-2, -72],
    far: [34, -68],
    hips: [[-22, -26], [0, -26]],
    rump: [-38, -46],
  },
  carved: {
    // Uses `soft` with a radius of 13 where the feathered birds use `blob`, so the sides stay
    // straight like cut wood. The strokes for grain and knot use relative commands, which is fine
    // because strokes aren't measured.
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
    // The ordinary egg, raised by 40. `place` moves only the drawing, so the points below are
    // written already raised: the rump is the egg's -54 less 40, which gives -94.
    trunk: ({ feathers }) =>
      place(join(form(blob(eggShape), feathers), chest(16, -38, 36, 23, feathers)), 0, -40),
    face: [10, -132],
    near: [-32, -104],
    far: [52, -94],
    rump: [-50, -94],
  },
  crane: {
    // The trunk ends at -50, leaving more than a third of the height to the legs. The hips are
    // only 16 apart, so the standing leg comes close to the middle.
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
  /** Lies on its belly. */
  lying: {
    // A long, low trunk between -90 and -44, with the head at its right end and tilted by 6
    // degrees. The face stands at 48, -92, level with the back, and the separate skull hides the
    // trunk's front edge there.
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
    face: [48, -92, 0.86, 6],
    near: [-14, -68],
    far: [62, -60],
    rump: [-66, -66],
  },
} satisfies Record<string, Body>;
/**
 * Follows the keys above, so a new body can be named as soon as it is added.
 */
export type BodyName = keyof typeof bodies;
