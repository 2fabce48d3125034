/** The fish pond: a lake at dusk, its angler, the splash of a catch, and the drift bottle. */
import { atlas, picture, type Recipe, troupe } from '#content/recipes';
import { blob, box, form, ink, join, oval, palette, patch, place, soft, stroke } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { skinned } from '../../effects/combine.ts';
import { around, burst, lying } from '../../effects/effect.ts';
import { keys } from '../../effects/keys.ts';
import { cloud, prop, ridge, several, solid, wash } from '../../lord/ranch/pasture.ts';
import { angler } from './angler.ts';

/**
 * The sky ends here and the ridges stand on it. The water begins 4 higher, so that no gap opens
 * between them.
 */
const SHORE = 520;

/**
 * The tail comes first, so the body covers its root. The head points right.
 */
const smallFish = (colour: string) =>
  join(
    form(soft([[-14, 0], [-42, -20], [-35, 0], [-42, 20]], 4), colour),
    form(blob([[-24, 0], [2, -24], [32, -14], [42, 2], [28, 18], [0, 22]]), colour),
  );

/**
 * The posts at 30, 140 and 244 return in `lake`, where rings of water are drawn at 902 around
 * their feet; change both lists together. The planks are 50 wide but 49 apart, so they overlap by
 * 1 and no gap shows.
 */
const jetty = solid(join(
  ...[30, 140, 244].map((x) => form(box(x - 13, 800, 26, 104, 8), palette.woodDark)),
  form(box(-20, 812, 296, 28, 6), palette.wood),
  several(6, (i) => form(box(-20 + i * 49, 752, 50, 68, 5), i % 2 ? '#c99a5c' : '#d6a96a', 2.5)),
));

/**
 * Its bottom is at 0, so `lake` can set it on the planks by the point it stands on.
 */
const basket = solid(join(
  form(blob([[-30, -62], [30, -62], [42, -24], [30, 0], [-30, 0], [-42, -24]]), '#d9a45a'),
  stroke('M-36 -40H36M-38 -22H38M-14 -56V-2M14 -56V-2', 2.5, '#9a6a34'),
  form(oval(0, -64, 32, 10), '#7a4a2a'),
));

/**
 * Drawn from far to near: sky, sun, ridges, water, then what floats or grows on it. The sun's
 * reflection narrows from 78 to 30 and fades from 0.6 to 0.24 as it comes closer. The waves take
 * their x from a remainder instead of chance, so the picture comes out the same each time: wave 3
 * starts at 831 % 700 = 131 and at 677 down.
 */
const lake = () =>
  join(
    wash('sky', 0, SHORE, '#8fb8e0', '#ffe0b8'),
    patch(oval(540, 372, 110), '#fff3c8', 0.4),
    patch(oval(540, 372, 66), '#fff8dc'),
    cloud(140, 260, 1),
    cloud(650, 250, 0.7),
    ridge([400, 320, 410, 372, 440, 420, 350], SHORE, '#a8aed0'),
    ridge([470, 440, 476, 486, 450], SHORE, '#7fae94'),
    wash('water', SHORE - 4, 1600, '#9fdcd8', '#1f5684'),
    several(
      7,
      (i) => patch(oval(540 + i % 2 * 16 - 8, 540 + i * 26, 78 - i * 8, 5), '#fff6d0', 0.6 - i * 0.06),
    ),
    several(
      26,
      (i) => stroke(`M${i * 277 % 700} ${560 + i * 39}q14 8 28 0t28 0`, 3, i < 12 ? '#d4f5f0' : '#6fb4cc'),
    ),
    ...[[430, 1040, -12], [640, 830, 200], [250, 1010, 14]].map(([x, y, turn]) =>
      place(patch(`${oval(0, 0, 36, 13)}M-30 0l-26 -14v28Z`, '#1f5684', 0.3), x, y, turn)
    ),
    prop('willow', 80, SHORE + 14, 1.5),
    prop('reeds', 220, SHORE + 16, 0.9),
    prop('reeds', 700, SHORE + 24, 1.2),
    prop('boat', 380, 600, 0.9),
    prop('duck', 660, 700, 0.9),
    ...[30, 140, 244].map((x) => stroke(oval(x, 902, 30, 9), 3, '#d4f5f0')),
    jetty,
    place(basket, 56, 796),
    prop('lotus', 90, 1060, 1.5),
    prop('lotus', 670, 1090, 1.3),
    prop('reeds', 20, 1260, 1.7),
    prop('reeds', 724, 1280, 1.6),
  ).paint;

/**
 * Multiplying the angle by 0.35 squeezes a full turn into 126 degrees, starting at 215, so the
 * drops fly upwards in a fan instead of all round. Their reach cycles through 90, 124 and 158 to
 * keep the edge uneven.
 */
const splash = burst(0.7, [
  [lying(bits.ring('#ffffff')), keys.ring(0.3, 1.9)],
  ...around(9, (angle, i) => [bits.drop('#c9f2ff'), keys.away(215 + angle * 0.35, 90 + i % 3 * 34, 0, 120)]),
]);

/**
 * The bottle is drawn upright and tipped by 52 degrees as a whole at the end, so its parts can be
 * edited on straight axes. The letter has a lean of 10 of its own inside the glass.
 */
const bottle = solid(place(
  join(
    form(box(-13, -92, 26, 26, 5), '#c98a4e'),
    form(
      soft([[-17, -72], [17, -72], [17, -40], [42, -18], [42, 76], [-42, 76], [-42, -18], [-17, -40]], 14),
      '#8fe0cc',
    ),
    place(
      join(form(box(-15, -38, 30, 84, 6), palette.paper, 3), form(box(-17, -2, 34, 11, 3), palette.red, 2)),
      0,
      18,
      10,
    ),
    stroke('M29 -6V34', 6, '#ffffff'),
  ),
  0,
  4,
  52,
));

/**
 * Eye and gill are laid over the plain fish, whose body and tail span -42 to 42 and so fit the
 * frame of 100.
 */
const point = solid(
  join(smallFish('#ffa63a'), patch(oval(24, -4, 4.5), ink), stroke('M8 -12Q2 0 8 12', 3, '#c9661e')),
);

/**
 * Both atlas frames put the origin in their middle, 100 of 200 by 90 of 180 for the bottle. The
 * names "loop" and "fish" have to match the clips that `angler` defines.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/pond/lake', () => ({ svg: lake(), width: 740, height: 1600, density: 1.3 })),
  atlas('UITextrue', 'pond', () => ({
    bottle: { svg: bottle.paint, left: -100, top: -90, width: 200, height: 180 },
    point: { svg: point.paint, left: -50, top: -50, width: 100, height: 100 },
  })),
  troupe('resources', 'pond', () => ({
    'skeleton_data/diaoyu': { ...skinned({ default: angler }, 'loop fish', 1), density: 1.5 },
    'skeleton_data/pondSplash': skinned({ default: splash }, 'animation', 1),
  })),
];
