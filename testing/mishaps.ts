import { line } from '#net/connection';
import type { Game } from './game.ts';

/** The server hears the deed, but the line breaks before its reply. Returns when the line is back. */
export function loseReply(game: Game, deed: () => unknown): Game {
  const { network } = game, { toClient } = network;
  network.swallow();
  deed();
  network.toClient = toClient;
  network.cut();
  return game.wait(0.1).until(() => line.loadOpen).wait(0.5);
}
