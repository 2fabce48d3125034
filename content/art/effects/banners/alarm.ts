/** The banner that announces a boss: three of the great chickens march in on a band of war. */
import { type Art, atRest, box, gradient, join, palette, soft } from '../../board/index.ts';
import { fittedInto } from '../../board/measure.ts';
import { demonChicken } from '../../chickens/figure.ts';
import { flock } from '../../chickens/flock/index.ts';
import { burst, painted, type Sprite } from '../effect.ts';
import { keys } from '../keys.ts';
import { light, rays } from '../light.ts';
import { lettering, stamp } from './words.ts';

/**
 * These have to be ids of chickens in flock. One that matches nothing raises no error; portraitOf
 * then returns an empty drawing.
 */
const [goldMineLord, dragonTurkey, skeletonKing] = [2040, 2042, 2043];
const HALF = { width: 420, height: 130 };

/**
 * The id war in the gradient and in the fill of the box must be the same, or the band loses its
 * colour. HALF is half the size, so the band measures 840 by 260.
 */
const band = join(
  painted(
    gradient('linear', 'war', 'x1="0" y1="0" x2="0" y2="1"', [0, '#3d1030', 0.92], [1, '#b8262f', 0.95])
      + `<path d="${box(-HALF.width, -HALF.height, 2 * HALF.width, 2 * HALF.height, 0)}" fill="url(#war)"/>`,
  ),
  ...[-1, 1].flatMap((side) => [
    light(box(-HALF.width, side * HALF.height - 5, 2 * HALF.width, 10, 0), palette.gold),
    ...Array.from({ length: 21 }, (_, i) => {
      // Teeth 40 wide start at -420, and the last of the 21 ends at 420, so they fill the band
      // exactly. Another width needs another count.
      const x = i * 40 - HALF.width;
      // Subtracting side * 18 for the tip makes both rows point inwards: from -125 to -107 above,
      // and from 125 to 107 below.
      const y = side * (HALF.height - 5);
      return light(soft([[x, y], [x + 40, y], [x + 20, y - side * 18]], 1), '#2a1026', 0.55);
    }),
  ]),
);

const portraitOf = (id: number, size: number): Art =>
  join(
    ...flock.filter((chicken) => chicken.id === id).map((boss) =>
      fittedInto(atRest(demonChicken(boss)), size)
    ),
  );

/** Rushes in from one side, and leaves by the other. `side` -1 also turns it to look left. */
const marching = (id: number, size: number, x: number, y: number, side: 1 | -1): Sprite => [
  portraitOf(id, size),
  [
    { at: 0, x: -side * 760, wide: side },
    { at: 0.24, wide: side, by: 'snap' },
    { at: 0.8, x: side * 16, wide: side, by: 'even' },
    { at: 1, x: side * 800, wide: side, by: 'fall' },
  ],
  [x, y],
];

/**
 * The order is the order of the layers: band, rays, the two smaller chickens, and the large one
 * last, in front of both. The band has opened by 0.12 and starts to close at 0.88, so the marchers
 * cross while it is open.
 */
const alarm = (): Sprite[] => [
  [band, [{ at: 0, high: 0 }, { at: 0.12, by: 'snap' }, { at: 0.88 }, { at: 1, high: 0 }]],
  [
    rays('#ff7a3c', '#ffcf4a', 300),
    [{ at: 0, alpha: 0 }, { at: 0.25, turn: 10 }, { at: 0.8, turn: 34, by: 'even' }, {
      at: 1,
      turn: 42,
      alpha: 0,
    }],
    [0, -70],
  ],
  marching(dragonTurkey, 250, -262, -40, 1),
  marching(skeletonKing, 250, 262, -40, -1),
  marching(goldMineLord, 380, 10, -110, 1),
];

export const bossComes = () =>
  burst(1.8, [...alarm(), [lettering('鸡王来袭', 104, '#ffe27a', '#6b1220'), keys.after(0.22, stamp), [0,
    84]]]);

/** Leaves room for the number of the wave. */
export const waveComes = () => burst(1.8, alarm());
