/** What moves beside an emote's head. Each piece is drawn around the point on which it turns. */
import { bar, blob, box, form, ink, join, oval, patch, place, soft, star, strand,
  stroke } from '../../board/index.ts';
import type { Sprite } from '../../effects/effect.ts';
import { raised } from '../../icons/index.ts';
import { bothSides, lettered, sparkle } from '../../icons/pieces.ts';
import { skin } from './faces.ts';
import { drift, swing, throb } from './motions.ts';

/**
 * WING colours the chicken's limbs, while the lord's hands use skin. A thing that shows a hand
 * therefore suits one head: the melon is held by the lord's hands, the cleaver by the chicken's
 * wing.
 */
const [WING, WATER, YELLOW, STEEL] = ['#f2d9b0', '#8fdcf6', '#ffdc4a', '#c9d4df'];
/**
 * Left and right. Mapping over these gives a sprite for either side, with its own motion;
 * bothSides instead draws a pair that moves as one piece.
 */
const SIDES = [-1, 1];

/**
 * The root is at 0, 0 and the tip at y -38, so a turn swings the wing from its shoulder.
 */
const wing = () => form(strand([[0, 0], [5, -18], [3, -38]], [15, 21, 11]), WING);
const drop = () => form(blob([[0, -12], [7, 2], [0, 10], [-7, 2]]), WATER, 3);
const word = (text: string, size: number, colour: string) => lettered(text, 0, 0, size, colour, ink);
const heart = (size: number) => raised('heart', '#ff6a86', { size });
/**
 * The inner radius is half the outer: a flash of 13 has notches at 6.5.
 */
const flash = (size: number) => form(soft(star(0, 0, size, size / 2, 7), 1), YELLOW, 2.6);

/**
 * Temper strokes this path twice, 9 wide and then 4.4 in red on top, which leaves an edge of 2.3
 * around the red.
 */
const VEINS = 'M-9 -3Q-3 -3 -3 -9M9 -3Q3 -3 3 -9M-9 4Q-3 4 -3 10M9 4Q3 4 3 10';

const ball = () =>
  join(form(oval(0, 0, 15), '#f08a3c'), stroke('M-15 0H15M0 -15V15M-10 -11Q-3 0 -10 11M10 -11Q3 0 10 11', 2));
const pistol = () =>
  join(
    form(soft([[4, -4], [16, -4], [20, 18], [8, 18]], 3), '#a8653a'),
    form(box(-26, -12, 44, 13, 4), '#6d7687'),
    form(oval(13, 11, 8), skin, 3),
  );
/**
 * The hand sits at the turning point and the blade above it, from y -50 to -12, so the swing from
 * 12 to -38 chops with the whole blade. The hand is painted last to close over the handle.
 */
const cleaver = () =>
  join(
    bar('M0 8V-12', 7, '#a8653a'),
    form(box(-20, -50, 25, 38, 4), STEEL),
    stroke('M-15 -45V-17', 2.6, '#ffffff'),
    form(oval(0, 2, 9), WING, 3),
  );
/**
 * The flesh's upper edge dips between x 12 and -4, which is the bite, and the two seeds near it
 * sit lower, at y 7, to stay clear of it. The hands at ±29 cover the tips of the rind at ±28.
 */
const melon = () =>
  join(
    form('M-28 -6C-22 22 22 22 28 -6Z', '#4fae5a'),
    form('M-22 -6C-18 13 18 13 22 -6L12 -6C10 3 -4 2 -4 -6Z', '#ff6a5a', 3),
    ...[[-14, 0], [8, 7], [16, -1], [-4, 7]].map(([x, y]) => patch(oval(x, y, 1.8, 2.6), ink)),
    bothSides((side) => form(oval(side * 29, -1, 8), skin, 3)),
  );
const bomb = () =>
  join(
    bar('M4 -14Q6 -24 13 -25', 3, '#e2c08a'),
    form(oval(0, 0, 17), '#4b4560'),
    stroke('M4 -10Q10 -8 11 -2', 3, '#ffffff'),
  );
