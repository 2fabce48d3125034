/*
 * Uses up the daily limits on an open page, then compares the client's records with those after a
 * reload, on the same day and again a day later. Any difference is a record that the open page
 * failed to keep current.
 */
import { expect, test } from 'vitest';
import { secondsADay } from '#rules/time';
import { startGame } from '#testing';
import { dailyLimits, prepareToUseUp } from '#testing/dailyLimits';
import { clientRecords, differences } from '#tools/soak/records';
import { request } from './request.ts';

test('an open page knows after many deeds, and after midnight, all that a fresh page does', () => {
  const game = startGame({ account: 'stage1000', prepare: prepareToUseUp });
  const { zgPower } = game.account;
  const expectFresh = () => {
    // Taken before the reload, which fills the records anew.
    const played = clientRecords();
    expect(differences(played, (game.reload().wait(1), clientRecords()))).toEqual([]);
  };
  for (const { use } of dailyLimits) {
    use((call, fields) => void request(call, fields));
    game.wait(0.3);
  }
  request('RaiseElement', { type: 1 });
  game.wait(1);
  expect(game.account.zgPower, "the lord's power, which is pushed").toBeGreaterThan(zgPower);
  expectFresh();
  game.server.moveClock(secondsADay);
  game.wait(2);
  expectFresh();
});
