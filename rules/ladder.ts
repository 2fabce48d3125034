/** What client and server agree on about the cross-server ladder. */
import { secondsADay } from './time.ts';

/** The server day from which a player may fight. */
export const LADDER_FIRST_DAY = 4;
/** Monday and Tuesday are the truce; the season and the shops' quotas start after them. */
export const TRUCE_SECONDS = 2 * secondsADay;
export const PODIUM_PLACES = 3;
/** Each midnight fills the tickets up to so many, and renews the likes. */
export const DAILY_TICKETS = 10;
export const DAILY_LIKES = 3;
export const ladderShops = { glory: 1, fragments: 2 } as const;

const WORST_RANK_FOR_PODIUM = 8;

/** Whether a player of this rank may challenge the first three. The rank 0 stands for none. */
export const mayChallengePodium = (rank: number): boolean => rank >= 1 && rank <= WORST_RANK_FOR_PODIUM;
