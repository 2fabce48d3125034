/** The recruit hall at night: a moon gate between red pillars, and the stage on which the hosts wait. */
import { type Art, blob, box, clipped, curve, form, gradient, join, oval, palette, patch, place, soft, star,
  stroke, text } from '../../board/index.ts';
import { painted } from '../../effects/effect.ts';

const { gold, red, wine, woodDark } = palette;
/**
 * The opening itself, used as the sky's shape, the clip and the final outline. `night` repeats its
 * centre, 370 550, as plain numbers, so moving the gate means changing those too.
 */
const gate = oval(370, 550, 285);
/**
 * Draws the art as given, then a copy flipped about the middle of the 740 wide hall: x becomes 740
 * - x, so a lantern at 96 gets its twin at 644. The markup is repeated whole, so art that declares
 * an id would declare it twice.
 */
const bothSides = (art: Art) => join(art, painted(`<g transform="matrix(-1 0 0 1 740 0)">${art.paint}</g>`));
const times = (count: number, draw: (i: number) => Art) =>
  join(...Array.from({ length: count }, (_, i) => draw(i)));

/**
 * The gradient travels with the path that uses it. Each call needs an id of its own, because
 * `url(#...)` looks it up in the whole drawing.
 */
const wash = (id: string, path: string, top: string, bottom: string) =>
  painted(
    `${
      gradient('linear', id, 'x2="0" y2="1"', [0, top, 1], [1, bottom, 1])
    }<path d="${path}" fill="url(#${id})"/>`,
  );

/**
 * Relies on the `lamp` gradient that `hall` puts ahead of everything else; without it the circle
 * has no fill to refer to.
 */
const glow = (x: number, y: number, radius: number) =>
  painted(`<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#lamp)"/>`);

function night(): Art {
  const blossom = (x: number, y: number, i: number) =>
    join(patch(soft(star(x, y, 15, 10, 5, i * 20), 5), '#ffb3c4'), patch(oval(x, y, 4), '#fff0b0'));
  // Painted from far to near. The remainders scatter the stars without chance, so the picture is
  // the same each time: star 4 lands at x 100 + 548 % 540 = 108, y 290 + 284 = 574. Hills and
  // branch may run past the opening, since the view is clipped to it below.
  const view = join(
    wash('sky', gate, '#2f2a6e', '#c8628a'),
    times(
      26,
      (i) =>
        patch(soft(star(100 + i * 137 % 540, 290 + i * 71 % 330, 4 + i % 3 * 2, 1.6, 4), 0), '#fff6d0', 0.8),
    ),
    glow(370, 550, 290),
    patch(
      blob([[40, 860], [90, 700], [190, 660], [300, 760], [440, 720], [560, 640], [680, 720], [700, 860]]),
      '#6a3a78',
    ),
    patch(blob([[40, 880], [160, 770], [330, 800], [480, 780], [640, 760], [700, 880]]), '#48285e'),
    stroke(curve([670, 440], [590, 390], [520, 370], [470, 320]), 9, '#3a1f3a'),
    stroke(curve([590, 390], [560, 340], [566, 310]), 6, '#3a1f3a'),
    ...[[474, 322], [516, 374], [562, 322], [556, 388], [604, 412], [586, 362]].map(([x, y], i) =>
      blossom(x, y, i)
    ),
  );
  // The ring is a full disc of 308; the view covers all but its outer 23. The gate's outline comes
  // last, over the clipped edge.
  return join(
    form(oval(370, 550, 308), '#a8623a', 4),
    stroke(oval(370, 550, 297), 3, gold),
    painted(clipped('gate', gate, view.paint)),
    stroke(gate, 5),
  );
}

/**
 * The cord starts at 120, the lower edge of the beam in `hall`, and is drawn before the body,
 * which hides its end.
 */
const lantern = (x: number, y: number, size: number) =>
  join(
    glow(x, y, 130 * size),
    stroke(`M${x} 120V${y}`, 3),
    place(
      join(
        form(soft([[-7, 40], [7, 40], [11, 84], [0, 78], [-11, 84]], 3), gold, 3),
        form(oval(0, 0, 44, 38), '#ff6a3c'),
        patch(oval(0, 0, 24, 30), '#ffc86a', 0.7),
        stroke(oval(0, 0, 24, 37), 2.4, '#b5322d'),
        ...[-44, 33].map((top) => form(box(-20, top, 40, 11, 4), gold, 3)),
      ),
      x,
      y,
      0,
      size,
    ),
  );

const pillar = join(
  form(box(-14, 100, 66, 860, 6), '#b5382f'),
  patch(box(28, 110, 9, 830, 4), '#ff9a7a', 0.5),
  form(box(-20, 930, 84, 44, 10), '#9a8aa0'),
  form(box(-16, 904, 72, 20, 5), gold, 3),
);

const curtain = join(
  form(soft([[-20, 100], [256, 100], [206, 196], [140, 262], [58, 300], [44, 380], [-20, 450]], 40), wine),
  ...[0, 1, 2].map((i) =>
    stroke(curve([190 - i * 60, 130], [140 - i * 46, 220], [50 - i * 18, 280]), 3, '#6a1a30')
  ),
  form(soft([[-10, 300], [62, 284], [66, 306], [-10, 326]], 5), gold, 3),
);

const signboard = join(
  form(box(200, 112, 340, 116, 14), gold, 4),
  form(box(213, 125, 314, 90, 8), '#2f2a5e', 3),
  painted(text('招 募', 370, 170, 68, { fill: '#ffe27a', outline: '#1d1238', width: 8 })),
);

/**
 * The joints between the boards fan out towards us: 74 apart at the back, 104 at the front, with
 * only the middle one upright. The lip, from 1106 to 1140, follows boards and apron to cover their
 * seam at 1120.
 */
const stage = join(
  wash('boards', box(0, 900, 740, 220, 0), '#7a3f34', '#b8703f'),
  times(11, (i) => stroke(`M${370 + (i - 5) * 74} 900L${370 + (i - 5) * 104} 1120`, 2, '#5d2f22')),
  stroke('M0 900H740', 4),
  form(soft([[270, 900], [470, 900], [530, 1120], [210, 1120]], 2), red),
  ...[[284, 230], [456, 510]].map(([far, near]) => stroke(`M${far} 903L${near} 1118`, 4, gold)),
  wash('apron', box(0, 1120, 740, 480, 0), '#4a1c3c', '#24102f'),
  form(box(-10, 1106, 760, 34, 4), woodDark),
  times(10, (i) => form(oval(37 + i * 74, 1123, 6), gold, 2)),
);

/** 740 by 1600. */
export const hall = (): string =>
  gradient('radial', 'lamp', '', [0, '#ffd98a', 0.6], [1, '#ffd98a', 0])
  + join(
    wash('wall', box(0, 0, 740, 910, 0), '#3a1838', '#6e3040'),
    times(13, (i) => stroke(`M${10 + i * 60} 100V900M0 ${140 + i * 60}H740`, 3, '#4a1f3c')),
    night(),
    stage,
    bothSides(join(pillar, curtain, lantern(96, 400, 0.9))),
    form(box(-10, -10, 760, 130, 4), '#4a2230'),
    stroke('M0 108H740', 4, gold),
    signboard,
  ).paint;

/** On which a new general stands; around 0, 0. */
export const dais = (): string =>
  join(
    form(oval(0, 22, 210, 52), wine),
    form(oval(0, 0, 210, 50), gold),
    form(oval(0, -3, 184, 39), red, 3),
    stroke(oval(0, -3, 150, 29), 2.4, '#ffd98a'),
  ).paint;
