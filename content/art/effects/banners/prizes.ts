/** Boxes, ribbons and cards. */
import { type Art, blob, box, curve, form, ink, join, type Key, mix, oval, palette, patch, place, type Point,
  shadeOf, soft, stroke } from '../../board/index.ts';
import { bits } from '../bits.ts';
import { acting, type Actor, type Effect, lasting, type Sprite } from '../effect.ts';
import { keys, later } from '../keys.ts';
import { light, rays } from '../light.ts';
import { lettering } from './words.ts';

/**
 * Lid, body and lock are separate drawings because they part when the chest opens. All are drawn
 * in the coordinates of the closed chest, apart from the lock, which is set 2 lower, so without
 * any movement they already fit together.
 */
const chest = (wood: string, metal: string): Effect => {
  const lid = join(
    form(soft([[-92, 0], [-84, -54], [-44, -76], [44, -76], [84, -54], [92, 0]], 13), mix(wood, metal, 0.2)),
    ...[-60, 60].map((x) => form(box(x - 12, -72, 24, 76, 5), metal, 3)),
  );
  const body = join(
    form(box(-90, -4, 180, 96, 10), wood),
    ...[-60, 60].map((x) => form(box(x - 12, -2, 24, 94, 5), metal, 3)),
    form(box(-94, -8, 188, 20, 6), metal, 3),
  );
  const lock = join(
    form(soft([[-24, -18], [24, -18], [24, 22], [0, 38], [-24, 22]], 7), '#fff0b0'),
    ...[-8, 8].map((x) => patch(oval(x, -2, 4, 6), ink)),
    stroke(curve([-8, 12], [0, 17], [8, 12]), 4),
  );
  // Body, lid and lock share these keys, and hop as well, so the closed chest falls, squashes and
  // shakes as one piece. Changing them for a single actor would open a gap.
  const arrive: Key[] = [
    { at: 0, y: -300 },
    { at: 0.5, by: 'fall' },
    { at: 0.6, high: 0.84, wide: 1.1 },
    { at: 0.8, high: 1.06, y: -14 },
    { at: 1 },
  ];
  // It rests until 0.7 and shakes only in the remaining third. The first and last keys are both
  // neutral, so the repeat shows no jump.
  const hop: Key[] = [
    { at: 0 },
    { at: 0.7 },
    { at: 0.78, turn: -4 },
    { at: 0.86, turn: 4 },
    { at: 0.94, turn: -3 },
    { at: 1 },
  ];
  // The layers run from back to front: rays, body, glow, lid, lock. During open the lid presses
  // down until 0.3 and is up at 0.5; the rays from 0.35 and the glow from 0.36 start in between,
  // as if the light escaped through the gap. The lock has flown off and faded by 0.6.
  const actors: Actor[] = [
    [rays('#ffcf4a', '#fff6c0', 230), {
      open: keys.after(0.35, [{ at: 0, wide: 0.1, high: 0.1 }, { at: 0.4, by: 'snap' }, { at: 1, turn: 20 }]),
    }, [0, -20]],
    [body, {
      appear: arrive,
      idle: hop,
      open: [
        { at: 0 },
        { at: 0.3, high: 0.84, wide: 1.08 },
        { at: 0.45, high: 1.06 },
        { at: 0.6 },
        { at: 1 },
      ],
    }],
    [light(blob([[-80, 0], [0, -22], [80, 0], [0, 12]]), '#fff3a0'), {
      open: keys.after(0.36, [{ at: 0 }, { at: 1 }]),
    }, [0, -4]],
    [lid, {
      appear: arrive,
      idle: hop,
      open: [
        { at: 0 },
        { at: 0.3, y: 14 },
        { at: 0.5, y: -80, turn: -14, by: 'snap' },
        { at: 0.7, y: -66, turn: -10 },
        { at: 1, y: -66, turn: -10 },
      ],
    }],
    [lock, {
      appear: arrive,
      idle: hop,
      open: [
        { at: 0 },
        { at: 0.3, turn: 10 },
        { at: 0.6, x: 90, y: 60, turn: 200, alpha: 0, by: 'fall' },
        { at: 1, alpha: 0 },
      ],
    }, [0, 2]],
  ];
  // The names here must be those used in the actors' keys.
  return acting(actors, { appear: [0.6], idle: [2], open: [0.9] });
};

/**
 * The darker ends come first and begin at 188, so the band, which reaches 210, covers their inner
 * edges. The gold lines are bent upwards a little to follow the band's raised middle.
 */
const ribbon = (words: string, colour: string): Art =>
  join(
    ...[-1, 1].map((side) =>
      form(
        soft([[side * 188, -12], [side * 252, -12], [side * 232, 13], [side * 252, 40], [side * 188, 40]], 4),
        shadeOf(colour),
      )
    ),
    form(soft([[-210, -32], [0, -39], [210, -32], [210, 29], [0, 23], [-210, 29]], 5), colour),
    ...[-25, 18].map((y) => stroke(`M-201 ${y}Q0 ${y - 7} 201 ${y}`, 2.6, palette.gold)),
    place(lettering(words, 42, '#fff3cf', mix(colour, ink, 0.6)), 0, -6),
  );

/**
 * In reward the four twinkles share one set of keys, shifted by 0, 0.25, 0.5 and 0.75, so they
 * light up in turn. The keys start and end at the same small size, which keeps a shifted loop from
 * jumping in scale.
 */
export const prizes = {
  boxRays: lasting(4, [[rays('#ffcf4a', '#fff0a0', 260, 16), keys.spin(0.125)]]),
  silverChest: chest('#7a8ea8', '#dfe6ee'),
  goldChest: chest('#c4503f', palette.gold),
  reward: lasting(2, [
    [rays('#ffcf4a', '#fff0a0', 250), keys.spin(1 / 6)],
    [ribbon('恭喜获得', '#dc4433'), keys.bob(4)],
    ...([[-230, -20], [236, -14], [-190, 44], [190, 50]] as Point[]).map((at, i): Sprite => [
      bits.twinkle('#fff3b0', 18),
      later([
        { at: 0, wide: 0.2, high: 0.2 },
        { at: 0.5, turn: 45 },
        { at: 1, wide: 0.2, high: 0.2, turn: 90 },
      ], i / 4),
      at,
    ]),
  ]),
  rightAnswer: lasting(1.6, [[ribbon('答对了', '#3fae7f'), keys.bob(5)]]),
  wrongAnswer: lasting(1.6, [[ribbon('答错了', '#7c6a94'), keys.swing(2)]]),
} satisfies Record<string, Effect>;
