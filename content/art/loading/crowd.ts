/** The picture that one sees first: everybody has come, and the chickens have noticed. */
import { type Figure, gradient, groundShadow, group, posed } from '../board/index.ts';
import { demonChicken } from '../chickens/figure.ts';
import { flock } from '../chickens/flock/index.ts';
import { generalOf } from '../generals/cast/index.ts';
import { figureOf } from '../generals/figure.ts';
import { lordFigure } from '../lord/figure.ts';
import { skins } from '../lord/skins.ts';
import { homeland } from '../places/atlas/homeland.ts';
import { courtyard } from '../places/yard.ts';

/** A negative scale looks to the left. */
type Guest = [id: number, x: number, y: number, scale: number];

const chickens: Guest[] = [
  [2010, 110, 560, 0.66],
  [2012, 630, 560, -0.66],
  [2004, 235, 630, 0.6],
  [2003, 375, 640, 0.6],
  [2017, 505, 630, -0.6],
];

/** From the back row to the front. */
const generals: Guest[] = [
  [27, 115, 860, 0.74],
  [36, 275, 850, 0.74],
  [23, 440, 850, 0.74],
  [20, 600, 860, 0.74],
  [26, 175, 1030, 0.86],
  [11, 362, 995, 0.86],
  [13, 545, 1030, 0.86],
  [6, 150, 1205, -0.92],
  [9, 590, 1205, 0.92],
];

const standing = (figure: Figure, x: number, y: number, scale: number) =>
  group(
    groundShadow(130) + `<g transform="scale(${Math.sign(scale)} 1)">${posed(figure)}</g>`,
    x,
    y,
    Math.abs(scale),
  );

/** Darker above and below, where the title and the buttons stand. */
const dusk = gradient(
  'linear',
  'dusk',
  'x1="0" y1="0" x2="0" y2="1"',
  [0, '#3a1640', 0.35],
  [0.3, '#3a1640', 0],
  [0.74, '#3a1640', 0],
  [0.84, '#2b1238', 0.55],
  [1, '#2b1238', 0.8],
)
  + '<rect width="740" height="1600" fill="url(#dusk)"/>';

export const crowd = () =>
  [
    courtyard(homeland.peach),
    dusk,
    ...chickens.flatMap(([id, ...spot]) =>
      flock.filter((chicken) => chicken.id === id).map((chicken) => standing(demonChicken(chicken), ...spot))
    ),
    ...generals.map(([id, ...spot]) => standing(figureOf(generalOf(id)), ...spot)),
    standing(lordFigure(skins[0], 'front'), 368, 1230, 1.12),
  ].join('');
