import { FREE_FIGHTS } from '#rules/arena';
import { windows } from '../../core/index.ts';

/** How long a season lasts. The first begins on the server's first day. */
const SEASON_DAYS = 30;

export const seasons = windows({ firstDay: 1, days: SEASON_DAYS, every: SEASON_DAYS });

export const freshDay = () => ({ freeFights: FREE_FIGHTS, fights: 0, wins: 0, boxesTaken: [] as number[] });

export const freshSeason = (index: number, expBefore: number) => ({
  index,
  /** Whether the player has been to the arena this season. He is listed, matched and paid from his first visit on. */
  hasEntered: false,
  /** The highest tier that his own fights have reached. */
  bestTier: 0,
  tiersTaken: [] as number[],
  /** The pass's experience is an item that only adds up; this much of it is from earlier seasons. */
  expBefore,
  pass: { simpleReward: [] as number[], seniorReward: [] as number[], seniorBuy: false },
});

declare module '../../core/account.ts' {
  interface Account {
    arena: {
      today: ReturnType<typeof freshDay>;
      season: ReturnType<typeof freshSeason>;
      /** The id of the highest grade of any season, for the titles; 0 before the first fight. */
      bestGrade: number;
      /** The state of the pass of which the client was told last, as a text to compare. */
      passPushed: string;
    };
  }
  interface Actions {
    arenaFight: true;
    arenaWin: true;
    /** Counts the points that wins brought. */
    arenaPoints: true;
  }
}
