/** The lucky wheel is a banquet table: twelve dishes around the guest of honour, and a drumstick that points. */
import { atlas, centred, picture, puppet } from '../../../recipes.ts';
import { box, drawn, form, group, type Key, oval, palette, place, soft, star } from '../../board/index.ts';
import { single } from '../../effects/combine.ts';
import { acting, type Actor } from '../../effects/effect.ts';
import { later, polar } from '../../effects/keys.ts';
import { icons } from '../../icons/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { hills, starfield, wash } from '../../modes/scenery.ts';
import { keeperArt, type KeeperLook } from '../keepers.ts';

/**
 * The wedges, the red rim and the bulbs all hang on this radius. The rim's line is 32 wide, so the
 * disc measures 732 across, and its frame of 2 * RIM + 36 leaves 2 on each side.
 */
const RIM = 350;
/**
 * Keep this a multiple of 6. The blinking repeats after 2 bulbs and the running light after 6, so
 * with 24 the pattern closes where the last bulb meets the first, and four lights run at once.
 */
const BULBS = 24;
/** Where the wheel's axle lies in the backdrop. */
const [axleX, axleY] = [370, 690];

const dish = (colour: string, edge: string) =>
  centred(flat(oval(0, 0, 67), colour) + line(oval(0, 0, 63.5), 3.5, edge), 142);

/**
 * Wedge 1 spans 15 to 45 degrees, so each wedge has its middle at a multiple of 30. Its outer side
 * is a straight line that comes within about 338 of the centre, and the rim, which reaches in to
 * 334, hides the gap.
 */
const wedge = (index: number) =>
  fill(
    `M0 0L${polar(index * 30 - 15, RIM).join(' ')}L${polar(index * 30 + 15, RIM).join(' ')}Z`,
    index % 2 ? '#f6b45a' : '#ef9440',
  );

/**
 * The red line lies on a wider dark one, which leaves an edge of 3.5 on both sides. The rim has to
 * follow the wedges to cover their ends.
 */
const disc = () =>
  Array.from({ length: 12 }, (_, index) => wedge(index)).join('')
  + line(oval(0, 0, RIM), 32) + line(oval(0, 0, RIM), 25, palette.red);

const hub = (ground: string) =>
  centred(
    outlined(oval(0, 0, 146), palette.gold) + flat(oval(0, 0, 135), ground)
      + fill(soft(star(0, 0, 132, 70, 12), 2), palette.white, 0.14),
    300,
  );

const bunting = (y: number) =>
  line(`M-10 ${y}Q370 ${y + 150} 750 ${y}`, 3)
  + Array.from({ length: 13 }, (_, index) => {
    // The flags hang on the curve of the string itself. Its control point lies midway, so x grows
    // evenly with the share and the sag is 300 * share * (1 - share). Flag 6 has a share of 0.5
    // and hangs at 370, 75 below the ends.
    const share = (index + 0.5) / 13;
    const [x, top] = [760 * share - 10, y + 300 * share * (1 - share)];
    return outlined(
      soft([[x - 20, top], [x + 20, top], [x, top + 44]], 3),
      [palette.red, palette.gold, palette.jade][index % 3],
      2.5,
    );
  }).join('');

/**
 * The mirroring sits inside the group, so the bird is flipped about its own middle and only then
 * moved to x.
 */
const onlooker = (look: KeeperLook, x: number, side: 1 | -1) =>
  group(`<g transform="scale(${side} 1)">${drawn(keeperArt(look))}</g>`, x, 1235, 1);

/**
 * Painted from back to front. The post starts at the axle, so the wheel must be hung at that
 * point, and the red box from 1180 covers the post's foot at 1200.
 */
const fair = () =>
  wash(740, 1600, '#2a2260', '#7a3f86', '#f08a6c', '#f08a6c') + starfield(740, 520, 40)
  + hills(1020, 50, 170, '#7a4577') + hills(1170, 10, 240, '#5a3560') + bunting(210)
  + hills(1440, 24, 200, '#45284f')
  + outlined(
    soft([[axleX - 40, axleY], [axleX + 40, axleY], [axleX + 110, 1200], [axleX - 110, 1200]], 6),
    palette.wood,
  )
  + outlined(box(axleX - 160, 1180, 320, 44, 14), palette.red)
  + onlooker({ eyes: 'dizzy', beak: 'tongue', tilt: 14 }, 110, 1)
  + onlooker({ eyes: 'tearful', beak: 'squawk', feathers: '#e8b98a', gear: ['plaster'] }, 630, -1);

/**
 * It starts and ends at rest, so each bulb can be given a later start without a break in the loop.
 */
const flash: Key[] = [{ at: 0 }, { at: 0.5, alpha: 0.25, wide: 0.8, high: 0.8 }, { at: 1 }];

/** At rest every other bulb blinks; in a draw the light runs round. */
const bulbs = Array.from({ length: BULBS }, (_, index): Actor => [
  form(oval(0, 0, 7), '#fff3a8', 0),
  { a1: later(flash, index % 2 / 2), a2: later(flash, index % 6 / 6) },
  polar(index * 360 / BULBS, RIM),
]);

/**
 * A lit dish has a larger frame than a plain one, 180 against 142, for its rays. Both are centred
 * and both plates have a radius of 67, so laying one over the other by the middle makes them
 * match.
 */
export const recipes = [
  picture('resources', 'image/wheel/fair', () => ({ svg: fair(), width: 740, height: 1600, density: 1.2 })),
  atlas('UITextrue', 'wheel', () => ({
    disc: { ...centred(disc(), 2 * RIM + 36), density: 1.2 },
    dish_0: dish(palette.white, palette.sky),
    dish_1: dish(palette.paper, palette.rose),
    dish_lit: centred(
      fill(soft(star(0, 0, 88, 72, 14), 3), '#fffbd0') + flat(oval(0, 0, 67), '#ffe95c'),
      180,
    ),
    hub: hub(palette.wine),
    hub_lit: hub('#f0762e'),
    drumstick: centred(drawn(place(icons.drumstick(), 0, 0, 140, 0.66)), 110),
  })),
  puppet(
    'resources',
    'skeleton_data/choujiang',
    () => single(acting(bulbs, { a1: [1.2], a2: [0.8] }), 'a1 a2', 1),
  ),
];
