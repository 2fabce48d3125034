/** The chickens' hoard: two ledges in a green cave, with gold heaped on its floor. */
import { blob, box, oval, palette, soft } from '../../board/index.ts';
import { fill, flat, line, outlined, shadow } from '../../kit/surfaces.ts';
import { backdrop, hills, prop, wash } from '../../modes/scenery.ts';
import { dice, drawMany, faded, glow } from '../../places/brush.ts';

const dripstones = (top: number, length: number, colour: string) =>
  drawMany(11, (i) => {
    const x = i * 74 + length % 40 - 20;
    // The remainder goes through 0, 2, 4, 1 and 3, so the tips lie between half and the whole of
    // `length` below `top` in an uneven but fixed rhythm. With 130 and 150 they end between 205
    // and 280.
    const tip = top + length * (0.5 + i * 7 % 5 / 8);
    return fill(soft([[x - 46, 0], [x + 46, 0], [x + 26, top], [x, tip], [x - 26, top]], 8), colour);
  });

/** Chests stand on it at `y`. */
function ledge(y: number): string {
  // The rock reaches from -20 to 760, past both sides of the picture, so that its outlined ends
  // stay out of view.
  const rock = soft([[-20, y], [760, y], [760, y + 96], [620, y + 112], [470, y + 100], [300, y + 114], [130,
    y + 102], [-20, y + 110]], 14);
  // The glow lies behind the rock and lights the wall above it. The slab on top runs from `y` - 22
  // to `y` + 14, so a chest placed at `y` stands on its surface and not at its rear edge.
  return glow(370, y - 60, 420, 120, '#ffe08a', 0.3) + shadow(rock, 0.5) + outlined(rock, '#3f6f74')
    + flat(box(-20, y - 22, 780, 36, 10), '#6fa89a')
    + line(drawMany(3, (i) => `M${198 + i * 172} ${y + 16}l-6 30l10 22l-4 26`), 2.6, '#27484f');
}

/**
 * `half` is half the heap's width. The dice are made from `x`, not from a clock or a counter.
 */
function heap(x: number, y: number, half: number): string {
  const roll = dice(x);
  return outlined(
    blob([[x - half, y + 40], [x - half * 0.5, y - half * 0.35], [x, y - half * 0.7], [x + half * 0.5,
      y - half * 0.3], [x + half, y + 40], [x, y + 70]]),
    '#f0b030',
  )
    + drawMany(26, () => {
      // The further a coin lies from the middle, the less it may rise, which keeps the coins
      // within the mound. With a `half` of 104 and an `across` of 0.5, the limit is 104 * 0.3,
      // about 31. Since `across` stays within 0.7, the limit never falls below a tenth of `half`.
      const across = roll(-0.7, 0.7);
      return flat(
        oval(x + across * half, y + 40 - roll(0, half * (0.8 - Math.abs(across))), 11, 7),
        palette.gold,
        1.8,
      );
    });
}

/**
 * The far dripstones are longer and faded and come before the near ones, which hang from the top.
 * The ledges at 812 and 1084 are the heights at which chests can stand.
 */
export const cave = () =>
  backdrop(
    wash(740, 1600, '#0e2430', '#17444c', '#1c5258', '#12303c', '#0c1c28'),
    faded(dripstones(520, 190, '#0f3038'), 0.7),
    dripstones(130, 150, '#0a1c26'),
    ledge(812),
    ledge(1084),
    hills(1330, 14, 90, '#0f2833'),
    glow(0, 1340, 220, 160, '#ffd45c', 0.35),
    glow(740, 1340, 220, 160, '#7ff0e0', 0.3),
    heap(6, 1330, 104),
    prop('crystals', 716, 1370, 1),
  );
