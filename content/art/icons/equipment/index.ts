/** The equipment of generals. */
import type { Art } from '../../board/index.ts';
import { boots, clothes, helmet } from './clothes.ts';
import { tiers } from './tiers.ts';
import { bow, fan, sword } from './weapons.ts';

/** By the first three digits of their ids; the last digit is the tier. */
const kinds = { 101: sword, 102: fan, 103: bow, 104: clothes, 105: helmet, 106: boots };

export const equipmentIcons = (): Record<string, Art> =>
  Object.fromEntries(
    Object.entries(kinds).flatMap(([kind, draw]) =>
      tiers.map((tier, i) => [`${kind}00${i + 1}`, draw(i + 1, tier)])
    ),
  );
