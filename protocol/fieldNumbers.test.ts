/**
 * A protobuf field's number is its place in its message, so a merge or a longer spread record can renumber fields
 * unnoticed. fieldNumbers.txt pins them, one line a message. New fields at the end and new messages pass as they are;
 * `PIN=1 npm test -- fieldNumbers` pins them too. To break a message on purpose, edit or delete its line.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import * as messages from './messages/index.ts';

const file = new URL('fieldNumbers.txt', import.meta.url);

const present = new Map(
  Object.entries(messages).flatMap(([name, entry]) =>
    'fields' in entry ? [[name, Object.keys(entry.fields)]] : []
  ),
);

test('no pinned field has changed its number', () => {
  const pinned = readFileSync(file, 'utf8').trim().split('\n').map((line) => line.split(/:? /));
  const moved = pinned.flatMap(([name, ...fields]) =>
    fields.flatMap((field, at) => present.get(name)?.[at] === field ? [] : `${name}.${field} was ${at + 1}`)
  );
  expect(moved).toEqual([]);

  if (!process.env.PIN) return;
  const lines = [...present].flatMap(([name, fields]) =>
    fields.length > 0 ? `${name}: ${fields.join(' ')}\n` : []
  );
  writeFileSync(file, lines.sort().join(''));
});
