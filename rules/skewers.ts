import { type AwardPair, generalType } from './items.ts';

/** 关羽 and his green dragon's costume, which the skewer stall shows and its rules promise. */
export const skewerGrandPrizes: AwardPair[] = [[generalType(9), 1], [109004, 1]];
