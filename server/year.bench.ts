import type { Benchmarks } from '#testing/shapes';
import { takePart, unevenJumps } from '#testing/year';
import { type GameServer, preparedServers } from './game.ts';
import { loggedIn, testServer } from './testPlayer.ts';

const ROUNDS = 101;
const who = { serverIndex: preparedServers.stage2000 };

function playedServer(jumps: number[]): GameServer {
  const game = testServer();
  for (const seconds of [0, ...jumps]) {
    game.moveClock(seconds);
    takePart(game, who);
  }
  return game;
}

function loginTime(game: GameServer): number {
  const start = process.hrtime.bigint();
  loggedIn(game, who);
  return Number(process.hrtime.bigint() - start);
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

export const benchmarks: Benchmarks = {
  /**
   * How much longer a login takes after a year of seasons and events than on the first day. The two take turns, so that
   * all noise hits both.
   */
  'login-after-a-year': {
    atMost: 2,
    measure() {
      const young = playedServer([]);
      const old = playedServer(unevenJumps());
      return median(Array.from({ length: ROUNDS }, () => loginTime(old) / loginTime(young)));
    },
  },
};
