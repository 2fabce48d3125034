/** The black market: an alley at night, and its one keeper in four disguises. */
import { atlas, centred } from '../../../recipes.ts';
import { box, group, oval, palette, soft } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { starfield, wash } from '../../modes/scenery.ts';
import { keeper, type KeeperLook } from '../keepers.ts';

/**
 * Both numbers are used twice, by the drawing in alley and by the frame that centred gives it, so
 * they stay shared to keep the two in step.
 */
const [width, height] = [592, 168];

/**
 * The wall is 120 high and even the highest house starts at 100, so each one runs past the foot at
 * 168 and needs no ground under it.
 */
const house = (x: number, top: number) =>
  fill(
    box(x, top, 110, 120, 2)
      + soft([[x - 14, top + 6], [x + 20, top - 22], [x + 90, top - 22], [x + 124, top + 6]], 4),
    '#251a45',
  );

const lantern = (x: number, y: number) =>
  fill(oval(x, y, 34), '#ffb347', 0.22) + line(`M${x} 0V${y}`, 2.5)
  + outlined(oval(x, y, 14, 17), palette.red, 2.5);

/**
 * Painted from the upper left corner, then moved back by half its size, because centred counts
 * from the middle.
 */
const alley = () =>
  group(
    wash(width, height, '#221a4a', '#5b3572') + starfield(width, 70, 16)
      + [[-10, 100], [130, 124], [260, 140], [390, 130], [510, 112]].map(([x, top]) => house(x, top)).join('')
      + fill(oval(110, 96, 104), '#ffd98a', 0.25) + fill(oval(110, 96, 78), '#ffe9b0', 0.3)
      + lantern(22, 34) + lantern(560, 30),
    -width / 2,
    -height / 2,
  );

/**
 * Order matters: a disguise's place becomes its frame name, so the first is keeper_0.
 */
const disguises: NonNullable<KeeperLook['gear']>[] = [
  ['banditMask', 'goldSack'],
  ['moustache', 'officerHat'],
  ['henScarf', 'glasses', 'knitting'],
  ['goggles', 'smithApron', 'hammer'],
];

export const recipes = [atlas('UITextrue', 'market', () => ({
  alley: centred(alley(), width, height),
  ...Object.fromEntries(disguises.map((gear, page) => [
    `keeper_${page}`,
    keeper({ eyes: 'sneaky', beak: 'goldtooth', feathers: '#a99bc4', tail: palette.plum, gear }),
  ])),
}))];
