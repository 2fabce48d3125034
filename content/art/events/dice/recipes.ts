/** The dice board: a lacquered table around a toy town, the road's tiles, the die and the god of wealth. */
import { atlas, centred, picture, puppet } from '../../../recipes.ts';
import { box, drawn, group, join, mix, oval, palette, place, soft, text } from '../../board/index.ts';
import { skinned } from '../../effects/combine.ts';
import { acting } from '../../effects/effect.ts';
import { icons } from '../../icons/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, gatehouse, pagoda, wash } from '../../modes/scenery.ts';
import { drawMany } from '../../places/brush.ts';
import { keeperArt } from '../../shop/keepers.ts';
import { die, face, points } from './die.ts';

/**
 * Draws the dice game's table and tiles as SVG and registers them together with two puppets, the
 * die and the god of wealth. The table is one large picture with the toy town painted into it,
 * while the tiles are separate named pieces of an atlas. `face` and `points` come from the die's
 * module and serve both the atlas and the rolling die, so a change to the pips shows in both.
 */
const { gold, red, wine, white } = palette;

/**
 * The hole is 14 wide and starts 7 before the centre, which keeps it in the middle. The table
 * calls this 48 times, eight to a row, with odd rows shifted by 50: index 9 lands at 150, 180. Its
 * list of six heights must grow if the count does.
 */
const cash = (x: number, y: number) =>
  line(oval(x, y, 22), 3, '#2f7a68') + line(box(x - 7, y - 7, 14, 14, 1), 3, '#2f7a68');

/** The road's middle lies at 370, 750. */
const table = () =>
  backdrop(
    wash(740, 1600, '#226556', '#1b5248', '#12302f'),
    drawMany(48, (i) => cash(i % 8 * 100 + (i >> 3) % 2 * 50, [120, 180, 240, 1270, 1330, 1390][i >> 3])),
    fill(box(4, 292, 732, 952, 30), '#0d2222', 0.5),
    outlined(box(8, 274, 724, 952, 30), wine, 4) + line(box(17, 283, 706, 934, 24), 3, gold),
    flat(box(148, 414, 444, 672, 16), '#b9dc8c'),
    fill(box(150, 416, 440, 130, 14), '#cdeaf0') + fill(box(150, 530, 440, 30, 0), '#b9dc8c'),
    cloud(220, 452, 0.4) + cloud(536, 446, 0.3),
    group(pagoda(2, palette.blue), 208, 566, 0.7) + group(pagoda(2, palette.plum), 532, 566, 0.7),
    group(gatehouse('#e0a32e', true), 370, 574, 0.6),
    fill(oval(364, 770, 196, 168), '#7fae5e'),
    outlined(oval(370, 756, 194, 168), gold, 4) + outlined(oval(370, 754, 174, 148), '#2b5590'),
    line(oval(370, 754, 152, 126), 3, '#4d7cba'),
    text('财', 370, 750, 150, { fill: '#3d6aa8' }),
    [[186, 620, -14], [556, 900, 12], [184, 902, -8]].map(([x, y, turn]) =>
      drawn(place(icons.ingot(), x, y, turn, 0.5))
    ).join(''),
    flat(box(148, 940, 444, 146, 16), '#3f7f55'),
  );

/**
 * The darker slab lies 8 lower than the bright one, and the strip that shows below it gives the
 * tile its thickness. Together they run from -54 to 54, which leaves 3 above and below in the
 * frame of 114 for the outline. Signs are added last, over the surface; without them the tile is
 * plain.
 */
const tile = (colour: string, ...signs: string[]) =>
  centred(
    outlined(box(-53, -46, 106, 100, 16), mix(colour, '#7a3a2a', 0.4))
      + flat(box(-53, -54, 106, 100, 16), colour)
      + line('M-30 -46H34', 4, mix(colour, '#ffffff', 0.6)) + signs.join(''),
    114,
    114,
  );

/**
 * The keys name the pieces in the atlas. The six faces are made from `points` as `face1` to
 * `face6`; at 0.64 a face of 150 becomes 96 and fits in 108 with 6 to spare on each side. Both
 * colours are passed, so the bone body and red spots that `face` would choose by itself do not
 * apply.
 */
const tiles = () => ({
  start: tile(
    red,
    outlined(soft([[-28, -30], [4, -30], [4, -42], [32, -21], [4, 0], [4, -12], [-28, -12]], 3), gold),
    text('起点', 0, 20, 32, { fill: white, outline: wine }),
  ),
  road_1: tile('#fdeec4'),
  road_2: tile('#c9a8f0'),
  state_on: tile(gold, line(oval(0, 22, 36, 14), 5, white)),
  question: centred(text('?', 0, 0, 80, { fill: gold, outline: '#5a2d82' }), 90, 96),
  ...Object.fromEntries(
    points.map((
      point,
    ) => [`face${point}`, centred(drawn(place(face(point, red, white), 0, 0, 0, 0.64)), 108, 108)]),
  ),
});

/**
 * The ingot is joined to the body, so it squashes and hops with him. Both clips end in the pose
 * they start from, which lets them loop. In `run` he is flat on the ground at 0 and 1 and 34 up at
 * the middle; the step sounds at 0.9, just before he lands.
 */
const godOfWealth = () =>
  acting([[
    join(
      keeperArt({
        eyes: 'happy',
        beak: 'goldtooth',
        tail: red,
        gear: ['officerHat', 'moustache', 'goldChain', 'goldSack'],
      }),
      place(icons.ingot(), -56, -40, -10, 0.6),
    ),
    {
      idle: [{ at: 0 }, { at: 0.5, wide: 1.03, high: 0.95 }, { at: 1 }],
      run: [{ at: 0, wide: 1.08, high: 0.9 }, { at: 0.5, y: -34, turn: -7, by: 'snap' }, {
        at: 1,
        wide: 1.08,
        high: 0.9,
        by: 'fall',
      }],
    },
  ]], { idle: [1.4], run: [0.36, [0.9, 'sound_purseStep']] });

/**
 * `die()` without colours keeps the bone die with its red one and four; the second skin has a red
 * body and white spots throughout. The clips `a1` to `a6` are the ones the die makes for each
 * throw.
 */
export const recipes = [
  picture('resources', 'image/zillionaire/table', table),
  atlas('UITextrue', 'zillionaire', tiles),
  puppet(
    'resources',
    'skeleton_data/touzi',
    () => skinned({ t1: die(), t2: die(red, white) }, 'a1 a2 a3 a4 a5 a6', 1),
  ),
  puppet('resources', 'skeleton_data/caishen', () => skinned({ t1: godOfWealth() }, 'idle run', 0.62)),
];
