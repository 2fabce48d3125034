/** Marks above the head, and those that say whom to shoot at. */
import { type Art, form, ink, join, oval, patch, place, soft, stroke, text } from '../board/index.ts';
import { bits } from './bits.ts';
import { type Effect, lasting, pinned, type Sprite } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';
import { broadSword } from './marks.ts';

/** A small sign above the head, with a plus or a minus in its manner. */
const sign = (art: Art): Sprite => [
  art,
  [{ at: 0, y: 0, turn: -5 }, { at: 0.5, y: -9, turn: 5 }, { at: 1, y: 0, turn: -5 }],
];
/**
 * The bar is added after the art so that it lies on top. Its strokes of 17 and 9 leave an edge of
 * 4 on either side, which keeps the red apart from a picture of any colour.
 */
const crossed = (art: Art) => join(art, stroke('M-30 24L30 -30', 17), stroke('M-30 24L30 -30', 9, '#e2402f'));
/**
 * The comb comes first so that the body covers its foot, which reaches down to -28 while the
 * body's top is at -36. The pupils sit at 0.9 of the eyes' distance, 11.7 against 13, and so look
 * inwards; with the brows sloping down to the middle, that makes the anger.
 */
const angryHen = join(
  form(soft([[-18, -28], [-14, -50], [-2, -34], [6, -54], [18, -30]], 4), '#ffcf4a', 3),
  form(oval(0, -8, 34, 28), '#e2402f'),
  ...[-13, 13].map((x) => join(patch(oval(x, -10, 7, 8), '#fff6e6'), patch(oval(x * 0.9, -8, 3.6, 5), ink))),
  stroke('M-24 -24L-6 -16M24 -24L6 -16', 6),
  form(soft([[-9, 1], [9, 1], [0, 15]], 2), '#ffb52e', 3),
);
/**
 * Both arms point inwards, towards the middle at 0, -62. For 76, -136 the first starts at 46 and
 * the second ends at -106; for 76, 12 the second ends at -18. The 62 is the middle of the heights
 * -136 and 12 used by target, so those three numbers have to change together. The ink goes down
 * first, and the red is half as wide on top of it.
 */
const corner = (x: number, y: number) =>
  join(
    ...[13, 6.5].map((width, i) =>
      stroke(`M${x - Math.sign(x) * 30} ${y}H${x}V${y - Math.sign(y + 62) * 30}`, width, i ? '#e2402f' : ink)
    ),
  );

/**
 * First and last keys written out here are alike, so that a sign that repeats does not jump. What
 * circles is spread evenly over one round: three eggs at thirds, six letters at sixths, so a new
 * letter also needs a new divisor. The eggs of stun follow the same 56 by 19 oval that is drawn as
 * their track. The aim and the target are pinned at the middle of their drawings, -17 and -62, so
 * that they turn or pulse about that point and not about 0, 0.
 */
export const signs = {
  /** Three little eggs circle the head. */
  stun: lasting(1.1, [
    [join(stroke(oval(0, 0, 56, 19), 13), stroke(oval(0, 0, 56, 19), 7, '#ffd83a'))],
    ...[0, 1, 2].map((i): Sprite => [bits.egg(), keys.orbit(56, 19, i / 3), [0, -6], 0.85, 14]),
  ]),
  armourDown: lasting(1.2, [
    sign(
      place(
        join(
          bits.shield('#7a90d8'),
          stroke('M4 -34L-8 -12L8 2L-4 30', 13),
          stroke('M4 -34L-8 -12L8 2L-4 30', 6, '#fff6e6'),
        ),
        0,
        -30,
        0,
        0.9,
      ),
    ),
  ]),
  disarm: lasting(1.2, [sign(place(crossed(place(broadSword('#e6eef6'), 0, 18, 32, 0.72)), 0, -22))]),
  /** An angry hen over whoever has been taunted. */
  taunt: lasting(0.6, [
    [
      angryHen,
      [
        { at: 0 },
        { at: 0.2, wide: 1.14, high: 1.14, turn: 6 },
        { at: 0.4 },
        { at: 0.6, wide: 1.1, high: 1.1, turn: -6 },
        { at: 1 },
      ],
      [0, -20],
    ],
    [bits.vein('#ff9a6a'), keys.pulse(0.2), [34, -48], 0.5],
  ]),
  aim: lasting(1.2, [
    pinned(
      join(
        ...[15, 8].map((width, i) =>
          stroke('M0 -66V-52M0 18V32M-49 -17H-35M35 -17H49', width, i ? '#ffcf4a' : ink)
        ),
        stroke(oval(0, -17, 25), 14),
        stroke(oval(0, -17, 25), 7, '#ffcf4a'),
        form(oval(0, -17, 7), '#e2402f', 3),
      ),
      [0, -17],
      [{ at: 0, turn: -12 }, { at: 0.5, turn: 12, wide: 0.9, high: 0.9 }, { at: 1, turn: -12 }],
    ),
  ]),
  target: lasting(0.8, [
    pinned(
      join(...[[-76, -136], [76, -136], [76, 12], [-76, 12]].map(([x, y]) => corner(x, y))),
      [0, -62],
      keys.pulse(0.07),
    ),
  ]),
  heartTarget: lasting(0.8, [[
    join(
      bits.heart('#ff5a7a'),
      place(light('M0 -7Q9 -15 16 -8Q14 4 0 14Q-14 4 -16 -8Q-9 -15 0 -7Z', '#fff0f4'), 0, 0),
      place(bits.heart('#ff5a7a'), 0, 2, 0, 0.36),
    ),
    keys.pulse(0.12),
    // On the belly: a chicken's face stays to be seen.
    [0, -34],
    1.15,
  ]], {
    // The heart swells to double size and is gone by 0.6. The last key repeats alpha 0 so that it
    // stays unseen for the rest of the time.
    leave: () => [
      { at: 0 },
      { at: 0.3, wide: 1.5, high: 1.5, by: 'spring' },
      { at: 0.6, wide: 2, high: 2, alpha: 0 },
      { at: 1, alpha: 0 },
    ],
  }),
  inkLetters: lasting(
    3,
    ['诗', '书', '礼', '乐', '鸡', '骨'].map((letter, i): Sprite => [
      { rim: '', paint: text(letter, 0, 0, 34, { fill: '#3a2f44', outline: '#fff6e6', width: 8 }) },
      keys.orbit(84, 27, i / 6),
      [0, -20],
    ]),
  ),
} satisfies Record<string, Effect>;
