/** A clockwork hen whose glass belly is full of capsules. She stands at 0, 0. */
import { bar, blob, box, form, ink, join, type Key, oval, palette, patch, place, soft, stroke,
  text } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { acting, type Actor, type Effect, painted, still } from '../../effects/effect.ts';
import { keys, later, polar, repeated } from '../../effects/keys.ts';
import { during } from '../clips.ts';

/** Moments of the clip "click": the crank has turned, and the capsules open. */
const LAID = 0.4;
/**
 * Both moments are fractions of the clip, not seconds. The tenth capsule leaves at 0.4 + 9 * 0.012
 * = 0.508, which must stay below this value or its track would run backwards.
 */
const OPEN = 0.78;
/**
 * The y of the middle of the glass. Heap, wings and head are placed from it and move along with
 * it, but the cabinet and crank have heights of their own.
 */
const BELLY = -470;
const { gold, red, white, amber } = palette;
const colours = ['#ff7a93', '#5fb3d9', '#ffcf4a', '#6fcf8f', '#b48ae8'];
/**
 * Spread first in an actor's clips, so that the tracks written after it replace the still ones.
 */
const always = { appear: still, idle: still, click: still };

/**
 * The remainder lets any index from 0 up choose a colour: 5 gives the first again. The 5 must
 * match the length of `colours`, here and in the flash of `laid`.
 */
const capsule = (i: number) =>
  join(
    form(oval(0, 0, 38), white),
    form('M-38 0C-38 -51 38 -51 38 0Z', colours[i % 5]),
    patch(oval(14, -21, 7, 4), '#ffffff', 0.8),
  );

/**
 * `side` mirrors both offset and turn. The inner end of the longest feather is at 52 - 62 = -10,
 * so it overlaps the joint at 0.
 */
const feathers = (side: number) =>
  join(
    ...[0, 1, 2].map((i) =>
      place(form(oval(side * 52, 0, 62 - 8 * i, 23), i % 2 ? amber : gold), 0, 26 * i, side * (24 * i - 14))
    ),
  );

/**
 * Later shapes cover earlier ones, so the body hides the tops of the feet. The index pairs each
 * badge with one character of the string.
 */
const cabinet = join(
  ...[-84, 84].map((x) => form(soft([[x - 50, 0], [x - 14, -44], [x + 14, -44], [x + 50, 0]], 8), amber)),
  form(soft([[-130, -310], [130, -310], [168, -34], [-168, -34]], 22), red, 4),
  form(box(-176, -56, 352, 28, 12), gold),
  form(box(-146, -326, 292, 36, 16), gold),
  form('M-52 -56V-104C-52 -160 52 -160 52 -104V-56Z', '#4a1c2c'),
  ...[-100, 100].map((x, i) =>
    join(form(oval(x, -200, 25), white), painted(text('幸运'[i], x, -200, 30, { fill: red })))
  ),
);

const crank = join(
  form(oval(0, 0, 52), '#ffe9a0'),
  bar('M-44 0H44', 24, palette.jade),
  form(oval(0, 0, 11), gold),
);

/**
 * In the comb, 0 counts as false, so the middle lobe gets -142 and stands 14 higher than its
 * neighbours.
 */
const head = join(
  ...[-34, 34, 0].map((x) => form(oval(x, x ? -128 : -142, 24, 32), red)),
  form(blob([[-86, 0], [-76, -80], [0, -122], [76, -80], [86, 0], [0, 14]]), white, 4),
  ...[-1, 1].flatMap((side) => [
    patch(oval(side * 36, -64, 13, 16), ink),
    patch(oval(side * 36 + 4, -70, 5), '#ffffff'),
    patch(oval(side * 58, -36, 14, 9), '#ffb3b8'),
  ]),
  form(oval(0, -12, 11, 16), red),
  form(soft([[-24, -46], [0, -60], [24, -46], [0, -20]], 6), amber),
  form(box(-98, -4, 196, 26, 12), gold),
);

/**
 * Three bounces are squeezed into the time before `LAID`: their last key moves from 1 to 0.4, and
 * the added key holds the rest pose to the end. An odd `reach` tilts one way, an even one the
 * other, so it should be a whole number.
 */
const shaking = (reach: number): Key[] => [
  ...repeated([{ at: 0 }, { at: 0.5, y: -reach, turn: reach % 2 ? 40 : -40, by: 'snap' }, {
    at: 1,
    by: 'fall',
  }], 3)
    .map((key) => ({ ...key, at: key.at * LAID })),
  { at: 1 },
];

