/** The egg's three clips: it drops into its nest, wobbles under the hammer, and is smashed. */
import type { Key } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, type Effect, still } from '../../effects/effect.ts';
import { keys, later, polar } from '../../effects/keys.ts';
import { during } from '../clips.ts';
import { chick, coin, cup, egg, hammer, lid, nest, splinter } from './props.ts';

/** Moments of the clip "click": the hammer lands, and the next egg begins to fall. */
const HIT = 0.24;
const NEXT = 0.8;

/**
 * Used twice: as the whole clip "appear", and squeezed into the end of "click" for the next egg.
 * The landing at 0.45 becomes 0.8 + 0.2 * 0.45 = 0.89 there, so the drop sounds at 0.4 and 0.88
 * have to move along with it.
 */
const drop: Key[] = [
  { at: 0, y: -220, alpha: 0, wide: 0.8 },
  { at: 0.45, wide: 0.92, high: 1.08, by: 'fall' },
  { at: 0.62, wide: 1.16, high: 0.82, by: 'snap' },
  { at: 1, by: 'spring' },
];

/**
 * Still for the first half, then four tilts at 0.56, 0.62, 0.68 and 0.74, and still again from
 * 0.82, so the loop closes without a jump.
 */
const wobble: Key[] = [{ at: 0 }, { at: 0.5 },
  ...[-5, 5, -4, 3].map((turn, i) => ({ at: 0.56 + i * 0.06, turn })), { at: 0.82 }, { at: 1 }];

/**
 * At HIT + 0.02 the whole egg is cut away and the cup and lid start in its place, so those three
 * moments must stay equal. with() puts the cut in place of the first key of the next drop and
 * leaves the shared drop unchanged. The lid's -180 undoes the shift of 180 it was drawn with. The
 * nest comes after egg and cup to stand in front of them.
 */
const eggs: Actor[] = [
  [egg, {
    appear: drop,
    loop: wobble,
    click: [
      { at: 0 },
      { at: HIT - 0.03, wide: 0.95, high: 1.04 },
      { at: HIT, wide: 1.18, high: 0.78, by: 'snap' },
      ...during(NEXT, 1, drop).with(0, { at: HIT + 0.02, alpha: 0, by: 'cut' }),
    ],
  }],
  [cup, {
    click: during(HIT + 0.02, NEXT + 0.06, [{ at: 0, wide: 1.18, high: 0.8 }, { at: 0.3, by: 'spring' }, {
      at: 0.9,
    }, { at: 1, alpha: 0 }]),
  }],
  [nest, { appear: still, loop: still, click: still }],
  [lid, {
    click: during(HIT + 0.02, 0.7, [
      { at: 0 },
      { at: 0.45, x: -130, y: -130, turn: -70, wide: 0.8, high: 0.8, by: 'snap' },
      { at: 1, x: -200, y: 150, turn: -190, wide: 0.6, high: 0.6, alpha: 0, by: 'fall' },
    ]),
  }, [0, -180]],
];

function swung(size: number): Actor {
  // The clips "appear" and "loop" end in this pose, and "loop" and "click" begin with it, so they
  // join smoothly.
  const rest = { turn: 6 };
  // Lying at -90 degrees, the head is 190 * size left of the hand, and x makes up for the size:
  // 186 + 0 - 190 = -4 for size 1, and 186 + 66.5 - 256.5 = -4 for 1.35. The larger hammer also
  // lands 21 higher, as its head is thicker.
  const landed = { x: 190 * size - 190, y: -150 - 60 * (size - 1), wide: size, high: size };
  return [hammer, {
    appear: [{ at: 0, turn: 40, alpha: 0 }, { at: 1, ...rest, by: 'spring' }],
    loop: [{ at: 0, ...rest }, { at: 0.5, y: -14, turn: -2 }, { at: 1, ...rest }],
    click: [
      { at: 0, ...rest },
      { at: HIT - 0.07, x: -70 * size ** 2, y: -110 / size ** 2, turn: 28, wide: size, high: size },
      { at: HIT, ...landed, turn: -90, by: 'fall' },
      { at: HIT + 0.03, ...landed, turn: -92 },
      { at: HIT + 0.2, y: -50, turn: 14, by: 'snap' },
      { at: 0.7, ...rest },
      { at: 1, ...rest },
    ],
  }, [186, -120]];
}

/**
 * The first key's -x cancels the chick's own place, so all of them burst out of the middle of the
 * egg and then spread. The one at x = 0 sits higher, at -56, inside the cup. They are gone by
 * 0.84, while the next egg falls.
 */
const hatched = (feathers: string, x: number, size: number): Actor => [chick(feathers), {
  click: during(HIT + 0.02, NEXT + 0.04, [
    { at: 0, x: -x, y: 30, wide: 0.5, high: 0.4 },
    { at: 0.2, y: -50, by: 'snap' },
    { at: 0.4, turn: -9, by: 'fall' },
    { at: 0.65, turn: 9 },
    { at: 0.88, turn: -7 },
    { at: 1, y: 30, alpha: 0 },
  ]),
}, [x, x ? 10 : -56], size];

const dizzyStars = [0, 1, 2].map((
  i,
): Actor => [bits.star(), { click: during(HIT + 0.14, NEXT, keys.orbit(76, 18, i / 3)) }, [0, -236]]);

const flash: Actor = [bits.flash('#ffe27a', 10), { click: during(HIT, HIT + 0.16, keys.pop()) }, [0, -200],
  2.6];

/** Shell, coins and stars, fanned out above the egg. */
const shower = (count: number) =>
  Array.from({ length: count }, (_, i): Actor => [
    [splinter(18), coin, splinter(12), bits.star()][i % 4],
    {
      click: during(
        HIT + i % 3 * 0.015,
        0.68 + i % 4 * 0.04,
        keys.away(160 + 220 * i / (count - 1), 170 + i * 37 % 90, i % 2 ? 400 : -320, 190),
      ),
    },
    [0, -170],
  ]);

/**
 * The delays of 0, 0.27, 0.54 and 0.81 spread the four over the loop, so that they don't flash
 * together.
 */
const twinkles = [200, 250, 320, 160].map((angle, i): Actor => {
  const [x, y] = polar(angle, 135, 150);
  return [bits.twinkle('#fffbe8', 16), { loop: later(keys.rise(30), i * 0.27) }, [x, y - 140]];
});

/**
 * Sound times are shares of the clip, like the keys. Using HIT for the crack keeps it on the blow:
 * 0.24 of 1.9 is about 0.46.
 */
const smash = (actors: Actor[]): Effect =>
  acting([...actors, ...dizzyStars, ...twinkles], {
    appear: [0.6, [0.4, 'sound_eggDrop']],
    loop: [2.8],
    click: [1.9, [0.1, 'sound_eggSwing'], [HIT, 'sound_eggCrack'], [0.88, 'sound_eggDrop']],
  });

const firstChick = hatched('#ffe98a', 0, 1.35);

/**
 * The chick comes before the egg so that shell and cup cover it. shower divides by its count less
 * one, so it needs at least 2.
 */
export const singleSmash = smash([firstChick, ...eggs, swung(1), flash, ...shower(12)]);
/**
 * The two side chicks follow the egg's parts and so stand in front of them, but still behind the
 * hammer and flash.
 */
export const tenfoldSmash = smash([
  firstChick,
  ...eggs,
  hatched('#ffc4d2', -170, 0.9),
  hatched('#bfe6f5', 170, 0.9),
  swung(1.35),
  flash,
  ...shower(30),
]);
