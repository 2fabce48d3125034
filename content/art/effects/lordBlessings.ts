/** The lord's skills that help his generals. The ground is at 0, 0. */
import { bar, blob, form, join, mirrored, oval, palette, patch, place, soft,
  stroke } from '../board/index.ts';
import { bits } from './bits.ts';
import { together } from './combine.ts';
import { around, behind, burst, type Effect, lasting, lying, type Sprite } from './effect.ts';
import { keys, polar } from './keys.ts';
import { beam, light } from './light.ts';

/**
 * The drum is squashed at 0.12, 0.4 and 0.68, the very moments its three rings set out, so beats
 * and rings must be moved together; each beat is deeper, with high at 0.88, 0.86 and then 0.82. In
 * lightMark the ring of a1 climbs to -240 while it fades, close to the -250 at which the ring of
 * a2 bobs, so the one seems to become the other. The aura's eight points stand 45 degrees apart,
 * an eighth of a circle, and its spin of 0.125 is also an eighth: change the count and the spin
 * with it.
 */
export const lordBlessings = {
  drumWave: burst(
    1.5,
    [
      ...[0.12, 0.4, 0.68].flatMap((start, i): Sprite[] => [
        [
          lying(stroke(oval(0, 0, 110), 14, ['#ffc93f', '#ff8a4a', '#fff3d0'][i])),
          keys.after(start, keys.ring(0.3, 1.9)),
        ],
      ]),
      [
        join(
          ...[-1, 1].map((side) => bar(`M${side * 70} 4L${side * -40} -50`, 13, '#8a4b2d')),
          form(blob(mirrored([[0, -176], [76, -166], [98, -104], [76, -40], [0, -28]])), '#d8412f'),
          form(oval(0, -104, 68), '#fff0cf'),
          stroke(oval(0, -104, 47), 5, '#e2b77a'),
          form(blob([[-20, -98], [-14, -118], [8, -120], [22, -106], [10, -90], [-10, -88]]), '#e08a44', 3),
          ...Array.from(
            { length: 10 },
            (_, i) => place(patch(oval(0, -80, 5), palette.gold), 0, -104, i * 36),
          ),
        ),
        [
          { at: 0, wide: 0.2, high: 0.2 },
          { at: 0.1, by: 'spring' },
          { at: 0.12, high: 0.88, wide: 1.08 },
          { at: 0.22 },
          { at: 0.38 },
          { at: 0.4, high: 0.86, wide: 1.1 },
          { at: 0.5 },
          { at: 0.66 },
          { at: 0.68, high: 0.82, wide: 1.12 },
          { at: 0.8 },
          { at: 0.9 },
          { at: 1, wide: 0.4, high: 0.4, alpha: 0 },
        ],
      ],
    ],
    [0.02, 'sound_gu'],
  ),
  lightFlower: burst(
    1.2,
    [
      [
        lying(
          join(
            ...Array.from(
              { length: 10 },
              (_, i) =>
                place(
                  light('M0 -40Q-42 -100 0 -190Q42 -100 0 -40Z', i % 2 ? '#ffffff' : '#dff6ff', 0.85),
                  0,
                  0,
                  i * 36,
                ),
            ),
            stroke(oval(0, 0, 200), 10, '#ffffff'),
          ),
        ),
        [
          { at: 0, wide: 0.05, high: 0.05, turn: -40 },
          { at: 0.4, by: 'snap' },
          { at: 0.7, turn: 8 },
          { at: 1, wide: 1.2, high: 1.2, turn: 16, alpha: 0 },
        ],
      ],
      ...around(7, (angle): Sprite => [
        bits.twinkle('#ffffff', 17),
        keys.after(0.2, keys.rise(130)),
        polar(angle, 130, 54),
      ]),
    ],
    [0.02, 'sound_jinghua'],
  ),
  lightMark: together({
    a1: burst(0.7, [
      [behind(beam(56, 320, '#ffffff')), [
        { at: 0, high: 0.05 },
        { at: 0.4, by: 'snap' },
        { at: 0.7 },
        { at: 1, wide: 0, alpha: 0 },
      ]],
      [lying(stroke(oval(0, 0, 64), 10, '#ffffff')), [
        { at: 0 },
        { at: 0.8, y: -230, by: 'even' },
        { at: 1, y: -240, alpha: 0 },
      ]],
    ]),
    a2: lasting(1.8, [[
      lying(join(stroke(oval(0, 0, 44), 13, '#f0c95a'), stroke(oval(0, 0, 44), 6, '#fffbe0'))),
      keys.bob(5),
      [0, -250],
    ]]),
  }),
  /** White, so that the game can tint it. */
  aura: lasting(2.4, [
    [
      lying(
        join(
          light(oval(0, 0, 100), '#ffffff', 0.22),
          stroke(oval(0, 0, 100), 11, '#ffffff'),
          stroke(oval(0, 0, 76), 4, '#ffffff'),
        ),
      ),
      keys.pulse(0.05),
    ],
    [
      lying(
        join(
          ...Array.from(
            { length: 8 },
            (_, i) => place(light(soft([[-9, -84], [0, -118], [9, -84]], 2), '#ffffff'), 0, 0, i * 45),
          ),
        ),
      ),
      keys.spin(0.125),
    ],
  ]),
} satisfies Record<string, Effect>;
