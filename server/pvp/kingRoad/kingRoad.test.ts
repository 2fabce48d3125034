/*
 * Asks for a real match on two prepared servers and checks the draw by power: each of the five
 * other lords has between 0.7 and 1.4 times the player's own.
 */
import { expect, test } from 'vitest';
import { preparedServers } from '../../game.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';

test.each(['stage2000', 'stage8600'] as const)('the lords of a match are equals (%s)', (account) => {
  const player = loggedIn(testServer(), { serverIndex: preparedServers[account], login: '1' });
  const [{ zgUserData: [own, ...others] }] = player.ask('KingMatch', {}).replyZgCombat;
  const shares = others.map(({ Power }) => Power / own.Power);
  // Three against three leaves five others. Without this check an empty list would pass the two
  // below, as its minimum is Infinity and its maximum -Infinity.
  expect(shares).toHaveLength(5);
  expect(Math.min(...shares)).toBeGreaterThan(0.7);
  expect(Math.max(...shares)).toBeLessThan(1.4);
});
