/*
 * Gathers the features around generals into one list, from the roster and recruiting to star
 * souls, astrology, tokens, the koi pond and the recruiting contest.
 */
import { astrology } from './astrology/index.ts';
import { contest } from './contest/index.ts';
import { koiPond } from './koiPond/index.ts';
import { recruit } from './recruit/index.ts';
import { roster } from './roster/index.ts';
import { handbook } from './roster/handbook.ts';
import { starSouls } from './starSouls/index.ts';
import { starSoulShop } from './starSouls/shop.ts';
import { tokens } from './tokens/index.ts';

export const generalFeatures = [
  roster,
  handbook,
  recruit,
  starSouls,
  starSoulShop,
  astrology,
  tokens,
  koiPond,
  contest,
];
