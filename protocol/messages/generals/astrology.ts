/** Astrology, the draw for star souls. `starSoulCount` counts the draws towards a reward. */
import { int, json, list } from '../../schema.ts';
import { StarSoulData } from '../common.ts';

export const Astrology = json(100030, { reply: { starSoulCount: int, starSoulDailyFree: int } });
export const ClaimAstrologyReward = json(100031, { reply: { starSoulCount: int, astrologyCoin: int } });

/** `astrologyType` is 1 for one draw and 2 for ten; `astrologyCoin` is what they cost. */
export const DrawStarSouls = json(100032, {
  request: { astrologyType: int },
  reply: { astrologyCoin: int, starSoulCount: int, starSoulData: list(StarSoulData) },
});

export const BuyAstrologyTokens = json(100033, { request: { num: int }, reply: { num: int, yxCoin: int } });
