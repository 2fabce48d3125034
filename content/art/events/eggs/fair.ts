/** Where the eggs are smashed: a New Year's fair at dusk, with a drum for the egg to stand on. */
import { type Art, box, curve, form, gradient, join, oval, palette, patch, place, soft, star, stroke,
  text } from '../../board/index.ts';
import { painted } from '../../effects/effect.ts';
import { polar } from '../../effects/keys.ts';

/** The drawing's own units; it is enlarged to the view's width, and 0 lies below the title. */
const FAIR = { width: 608, bottom: 1160 };
const MIDDLE = FAIR.width / 2;
const HORIZON = 500;
const { gold, red, wine } = palette;

const times = (count: number, draw: (i: number) => Art) =>
  join(...Array.from({ length: count }, (_, i) => draw(i)));
/**
 * The matrix sends x to 608 - x, so a lantern at 112 gets a twin at 496. Lettering would come out
 * reversed, which is why the couplets are placed one by one.
 */
const bothSides = (art: Art) =>
  join(art, painted(`<g transform="matrix(-1 0 0 1 ${FAIR.width} 0)">${art.paint}</g>`));
/**
 * Refers to the gradient "lamp" by its id. fair() writes that gradient in front of the drawing;
 * without it these circles have no fill.
 */
const glow = (x: number, y: number, radius: number) =>
  painted(`<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#lamp)"/>`);

const sky = painted(
  gradient('linear', 'sky', 'x2="0" y2="1"', [0, '#35276b', 1], [0.55, '#a8437a', 1], [1, '#ff9d62', 1])
    + `<path d="${box(0, 0, FAIR.width, HORIZON, 0)}" fill="url(#sky)"/>`,
);

/**
 * Twelve rays, 30 degrees apart, each ending in a pale spark.
 */
const firework = (x: number, y: number, size: number, colour: string) =>
  place(
    times(12, (i) => {
      // Distances from the centre as shares of the size: for 46 the ray runs from 16.1 to 36.8 and
      // the spark sits at 46.
      const [inner, outer, spark] = [0.35, 0.8, 1].map((share) => polar(i * 30, size * share));
      return join(
        stroke(`M${inner.join(' ')}L${outer.join(' ')}`, 2.6, colour),
        patch(oval(...spark, 2.6), '#fff6d0'),
      );
    }),
    x,
    y,
  );

/**
 * The wall is HORIZON - top high but begins 30 below top, so it ends 30 below the horizon. The
 * ground, painted later, hides that end.
 */
const house = (x: number, top: number, colour: string) =>
  join(
    patch(box(x - 48, top + 30, 96, HORIZON - top, 0), colour),
    patch(
      soft([[x - 74, top + 22], [x - 44, top + 18], [x - 30, top], [x + 30, top], [x + 44, top + 18], [x + 74,
        top + 22], [x + 56, top + 38], [x - 56, top + 38]], 5),
      colour,
    ),
    ...[-26, 10].map((side) => patch(box(x + side, top + 50, 16, 22, 3), '#ffd98a', 0.85)),
  );

/**
 * Hangs from x, y. The glow comes first to lie behind the body, whose middle is 28 below that
 * point.
 */
const lantern = (x: number, y: number) =>
  join(
    glow(x, y + 30, 60),
    place(
      join(
        form(soft([[-4, 48], [4, 48], [7, 74], [-7, 74]], 2), gold, 2),
        form(oval(0, 28, 25, 21), '#ff5f3c', 2.6),
        patch(oval(0, 28, 12, 17), '#ffc86a', 0.75),
        ...[3, 46].map((top) => form(box(-11, top, 22, 7, 3), gold, 2)),
      ),
      x,
      y,
    ),
  );

/**
 * The left half only. The cord ends on the middle line, where its mirror image from bothSides
 * meets it; the eaves later cover the join.
 */
const garland = join(
  stroke(curve([30, 150], [130, 138], [220, 96], [MIDDLE, 20]), 3),
  lantern(112, 142),
  lantern(196, 112),
);

const pillar = join(
  form(box(6, 40, 46, 500, 6), '#c23a2e'),
  form(box(-2, 520, 62, 36, 8), '#9a8aa0'),
  form(box(2, 504, 54, 16, 5), gold, 3),
);

/** Down a pillar, on yellow paper. */
const couplet = (x: number, words: string) =>
  join(
    form(box(x - 17, 228, 34, 160, 3), '#ffdf8a', 2.4),
    painted(words.split('').map((sign, i) => text(sign, x, 252 + i * 37, 27, { fill: wine })).join('')),
  );

/**
 * The rows go upwards, 42 apart with tiles 70 high, so a row overlaps the one below it by 28.
 * After the enlargement in fair(), the top at -166 lands at 200 - 166 * 1.217, about -2, so these
 * four rows just reach the upper edge of the picture. Taking one away would leave a gap there.
 */
