import { G } from '#core/G';
import { secondsADay } from '#rules/time';

/** The whole days between now and that moment of the game's clock. */
export const daysUntil = (moment: number): number => Math.floor(Math.abs(moment - G.time) / secondsADay);
