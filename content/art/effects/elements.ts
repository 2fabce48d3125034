/** Fire, ice and blasts. They are over in less than a second and keep to three colours. */
import { form, join, oval, place, soft, star } from '../board/index.ts';
import { bits } from './bits.ts';
import { around, behind, burst, type Effect, lying, type Sprite } from './effect.ts';
import { scorch, shock } from './ground.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

/**
 * Passes no events on, so clips made with it carry no cue for a hit or a sound.
 */
const hit = (sprites: Sprite[], seconds = 0.35) => burst(seconds, sprites);
/**
 * Spreads the pieces evenly by angle, but lets reach and size run through three values each, so
 * the ring looks ragged without chance and is the same on each build. The five embers of
 * `explosion` start at 40 degrees and go 72 further each time; with a reach of 130 they are given
 * 130, 93.6, 114.4, 130 and 93.6.
 */
const thrown = (
  count: number,
  draw: (i: number) => Sprite[0],
  reach: number,
  fall = 40,
  from = 0,
): Sprite[] =>
  around(
    count,
    (angle, i) => [
      draw(i),
      keys.away(angle, reach * [1, 0.72, 0.88][i % 3], 200, fall),
      [0, 0],
      [1, 0.8, 1.15][i % 3],
    ],
    from,
  );

/**
 * Lists run from back to front: in `explosion` the ring and clouds come first, then the orange
 * star, the yellow one and the pale core, each smaller so that the one beneath shows as a rim. In
 * `flamePillar` the three big flames stand behind the fighter and the two small ones before it.
 * Their second key comes at 0.2 plus 0.04 for each place, so 0.36 for the last; a seventh flame
 * would reach 0.44, past the next key at 0.4, and break the order of keys.
 */
export const elements = {
  fire: hit([
    [bits.flash('#f4662f', 9, '#ffd24a'), keys.pop(1.15)],
    ...around(5, (angle, i): Sprite => [
      bits.flame(),
      keys.away(angle, 52, 0, -34),
      [0, 10],
      [0.62, 0.44, 0.54][i % 3],
      (angle + 90) * 0.3,
    ], 198),
  ], 0.4),
  ice: hit([
    [bits.flash('#8fdcf7', 6, '#f0fdff'), keys.pop(1)],
    ...around(
      7,
      (angle): Sprite => [bits.shard('#c9f2ff', 32), keys.away(angle, 64), [0, 0], 0.9, angle + 90],
    ),
  ], 0.4),
  explosion: hit([
    [bits.ring('#fff3d0', 9, 80), keys.ring(0.2, 1.5)],
    ...around(7, (angle, i): Sprite => [
      bits.cloud(i % 2 ? '#9a7a80' : '#c4a8a4'),
      keys.after(0.2, keys.away(angle, 100, 0, -30)),
      [0, 0],
      0.9,
    ], 15),
    [form(soft(star(0, 0, 104, 66, 11), 12), '#f4662f'), keys.pop(1.05, 0.2)],
    [form(soft(star(0, 0, 72, 46, 10, 0.2), 9), '#ffc93f', 3), keys.pop(1, 0.1)],
    [light(oval(0, 0, 34), '#fff8dc'), [
      { at: 0 },
      { at: 0.5, wide: 1.2, high: 1.2 },
      { at: 0.8, alpha: 0 },
      { at: 1, alpha: 0 },
    ]],
    ...thrown(5, () => bits.ember('#ffe27a'), 130, 30, 40),
  ], 0.6),
  flamePillar: burst(0.8, [
    scorch('#6a2420', 0.1),
    ...([[0, -10, 3.3], [-54, 0, 2.1], [56, 0, 2.3], [-30, 14, 0.9], [28, 16, 1]] as const).map((
      [x, y, size],
      i,
    ): Sprite => [
      i < 3 ? behind(bits.flame('#f4662f')) : bits.flame('#ff8a3c'),
      [
        { at: 0, high: 0, wide: 0.5 },
        { at: 0.2 + i * 0.04, high: 1.15, by: 'snap' },
        { at: 0.4, high: 0.9, wide: 1.1 },
        { at: 0.6, high: 1.12 },
        { at: 0.8, high: 0.8 },
        { at: 1, high: 0, wide: 0.4 },
      ],
      [x, y],
      size,
    ]),
    ...around(6, (_, i): Sprite => [
      bits.ember(),
      keys.after(0.15 + i % 3 * 0.1, keys.rise(170, i % 2 ? 20 : -20)),
      [
        -60 + i * 24,
        -20,
      ],
      1.3,
    ]),
  ]),
  earthquake: burst(0.8, [
    shock('#e9d2a4', 0, 110),
    [
      lying(
        join(
          ...[0, 68, 140, 200, 262, 318].map((turn, i) =>
            place(
              light(
                soft([[0, -9], [46, -14], [62, 2], [104 + i % 2 * 24, -6], [66, 14], [40, 6], [0, 9]], 2),
                '#5a3028',
              ),
              0,
              0,
              turn,
            )
          ),
        ),
      ),
      [{ at: 0, wide: 0.1, high: 0.1 }, { at: 0.25, by: 'snap' }, { at: 0.75 }, { at: 1, alpha: 0 }],
    ],
    ...around(8, (angle, i): Sprite => [
      bits.stone(i % 2 ? '#b98f70' : '#d9b99a', 16),
      keys.after(0.08, keys.away(angle, 104, 180, 84)),
      [0, -6],
      [1, 1.4, 0.8][i % 3],
    ], 196),
  ]),
} satisfies Record<string, Effect>;
