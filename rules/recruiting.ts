/** The odds of recruiting, as the server draws them and the rate notice prints them. */
import { itemType } from './items.ts';

/**
 * `percent` holds for a draw on which no guarantee falls. Of any `within` draws in a row, at least one has the quality.
 */
export const recruitOdds = {
  mythic: { quality: 6, percent: 2, within: 20 },
  legend: { quality: 5, percent: 8, within: 10 },
  epic: { quality: 4, percent: 30 },
  rare: { quality: 3, percent: 60 },
} as const;

export const RecruitType = { one: 1, ten: 2 } as const;
export type RecruitType = typeof RecruitType[keyof typeof RecruitType];

/** How many cards a kind of draw gives, and how many tokens it takes. */
export const cardsOf = (type: RecruitType): number => type === RecruitType.ten ? 10 : 1;

export const RECRUIT_TOKEN = itemType.zmCoin;

export const CONTEST_DAYS = 7;
/** The goods type of the contest's packs. */
export const CONTEST_PACKS = 15;
