/** What the shop's vouchers look like in their thirteen sizes, each plainly more than the one before. */
import type { Drawing } from '../../../recipes.ts';
import { type Art, drawn, join, place } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';

/** A voucher's own icon leans by this much. */
const LEAN = 12;
const tilts = [-7, 5, -3, 8, -5, 3];

const ticket = (x: number, y: number, turn: number, size = 0.8) =>
  place(icons.voucher(), x, y, turn + LEAN, size);

/** One, two or three in the hand. */
const fan = (count: number): Art =>
  join(...Array.from({ length: count }, (_, index) => {
    const step = index - (count - 1) / 2;
    return ticket(step * 18, -step * 21, -10 + step * 14, 1.44 - count * 0.12);
  }));

const pile = (count: number, x: number, size = 0.8): Art =>
  join(
    ...Array.from(
      { length: count },
      (_, index) =>
        ticket(x + index % 2 * 5, 40 - 8 * size - index * 10 * size, tilts[index % tilts.length], size),
    ),
  );

/** Piles on both sides of a chest. */
const hoard = (chest: Art, height: number): Art =>
  join(pile(height, -42, 0.66), pile(height, 40, 0.66), place(chest, 0, 14, 0, 0.96));

const bundles: Art[] = [
  ...[1, 2, 3].map(fan),
  ...[3, 4, 6].map((count) => pile(count, -3, 1.12)),
  ...[[5, 3], [7, 5], [8, 7]].map(([left, right]) => join(pile(left, -30), pile(right, 28))),
  hoard(icons.boxWood(), 7),
  hoard(icons.boxSilver(), 9),
  hoard(icons.chest(), 11),
  hoard(icons.boxGold(), 13),
];

/** "vouchers_1" and so on, by the number of the pack. */
export const voucherBundles = (): Record<string, Drawing> =>
  Object.fromEntries(
    bundles.map((bundle, index) => [
      `vouchers_${index + 1}`,
      { svg: drawn(bundle), left: -83, top: -75, width: 166, height: 150 },
    ]),
  );
