/** What a general's weapon leaves on whoever it hits; the middle of the body is at 0, 0. */
import { type Art, bar, blob, form, ink, join, oval, palette, patch, place, soft, star, strand, stroke,
  text } from '../board/index.ts';
import { bits } from './bits.ts';
import { bodyHeight, lowered, together } from './combine.ts';
import { around, burst, type Effect, type Sprite } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';
import { chips, grow, ripple } from './prints.ts';

/** A cut: thin, bright, drawn from one end to the other. */
const cut = (turn: number, colour: string, start = 0, size = 1): Sprite => [
  join(
    light(strand([[-86, 6], [-30, -7], [30, -7], [86, 6]], [2, 19, 19, 2]), colour),
    light(strand([[-70, 4], [-20, -5], [20, -5], [70, 4]], [1, 7, 7, 1]), '#ffffff'),
  ),
  keys.after(start, [
    { at: 0, wide: 0.1 },
    { at: 0.35, by: 'snap' },
    { at: 0.65 },
    { at: 1, high: 0.1, wide: 1.15, alpha: 0 },
  ]),
  [0, 0],
  size,
  turn,
];
/**
 * One drawing serves two clips of `ink`, the second time turned by 40 and at 0.6 of the size. Its
 * channels are 75, 63 and 82, only 19 apart, and inColour leaves anything under 26 alone, so
 * dyeing the effect would not change the blot.
 */
const inkBlot = form(
  blob([
    [-44, -8],
    [-30, -34],
    [-4, -28],
    [16, -44],
    [36, -20],
    [52, 0],
    [30, 16],
    [26, 38],
    [-4, 28],
    [-32, 36],
    [-34, 12],
  ]),
  '#4b3f52',
);
/**
 * Zero lies close to the point, which ends at 6, so a longer shaft only reaches further back and
 * the head stays where the hit is. The shaft stops at -26, underneath the head that is painted
 * over it. The point faces down; the thrust in `spear` turns it by -90 to face right, the way it
 * travels.
 */
const spear = (length: number) =>
  join(
    bar(`M0 ${-length}V-26`, 9, '#8a5a3c'),
    form(soft([[-13, -34], [0, 6], [13, -34], [0, -42]], 3), palette.steel, 3),
    form(strand([[0, -42], [-14, -54], [-20, -68]], [8, 13, 4]), '#e2483a', 3),
  );
/** A poem, one character at a time. */
const verse = ['诗', '成', '鸡'].map((letter): Art => ({
  rim: '',
  paint: text(letter, 0, 1, 34, { fill: '#4b3f52', outline: '#fff6e6', width: 1 }),
}));

/**
 * A sprite is a drawing, its keys, and optionally a place, a size and a turn; key times run from 0
 * to 1 as shares of the clip. Effects made with together answer only to the clip names given
 * there. lowered takes positive depths downwards, so the falling spear is raised by 80 and the
 * poem brought down by 80. The poem's tiles stand at -110, -66 and -22 and start 0.1 apart from
 * the top, which keeps the reading order. `satisfies` checks the entries yet keeps their names
 * known to the compiler.
 */
