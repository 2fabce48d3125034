/** The back of a card, the deck in the hall, and the lights of a reveal. */
import { type Art, box, clipped, form, join, type Key, lightOf, oval, palette, patch, place, soft, star,
  stroke, text } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, around, burst, lasting, painted, type Sprite } from '../../effects/effect.ts';
import { keys, later, polar } from '../../effects/keys.ts';
import { light, rays } from '../../effects/light.ts';

/** Blue to gold: the qualities 3 to 7. */
const qualityTones = ['#5fa9e6', '#a86ae0', '#ff9a3c', '#e2402f', '#ffcf4a'];

const { gold } = palette;
const diamond = (x: number, y: number, size: number) => soft(star(x, y, size, size * 0.7, 4), 2);

/** 220 by 290, around 0, 0. */
export function cardBack(): Art {
  const field = box(-96, -131, 192, 262, 10);
  const lattice = Array.from({ length: 15 }, (_, i) => 32 * (i - 7))
    .map((x) => stroke(`M${x - 140} -140l280 280M${x + 140} -140l-280 280`, 2, '#8a2a44').paint).join('');
  return painted(
    join(
      form(box(-108, -143, 216, 286, 16), '#a8323c', 4.5),
      patch(field, '#661c3a'),
      painted(clipped('lattice', field, lattice)),
      stroke(field, 4, gold),
      ...[-1, 1].flatMap((x) => [-1, 1].map((y) => form(diamond(x * 94, y * 129, 14), gold, 2.6))),
      ...[-1, 1].map((y) => form(diamond(0, y * 100, 13), gold, 2.6)),
      form(soft(star(0, 0, 80, 66, 16), 4), gold, 3),
      form(oval(0, 0, 58), palette.red, 3),
      stroke(oval(0, 0, 49), 2.4, '#ffd98a'),
      painted(text('将', 0, 0, 72, { fill: '#fff0b8', outline: '#7a1a28', width: 9 })),
    ).paint,
  );
}

/** Ever wilder, from the moment at which the cards have closed ranks until they burst apart. */
const rattle = (side: number): Key[] =>
  Array.from({ length: 20 }, (_, i) => {
    const grown = 1 + i * 0.012;
    const swing = (i % 2 ? 1 : -1) * (1 + i * 0.32);
    return {
      at: 0.22 + i * 0.034,
      x: swing + side * 4,
      turn: swing * 0.7 + side * 2,
      wide: grown,
      high: grown,
    };
  });

/** A fan of five cards that floats, and is shuffled for a draw. */
export function deck() {
  const card = (side: number): Actor => {
    const size = 1 - Math.abs(side) * 0.1;
    const fanned = { x: side * 92, y: side * side * 13, turn: side * 12, wide: size, high: size };
    const float = [
      { at: 0, ...fanned },
      { at: 0.5, ...fanned, y: fanned.y - 16 + Math.abs(side) * 4, turn: side * 14 },
    ];
    return [cardBack(), {
      appear: [
        { at: 0, y: 200, wide: 0.2, high: 0.2, alpha: 0 },
        { at: 0.5 },
        { at: 1, ...fanned, by: 'spring' },
      ],
      loop: [...float, { at: 1, ...fanned }],
      click: [
        { at: 0, ...fanned },
        { at: 0.08, ...fanned, x: side * 120, turn: side * 18 },
        { at: 0.18, by: 'fall' },
        ...rattle(side),
        { at: 0.92, wide: 0.9, high: 0.9 },
        { at: 1, ...fanned, by: 'snap' },
      ],
    }];
  };
  return acting([-2, 2, -1, 1, 0].map(card), { appear: [0.6], loop: [3], click: [1.6] });
}

/** The moment in which a card's face comes up; drawn over a card of 142 by 188. */
export const cardFlips = qualityTones.map((colour, i) =>
  burst(0.7, [
    [light(box(-71, -94, 142, 188, 12), lightOf(lightOf(colour))), [
      { at: 0, wide: 0.1 },
      { at: 0.15, wide: 1.08, high: 1.08, alpha: 0.7 },
      { at: 0.45, wide: 1.15, high: 1.15, alpha: 0 },
      { at: 1, alpha: 0 },
    ]],
    ...Array.from({ length: Math.min(i, 2) }, (_, ring): Sprite => [
      painted(stroke(oval(0, 0, 110), 7 - 3 * ring, lightOf(colour)).paint),
      keys.after(ring * 0.15, keys.ring(0.7, 1.2 + i * 0.25)),
    ]),
    ...around(5 + i * 4, (angle, n) => [
      n % 2 && i > 1 ? bits.star() : bits.twinkle(lightOf(colour), 15),
      keys.away(angle, 120 + i * 26 + n % 3 * 22, 180, i * 12),
    ], 15),
  ])
);

/** The light behind a card, from purple to gold. */
export const cardGlows = qualityTones.slice(1).map((colour, i) =>
  lasting(2, [
    [light(box(-77, -100, 154, 200, 18), lightOf(colour), 0.7), keys.pulse(0.02)],
    [light(box(-84, -107, 168, 214, 24), colour, 0.35), later(keys.pulse(0.05), 0.4)],
    ...i > 0 ? [[rays(colour, lightOf(colour), 130 + i * 20), keys.spin(1 / 6)] satisfies Sprite] : [],
  ])
);

/** The halo of a new general, from purple to gold. */
export const halos = qualityTones.slice(1).map((colour, i) =>
  lasting(4, [
    [light(oval(0, 0, 125), colour, 0.35), keys.pulse(0.06)],
    [light(soft(star(0, 0, 150, 112, 12), 3), lightOf(colour), 0.3), keys.spin(1 / 12)],
    [painted(stroke(oval(0, 0, 112), 2.5, lightOf(colour)).paint), later(keys.pulse(0.04), 0.5)],
    ...around(
      6 + 2 * i,
      (angle, n) => [bits.twinkle('#fff6d0', 9), later(keys.rise(60, 5), n * 0.37), polar(angle, 135)],
    ),
  ])
);

/** The setting of the highest quality, laid over a card's frame. */
export function supremeFrame(): Art {
  const corner = join(
    form(soft([[-5, -5], [44, -5], [34, 9], [9, 9], [9, 34], [-5, 44]], 4), '#fff0a8', 2.6),
    form(oval(5, 5, 8), '#4fd0c4', 2.4),
  );
  const corners = [[0, 0], [220, 0], [220, 290], [0, 290]];
  return join(
    stroke(box(4, 4, 212, 282, 12), 4, '#fffbe8'),
    ...corners.map(([x, y], i) => place(corner, x, y, 90 * i)),
  );
}
