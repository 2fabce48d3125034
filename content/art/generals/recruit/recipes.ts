/** The recruit hall and the reveal of its cards. */
import { atlas, centred, picture, puppet, type Recipe } from '#content/recipes';
import { single, skinned, together } from '../../effects/combine.ts';
import type { Effect } from '../../effects/effect.ts';
import { cardBack, cardFlips, cardGlows, deck, halos, supremeFrame } from './cards.ts';
import { dais, hall } from './hall.ts';

/** As "t1", "t2" …: a quality less 2. */
const numbered = (effects: Effect[], from: number) =>
  Object.fromEntries(effects.map((effect, i) => [`t${from + i}`, effect]));

/**
 * Each drawing is handed over as a function, so building this list draws nothing yet.
 * `numbered(cardFlips, 1)` names the first flip `t1`, and the string beside it spells out `t1` to
 * `t5`, so a change in the number of flips touches both. Glows and halos start at `t2`, which by
 * the rule above is quality 4. A `density` written after a spread wins over one that the spread
 * brings along.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/recruit/hall', () => ({ svg: hall(), width: 740, height: 1600, density: 1.3 })),
  picture('resources', 'image/recruit/dais', () => centred(dais(), 430, 160)),
  picture('resources', 'image/recruit/cardBack', () => ({
    ...centred(cardBack().paint, 220, 290),
    density: 2,
  })),
  atlas('preBundle', 'textrue/pzk', () => ({
    kapinzhi: { svg: supremeFrame().paint, width: 220, height: 290, bleed: 8 },
  })),
  puppet('resources', 'skeleton_data/kaAni', () => ({
    ...single(deck(), 'appear loop click', 1),
    density: 1.6,
  })),
  puppet(
    'resources',
    'skeleton_data/fankaEffect',
    () => ({ ...single(together(numbered(cardFlips, 1)), 't1 t2 t3 t4 t5', 1), density: 1.8 }),
  ),
  puppet('resources', 'skeleton_data/pzEffect', () => skinned(numbered(cardGlows, 2), 'animation', 1)),
  puppet('resources', 'skeleton_data/guang', () => skinned(numbered(halos, 2), 'animation', 2.3)),
];