/** Rows of the heap, from the top. */
const heap = [[-34, 3], [30, 4], [88, 4], [132, 2]].flatMap(([y, count], row) =>
  Array.from({ length: count }, (_, i): Actor => {
    // A seed for colour, tilt and timing, not a unique number: 6 and 9 each occur in two rows.
    // Index 2 tilts by 134 % 120 - 60 = -46. The lowest row starts to drop at 0.03 and the top one
    // at 0.3, so the belly fills from below; a fifth row would start before 0.
    const index = row * 3 + i;
    return [capsule(index), {
      appear: during(0.3 - 0.09 * row, 1, [{ at: 0, y: -70 }, { at: 0.5, by: 'fall' }, { at: 1 }]),
      idle: later(keys.swing(5), index * 0.17),
      click: shaking(70 + index * 13 % 31 - row * 8),
    }, [(i - (count - 1) / 2) * (row === 2 ? 66 : 76), BELLY + y], 1, index * 67 % 120 - 60];
  })
);

const wings = [-1, 1].map((side): Actor => [feathers(side), {
  ...always,
  idle: keys.swing(4 * side),
  click: repeated([{ at: 0 }, { at: 0.5, turn: -34 * side }, { at: 1 }], 6),
}, [side * 164, BELLY - 40]]);

/**
 * Kept apart from the pale fill of the belly, because the heap has to lie between that fill and
 * these gleams.
 */
const glass = join(
  stroke(oval(0, BELLY, 186), 5),
  stroke(`M70 ${BELLY - 140}Q132 ${BELLY - 108} 152 ${BELLY - 44}`, 14, '#ffffff'),
  patch(oval(158, BELLY - 12, 8), '#ffffff'),
);

/**
 * The order is that of painting, from back to front. The cabinet follows the heap and covers the
 * feet of its lowest row, which reaches down to -300 while the cabinet's top is at -326. The head
 * squats until just before `LAID` and springs up just after it.
 */
const hen: Actor[] = [
  ...wings,
  [form(oval(0, BELLY, 186), '#d5f1f7'), always],
  ...heap,
  [glass, always],
  [cabinet, always],
  [crank, {
    ...always,
    idle: keys.swing(6),
    click: [{ at: 0 }, { at: LAID, turn: 720 }, { at: 1, turn: 720 }],
  }, [0, -222]],
  [head, {
    appear: [{ at: 0, high: 0.4 }, { at: 1, by: 'spring' }],
    idle: keys.swing(3),
    click: [{ at: 0 }, { at: LAID - 0.04, wide: 1.2, high: 0.7 }, {
      at: LAID + 0.04,
      y: -50,
      high: 1.2,
      wide: 0.9,
      by: 'snap',
    }, { at: 0.7, by: 'spring' }, { at: 1 }],
  }, [0, BELLY - 168]],
];

/** Out of the hatch, a bounce, and up to where it bursts. */
function laid(i: number, count: number): Actor[] {
  // A single capsule rises straight up; ten spread over an oval in steps of 36 degrees, which
  // closes the circle exactly at ten. Both are centred 300 above the hatch. The flash is not
  // placed from the hatch, so it subtracts the hatch's 96 itself.
  const [x, y] = count === 1 ? [0, -300] : polar(i * 36, 210, 170);
  const size = count === 1 ? 2.8 : 1.3;
  const aloft = { x, y: count === 1 ? y : y - 300, wide: size, high: size };
  return [
    [capsule(i + 2), {
      click: during(LAID + i * 0.012, OPEN, [
        { at: 0, wide: 0.6, high: 0.6 },
        { at: 0.25, x: x / 3, y: 100, turn: 120, by: 'fall' },
        { at: 0.7, ...aloft, turn: 360, by: 'snap' },
        { at: 0.85, ...aloft, turn: 345 },
        { at: 1, ...aloft, turn: 375 },
      ]),
    }, [0, -96]],
    [bits.flash(colours[(i + 2) % 5], 10), { click: during(OPEN, 0.99, keys.pop()) }, [x, aloft.y - 96],
      size],
  ];
}

/**
 * The laid capsules come after the hen and so fly in front of her. The sounds use the same `LAID`
 * and `OPEN` as the tracks and stay in time with them.
 */
const machine = (count: number): Effect =>
  acting([...hen, ...Array.from({ length: count }, (_, i) => laid(i, count)).flat()], {
    appear: [0.6],
    idle: [2.6],
    click: [1.9, [0.02, 'sound_crank'], [LAID, 'sound_eggDrop'], [OPEN, 'sound_capsulePop']],
  });

export const oneTurn = machine(1);
export const tenTurns = machine(10);
