/** How demon chickens come along. */
import type { Clip } from '../board/index.ts';
import { cycle, felt, mixed, type Stance } from '../motion/acting.ts';
import { bird, feet, wings } from './stances.ts';

export interface Gait {
  idle: Clip;
  walk: Clip;
  run: Clip;
}

const breathing = felt(
  cycle(1.4, [
    [0, bird(0, 0, 0, 1.01, -2)],
    [0.5, mixed(bird(0, 0, 0, 0.95, 3, 2), wings(7))],
    [1, bird(0, 0, 0, 1.01, -2)],
  ]),
  ['blink', 0.7, 0.78],
);

/** Two steps from one: the second is its mirror. */
function stepping(
  seconds: number,
  lean: number,
  sway: number,
  lift: number,
  stride: number,
  flap: number,
): Clip {
  const down = (side: 1 | -1): Stance =>
    mixed(
      bird(lean + side * sway, side * sway * 0.5, 0, 0.93, -side * sway * 0.8, 3),
      wings(side > 0 ? flap : 0, side > 0 ? 0 : flap),
      feet([side * stride, 0], [-side * stride, 0]),
    );
  const up = (side: 1 | -1): Stance =>
    mixed(
      bird(lean + side * sway * 0.3, 0, -lift, 1.05, 0, -3),
      wings(flap * 0.6),
      side > 0 ? feet([0, 0], [0, -lift * 1.4]) : feet([0, -lift * 1.4], [0, 0]),
    );
  return cycle(seconds, [[0, down(1)], [0.25, up(1)], [0.5, down(-1)], [0.75, up(-1)], [1, down(1)]]);
}

const hopping = (seconds: number, height: number): Clip => cycle(seconds, [
  [0, mixed(bird(0, 0, 0, 0.8, 0, 4), wings(4))],
  [0.14, mixed(bird(4, 0, -height * 0.3, 1.15), wings(30), feet([0, 6], [0, 6])), 'snap'],
  [0.42, mixed(bird(0, 0, -height, 1.03, -5), wings(72), feet([-4, -7], [4, -7])), 'snap'],
  [0.7, mixed(bird(-3, 0, -height * 0.2, 1.1, 4), wings(50), feet([0, 4], [0, 4])), 'fall'],
  [0.78, mixed(bird(0, 0, 0, 0.76, 0, 6), wings(-4)), 'snap'],
  [1, mixed(bird(0, 0, 0, 0.8, 0, 4), wings(4))],
]);

const flapping = (seconds: number, lean: number, rise: number): Clip => cycle(seconds, [
  [0, mixed(bird(lean, 0, 0, 0.98, -lean * 0.6), wings(34), feet([3, 3], [-3, 3]))],
  [0.32, mixed(bird(lean, 0, -rise, 1.04, -lean * 0.6), wings(-30), feet([3, 6], [-3, 6])), 'snap'],
  [1, mixed(bird(lean, 0, 0, 0.98, -lean * 0.6), wings(34), feet([3, 3], [-3, 3]))],
]);

const scratching = (seconds: number): Clip => cycle(seconds, [
  [0, mixed(bird(15, 6, 0, 0.92, 12, 6), wings(20), feet([0, 0], [0, 0]))],
  [0.2, mixed(bird(17, 6, -3, 0.96, 14, 8), wings(34), feet([-18, -8], [0, 0])), 'snap'],
  [0.5, mixed(bird(15, 6, 0, 0.92, 12, 6), wings(20), feet([0, 0], [0, 0]))],
  [0.7, mixed(bird(17, 6, -3, 0.96, 14, 8), wings(34), feet([0, 0], [-18, -8])), 'snap'],
  [1, mixed(bird(15, 6, 0, 0.92, 12, 6), wings(20), feet([0, 0], [0, 0]))],
]);

/** Heavy: the yard shakes under each foot. */
const stomping = (seconds: number, lean: number): Clip => {
  const landed = (side: 1 | -1): Stance =>
    mixed(bird(lean + side * 8, side * 5, 0, 0.86, -side * 6, 6), wings(20, 20), feet([0, 0], [0, 0]));
  const lifted = (side: 1 | -1): Stance =>
    mixed(
      bird(lean - side * 9, -side * 5, -4, 1.05, side * 6, -3),
      wings(8, 8),
      side > 0 ? feet([0, 0], [6, -24]) : feet([-6, -24], [0, 0]),
    );
  return cycle(seconds, [
    [0, landed(1)],
    [0.12, landed(1)],
    [0.4, lifted(-1)],
    [0.5, landed(-1), 'fall'],
    [0.62, landed(-1)],
    [0.9, lifted(1)],
    [1, landed(1), 'fall'],
  ]);
};

/** Three steps on tiptoe, then a look around: nobody here. */
const sneaking = (seconds: number): Clip => {
  const ducked = mixed(bird(12, 4, 0, 0.86, 8, 5), wings(50, 50));
  const raised = mixed(bird(9, 0, -6, 1.04, 4, -2), wings(58, 58));
  return cycle(seconds, [
    [0, ducked],
    [0.12, mixed(raised, feet([12, -16], [0, 0]))],
    [0.24, ducked],
    [0.36, mixed(raised, feet([0, 0], [12, -16]))],
    [0.48, ducked],
    [0.56, bird(-4, 0, 0, 0.96, -20), 'snap'],
    [0.7, bird(-4, 0, 0, 0.96, -20)],
    [0.76, bird(-4, 0, 0, 0.96, 20), 'snap'],
    [0.9, bird(-4, 0, 0, 0.96, 20)],
    [1, ducked],
  ]);
};

const drifting = (seconds: number, lean: number): Clip => {
  const sway = (side: 1 | -1, y: number): Stance =>
    mixed(bird(lean + side * 5, side * 7, y, 1 + side * 0.03, side * 5), wings(side * 14, -side * 14));
  return cycle(seconds, [
    [0, sway(1, -4)],
    [0.25, sway(1, -16)],
    [0.5, sway(-1, -4)],
    [0.75, sway(-1, -16)],
    [1, sway(1, -4)],
  ]);
};

export const gaits = {
  waddle: { idle: breathing, walk: stepping(0.6, 0, 10, 7, 4, 14), run: stepping(0.38, 5, 9, 11, 8, 44) },
  run: {
    idle: stepping(0.34, 3, 2, 6, 2, 12),
    walk: stepping(0.32, 12, 3, 11, 12, 30),
    run: stepping(0.24, 20, 2, 14, 18, 70),
  },
  hop: { idle: breathing, walk: hopping(0.56, 30), run: hopping(0.42, 44) },
  fly: { idle: flapping(0.8, 0, 8), walk: flapping(0.5, 5, 14), run: flapping(0.32, 15, 12) },
  dig: { idle: breathing, walk: scratching(0.44), run: scratching(0.28) },
  stomp: { idle: breathing, walk: stomping(1, 0), run: stomping(0.66, 8) },
  sneak: { idle: breathing, walk: sneaking(1.4), run: stepping(0.3, 14, 3, 12, 13, 56) },
  drift: { idle: drifting(2.2, 0), walk: drifting(1.5, 5), run: drifting(0.9, 14) },
} satisfies Record<string, Gait>;

export type GaitName = keyof typeof gaits;
