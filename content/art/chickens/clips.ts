/** The clips of a chicken's puppet. */
import type { Clip } from '../board/index.ts';
import { acted, calmed, chained, felt, inTurn, mixed, raising, sounding,
  type Stance } from '../motion/acting.ts';
import { type DeedName, deeds } from './deeds.ts';
import type { Chicken } from './figure.ts';
import { gaits } from './gaits.ts';
import { bird, feet, wings } from './stances.ts';

/**
 * Turned backwards by a little more than a quarter, so the beak points up; x and y bring the bird
 * back to the ground after that turn.
 */
const onItsBack: Stance = { all: { turn: -96, x: 58, y: -52 }, ...wings(84), head: { turn: -8 } };

/** Struck, airborne, flat on its back; the feet need a moment longer to understand. */
const falling = acted(0.9, [
  [0.12, mixed(bird(-14, -6, 0, 0.76, -12), wings(90)), 'snap'],
  [0.3, mixed(bird(-52, 16, -70, 1.1, 10), wings(110), feet([-6, 6], [6, 6])), 'snap'],
  [0.46, mixed(onItsBack, { all: { ...onItsBack.all, wide: 0.86, high: 1.08 } }), 'fall'],
  [0.54, mixed(onItsBack, { all: { ...onItsBack.all, y: -66 } }), 'snap'],
  [0.62, onItsBack, 'fall'],
  ...inTurn(
    0.66,
    0.82,
    4,
    [feet([0, 14], [0, -10]), feet([0, -10], [0, 14])].map((kick) => mixed(onItsBack, kick)),
  ),
  [1, { ...onItsBack, all: { ...onItsBack.all, alpha: 0 } }],
]);

/**
 * Starts invisible at a fifth of its size and ends in the empty stance, so that standing can
 * follow without a jump.
 */
const born = acted(0.6, [
  [0, { all: { alpha: 0, wide: 0.2, high: 0.2 } }],
  [0.12, { all: { wide: 0.4, high: 0.3 } }],
  [0.5, mixed(bird(0, 0, -34, 1.25, -8), wings(100), feet([-4, 6], [4, 6])), 'snap'],
  [0.74, mixed(bird(0, 0, 0, 0.72, 0, 8), wings(-8)), 'fall'],
  [1, {}, 'spring'],
]);

/**
 * Deeds without an entry, `gobble` and `ram`, hand `undefined` on as their sound.
 */
const sounds: Partial<Record<DeedName, string>> = {
  club: 'hitdong',
  slam: 'hitchui',
  stomp: 'zhuangdan',
  throw: 'swag3',
  lay: 'jijiao2',
  crow: 'jijiao3',
  cast: 'buff1',
  breathe: 'huoqiu',
  guard: 'hitdun',
  drum: 'gu',
  spin: 'xuanzhuan',
};

/** How far wings still turn that are not folded at rest. */
const freedom: Record<string, number> = { spread: 0.3, raised: 0.5, stiff: 0.3, forward: 0.7, strong: 0.7 };

/**
 * Beware of the names: the clip `run` holds the gait's walk, and the gait's run becomes `run1`,
 * only for those that dash.
 */
export function clipsOf(
  { gait, plays = {}, dashes, summoned, wings: wingsAtRest = 'rest' }: Chicken,
): Record<string, Clip> {
  // Wings at rest have no entry in `freedom` and keep their full movement, 1.
  const calm = (clip: Clip) => calmed(clip, ['armL', 'armR'], freedom[wingsAtRest] ?? 1);
  const { idle, walk, run } = gaits[gait];
  const clips: Record<string, Clip> = {
    idle: calm(idle),
    run: walk,
    die: sounding(calm(felt(falling, ['hurt', 0.03, 0.46], ['dizzy', 0.46, 1.1])), 0.02, 'jijiao1'),
    ...dashes && { run1: run },
    ...summoned && { born },
  };
  // Blow and sound are put on the clip before it is repeated, so each round has its own. `times`
  // must be at least 1: `reduce` has no start value and throws on an empty array.
  for (const [name, [deed, blow, times = 1]] of Object.entries(plays)) {
    const once = raising(deeds[deed], blow, sounds[deed]);
    clips[name] = calm(Array<Clip>(times).fill(once).reduce((first, second) => chained(first, second)));
  }
  return clips;
}
