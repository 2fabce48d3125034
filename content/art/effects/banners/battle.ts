/** What flashes up around a battle: the gates, victory and defeat. The middle is at 0, 0. */
import { bar, blob, box, form, join, mirrored, oval, palette, patch, place, soft, star,
  stroke } from '../../board/index.ts';
import { icons, raised } from '../../icons/index.ts';
import { bits } from '../bits.ts';
import { acting, type Actor, burst, type Effect, lasting, type Sprite } from '../effect.ts';
import { keys } from '../keys.ts';
import { rays } from '../light.ts';
import { lettering } from './words.ts';

/** Half of a gate as large as the view; its inner edge is at 0. */
const gateLeaf = join(
  form(box(0, -810, 380, 1620, 6), '#b8382f'),
  ...[95, 190, 285].map((x) => stroke(`M${x} -800V800`, 4, '#962a2c')),
  ...[-690, -530, -370, -210, 210, 370, 530, 690].flatMap((y) =>
    [48, 142, 238, 332].map((x) => form(oval(x, y, 19), palette.gold, 4))
  ),
  form(box(0, -96, 380, 192, 6), '#8e2433'),
  stroke('M8 -80H372M8 80H372', 6, palette.gold),
  form(soft(star(84, -6, 60, 48, 10), 6), palette.gold),
  raised('tiger', '#ffe9a0', { x: 84, y: -8, size: 76 }),
  stroke(oval(84, 58, 36), 20),
  stroke(oval(84, 58, 36), 11, '#e0a83c'),
);
/**
 * The leaf is drawn for the right half, and a width of -1 mirrors it for the left. As a key that
 * leaves out a value means its resting value, wide is repeated in each one; without it the left
 * leaf would flip over on the way. The offset of 400 is more than the leaf's 380, so its edge
 * clears the middle, and the 12 at 0.8 is the rebound after the gates meet.
 */
const shut = (side: number): Actor => [
  gateLeaf,
  {
    close: [
      { at: 0, x: side * 400, wide: side },
      { at: 0.7, wide: side, by: 'fall' },
      { at: 0.8, x: side * 12, wide: side },
      { at: 1, wide: side },
    ],
    open: [{ at: 0, wide: side }, { at: 0.15, wide: side }, { at: 1, x: side * 400, wide: side, by: 'fall' }],
  },
];
/**
 * Only the right half of the outline is written, from top to bottom, and mirrored adds the left.
 * Each stud is drawn at the top of the skin and then turned about 0, -4, the middle of the skin;
 * ten steps of 36 degrees close the circle, so another number of studs needs another step.
 */
const bigDrum = join(
  form(blob(mirrored([[0, -70], [74, -62], [92, 0], [74, 58], [0, 68]])), '#d8412f'),
  form(oval(0, -4, 62), '#fff0cf'),
  stroke(oval(0, -4, 43), 4, '#e2b77a'),
  ...Array.from({ length: 10 }, (_, i) => place(patch(oval(0, -54, 4.6), palette.gold), 0, -4, i * 36)),
);
/** A long pennant on a slanting pole. */
const flag = (colour: string, side: 1 | -1) =>
  join(
    bar(`M0 70L${side * 74} -176`, 10, '#8a4b2d'),
    form(oval(side * 76, -182, 9), palette.gold, 3),
    form(
      soft(
        [[side * 72, -172], [side * 226, -138], [side * 150, -116], [side * 206, -78], [side * 50, -92]],
        5,
      ),
      colour,
    ),
    stroke(`M${side * 82} -154L${side * 176} -134`, 5, palette.gold),
    form(oval(side * 98, -120, 15), '#fff0cf', 3),
  );
/**
 * Star and drum are joined into one drawing so that a single pulse moves both. The flags are
 * separate sprites, because each swings about its own foot at 50 to the left or right. The drum
 * comes after them and hides the lower ends of the poles, and the words lie over everything.
 */
const outcome = (words: string, colour: string, flags: string) =>
  lasting(2.4, [
    [rays('#ffcf4a', '#fff0a0', 280), keys.spin(1 / 6)],
    [flag(flags, -1), keys.swing(2), [-50, 20]],
    [flag(flags, 1), keys.swing(2), [50, 20]],
    [join(bigDrum, place(icons.star(), 0, -6, 0, 0.86)), keys.pulse(0.04)],
    [lettering(words, 84, '#ffe79a', colour), keys.bob(5), [0, 100]],
  ]);
