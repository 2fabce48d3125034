/** The three caverns from within: a vault of rock around a lit depth, and the ledge on which the keeper stands. */
import { picture } from '../../../recipes.ts';
import { blob, mix, oval, type Point, soft } from '../../board/index.ts';
import { fill, outlined } from '../../kit/surfaces.ts';
import { caverns } from '../../places/atlas/mines.ts';
import { dice, drawMany, glow, many } from '../../places/brush.ts';
import type { Look } from '../../places/look.ts';
import type { PropName } from '../../places/props/index.ts';
import { backdrop, hills, prop, starfield, wash } from '../scenery.ts';

/** The opening of one layer of rock; the smaller ones lie deeper. */
function opening(size: number): string {
  // The seed comes from the size, so the four layers roll with 100, 82, 64 and 46 and do not
  // repeat one outline at four scales. Changing a size also changes the shape of its edge.
  const roll = dice(Math.round(100 * size));
  // Sixteen steps of an eighth of pi make one full turn around 370, 760. All layers use the same
  // angles, so with rolls from 0.9 to 1.08 the points of one layer stay inside the next larger
  // one: 0.82 * 1.08 is about 0.89, below 1 * 0.9.
  return blob(many(16, (i): Point => {
    const angle = i / 8 * Math.PI;
    const reach = size * roll(0.9, 1.08);
    return [370 + 400 * reach * Math.cos(angle), 760 + 540 * reach * Math.sin(angle)];
  }));
}

/**
 * Each name in `things` takes the spot with the same index, left and right in turn from the back
 * to the front, so the list needs six names.
 */
function cavern(look: Look, rock: string, light: string, things: PropName[]) {
  const spots = [[110, 900, 1], [640, 905, 1], [40, 1060, 1.25], [700, 1065, 1.25], [170, 1130, 0.9], [580,
    1135, 0.9]];
  // Later entries cover earlier ones: the lit depth goes over the layers of rock, the hills over
  // the feet of the rock, and the ledge and props over the hills.
  return backdrop(
    wash(740, 1600, mix(rock, '#140a20', 0.5), rock),
    ...[1, 0.82, 0.64, 0.46].map((size, depth) =>
      outlined(opening(size), mix(rock, light, 0.14 + 0.2 * depth), 2.4)
    ),
    glow(370, 740, 300, 340, light, 0.8),
    drawMany(11, (i) => {
      // Eleven spikes stand 74 apart, from 0 to 740. Each is 112 wide at its root, so neighbours
      // overlap and leave no gap along the top.
      const x = 74 * i;
      // The remainder scatters the lengths without dice, and the last term lengthens the spikes
      // towards the sides. The first ends at 380, the middle one at 295 and the last at 470, which
      // keeps the middle open.
      const tip = 250 + (i * 53) % 110 + Math.abs(i - 5) * 26;
      return outlined(
        soft([[x - 56, -20], [x + 56, -20], [x + 8, tip], [x - 8, tip]], 8),
        mix(rock, '#140a20', 0.15 * (i % 3)),
      );
    }),
    `<g transform="translate(0 400)">${starfield(740, 460, 18)}</g>`,
    hills(900, 10, 120, mix(look.earth, rock, 0.45)),
    hills(1130, 14, 150, mix(look.earth, rock, 0.75)),
    outlined(soft([[160, 965], [580, 965], [550, 1050], [190, 1050]], 24), mix(look.earth, rock, 0.3)),
    outlined(oval(370, 965, 214, 50), look.path) + fill(oval(370, 965, 150, 30), light, 0.35),
    ...spots.map(([x, y, size], index) => prop(things[index], x, y, size, look)),
  );
}

export const recipes = [
  picture(
    'UITextrue',
    'image/UIfbtz/hjbg',
    () =>
      cavern(caverns.ygjk[0], '#523428', '#ffcf5a', ['lantern', 'crystals', 'mineCart', 'crates', 'treasure',
        'treasure']),
  ),
  picture(
    'UITextrue',
    'image/UIfbtz/kdbg',
    () =>
      cavern(caverns.ygkd[0], '#352a66', '#8ae4f0', ['crystals', 'crystals', 'crystals', 'mineCart',
        'toadstools', 'crystals']),
  ),
  picture(
    'UITextrue',
    'image/UIfbtz/ygbg',
    () =>
      cavern(caverns.ygjy[0], '#33404a', '#b4f0c4', ['banner', 'deadTree', 'catapult', 'rack', 'sunkenHelmet',
        'tomb']),
  ),
];
