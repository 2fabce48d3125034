/** What shows the player where to press and how far a general reaches. */
import { bar, box, form, join, type Key, oval, palette, patch, place, soft, stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { together } from './combine.ts';
import { around, burst, type Effect, lasting, shifted, type Sprite } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

/** The tip of the finger is at 0, 0. */
const hand = place(
  join(
    form(
      soft([
        [-14, -4],
        [14, -4],
        [15, 46],
        [50, 50],
        [62, 66],
        [54, 122],
        [-10, 122],
        [-44, 78],
        [-34, 60],
        [-15, 74],
      ], 14),
      '#ffdcb4',
    ),
    stroke('M15 46V68M36 50V70', 4, '#c9825a'),
    form(box(-20, 112, 84, 32, 9), '#d8412f'),
    stroke('M-14 122H58', 4, palette.gold),
  ),
  0,
  0,
  -28,
);

const lock = join(
  form(box(-26, -8, 52, 42, 9), palette.gold),
  patch(oval(0, 9, 6), '#8a4b2d'),
  patch(box(-3, 10, 6, 13, 2), '#8a4b2d'),
);
/**
 * Both legs end below the lock's top edge at -8, hidden by the body, which comes later in the
 * list. Lifted by 12 they end at -12 and -16, clear of it: the lock is open.
 */
const shackle = bar('M-15 0V-16Q-15 -32 0 -32Q15 -32 15 -16V-4', 8, '#dfe3ea');
/**
 * Only the end of a track, from 0.7 on, to be spread after earlier keys. The shackle uses it
 * shifted by -12, so it falls from where it was lifted and keeps its distance from the lock.
 */
const dropping: Key[] = [{ at: 0.7, y: 0 }, { at: 1, y: 30, alpha: 0, by: 'fall' }];

/** White, so that the game can tint it; 400 across. */
const disc = join(light(oval(0, 0, 197), '#ffffff', 0.15), stroke(oval(0, 0, 195), 10, '#ffffff'));
/**
 * From 80 across to the full 400 in 0.45 of the clip, then it fades at full size.
 */
const runningOut: Key[] = [
  { at: 0, wide: 0.2, high: 0.2 },
  { at: 0.45, alpha: 0.9, by: 'snap' },
  { at: 1, alpha: 0 },
];

/**
 * The 24 dashes of reach stand 15 degrees apart, and a twelfth of a turn is 30, exactly two
 * dashes, so the last picture matches the first. The finger presses at 0.38, when the first ring
 * starts; move both together.
 */
export const hints = {
  skillReach: together({
    animation: burst(0.55, [[disc, runningOut]]),
    'appear loop': lasting(1.6, [[disc, [
      { at: 0, alpha: 0.8 },
      { at: 0.5, alpha: 0.5 },
      { at: 1, alpha: 0.8 },
    ]]]),
  }),
  finger: burst(0.9, [
    ...[0.38, 0.52].map((start): Sprite => [
      bits.ring('#fff3b0', 7, 44),
      keys.after(start, keys.ring(0.2, 1.3)),
    ]),
    [hand, [
      { at: 0, x: 20, y: 30 },
      { at: 0.38, wide: 0.92, high: 0.92, by: 'fall' },
      { at: 0.5 },
      { at: 1, x: 20, y: 30 },
    ]],
  ]),
  unlocking: burst(0.9, [
    [shackle, [{ at: 0 }, { at: 0.3 }, { at: 0.45, y: -12, by: 'spring' }, ...shifted(dropping, [0, -12])]],
    [lock, [{ at: 0 }, { at: 0.08, turn: -10 }, { at: 0.18, turn: 10 }, { at: 0.3 }, ...dropping]],
    ...around(6, (angle): Sprite => [bits.twinkle('#fff6d0', 13), keys.after(0.35, keys.away(angle, 60))]),
  ]),
  /** Round, as reach is: 400 across. */
  reach: burst(3, [
    [join(
      light(oval(0, 0, 200), '#fff8dc', 0.22),
      stroke(oval(0, 0, 197), 6, '#c9602a'),
      stroke(oval(0, 0, 197), 3, '#fff8dc'),
    )],
    [
      join(
        ...Array.from(
          { length: 24 },
          (_, i) => place(light(box(-10, -192, 20, 5, 2), '#f08a2e'), 0, 0, i * 15),
        ),
      ),
      keys.spin(1 / 12),
    ],
  ]),
} satisfies Record<string, Effect>;