/**
 * The second and fourth planks are the broken ones: their jagged tops reach only -30, where a
 * whole plank rises to -72. The list of angles is read with the same index as the positions, so a
 * sixth plank needs a sixth angle. The crossbar is added last and lies over them all.
 */
const brokenFence = join(
  ...[-80, -40, 0, 40, 80].map((x, i) =>
    place(
      form(
        soft(
          i % 2
            ? [[-16, 40], [-16, -20], [-6, -8], [2, -30], [16, -12], [16, 40]]
            : [[-16, 40], [-16, -50], [0, -72], [16, -50], [16, 40]],
          3,
        ),
        i % 2 ? '#d99a62' : '#c07c4c',
      ),
      x,
      0,
      [-9, 4, -3, 8, 12][i],
    )
  ),
  place(form(box(-110, -12, 220, 16, 5), '#a3623f'), 0, 6, 5),
);
/** What the winners have left behind. */
const plume = join(
  form('M-16 4C-14 -10 6 -14 26 -7C22 -3 20 -2 15 -1L17 2C12 6 8 7 2 6L3 9C-5 11 -12 9 -16 4Z', '#fff1d6', 2),
  stroke('M-25 8C-14 2 0 -3 16 -6', 1.6, '#b9865a'),
);
/**
 * The feather swings from side to side as it sinks, from -40 over 40 back to -20, and comes to
 * rest at 0.85. It is invisible in the first and the last key, which hides the jump from the
 * ground back to the top when the loop starts again.
 */
const defeat = (words: string) =>
  lasting(1.6, [
    [brokenFence],
    [
      plume,
      [
        { at: 0, y: -150, x: -40, turn: -30, alpha: 0 },
        { at: 0.15, y: -130, x: -20 },
        { at: 0.4, x: 40, y: -80, turn: 30 },
        { at: 0.65, x: -20, y: -30, turn: -20 },
        { at: 0.85, y: -6, turn: 4 },
        { at: 1, alpha: 0 },
      ],
      [10, -50],
      2,
    ],
    [lettering(words, 76, '#dfe3f4', '#4a3f68'), keys.bob(3), [0, 100]],
  ]);

/**
 * In versus the times depend on each other: the swords meet at 0.3, spring apart until 0.38 and
 * stand still from 0.5, while the flash waits for 0.3 and the character for 0.32. Move the clash,
 * and those two delays must follow. A resting sword stands at 36 and leans 38 degrees inwards,
 * which brings its tip, 176 up, to about 72 beyond the middle, so the blades cross.
 */
export const battleBanners = {
  cityGates: acting([shut(-1), shut(1)], { close: [0.5], open: [0.6] }),
  won: outcome('胜利', '#b8302f', '#d8412f'),
  lost: defeat('失败'),
  draw: lasting(1.6, [
    [bigDrum, keys.pulse(0.03)],
    [lettering('平局', 80, '#ffffff', '#4f7a8f'), keys.bob(4), [0, 100]],
  ]),
  versus: burst(1, [
    ...([-1, 1] as const).map((side): Sprite => [
      place(
        join(
          form(
            soft([[-15, 20], [-17, -130], [0, -176], [17, -130], [15, 20]], 4),
            side < 0 ? '#a9d0f4' : '#ffb9a0',
          ),
          form(box(-38, 16, 76, 17, 6), palette.gold),
          bar('M0 36V84', 15, '#8a4b2d'),
        ),
        0,
        0,
      ),
      [
        { at: 0, x: side * 320, turn: side * 100 },
        { at: 0.3, x: side * 30, turn: side * -38, by: 'fall' },
        { at: 0.38, x: side * 52, turn: side * -30 },
        { at: 0.5, x: side * 36, turn: side * -38 },
        { at: 1, x: side * 36, turn: side * -38 },
      ],
      [0, 20],
    ]),
    [
      bits.flash('#ffcf4a', 10),
      keys.after(0.3, [
        { at: 0, wide: 0.2, high: 0.2 },
        { at: 0.2, by: 'snap' },
        { at: 0.45, alpha: 0 },
        { at: 1, alpha: 0 },
      ]),
      [0, -40],
      2.4,
    ],
    [
      lettering('战', 96, '#fff6df', '#b8302f'),
      keys.after(0.32, [{ at: 0, wide: 2, high: 2, alpha: 0 }, { at: 0.25, by: 'spring' }, { at: 1 }]),
      [0, 0],
    ],
  ]),
} satisfies Record<string, Effect>;
