/** The titles: a puppet with a skin for each, and a grey still for those that are not won yet. */
import { atlas, centred, puppet, type PuppetDrawing, type Recipe } from '#content/recipes';
import { title } from '#content/tables/lord/titles';
import { type Art, drawn, type Figure, join, place } from '../../board/index.ts';
import { greyed } from '../../icons/index.ts';
import { lettered, sparkle } from '../../icons/pieces.ts';
import { cycle } from '../../motion/acting.ts';
import { signs } from './signs.ts';

/**
 * Words and sign are matched by position alone, so `signs` needs an entry for every row of
 * `title`, in the same order. The words go between plaque and front.
 */
function signOf(index: number): Art {
  const { ink, edge, plaque, front, size = 32 } = signs[index];
  return join(plaque(), lettered(title[index].name, 0, 8, size, ink, edge), front?.());
}

/**
 * The glint hangs on the sign and so follows its sway, while its own pivot lets it spin on the
 * spot.
 */
const figureOf = (index: number): Figure => ({
  parts: [
    { name: 'sign', z: 0, pivot: [0, 0], art: signOf(index) },
    { name: 'glint', z: 1, pivot: [-72, -12], parent: 'sign', art: { ...sparkle(-72, -12, 9), rim: '' } },
  ],
});

/**
 * The last key repeats the first, so the loop closes without a jump. The glint crosses by 144,
 * from -72 to 72, and comes back at 96 on its way home.
 */
const titlePuppet = (): PuppetDrawing => ({
  scale: 0.8,
  density: 2.8,
  skins: Object.fromEntries(title.map(({ skin }, index) => [skin, figureOf(index)])),
  clips: {
    a1: cycle(2.4, [
      [0, { sign: { turn: -1.5 } }],
      [0.25, { sign: { y: -3 }, glint: { turn: 45, x: 48 } }],
      [0.5, { sign: { turn: 1.5 }, glint: { turn: 90, x: 144 } }],
      [0.75, { sign: { y: -3 }, glint: { turn: 45, x: 96 } }],
      [1, { sign: { turn: -1.5 } }],
    ]),
  },
});

/**
 * The stills use the same art and the same skin names as the puppet, so a change to a sign reaches
 * both.
 */
const stills = () =>
  Object.fromEntries(
    title.map(({ skin }, index) => [skin, centred(drawn(place(greyed(signOf(index)), 0, 4)), 240, 104)]),
  );

export const recipes: Recipe[] = [
  puppet('resources', 'textrue/heropkSkin/chenhao', titlePuppet),
  atlas('UITextrue', 'textrue/title', stills),
];
