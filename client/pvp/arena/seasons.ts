import { G } from '#core/G';

const DAY = 86_400;

/** The whole days between now and that moment of the game's clock. */
export const daysUntil = (moment: number): number => Math.floor(Math.abs(moment - G.time) / DAY);
