/** What several features share: the players, real and computed, and the boards that rank them. */
export { Board, bounded, effortUpTo, rankRow, rewardFor, type Standing } from './boards.ts';
export { type ComputerPlayer, unlistedComputer } from './computerPlayers.ts';
export {
  type LineUpEntry,
  type Lord,
  namedPlayer,
  ownPlayer,
  Player,
  playerOf,
  playersOf,
  type ProfileSource,
} from './players.ts';
export { ModeBattles, MOST_KILLS } from './modeBattles.ts';
