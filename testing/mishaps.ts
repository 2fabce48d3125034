import { connection } from '#net/connection';
import type { Game } from './game.ts';

/** The server hears the deed, but the connection breaks before its reply. Returns when the connection is back. */
export function loseReply(game: Game, deed: () => unknown): Game {
  const { network } = game, { toClient } = network;
  network.swallow();
  deed();
  network.toClient = toClient;
  network.cut();
  return game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
}