const eaves = join(
  form(box(-10, 24, FAIR.width + 20, 30, 4), wine),
  stroke(`M0 44H${FAIR.width}`, 3, gold),
  ...[-20, -62, -104, -146].map((top) =>
    times(17, (i) => form(box(i * 38 - 19, top - 20, 38, 70, 18), '#2f7f78', 3))
  ),
);

/**
 * Boards fan out from 70 apart at the horizon to 200 at the bottom, and the gaps between cross
 * lines grow from 45 to 130, which makes the floor recede. The remainders scatter the confetti the
 * same way on each run, within x 20 to 589 and y 670 to 789. The dusk comes last because it has to
 * darken the floor, carpet and confetti together.
 */
const ground = join(
  patch(box(0, HORIZON, FAIR.width, FAIR.bottom - HORIZON, 0), '#c98a5e'),
  times(
    9,
    (i) =>
      stroke(`M${MIDDLE + (i - 4) * 70} ${HORIZON}L${MIDDLE + (i - 4) * 200} ${FAIR.bottom}`, 2, '#a86c4a'),
  ),
  ...[530, 575, 640, 725, 830, 960].map((y) => stroke(`M0 ${y}H${FAIR.width}`, 2, '#a86c4a')),
  stroke(`M0 ${HORIZON}H${FAIR.width}`, 3),
  form(oval(MIDDLE, 622, 250, 62), wine, 3),
  stroke(oval(MIDDLE, 620, 228, 50), 3, gold),
  times(
    16,
    (i) =>
      place(patch(box(-6, -3, 12, 6, 1), i % 3 ? red : gold), 20 + i * 151 % 570, 670 + i * 47 % 120, i * 50),
  ),
  painted(
    gradient('linear', 'dusk', 'x2="0" y2="1"', [0, '#3a1640', 0], [1, '#3a1640', 0.92])
      + `<path d="${box(0, 600, FAIR.width, FAIR.bottom - 600, 0)}" fill="url(#dusk)"/>`,
  ),
);

/**
 * The skin is painted last to cover the body's upper edge. The studs follow the curve of the body:
 * the middle one lies at 48, the outer two at 48 - 9 * 2.3 = 27.3.
 */
const drum = place(
  join(
    patch(oval(-14, 88, 170, 30), '#3a1640', 0.35),
    form('M-132 0C-152 30 -152 56 -130 84C-80 116 80 116 130 84C152 56 152 30 132 0Z', red),
    stroke('M-137 74C-80 106 80 106 137 74', 5, gold),
    times(7, (i) => form(oval((i - 3) * 41, 48 - (i - 3) ** 2 * 2.3, 6), gold, 2)),
    form(oval(0, 0, 134, 32), palette.bone),
  ),
  MIDDLE,
  540,
);

const shell = (x: number, y: number, turn: number) =>
  place(
    form(
      soft([[-24, -8], [-12, 0], [-4, -12], [8, -2], [22, -14], [20, 10], [0, 20], [-18, 12]], 3),
      gold,
      3,
    ),
    x,
    y,
    turn,
  );

/** 740 by 1600; the drum's skin lies 57 below the middle. */
export function fair(): string {
  // The order is the depth. The large glow reaches down to 680, but the ground covers it below
  // 500, so it shines only behind the horizon. The couplets need the pillars under them, and the
  // eaves hide the tops of the pillars.
  const view = join(
    sky,
    times(
      22,
      (i) =>
        patch(soft(star(60 + i * 137 % 490, 70 + i * 71 % 240, 3 + i % 3 * 2, 1.4, 4), 0), '#fff6d0', 0.8),
    ),
    firework(130, 290, 46, '#ffb3c4'),
    firework(486, 268, 36, '#9be0d8'),
    ...[[90, 392], [230, 420], [390, 410], [530, 384]].map(([x, top]) => house(x, top, '#7a3568')),
    glow(MIDDLE, 400, 280),
    ground,
    bothSides(join(garland, pillar)),
    couplet(29, '一锤定音'),
    couplet(FAIR.width - 29, '鸡飞蛋打'),
    eaves,
    drum,
    shell(108, 622, -20),
    shell(498, 632, 160),
  );
  // The scale is 740 / 608, about 1.217, and the shift of 200 leaves room above. The drum's skin
  // at 540 thus lands at 200 + 540 * 1.217 = 857, and the bottom at 1160 passes 1600. Anything
  // that moves the drum also moves the spot where the egg has to stand.
  return gradient('radial', 'lamp', '', [0, '#ffe3a0', 0.7], [1, '#ffe3a0', 0])
    + place(view, 0, 200, 0, 740 / FAIR.width).paint;
}
