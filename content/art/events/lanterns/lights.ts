/** The lantern with its four clips, and the fireworks. */
import { type Art, box, form, join, type Key, oval, palette, place, type Point, soft,
  stroke } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, around, burst, painted, type Sprite } from '../../effects/effect.ts';
import { keys } from '../../effects/keys.ts';
import { glow } from '../../places/brush.ts';

/** The lantern swings around this point, where it is tied. */
const KNOT: Point = [0, -74];

/**
 * Moved down by 74 so that the knot lies at 0, 0, the point it turns around. The clips place it at
 * KNOT again, which brings the middle of the body back to 0, 0.
 */
const paper = (colour: string, ribs: string, metal: string): Art =>
  place(
    join(
      stroke('M0 -88V-48', 3),
      form(soft([[-5, 54], [5, 54], [10, 84], [-10, 84]], 3), colour, 2.4),
      form(oval(0, 0, 54, 49), colour),
      stroke(oval(0, 0, 38, 47) + oval(0, 0, 15, 47), 2.4, ribs),
      ...[-56, 44].map((top) => form(box(-23, top, 46, 12, 4), metal, 2.4)),
    ),
    0,
    -KNOT[1],
  );

const dark = paper('#7a3a66', '#56264e', '#a8865a');
const lit = paper('#ff5a36', '#ffc86a', palette.gold);
/**
 * Alpha is given again at the end to keep the light out for the second half of the clip.
 */
const fadeOut: Key[] = [{ at: 0 }, { at: 0.5, alpha: 0 }, { at: 1, alpha: 0 }];

/**
 * The unlit lantern plays in a1 and a4, the lit one in a2, a3 and a4. Both have the same shape and
 * knot, so one can replace the other in place. In a4 the lit one, listed later, fades away over
 * the dark one.
 */
export const lantern = acting([
  [painted(glow(0, 0, 100, 100, '#ffc04a', 0.9)), {
    a2: keys.ring(0.4, 1.6),
    a3: keys.pulse(0.12),
    a4: fadeOut,
  }],
  [dark, { a1: keys.swing(3), a4: keys.swing(8) }, KNOT],
  [lit, { a2: keys.swing(7), a3: keys.swing(1.5), a4: fadeOut }, KNOT],
  ...Array.from(
    { length: 8 },
    (_, i): Actor => [bits.twinkle('#ffe27a', 13), { a2: keys.away(i * 45, 92, 120, 20) }],
  ),
  [bits.puff('#cfc4dc', 16), { a4: keys.rise(60, 8) }, [0, -50]],
], { a1: [3.2], a2: [0.55], a3: [2], a4: [0.6] });

const colours = ['#ffe27a', '#ff8a9c', '#8ff0d8', '#ffb04a', '#c9a8ff'];

/** A rocket that climbs to a point and blooms there, starting at a share of the clip. */
function rocket([x, y]: Point, index: number, count: number): Sprite[] {
  // Starts are spread over the first 0.45 of the clip. The last of six begins at 0.375 and bursts
  // at 0.575, which leaves time for its bloom.
  const start = 0.45 * index / count;
  const bang = start + 0.2;
  const colour = colours[index % colours.length];
  // The rocket waits unseen, 620 below its goal. The extra 0.001 keeps the second key apart from
  // the first when start is 0. Just after the bang it vanishes and the petals take over.
  const climb: Key[] = [
    { at: 0, y: 620, alpha: 0 },
    { at: start + 0.001, y: 620, by: 'cut' },
    { at: bang, by: 'snap' },
    { at: bang + 0.01, alpha: 0, by: 'cut' },
    { at: 1, alpha: 0 },
  ];
  // Petals stay tied to the bang, so a change of start moves climb and bloom together.
  const petals = (number: number, reach: number, art: Art) =>
    around(number, (angle) => [art, keys.after(bang, keys.away(angle, reach, 0, 40)), [x, y], 1, angle]);
  return [
    [bits.spark(colour), climb, [x, y], 1.8, 90],
    ...petals(12, 130, bits.spark(colour)),
    ...petals(6, 66, bits.twinkle('#fffbe8', 13)),
  ];
}

/**
 * The number of points sets the stagger: three rockets start 0.15 of the clip apart, six 0.075.
 */
const fireworks = (...points: Point[]) =>
  burst(1.8, points.flatMap((point, index) => rocket(point, index, points.length)));

export const fewRockets = fireworks([0, -60], [-210, 30], [210, 10]);
export const manyRockets = fireworks([0, -90], [-230, 0], [230, -20], [-110, 170], [130, 190], [0, 40]);
