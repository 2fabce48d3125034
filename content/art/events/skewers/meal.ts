/** The pot of skewers, its cook, and a guest who ordered it too hot. The counter's top is at 0. */
import { type Art, bar, box, curve, drawn, form, join, type Key, oval, patch, place, stroke,
  text } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, type Effect, painted, still } from '../../effects/effect.ts';
import { keys, later } from '../../effects/keys.ts';
import { keeperArt, type KeeperLook } from '../../shop/keepers.ts';
import { during } from '../clips.ts';

/** Moments of the clip "click": the skewers reach the beak, and the heat arrives. */
const BITE = 0.34;
/**
 * A share of the clip, not a time: with a length of 2, it falls at 1.12. The cook's fright, the
 * change of guest, the flames and the breath's sound hang on it, so they shift together. It has to
 * stay later than `BITE`.
 */
const FIRE = 0.56;
/**
 * For art that stays motionless through the three clips.
 */
const always = { appear: still, loop: still, click: still };
const morsels = ['#e8763a', '#8cc457', '#f6e3b8', '#c9452f', '#a06a48'];

/**
 * `first` varies both shape and colour. Skewer 0 takes colours 0, 2 and 4, and skewer 1 takes 1, 3
 * and 0; steps of 2 among five colours never repeat one on the same stick. Ovals and boxes swap
 * places between neighbouring numbers.
 */
const skewer = (first: number) =>
  join(
    bar('M0 40V-190', 5, '#f0d29a'),
    ...[0, 1, 2].map((i) =>
      form(
        (first + i) % 2 ? oval(0, -50 - 38 * i, 20, 17) : box(-19, -66 - 38 * i, 38, 32, 9),
        morsels[(first + 2 * i) % 5],
        3,
      )
    ),
    ...[0, 1, 2].map((i) => patch(oval(5 - 6 * i, -54 - 37 * i, 3, 2), '#fffbe8')),
  );

/**
 * Kept apart from the bowl so that the standing skewers can go between them: in front of the
 * broth, behind the bowl's wall.
 */
const broth = join(form(oval(0, -120, 150, 36), '#f3efe3'), form(oval(0, -117, 134, 27), '#d63a1e', 2.4));
const bowl = join(
  form(
    'M-150 -120C-120 -76 120 -76 150 -120C150 -40 100 -6 70 0H-70C-100 -6 -150 -40 -150 -120Z',
    '#f3efe3',
    4,
  ),
  stroke(curve([-136, -86], [-70, -70], [0, -66], [70, -70], [136, -86]), 7, '#2f6fb0'),
  ...[-80, 80].map((x) => stroke(`M${x - 14} -36q-4 -20 14 -18q16 4 8 16q-8 6 -12 -2`, 4, '#2f6fb0')),
  painted(text('钵', 0, -33, 46, { fill: '#2f6fb0' })),
);

/**
 * He bobs until the heat arrives, then shrinks back within 0.06 and stays low until 0.9. The last
 * key returns him to rest, so that the loop can follow without a jump.
 */
const cook: Actor = [
  keeperArt({ eyes: 'sneaky', beak: 'smile', gear: ['towel', 'cookApron', 'ladle'] }),
  {
    appear: still,
    loop: keys.bob(8),
    click: [{ at: 0 }, { at: FIRE }, { at: FIRE + 0.06, x: -20, turn: -12, high: 0.8, by: 'snap' }, {
      at: 0.9,
      x: -20,
      turn: -12,
      high: 0.8,
    }, { at: 1 }],
  },
  [-240, -30],
  1.3,
];

/**
 * Mirrors the figure about its own x = 0, so its place and size are unaffected.
 */
const facingLeft = (art: Art) => painted(`<g transform="scale(-1 1)">${drawn(art)}</g>`);

/**
 * `look` is spread last, so it can replace the default feathers, as the burning guest does with
 * red.
 */
const guest = (
  look: KeeperLook,
  acts: Actor[1],
): Actor => [facingLeft(keeperArt({ feathers: '#ffd978', gear: ['bib'], ...look })), acts, [236, -10], 1.3];
/**
 * Seven keys make three bites: the odd ones squash the figure, and the first and last leave it at
 * its normal size.
 */
const chewing: Key[] = [0, 1, 2, 3, 4, 5, 6].map((i) => ({
  at: i / 6,
  high: i % 2 ? 0.88 : 1,
  wide: i % 2 ? 1.08 : 1,
}));

