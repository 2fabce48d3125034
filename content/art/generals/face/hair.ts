/** Hair, on the head and behind it. */
import { bar, blob, box, curve, form, join, lightOf, mirrored, oval, palette, patch, place, type Point,
  shadeOf, soft, strand, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';

/**
 * The seven fixed points run from the left temple over the crown to the right temple. The hairline
 * must therefore come back from right to left; in the other order the outline would cross itself.
 * The crown at -218 stands 11 above the -207 of the skulls, which gives the hair its thickness.
 */
const scalp = (...hairline: Point[]) =>
  blob([[-61, -134], [-66, -170], [-46, -205], [0, -218], [46, -205], [66, -170], [61, -134], ...hairline]);

const swept = scalp([53, -163], [34, -183], [0, -188], [-34, -183], [-53, -163]);

/**
 * The highest point of this hairline is at x = 12, not 0, which puts the parting off the middle.
 */
const parted = scalp([53, -156], [38, -172], [12, -190], [-16, -172], [-42, -164], [-54, -150]);

/**
 * Low and high points alternate, between about -160 and -170 over the forehead, to make the jagged
 * ends of the strands.
 */
const fringe = scalp(
  [54, -152],
  [44, -168],
  [24, -160],
  [10, -170],
  [-8, -161],
  [-26, -168],
  [-44, -162],
  [-54, -150],
);

/**
 * The middle comes down to -172 between two bays at -187: that is the peak.
 */
const peaked = scalp([54, -158], [32, -187], [0, -172], [-32, -187], [-54, -158]);

/**
 * Lies on the right half only and is not mirrored, in keeping with the large light at the upper
 * right of the eyes. It has to be joined after the cap, or the cap would cover it.
 */
const shine = (colour: string) => stroke(curve([14, -206], [34, -199], [47, -183]), 5, lightOf(colour));

/**
 * `size` is the radius, and the curl inside grows with it; only the thickness of the curl's line
 * stays at 2.5.
 */
const bun = (x: number, y: number, size: number, colour: string) =>
  join(
    form(oval(x, y, size), colour),
    stroke(
      curve([x - size * 0.5, y + size * 0.3], [x, y - size * 0.2], [x + size * 0.5, y + size * 0.2]),
      2.5,
    ),
  );

/**
 * Every petal is drawn straight above the origin and turned around it in steps of 72 degrees, five
 * to the circle. Only the finished flower is moved to x, y and scaled, so the turning never
 * depends on where it ends up.
 */
export const blossom = (x: number, y: number, colour = '#ff9db5', size = 1) =>
  place(
    join(
      ...[0, 72, 144, 216, 288].map((angle) => place(form(oval(0, -11, 9.5, 10), colour, 2.8), 0, 0, angle)),
      form(oval(0, 0, 6), palette.gold, 2.4),
    ),
    x,
    y,
    0,
    size,
  );

/**
 * `length` is the y of the tip, not a distance. -78 in `wings` hangs lower than -104 in `hero`.
 * The locks start at -164, beneath the cap, so they are joined before it.
 */
const sideLocks = (colour: string, length: number) =>
  bothSides((side) =>
    form(strand([[side * 56, -164], [side * 66, -130], [side * 58, length]], [14, 17, 4]), colour)
  );

/**
 * Each style is drawn from one hair colour, and later parts lie over earlier ones. Knots, tails
 * and side locks come before the cap that hides their roots; ribbons, pins and flowers follow it.
 */
export const hairs = drawer()({
  none: () => join(),
  // The hair colour is not used: this is a white gleam on bare skin, at the upper right where
  // `shine` would lie.
  bald: () => patch(blob([[18, -198], [34, -192], [40, -180], [28, -186]]), '#ffffff', 0.75),
  // The bun reaches from -242 to -208 and the cap starts at -218, so its lowest 10 units disappear
  // under the hair. The gold band comes last and covers the seam.
  knot: (hair) =>
    join(
      bun(0, -225, 17, hair),
      form(swept, hair),
      shine(hair),
      form(box(-13, -217, 26, 9, 4), palette.gold, 2.5),
    ),
  /** A knot that points to the sky and has never seen a comb. */
  topknot: (hair) =>
    join(
      form(
        soft([[-8, -212], [-26, -246], [-10, -242], [-4, -266], [6, -246], [22, -256], [10, -212]], 4),
        hair,
      ),
      form(swept, hair),
      form(box(-13, -219, 26, 12, 4), '#e2433f', 2.8),
      shine(hair),
    ),
  // The hair that falls behind the head is not drawn here; `backHair` looks it up under the same
  // key.
  loose: (hair) => join(form(parted, hair), shine(hair)),
  // Inside the arrow, `fringe` means the outline above, not this entry, because the keys of an
  // object are not names in scope.
  fringe: (hair) => join(form(fringe, hair), shine(hair)),
  peaked: (hair) => join(form(peaked, hair), shine(hair)),
  locks: (hair) => join(sideLocks(hair, -96), form(parted, hair), shine(hair)),
  /** One lock always falls over the forehead. */
  hero: (hair) =>
    join(
      sideLocks(hair, -104),
      form(peaked, hair),
      form(strand([[2, -196], [-16, -184], [-14, -162], [-22, -150]], [15, 14, 8, 2]), hair, 2.8),
      shine(hair),
    ),
  /** Two buns like the ears of a panda, with green bows. */
  pandabuns: (hair) =>
    join(
      bothSides((side) =>
        join(
          bun(side * 44, -222, 27, hair),
          form(
            soft([[side * 22, -204], [side * 42, -212], [side * 38, -198], [side * 46, -186], [side * 26,
              -192]], 4),
            '#58b678',
            2.6,
          ),
        )
      ),
      form(fringe, hair),
      shine(hair),
    ),
  /** A tower of loops: taller than any hat at court. */
  towers: (hair) =>
    join(
      bothSides((side) =>
        bar(
          curve([side * 8, -208], [side * 10, -262], [side * 34, -296], [side * 54, -268], [side * 34, -212]),
          17,
          hair,
        )
      ),
      bar(curve([-10, -210], [-14, -250], [0, -272], [14, -250], [10, -210]), 14, hair),
      sideLocks(hair, -86),
      form(parted, hair),
      shine(hair),
      ...[-2, -1, 0, 1, 2].map((i) =>
        form(oval(i * 14, -211 + Math.abs(i) * 4, i ? 6 : 10), i ? '#d9f2ff' : '#7fd0f2', 2.6)
      ),
    ),
  // The cloud leans to the left, and the parted cap hides its lower edge. The gold pin, its thread
  // and the bead hang together by their numbers: the thread ends at -188, one unit inside the
  // bead, whose top is at -189. Move one and the others must go along.
  cloud: (hair) =>
    join(
      form(
        blob([[-40, -196], [-66, -216], [-58, -246], [-28, -262], [4, -254], [22, -232], [14, -206]]),
        hair,
      ),
      stroke(curve([-50, -222], [-34, -242], [-8, -240], [0, -222], [-20, -216]), 3.5, lightOf(hair)),
      form(parted, hair),
      shine(hair),
      bar(curve([-62, -204], [-84, -212]), 4, palette.gold),
      stroke(curve([-82, -210], [-84, -188]), 3, palette.gold),
      form(oval(-84, -184, 5), '#f0627c', 2.4),
      blossom(30, -206),
    ),
  /** Two rings of hair with a flower between them. */
  wings: (hair) =>
    join(
      bothSides((side) =>
        bar(
          curve(
            [side * 14, -206],
            [side * 30, -244],
            [side * 58, -254],
            [side * 74, -232],
            [side * 62, -208],
            [side * 38, -200],
          ),
          15,
          hair,
        )
      ),
      bun(0, -222, 15, hair),
      sideLocks(hair, -78),
      form(parted, hair),
      shine(hair),
      blossom(-36, -204, '#ff8fb0', 0.9),
      stroke(curve([-40, -196], [-52, -176]), 3, palette.gold),
    ),
  // Four links, 17 apart and 22 high, overlap by 5. `Math.sin` takes i in radians and merely makes
  // the braid sway: x goes -60, -64.2, -64.5, -60.7, while the half-width falls from 13 to 8.2.
  // The last link ends at -60 and the tuft begins at -58; the red band from -64 to -56 closes that
  // gap.
  braid: (hair) =>
    join(
      form(parted, hair),
      shine(hair),
      ...[0, 1, 2, 3].map((i) => form(oval(-60 - Math.sin(i) * 5, -122 + i * 17, 13 - i * 1.6, 11), hair, 3)),
      form(soft([[-66, -58], [-54, -58], [-50, -40], [-72, -40]], 4), hair, 3),
      form(box(-69, -64, 18, 8, 3), '#f2505e', 2.6),
    ),
  // The tail is joined first so that the fringe cap covers its root, and the red tie last, where
  // both meet. The five widths belong to the five points, thickest in the middle of the fall.
  pony: (hair) =>
    join(
      form(strand([[10, -212], [48, -246], [86, -226], [92, -176], [76, -142]], [16, 34, 36, 26, 5]), hair),
      form(fringe, hair),
      shine(hair),
      form(soft([[6, -220], [24, -232], [30, -214], [14, -204]], 5), '#f2505e', 2.8),
    ),
  /** The fastest ponytail of the south: always late for the head. */
  whip: (hair) =>
    join(
      form(
        strand([[-8, -214], [-50, -262], [-104, -250], [-124, -196], [-104, -148]], [18, 40, 44, 32, 4]),
        hair,
      ),
      stroke(curve([-40, -244], [-84, -238], [-104, -196]), 4.5, lightOf(hair)),
      form(fringe, hair),
      shine(hair),
      form(
        soft([[-30, -232], [-6, -226], [8, -232], [4, -206], [-10, -212], [-28, -204]], 5),
        '#fff3e0',
        2.8,
      ),
      form(oval(-10, -218, 8), palette.gold, 2.6),
    ),
  // Does without `scalp`: its own outline is a little wider, 70 instead of 66, and combines crown
  // and ragged hairline. Two tufts are rooted at -206, below the crown, so the outline drawn over
  // them hides where they begin.
  tousled: (hair) =>
    join(
      form(strand([[4, -206], [-6, -234], [-30, -238]], [16, 17, 3]), hair),
      form(strand([[8, -206], [22, -236], [44, -232]], [14, 14, 3]), hair),
      form(
        soft([[-62, -126], [-70, -170], [-46, -206], [0, -219], [46, -206], [70, -170], [62, -126], [54,
          -146], [44, -172], [30, -152], [16, -176], [2, -154], [-14, -178], [-28, -152], [-46, -172], [-54,
          -146]], 8),
        hair,
      ),
      shine(hair),
    ),
  // One closed outline: the outer spikes run from left to right, then the hairline returns to the
  // left. New points must keep to that order.
  wild: (hair) =>
    join(
      form(
        soft([[-60, -134], [-82, -158], [-68, -172], [-86, -198], [-58, -202], [-62, -232], [-30, -220], [-14,
          -248], [6, -222], [34, -240], [40, -212], [72, -220], [64, -192], [86, -180], [68, -162], [78,
          -142], [60, -134], [52, -164], [30, -180], [14, -166], [-4, -182], [-24, -166], [-36, -180], [-53,
          -160]], 6),
        hair,
      ),
      shine(hair),
    ),
  /** Nobody knows where the hat went. Nor the comb. */
  unbound: (hair) =>
    join(
      form(
        soft([[-60, -140], [-84, -120], [-96, -86], [-74, -96], [-66, -68], [-54, -92], [-54, -150], [-34,
          -182], [-10, -168], [12, -186], [36, -166], [54, -150], [56, -96], [68, -72], [74, -98], [98, -92],
          [84, -124], [64, -144], [74, -178], [48, -210], [22, -216], [34, -238], [4, -222], [-16, -240], [
          -18,
          -216,
        ], [-48, -208], [-72, -178]], 6),
        hair,
      ),
      shine(hair),
    ),
  /** Burning hair: hot at the root, hotter at the tips. */
  flame: (hair) =>
    join(
      form(
        soft([[-58, -120], [-88, -128], [-78, -152], [-104, -176], [-76, -188], [-88, -226], [-54, -222], [
          -46,
          -264,
        ], [-18, -238], [8, -288], [22, -240], [58, -262], [56, -222], [92, -214], [74, -186], [98, -158], [
          74,
          -150,
        ], [82, -124], [60, -120], [54, -152], [36, -176], [2, -186], [-36, -176], [-52, -152]], 8),
        hair,
      ),
      patch(
        soft([[-50, -170], [-62, -196], [-42, -200], [-34, -234], [-14, -212], [6, -252], [18, -214], [44,
          -232], [42, -200], [64, -192], [52, -168], [0, -196]], 7),
        '#ffb13c',
      ),
      form(scalp([54, -156], [36, -176], [18, -164], [2, -182], [-16, -164], [-36, -178], [-54, -152]), hair),
    ),
  /** Leaves, feathers and yesterday's dinner live in it. */
  jungle: (hair) =>
    join(
      form(
        soft([[-60, -112], [-96, -116], [-84, -142], [-108, -168], [-82, -184], [-92, -222], [-56, -222], [
          -38,
          -254,
        ], [-10, -232], [20, -258], [38, -228], [76, -236], [76, -202], [106, -188], [84, -164], [104, -134],
          [80, -130], [84, -106], [58, -114], [54, -150], [30, -176], [12, -160], [-6, -178], [-26, -160], [
          -52,
          -156,
        ]], 8),
        hair,
      ),
      shine(hair),
      ...([[-62, -212, -40], [58, -214, 30], [10, -238, 5]] as [number, number, number][]).map((
        [x, y, turn],
      ) => place(form(soft([[0, 6], [-9, -10], [0, -30], [9, -10]], 5), '#6fa84a', 2.8), x, y, turn)),
    ),
});

export type Hair = keyof typeof hairs;

/**
 * Right half only, from the top to the lower edge. The first and last points have x = 0, so that
 * the halves meet once `backHair` has mirrored them.
 */
const loose: Point[] = [[0, -200], [54, -188], [72, -140], [70, -92], [60, -54], [40, -40], [0, -46]];

/**
 * Styles that are missing here have no hair behind the head. `cloud` and `tousled` share the very
 * array of `loose`, so changing its points changes all three.
 */
const backs: Partial<Record<Hair, Point[]>> = {
  loose,
  cloud: loose,
  tousled: loose,
  hero: [[0, -200], [54, -188], [74, -140], [82, -88], [62, -70], [52, -42], [30, -58], [0, -46]],
  wings: [[0, -200], [54, -188], [70, -140], [74, -80], [70, -30], [48, -20], [0, -40]],
  towers: [[0, -200], [54, -188], [72, -130], [78, -70], [72, -20], [46, -10], [0, -30]],
};

/**
 * Gives undefined, not empty art, for a style without an entry in `backs`, and callers must allow
 * for that. The shape takes the shade of the hair colour to set it off from the front, and its
 * streaks are lightened from that shade, not from the full colour.
 */
export const backHair = (style: Hair, colour: string) =>
  backs[style] && join(
    form(blob(mirrored(backs[style])), shadeOf(colour)),
    bothSides((side) =>
      stroke(curve([side * 66, -122], [side * 64, -92], [side * 55, -62]), 3, lightOf(shadeOf(colour)))
    ),
  );
