import { expect, test } from 'vitest';
import type { Call } from '#protocol/calls';
import { features } from '#server/features';
import { preparedServers } from '#server/game';
import { loggedIn, testServer } from '#server/testPlayer';
import { enrich } from '../accounts.ts';
import { trustingSignatures } from '../Cheater.ts';
import { OPENING_TIME, openings } from './index.ts';

test('the server takes every honest request', () => {
  const refused = (Object.keys(openings) as Call[]).flatMap((call) => {
    const server = testServer({ now: () => OPENING_TIME, features: features.map(trustingSignatures) });
    const who = { serverIndex: preparedServers.stage2000 }, player = loggedIn(server, who);
    server.edit(enrich, who);
    try {
      player.ask(call, server.edit(openings[call]!, who));
      return [];
    } catch (error) {
      return [`${call}: ${error}`];
    }
  });
  expect(refused).toEqual([]);
});