/**
 * One guest in three moods, drawn at the same place. The hungry one is cut out at `BITE` and comes
 * back at 0.94, while the chewing one fills the time up to `FIRE` and the burning one the time
 * from there to 0.94. These limits have to meet, or two guests overlap or none is there.
 */
const guests = [
  guest(
    { eyes: 'greedy', beak: 'drool' },
    {
      appear: still,
      loop: keys.swing(3),
      click: [{ at: 0 }, { at: BITE, alpha: 0, by: 'cut' }, { at: 0.94, by: 'cut' }, { at: 1 }],
    },
  ),
  guest({ eyes: 'happy', beak: 'shut' }, { click: during(BITE, FIRE, chewing) }),
  guest(
    { eyes: 'crazy', beak: 'scream', feathers: '#ff6a4a' },
    {
      click: during(FIRE, 0.94, [{ at: 0 }, { at: 0.2, y: -70, turn: 18, by: 'snap' }, {
        at: 0.8,
        y: -60,
        turn: 12,
      }, { at: 1, by: 'fall' }]),
    },
  ),
];

/**
 * The list runs from the outermost skewers to the upright one, which therefore stands in front. A
 * turn of 38 also shifts the foot by about 91, which spreads the skewers over the broth. Each
 * starts its fall 0.07 after the one before.
 */
const standing = [-38, 38, -25, 25, -12, 12, 0].map((turn, i): Actor => [skewer(i), {
  ...always,
  appear: during(i * 0.07, 1, [{ at: 0, y: -160 }, { at: 0.5, by: 'fall' }, { at: 1 }]),
  loop: later(keys.swing(1.5), i * 0.2),
}, [turn * 2.4, -104], 1, turn]);

const served = (count: number) =>
  Array.from({ length: count }, (_, i): Actor => {
    // Centres the fan on 0: a single skewer gets 0, and ten run from -4.5 to 4.5, which puts the
    // outer ones 99 to the side and turns them by 58.5 degrees.
    const spread = i - (count - 1) / 2;
    // The skewers rise as a fan, gather, and shrink towards the beak. Each ends 0.008 later than
    // the last: the tenth at 0.512, still ahead of `FIRE` at 0.56. From sixteen skewers on, the
    // last would no longer finish before the heat.
    return [skewer(i), {
      click: during(0, BITE + 0.1 + i * 0.008, [
        { at: 0 },
        { at: 0.35, x: spread * 22, y: -170, turn: spread * 13, by: 'snap' },
        { at: 0.5, x: spread * 22, y: -176, turn: spread * 13 },
        { at: 0.8, x: 50, y: -40, turn: 84 + spread * 4 },
        { at: 1, x: 130, y: -10, turn: 90, wide: 0.4, high: 0.4 },
      ]),
    }, [0, -120]];
  });

const flames = (count: number, reach: number) =>
  Array.from({ length: count }, (_, i): Actor => {
    // Dividing by the count spreads the starts over the same 0.16 however many flames there are.
    // The first leaves at 0.6 and the last before 0.76, so with 0.2 of flight they are done before
    // 0.96.
    const from = FIRE + 0.04 + 0.16 * i / count;
    return [place(bits.flame(), 0, 0, -60), {
      click: during(from, from + 0.2, keys.away(200 + i * 17 % 34, reach)),
    }, [170, -200], 1.6 + i % 3 * 0.5];
  });

/**
 * The puffs rise a third of a cycle apart, so the steam doesn't pulse.
 */
const steam = [-70, 10, 80].map((
  x,
  i,
): Actor => [bits.puff('#fff6e6', 13), { loop: later(keys.rise(110, 12), i / 3) }, [x, -270]]);

/**
 * The order of the list is the order of depth: cook and guests behind, then broth, standing
 * skewers and bowl, then whatever flies in front. The two meals differ just in the served skewers
 * and the flames.
 */
const meal = (skewers: number, fire: Actor[]): Effect =>
  acting([cook, ...guests, [broth, always], ...standing, [bowl, always], ...served(skewers), ...fire,
    ...steam], {
    appear: [0.7, [0.4, 'sound_brothDrip']],
    loop: [2.4],
    click: [2, [0.02, 'sound_brothDrip'], [BITE, 'sound_munch'], [FIRE, 'sound_chilliBreath']],
  });

export const oneSkewer = meal(1, flames(6, 220));
/**
 * Ten skewers bring more fire that also flies twice as far, 440 instead of 220.
 */
export const tenSkewers = meal(10, flames(16, 440));
