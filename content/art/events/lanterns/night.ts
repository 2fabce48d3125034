/** The lantern night: three ropes above the town's roofs, and the golden dragon over them. */
import { bar, blob, box, curve, drawn, form, group, ink, join, oval, palette, patch, place, type Point, soft,
  strand, stroke, text } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, roof, starfield, wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow, many } from '../../places/brush.ts';

const { gold, red, wine, bone } = palette;
const SCALES = '#ffc62e';

/**
 * The body is 200 tall, so with y from 1076 to 1120 it passes 1200, where the roof in front is
 * painted over its foot.
 */
const house = (x: number, y: number) =>
  group(
    fill(box(-62, 0, 124, 200, 0), '#2a1c4a')
      + drawMany(3, (i) => fill(box(i * 36 - 46, 18, 20, 28, 3), '#ffc86a'))
      + roof(4, 92, 32, '#34407a'),
    x,
    y,
  );

/**
 * A wide line with a narrower red one on top leaves an edge of 2 above and below. The pennants are
 * 28 wide and 140 apart, from x 6 to 734, with 112 free between neighbours.
 */
const rope = (y: number) =>
  line(`M0 ${y}H740`, 8) + line(`M0 ${y}H740`, 4, red)
  + drawMany(
    6,
    (i) =>
      flat(
        soft([[i * 140 + 6, y], [i * 140 + 34, y], [i * 140 + 20, y + 30]], 2),
        i % 2 ? gold : palette.jade,
        2.2,
      ),
  );

/**
 * Painted from far to near: the lower roof covers the houses from 1200 down, and the red bar
 * covers the feet of the small wall pieces. In the tile pattern, odd rows shift by 60, half of the
 * 120 between upright lines. map also hands rope an index and the array, which it ignores; a
 * second parameter on rope would receive that index.
 */
export const night = () =>
  backdrop(
    wash(740, 1600, '#0f1238', '#1c2260', '#43287a', '#a8386a', '#5a1a34'),
    starfield(740, 1000, 56),
    glow(370, 380, 400, 200, '#ffb04a', 0.35),
    faded([[60, 1090], [250, 1120], [470, 1100], [680, 1076]].map(([x, y]) => house(x, y)).join(''), 0.9),
    group(wash(740, 420, '#8f2434', '#3a1028'), 0, 1200),
    drawMany(10, (i) => outlined(box(i * 80 - 16, 1172, 52, 40, 4), wine, 2.6)),
    outlined(box(-10, 1200, 760, 20, 2), '#c23a2e'),
    faded(
      line(
        drawMany(
          6,
          (row) =>
            `M0 ${1280 + row * 60}H740`
            + drawMany(7, (i) => `M${i * 120 + row % 2 * 60} ${1220 + row * 60}v60`),
        ),
        2.4,
        '#2a0c20',
      ),
      0.4,
    ),
    ...[496, 692, 888].map(rope),
    cloud(160, 1384, 1.05, '#ffe9c4'),
  );

/**
 * From the tail at x -330 to the neck at 174, close to where the head is set at 196. A step of
 * 0.52 radians makes a full wave in about 12 points, so the body shows two. Fins, claws, belly
 * line and scales take their places from these points, so a new count or wave moves them too, and
 * the claws' fixed indices 9 and 20 must still exist.
 */
const spine = many(25, (i): Point => [i * 21 - 330, 12 + 44 * Math.sin(i * 0.52 + 0.4)]);
/**
 * Full width of the body at a point of the spine: 10 at the tail, 50.5 at point 9, and 52 from
 * point 10 on. The index counts from the tail, so code that works on a slice has to add back what
 * it cut off, as the fins do with i + 2 and the belly line with i + 3.
 */
const girth = (i: number) => Math.min(52, 10 + i * 4.5);

/**
 * The leg ends at x + 10, y + 52, and the three toes spread around that end. dragon() draws the
 * claws before the body, which hides the top of the leg.
 */
const claw = ([x, y]: Point) =>
  join(
    bar(`M${x} ${y}l-12 40l22 12`, 15, SCALES),
    ...[-9, 1, 11].map((toe) =>
      form(soft([[x + 12, y + 46 + toe], [x + 32, y + 54 + toe], [x + 12, y + 57 + toe]], 2), bone, 2)
    ),
  );

/**
 * Faces right, around its own 0, 0. The mane and horns come first so that the skull covers their
 * roots. The dark mouth lies under both jaws and shows in the gap between them, and the teeth
 * follow the skull because they hang over its lower edge. The mane's six spikes point back, turned
 * from -60 to 70 degrees in steps of 26.
 */
const head = join(
  ...many(6, (i) => place(form(soft([[-20, -16], [-84, 0], [-20, 16]], 6), red, 3), 0, 0, i * 26 - 60)),
  ...[-22, 12].map((x) => bar(`M${x} -34l-14 -44m8 24l16 -18`, 9, bone)),
  form(blob([[-10, 22], [66, 22], [58, 50], [10, 54]]), wine),
  form(blob([[-8, 42], [62, 46], [50, 62], [4, 60]]), SCALES),
  form(
    blob([[-46, -8], [-24, -44], [22, -44], [44, -18], [84, -16], [92, 14], [60, 28], [0, 30], [-36, 28]]),
    SCALES,
  ),
  ...[34, 58].map((x) => form(soft([[x, 26], [x + 13, 25], [x + 6, 39]], 1), '#ffffff', 2)),
  form(oval(10, -14, 16, 17), '#ffffff', 2.6),
  patch(oval(14, -13, 10, 11), ink),
  patch(oval(18, -18, 4) + oval(10, -8, 2), '#ffffff'),
  bar('M-8 -36q16 -10 34 0', 6, red),
  patch(oval(-12, 12, 12, 8), '#ff8a6a', 0.7),
  patch(oval(76, -4, 4, 5), ink),
  stroke(curve([66, 8], [84, 40], [70, 74], [92, 88]), 4, '#fff0b0'),
);

/** 740 by 250, around its middle. It chases a pearl. */
export const dragon = () =>
  glow(322, -46, 46, 46, '#fff0b0', 0.9) + drawn(join(
    ...many(3, (i) => place(form(soft([[6, -9], [-36, 0], [6, 9]], 4), red, 2.6), ...spine[0], i * 40 - 10)),
    ...spine.slice(2, -1).map(([x, y], i) =>
      form(soft([[x - 13, y], [x - 8, y - girth(i + 2) / 2 - 24], [x + 15, y]], 3), red, 2.4)
    ),
    claw(spine[9]),
    claw(spine[20]),
    form(strand(spine, spine.map((_, i) => girth(i))), SCALES),
    stroke(curve(...spine.slice(3).map(([x, y], i): Point => [x, y + girth(i + 3) * 0.27])), 10, '#fff0b0'),
    ...spine.slice(4).map(([x, y]) => stroke(`M${x + 4} ${y - 14}q-11 7 0 15`, 2.4, '#d9861e')),
    place(head, 196, 0, -8),
    form(oval(322, -46, 21), '#ff8a3c'),
    patch(oval(329, -53, 6), '#fff6e6'),
  ));

/** The name of the event, a character on each of four red squares. */
export const lettering = () =>
  '金龙送福'.split('').map((sign, i) =>
    group(
      group(outlined(box(-38, -38, 76, 76, 8), red) + line(box(-31, -31, 62, 62, 4), 2.4, gold), 0, 0, 1, 45)
        + text(sign, 0, 0, 58, { fill: '#ffe27a', outline: '#7a1a28' }),
      (i - 1.5) * 104,
      0,
    )
  ).join('');
