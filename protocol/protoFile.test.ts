/**
 * A protobuf field's number is its place in its message, so a merge or a longer spread record can renumber fields
 * unnoticed; a JSON field is known by its name, so no name may be bettered. game.proto pins both, and is what a server
 * in another language is built from. With PIN set to 1, `npm test -- protoFile` adds to it what is new, but no number
 * there ever changes its meaning, and no name in JSON is lost.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { protoFile } from './protoFile.ts';

const file = new URL('game.proto', import.meta.url);

/** What travels under each number, or under each name in JSON, by the names of its messages and that key. */
function meaningsIn(proto: string): Map<string, string> {
  const within: string[] = [];
  const meanings = new Map<string, string>();
  for (const line of proto.split('\n')) {
    const opened = /^ *(?:message|enum) (\w+) \{$/.exec(line);
    const [, field, key] = /^ *(?:optional )?(?:(.+) = |reserved )(\d+);/.exec(line)
      ?? /^ +(?:optional )?(?:(.+) |reserved ")(\w+)"?;/.exec(line) ?? [];
    if (opened) within.push(opened[1]);
    else if (/^ *\}$/.test(line)) within.pop();
    // A record may get another name.
    else if (key) {
      const meaning = field?.replace(/\b[A-Z]\w*(?=[ >])/, 'record') ?? 'retired';
      meanings.set([...within, key].join('.'), meaning);
    }
  }
  return meanings;
}

test('game.proto says what the schema says, and nothing in it changes its meaning', () => {
  const pinned = readFileSync(file, 'utf8');
  const present = meaningsIn(protoFile());
  const messageOf = (number: string) => number.slice(0, number.lastIndexOf('.'));
  const messages = new Set([...present.keys()].map(messageOf));
  const changed = [...meaningsIn(pinned)].filter(([number, meaning]) =>
    messages.has(messageOf(number)) && ![meaning, 'retired'].includes(present.get(number) ?? '')
  );
  expect(changed, 'no field changes its number or its JSON name, and former ones stay as `retired`').toEqual(
    [],
  );
  if (process.env.PIN) writeFileSync(file, protoFile());
  expect(readFileSync(file, 'utf8')).toBe(protoFile());
});