/**
 * The flow starts at y 0, so when its height swings between half and full it pours down from the
 * mouth.
 */
const sick = () =>
  join(
    form(blob([[-9, 0], [9, 0], [12, 16], [22, 24], [0, 28], [-22, 24], [-12, 16]]), '#a9dc6a', 3),
    stroke('M-4 4L-6 19', 3.4, '#ffd45c'),
    stroke('M4 4L6 19', 3.4, '#ff8fb0'),
  );

/**
 * A sprite lists its drawing, its motion and its place beside the head, then in some rows a size
 * and a turn. Values that a key leaves out stand for the pose at rest.
 */
export const things = {
  thumb:
    (): Sprite[] => [[raised('thumb', skin, { size: 42 }),
      swing({ turn: -14 }, { y: -7, wide: 1.12, high: 1.12 }, 2), [29, 27]]],
  // The wing is already turned by -42 in the drawing, and the keys add to that. It springs up by
  // 0.2, holds the salute until 0.8 and drops back to its first pose, so the round closes without
  // a jump.
  salute:
    (): Sprite[] => [[place(wing(), 0, 0, -42), [{ at: 0, turn: 40, y: 14 }, { at: 0.2, by: 'spring' }, {
      at: 0.8,
    }, { at: 1, turn: 40, y: 14 }], [43, 6]]],
  temper: (): Sprite[] => [[join(stroke(VEINS, 9), stroke(VEINS, 4.4, '#ff5a4a')), throb(3), [34, -29]]],
  // Three drops a round on either side, moving outwards by 14 while they fall. The fade at the end
  // of drift hides the leap back to the eye.
  tears: () =>
    SIDES.map((
      side,
    ): Sprite => [drop(), drift({ x: side * 14, y: 20, turn: -side * 30 }, 3), [side * 27, 6]]),
  ball: (): Sprite[] => [[ball(), swing({ y: -26, turn: -30 }, { y: 4, turn: 20, high: 0.86 }, 3), [33, 30]]],
  shine: (): Sprite[] => [[sparkle(0, 0, 10), throb(), [37, -26]], [sparkle(0, 0, 7), throb(3), [-38, 26]]],
  hearts:
    (): Sprite[] => [[heart(26), drift({ y: -20, turn: 14 }, 2), [38, -10]], [heart(20),
      drift({ y: -24, turn: -14 }), [-39, 0]]],
  // The muzzle is at x 27 - 26 = 1, so the flash starts just before it, at -6, and drifts another
  // 8 to the left.
  pistol:
    (): Sprite[] => [[flash(13), drift({ x: -8 }, 2), [-6, 25]], [pistol(), swing({ x: 4, turn: 18 }, {}, 2),
      [27, 28]]],
  // The cut makes the cracks appear at once after a fifth of the round, 0.32 seconds, and they
  // stay until the next round begins.
  cracks: (): Sprite[] => [
    [stroke('M8 -36L0 -22L9 -13L2 -2M-36 14L-24 18L-20 30M36 10L27 20L29 29', 3), [{ at: 0, alpha: 0 }, {
      at: 0.2,
      by: 'cut',
    }, { at: 1 }]],
    [form(soft([[-6, -4], [3, -7], [7, 3], [-2, 7]], 1), '#aeb2b8', 2.6), drift({ x: 5, y: 26, turn: 120 }), [
      38,
      12,
    ]],
  ],
  paws: () =>
    SIDES.map((
      side,
    ): Sprite => [form(oval(0, 0, 10, 9), skin, 3), swing({}, { y: -6, turn: side * 20 }, 2), [side * 21,
      37]]
    ),
  cleaver: (): Sprite[] => [[cleaver(), swing({ turn: 12 }, { turn: -38 }, 3), [38, 36]]],
  shivers: () =>
    SIDES.map((
      side,
    ): Sprite => [stroke('M0 -14l-4 7l5 7l-5 7l4 7', 3.4, '#5f8fd9'), swing({ x: -2 }, { x: 2 }, 5), [
      side * 47,
      -22,
    ]]),
  melon: (): Sprite[] => [[melon(), swing({ y: 2 }, { y: -5 }, 4), [0, 27]]],
  shy: () =>
    SIDES.map((
      side,
    ): Sprite => [wing(), swing({ turn: -side * 28 }, { turn: -side * 48 }), [side * 38, 44], 0.85]),
  // The ray's narrow end is at 0, 0, so widening from 0.6 to 1 shoots it from the lamp: 21.6 long,
  // then 36. The lamp has no motion and comes second, which lets it cover that end.
  beam: (): Sprite[] => [
    [
      join(
        form(soft([[0, -5], [36, -15], [36, 15], [0, 5]], 2), '#bff0ff', 2.4),
        stroke('M2 0H32', 4, '#ffffff'),
      ),
      swing({ wide: 0.6 }, {}, 4),
      [16, 24],
    ],
    [join(bar('M-26 12H6', 10, STEEL), bar('M0 18V-12', 10, '#e2483a')), undefined, [12, 26]],
  ],
  sweat: (): Sprite[] => [[drop(), drift({ y: 18, wide: 1.3, high: 1.3 }), [33, -24]]],
  // The marks swing once, twice and three times a round, so they don't move in step, yet they are
  // all back at their start when the round ends.
  questions: () =>
    [[-34, -28], [22, -38], [42, -16]].map((
      [x, y],
      index,
    ): Sprite => [word('?', 34, '#7fd0ff'), swing({ turn: -14 }, { y: -5, turn: 14 }, index + 1), [x, y]]),
  alarm: (): Sprite[] => [[word('!', 42, YELLOW), throb(3), [41, -24], 1, 14]],
  sick: (): Sprite[] => [[sick(), swing({ wide: 0.7, high: 0.5 }, {}, 2), [0, 20]]],
  wave:
    (): Sprite[] => [[wing(), swing({ turn: -8 }, { turn: 22 }, 3), [32, 42]], [word('Hi', 28, YELLOW),
      throb(), [-34, -30], 1, -12]],
  thumbDown:
    (): Sprite[] => [[place(raised('thumb', skin, { size: 40 }), 0, 0, 180), swing({ y: -6 }, { y: 4 }, 3), [
      31,
      26,
    ]]],
  // The turns point the wings outwards, 62 and then 40 from upright, where shy leans them in over
  // the face.
  shrug: () =>
    SIDES.map((
      side,
    ): Sprite => [wing(), swing({ turn: side * 62 }, { y: -7, turn: side * 40 }, 2), [side * 24, 42], 0.7]),
  // The spark belongs on the end of the fuse: the bomb's place 28, 29 plus the fuse's tip 13, -25
  // gives 41, 4. Moving the bomb means moving the spark. It throbs twice as fast as the bomb.
  bomb: (): Sprite[] => [[bomb(), throb(3), [28, 29]], [flash(9), throb(6), [42, 3]]],
  finger:
    (): Sprite[] => [[join(bar('M-4 -6L-13 -20', 7, skin), form(oval(0, 2, 12), skin)),
      swing({ turn: -8 }, { y: -2, turn: 8 }, 4), [15, 31]]],
  notes: () =>
    SIDES.map((
      side,
    ): Sprite => [join(bar('M5 0V-17L12 -13', 2.6, '#ff8fb0'), form(oval(0, 0, 6, 5), '#ff8fb0', 2.6)),
      drift({ y: -16, turn: side * 16 }, 2), [side * 40 - 2, -8]]
    ),
  // The signs of the two sides are opposite, so one word rises while the other sinks.
  laughter: () =>
    SIDES.map((
      side,
    ): Sprite => [word('哈', 22, YELLOW), swing({ y: side * 4 }, { y: -side * 4 }, 3), [side * 39, -26], 1,
      side * 14]
    ),
};
