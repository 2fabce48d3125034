/** The ways into an alliance's windows, as a player taps them, and a second player on the same server. */
import type { Context } from '#server/core/index';
import { lairOf } from '#server/alliance/boss/lair';
import { ownAlliance } from '#server/alliance/membership/index';
import { loggedIn, type TestPlayer } from '#server/testPlayer';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

export const enterHall = (game: Game): Game =>
  tapEntry(game, 'btn_lianmeng').until(() => game.find('UILianmengHall'));

/** The hall of the prepared account that leads an alliance. */
export const openHall = (options?: GameOptions): Game =>
  enterHall(startGame({ account: 'stage600', ...options }));

/** Starts a fight from the boss's window. */
export const challengeBoss = (game: Game): Game =>
  game.tap('btn_fight').until(() => !game.find('UILianmengBoss'));

/** A fight against the alliance's present boss, or the one after so many kills, who has so much health left. */
export function fightAllianceBoss(hp: number, kills?: number): Game {
  const prepare = (context: Context) => {
    const lair = lairOf(context, ownAlliance(context));
    Object.assign(lair, { hp, kills: kills ?? lair.kills });
  };
  return challengeBoss(openHall({ prepare }).tap('btn_boss'));
}

/** Another player on the same server, who speaks the protocol without a client. */
export const secondPlayer = (game: Game): TestPlayer =>
  loggedIn(game.server, { login: '2', serverIndex: game.serverIndex });
