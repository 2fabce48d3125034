/** The hen of the gold exchange, who sits in a treasure bowl, swallows jade and lays gold. */
import { puppet } from '../../../recipes.ts';
import { blob, finer, form, join, type Key, mirrored, oval, palette, place, stroke,
  text } from '../../board/index.ts';
import { single } from '../../effects/combine.ts';
import { acting, type Actor, painted, still } from '../../effects/effect.ts';
import { keys } from '../../effects/keys.ts';
import { icons } from '../../icons/index.ts';
import { keeperArt, type KeeperLook } from '../keepers.ts';

/** The moments of the clip "click" at which the jade is swallowed and the gold comes. */
const GULP = 0.3;
/**
 * A share of the clip, whose key times run from 0 to 1. It has to stay above GULP, or the gold
 * would come before the jade is swallowed.
 */
const LAY = 0.5;

/**
 * Both hens share these looks, so swapping one for the other reads as a change of face. A look
 * passed in overrides them.
 */
const hen = (look: KeeperLook) =>
  keeperArt({
    feathers: '#ffd45c',
    tail: palette.red,
    comb: 'grand',
    gear: ['goldChain'],
    shape: [1.15, 1],
    ...look,
  });

const bowl = finer(
  join(
    form(oval(0, 46, 70, 12), '#b9742a'),
    form(blob(mirrored([[0, -12], [80, -16], [128, -22], [116, 16], [70, 42], [0, 46]])), palette.red),
    stroke('M-120 -12Q0 6 120 -12', 7, palette.gold),
    painted(text('招财进宝', 0, 20, 28, { fill: palette.gold })),
  ),
  0.8,
);

/**
 * Coins farther out are turned more: 92 / 8 gives 11.5, with opposite signs on the two sides.
 */
const heap = join(
  ...[[-92, 4], [92, 4], [-62, -8], [64, -8]].map(([x, y]) => place(icons.coins(), x, y, x / 8, 0.55)),
);

/**
 * Hides an actor at once instead of fading it. A pair of these keeps it hidden from the first
 * moment to the second.
 */
const unseen = (at: number): Key => ({ at, alpha: 0, by: 'cut' });

/**
 * Nine pieces in steps of 22.5 from -180 to 0; numbers 0, 3 and 6 are ingots, the rest coins.
 */
const spray = Array.from({ length: 9 }, (_, index): Actor => [
  icons[index % 3 ? 'coin' : 'ingot'](),
  { click: keys.after(LAY, keys.away(-180 + index * 22.5, 150 + index % 2 * 30, 200, 60)) },
  [0, -70],
  0.42,
]);

/**
 * Order is depth: the bowl covers the hens and the heap. On a click the calm hen vanishes at GULP,
 * just as the straining one takes over, and is back at 0.96 for the next loop.
 */
const actors: Actor[] = [
  [hen({ eyes: 'greedy', beak: 'goldtooth' }), {
    appear: [{ at: 0, y: 60, wide: 0.4, high: 0.2 }, { at: 1, by: 'spring' }],
    loop: keys.pulse(0.04),
    click: [{ at: 0 }, { at: GULP - 0.01, turn: -8 }, unseen(GULP), unseen(0.95), { at: 0.96, by: 'cut' }, {
      at: 1,
    }],
  }, [0, -34], 1.3],
  [hen({ eyes: 'strained', beak: 'scream', wings: 'spread' }), {
    click: keys.after(GULP, [{ at: 0 }, { at: 0.25, wide: 1.2, high: 0.78 }, {
      at: 0.45,
      wide: 0.9,
      high: 1.16,
      y: -26,
      by: 'snap',
    }, { at: 0.92 }, unseen(0.94), unseen(1)]),
  }, [0, -34], 1.3],
  [heap, { appear: still, loop: still, click: still }, [0, -52]],
  [bowl, { appear: still, loop: still, click: still }, [0, -34]],
  [icons.jade(), {
    click: [{ at: 0, x: 120, y: 40 }, { at: 0.15, x: 70, y: -40 }, {
      at: GULP,
      wide: 0.3,
      high: 0.3,
      by: 'fall',
    }, unseen(GULP + 0.01), unseen(1)],
  }, [30, -130], 0.5],
  ...spray,
];

/**
 * The clip names here have to match the keys that the actors and the lengths use.
 */
export const recipes = [puppet('resources', 'skeleton_data/dianjin', () => ({
  ...single(acting(actors, { appear: [0.6], loop: [2], click: [0.8] }), 'appear loop click', 1.9),
  density: 1.3,
}))];
