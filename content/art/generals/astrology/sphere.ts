/** The armillary sphere: its rings drift, and whirl when stars are drawn. A brass rooster keeps watch on top. */
import { type Art, bar, blob, box, curve, form, join, type Key, oval, palette, patch, place, soft, star,
  stroke, text } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, painted, still } from '../../effects/effect.ts';
import { keys, polar, repeated } from '../../effects/keys.ts';
import { many } from '../../places/brush.ts';

/**
 * Draws the parts of the sphere and joins them into one figure with the clips appear, loop and
 * click. Parts are listed from back to front: stand, dial, orb, rings, vane and the two flares.
 * Each part carries its own keys for each clip, with moments as fractions of the clip's length, so
 * changing a length at the end stretches all movements alike. The click is built around one shared
 * moment, FLARE.
 */
const { gold } = palette;
const bronze = '#c9853a';
/** The moment of the clip "click" at which the sphere flares. */
const FLARE = 0.78;

const branches = [...'子丑寅卯辰巳午未申酉戌亥'];

/**
 * The band has its middle at 226 and is 48 wide, so it runs from 202 to 250, just where the two
 * thin circles lie. Signs sit every 30 degrees and the ticks 15 degrees further, halfway between
 * them.
 */
const dial = join(
  patch(oval(0, 0, 250), '#141a5a', 0.55),
  stroke(oval(0, 0, 226), 48, '#27307a'),
  ...[202, 250].map((radius) => stroke(oval(0, 0, radius), 4, '#9fd8ff')),
  ...branches.map((sign, i) => place(painted(text(sign, 0, -226, 32, { fill: '#dff3ff' })), 0, 0, i * 30)),
  ...many(12, (i) => place(stroke('M0 -204V-248', 2.4, '#9fd8ff'), 0, 0, i * 30 + 15)),
);

/**
 * The two beads sit at opposite ends of one diameter.
 */
const ring = (radius: number, colour: string): Art =>
  join(
    painted(bar(oval(0, 0, radius), 13, colour).paint),
    ...[0, 180].map((angle) => painted(form(oval(...polar(angle, radius), 14), '#dff3ff').paint)),
  );

const orb = join(
  form(oval(0, 0, 66), '#6fc8ff'),
  patch(oval(4, -4, 48), '#c9f0ff', 0.8),
  patch(soft(star(0, 0, 44, 12, 4), 3), '#ffffff'),
);

const stand = join(
  ...[-1, 1].map((side) =>
    bar(curve([side * 30, 350], [side * 120, 290], [side * 222, 190], [side * 268, 30]), 22, bronze)
  ),
  ...[-1, 1].map((side) => form(oval(side * 268, 14, 22), gold)),
  form(soft([[-26, 256], [26, 256], [52, 360], [-52, 360]], 8), bronze),
  form(box(-120, 346, 240, 30, 10), gold),
  form(box(-156, 372, 312, 34, 10), bronze),
);

/**
 * Its foot is at 0, 0, so that it can be set on the dial's upper edge, at -250, and turn about
 * that point.
 */
const vane = join(
  bar('M0 0V-22', 8, bronze),
  form(blob([[16, -40], [34, -78], [48, -62], [42, -36]]), bronze),
  form(blob([[-34, -82], [-26, -96], [-14, -90], [-16, -76]]), palette.red),
  form(soft([[-34, -72], [-50, -65], [-33, -58]], 2), palette.amber),
  form(blob([[-34, -74], [-16, -78], [-6, -54], [28, -52], [22, -24], [-18, -22], [-34, -46]]), gold),
  patch(oval(-24, -67, 3), '#43201a'),
);

/**
 * Keeps the part at no size until the given moment, then lets it spring out; a later moment makes
 * parts appear one after another.
 */
const grows = (
  from: number,
): Key[] => [{ at: 0, wide: 0, high: 0 }, { at: from, wide: 0, high: 0 }, { at: 1, by: 'spring' }];

/** Seen from the side, a ring that turns is an oval that narrows and widens. */
const tumbling = (times: number): Key[] =>
  repeated([{ at: 0, high: 0.3 }, { at: 0.5, high: 1 }, { at: 1, high: 0.3 }], times);

/**
 * The last number is how often a ring tumbles in a loop: 1, 2 and 3 times, and 4, 5 and 6 in a
 * click. These must stay whole for the clip to close on itself. Appear ends at a height of 0.3
 * because the tumbling starts there.
 */
const rings = ([[186, gold, 25, 1], [150, '#ffe9a0', -40, 2], [112, gold, 90, 3]] as const).map((
  [radius, colour, turn, pace],
): Actor => [ring(radius, colour), {
  appear: [{ at: 0, wide: 0, high: 0 }, { at: 1, high: 0.3, by: 'spring' }],
  loop: tumbling(pace),
  click: tumbling(3 + pace),
}, [0, 0], 1, turn]);

/**
 * Has keys for the click alone, and they begin at FLARE.
 */
const flare = (art: Art, size: number): Actor => [art, { click: keys.after(FLARE, keys.ring(0.2, size)) }];

/**
 * In the click of 1.8 seconds the flare comes at about 1.4. The orb draws in just before it, at
 * 0.72, and bursts at 0.82. The dial ends on 720 degrees, two full turns, and so stands as it
 * began.
 */
export const sphere = acting([
  [stand, { appear: still, loop: still, click: still }],
  [dial, {
    appear: [{ at: 0, turn: -90, alpha: 0 }, { at: 1, by: 'snap' }],
    loop: keys.swing(8).map((key) => ({ ...key, turn: (key.turn ?? 0) + 8 })),
    click: [{ at: 0 }, { at: FLARE, turn: 660, by: 'fall' }, { at: 1, turn: 720, by: 'snap' }],
  }],
  [orb, {
    appear: grows(0.3),
    loop: repeated(keys.pulse(0.1), 4),
    click: [{ at: 0 }, { at: FLARE - 0.06, wide: 0.6, high: 0.6 }, {
      at: FLARE + 0.04,
      wide: 2,
      high: 2,
      by: 'snap',
    }, { at: 1 }],
  }],
  ...rings,
  [vane, {
    appear: grows(0.5),
    loop: repeated(keys.swing(3), 3),
    click: repeated([{ at: 0 }, { at: 0.5, wide: -1, y: -12 }, { at: 1 }], 5),
  }, [0, -250]],
  flare(bits.ring('#dff3ff', 10, 110), 3.4),
  flare(bits.twinkle('#ffffff', 120), 3),
], { appear: [0.7], loop: [12], click: [1.8, [0.01, 'sound_starWhirl']] });
