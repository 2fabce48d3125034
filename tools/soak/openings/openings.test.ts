/*
 * Checks that each opening still leads to a request that the server answers. One enriched account
 * serves all of them, and each outcome is kept as text, so one refusal doesn't hide the others.
 */
import { expect, test } from 'vitest';
import type { Call } from '#protocol/calls';
import { preparedServers } from '#server/game';
import { testServer } from '#server/testPlayer';
import { enrich } from '../accounts.ts';
import { OPENING_TIME, openings } from './index.ts';
import { ask } from './opening.ts';

test('the server takes every honest request', () => {
  const server = testServer({ now: () => OPENING_TIME });
  const who = { serverIndex: preparedServers.stage2000 };
  server.edit(enrich, who);
  const outcomes = (Object.keys(openings) as Call[]).map((call) => {
    try {
      // Whatever is thrown undoes the transaction, so that all find the same account.
      return server.edit((context) => {
        const request = openings[call]!(context);
        // Openings carry no valid signature, so the check is replaced by one that does nothing.
        ask(Object.assign(context, { checkSignature() {} }), call, request as never);
        throw new Error('taken');
      }, who);
    } catch (error) {
      return `${call}: ${(error as Error).message}`;
    }
  });
  expect(outcomes.filter((outcome) => !outcome.endsWith(': taken'))).toEqual([]);
});
