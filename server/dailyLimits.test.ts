/*
 * Checks for each listed daily limit that the number a login reports is the number of uses the
 * server then grants. Each case runs twice on one game with a day between, so the second round
 * also proves that the limit comes back.
 */
import { expect, test } from 'vitest';
import { dailyLimits, prepareToUseUp } from '#testing/dailyLimits';
import { secondsADay } from './core/index.ts';
import { Refusal } from './core/refusal.ts';
import { preparedServers } from './game.ts';
import { TestPlayer, testServer } from './testPlayer.ts';

/**
 * Ends the counting loop if a call is never refused.
 */
const MOST = 100;

test.each(dailyLimits)(
  '$call is refused after as many as the login says, and allowed again the next day',
  ({ left, use }) => {
    const game = testServer();
    const who = { serverIndex: preparedServers.stage1000 };
    const player = new TestPlayer(game, who);
    const countUntilRefused = () => {
      let made = 0;
      try {
        while (made < MOST) made += use((call, fields) => player.ask(call, fields));
      } catch (error) {
        // Only a refusal ends the count; any other error fails the test.
        if (!(error instanceof Refusal)) throw error;
      }
      return made;
    };
    for (let day = 0; day < 2; day++) {
      game.edit(prepareToUseUp, who);
      const promised = left(player.login());
      expect(promised).toBeGreaterThan(0);
      expect(countUntilRefused()).toBe(promised);
      expect(left(player.login())).toBe(0);
      game.moveClock(secondsADay);
    }
  },
);
