/** Blades, arrows and shields in flight, to the right. */
import { bar, blob, box, form, ink, join, oval, palette, patch, place, soft, strand,
  stroke } from '../board/index.ts';
import { around, backToFront, type Effect, lasting, lying, type Sprite } from './effect.ts';
import { shot, spun, tail } from './flight.ts';
import { keys, polar } from './keys.ts';
import { light } from './light.ts';

/**
 * Builds flying weapons from small vector shapes. Each entry hands an ordered list of sprites to
 * `shot`, apart from the ring of shields, which goes to `lasting`. A sprite is a tuple that starts
 * with its art and may go on with keys, position, size and turn. Where a trail is wanted, it is
 * spread into the list ahead of the weapon. The shape helpers take colours or a side, so one
 * outline serves several sprites.
 */
const sickle = (colour: string, core: string) =>
  join(
    form('M-20 -52Q66 -16 -20 52Q8 -6 -20 -52Z', colour),
    light('M-2 -32Q40 -10 -2 32Q14 -4 -2 -32Z', core, 0.8),
  );
/**
 * The square runs from -27 to 27, so its middle is 0, 0; a shape drawn off centre would wobble
 * when spun. The gold frame starts at -18 and leaves a rim of 9 on each side.
 */
const board = (colour: string) =>
  join(
    form(box(-27, -27, 54, 54, 7), colour),
    stroke(box(-18, -18, 36, 36, 4), 4, palette.gold),
    form(oval(0, 0, 8), palette.gold, 3),
  );
/**
 * Multiplying y by `side` mirrors the outline across the shaft. The middle key halves the height,
 * so the tip at 44 comes in to 22; the last key equals the first, which lets the beat loop without
 * a jump.
 */
const wing = (side: 1 | -1): Sprite => [
  form(
    blob([
      [10, side * 5],
      [-14, side * 34],
      [-44, side * 44],
      [-38, side * 24],
      [-52, side * 20],
      [-34, side * 8],
    ]),
    '#c9743a',
    3,
  ),
  [{ at: 0, high: 1 }, { at: 0.5, high: 0.5 }, { at: 1, high: 1 }],
];

/**
 * In `shieldRing`, odd places hold spears and even ones shields, and `4 + i % 3 * 2` gives bobs of
 * 4, 6 and 8 so that neighbours differ. The sort covers just these eight, so the ground ring stays
 * first in the list.
 */
export const steel = {
  bladeLight: shot([...tail(80, 36, '#ff8a6a'), spun(place(sickle('#ff5a44', '#ffe3a0'), -4, 0))]),
  swordOfLight: shot([...tail(110, 12, '#8fd0ff'), [
    join(
      form(soft([[-40, -7], [44, -9], [78, 0], [44, 9], [-40, 7]], 3), '#a9dcff', 3),
      light(soft([[-30, -2], [60, 0], [-30, 2]], 1), '#ffffff'),
      form(box(-50, -16, 11, 32, 4), '#5fa9e6', 3),
    ),
  ]]),
  ribbonArrow: shot([
    [form(strand([[-40, 0], [-70, -14], [-96, 6], [-122, -8]], [12, 15, 13, 3]), '#ff9db5', 3), [
      { at: 0, high: 1 },
      { at: 0.5, high: -1 },
      { at: 1, high: 1 },
    ]],
    [join(bar('M-46 0H34', 7, '#d8412f'), form(soft([[30, -10], [58, 0], [30, 10]], 3), '#ffcf4a', 3))],
  ]),
  hawkArrow: shot([
    [light(soft([[-80, -36], [66, 0], [-80, 36], [-50, 0]], 6), '#ffe0b0', 0.65), keys.pulse(0.06)],
    [join(bar('M-50 0H34', 8, '#c9743a'), form(soft([[28, -13], [64, 0], [28, 13]], 3), '#ff9a3c', 3))],
  ]),
  /** The costumes of the same archer: his arrow is a hawk now. */
  wingedArrow: shot([wing(-1), wing(1), [
    join(
      bar('M-50 0H34', 8, '#c9743a'),
      form(soft([[28, -13], [64, 0], [28, 13]], 3), '#ff9a3c', 3),
      patch(oval(36, -3, 3.4), ink),
    ),
  ]]),
  shortSpear: shot([...tail(110, 10, '#c9ced6'), [
    join(
      bar('M-44 0H30', 8, '#8a5a3c'),
      form(soft([[26, -13], [68, 0], [26, 13], [34, 0]], 3), palette.steel, 3),
      form(strand([[22, 4], [10, 17], [-2, 14]], [9, 13, 4]), '#8794a6', 3),
    ),
  ]]),
  squareShield: shot([...tail(70, 24, '#ffe0b0'), spun(board('#c4503f'))], 0.4),
  shieldRing: lasting(2.4, [
    [lying(stroke(oval(0, 0, 104), 6, '#ffcf4a')), keys.pulse(0.04)],
    ...around(8, (angle, i): Sprite => [
      i % 2
        ? join(
          bar('M0 12V-58', 7, '#8a5a3c'),
          form(soft([[-11, -52], [0, -86], [11, -52]], 3), palette.steel, 3),
        )
        : place(board('#c4503f'), 0, -24, 0, 0.92),
      keys.bob(4 + i % 3 * 2),
      polar(angle, 104, 44),
    ]).sort(backToFront),
  ]),
  wave: shot([...tail(90, 40, '#8ff0c9'), [sickle('#9df2d2', '#f3fff8'), keys.pulse()]]),
} satisfies Record<string, Effect>;