export const blows = {
  plain: burst(0.25, [[form(soft(star(0, 0, 44, 17, 6), 3), '#ffffff', 3), keys.pop(1)]]),
  redCrescent: burst(0.35, [[bits.sickle(84, 36, '#ff5a44', '#ffe3a0'), [
    { at: 0, turn: -70, wide: 0.6, high: 0.6 },
    { at: 0.5, turn: 30, by: 'snap' },
    { at: 1, turn: 50, alpha: 0 },
  ]]]),
  blueCross: burst(0.35, [cut(40, '#5fa9f0'), cut(-40, '#5fa9f0', 0.2)]),
  deepCut: burst(0.3, [cut(-58, '#ffb45a', 0, 1.1), ...chips(bits.spark('#ffe27a'), 5, 74)]),
  /** The commonest hit, from any side and by any weapon: small, so that a volley does not hide the chicken. */
  struck: burst(0.3, [
    [bits.ring('#ffffff', 6, 34), keys.ring(0.3, 1.4)],
    [bits.flash('#ffd24a', 6), keys.pop(1), [0, 0], 0.6, 15],
    ...chips(bits.feather(), 2, 64, 0.05),
  ]),
  chains: burst(
    0.6,
    [-1, 1].map((side): Sprite => [
      join(...[0, 1, 2, 3].map((i) => place(bits.link(), i * 23 - 34, 0))),
      [
        { at: 0, x: side * 90, alpha: 0 },
        { at: 0.25, by: 'fall' },
        { at: 0.35, wide: 0.9 },
        { at: 0.5 },
        { at: 0.8 },
        { at: 1, alpha: 0 },
      ],
      [0, side * 13 + 6],
      1,
      side * 16,
    ]),
  ),
  claws: burst(
    0.4,
    [-34, 0, 34].map((x, i): Sprite => {
      // cut is used for its drawing, keys and size; the gap in the pattern skips its place. The
      // starts of 0, 0.07 and 0.14 make the scratches follow one another from left to right.
      const [art, own, , size] = cut(106, '#a8203a', i * 0.07, 1.05);
      // The turn of 112 and the places 34 apart belong together: a flatter turn would bring the
      // scratches closer to each other.
      return [art, own, [x, 0], size, 112];
    }),
  ),
  spear: together({
    a1: burst(0.35, [
      [place(spear(130), 0, 0, -90), [
        { at: 0, x: -130, alpha: 0 },
        { at: 0.35, x: 30, by: 'fall' },
        { at: 0.7, x: 60 },
        { at: 1, x: 130, alpha: 0 },
      ]],
      [bits.ring('#fff3d0', 6, 30), keys.after(0.25, keys.ring(0.3, 1.4))],
    ]),
    // The game places it below the feet.
    a2: lowered(
      burst(0.8, [ripple('#e9d2a4', 0.28), [spear(150), [
        { at: 0, y: -330 },
        { at: 0.28, by: 'fall' },
        { at: 0.34, turn: 6 },
        { at: 0.42, turn: -4 },
        { at: 0.5 },
        { at: 0.85 },
        { at: 1, alpha: 0 },
      ]]]),
      -bodyHeight,
    ),
  }),
  ink: together({
    a1: burst(0.45, [[inkBlot, grow]]),
    a2: burst(0.45, [[place(inkBlot, 0, 0, 40, 0.6), grow], ...chips(bits.bubble('#4b3f52', 9), 7, 78)]),
    a3: lowered(
      burst(
        0.8,
        verse.map((art, i): Sprite => [
          join(form(soft([[-21, -21], [21, -21], [21, 21], [-21, 21]], 3), '#fff6e6', 3), art),
          keys.after(i * 0.1, [
            { at: 0, y: -220 },
            { at: 0.35, by: 'fall' },
            { at: 0.8 },
            { at: 1, alpha: 0 },
          ]),
          [0, -22 - (2 - i) * 44],
        ]),
      ),
      bodyHeight,
    ),
    a4: burst(0.7, [
      ripple('#4b3f52', 0, 22),
      ripple('#8d7a9c', 0.14, 7),
      ...around(
        8,
        (angle): Sprite => [bits.bubble('#4b3f52', 9), keys.after(0.1, keys.away(angle, 110, 0, 20))],
      ),
    ]),
  }),
  fishSlap: burst(0.5, [
    [form(soft(star(0, 0, 48, 30, 8, 0.3), 12), '#bfe9f5', 3), keys.after(0.2, keys.pop(1))],
    [
      join(
        form(
          blob([
            [-64, -20],
            [-46, -3],
            [-8, -20],
            [42, -16],
            [64, 0],
            [42, 16],
            [-8, 20],
            [-46, 5],
            [-64, 22],
            [-58, 0],
          ]),
          '#9fb6c0',
        ),
        patch(oval(42, -3, 5), ink),
        stroke('M22 -11q8 11 0 22', 3.4, '#6f8a96'),
      ),
      [
        { at: 0, turn: -100, x: -30, y: -50 },
        { at: 0.25, turn: 12, by: 'fall' },
        { at: 0.4, turn: -8 },
        { at: 0.7, turn: 0 },
        { at: 1, alpha: 0 },
      ],
    ],
    ...chips(bits.drop('#bfe9f5'), 5, 80, 0.22),
  ]),
} satisfies Record<string, Effect>;
