/**
 * A protobuf field's number is its place in its message, so a merge or a longer spread record can renumber fields
 * unnoticed. game.proto pins them, and is what a server in another language is built from. `PIN=1 npm test --
 * protoFile` adds to it what is new, but no number there ever changes its meaning.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { protoFile } from './protoFile.ts';

const file = new URL('game.proto', import.meta.url);

/** What travels under each number, by the names of its messages and the number. */
function numbersIn(proto: string): Map<string, string> {
  const within: string[] = [];
  const numbers = new Map<string, string>();
  for (const line of proto.split('\n')) {
    const opened = /^ *(?:message|enum) (\w+) \{$/.exec(line);
    const [, field, number] = /^ *(?:optional )?(?:(.+) = |reserved )(\d+);/.exec(line) ?? [];
    if (opened) within.push(opened[1]);
    else if (/^ *\}$/.test(line)) within.pop();
    // A record may get another name.
    else if (number) {
      const meaning = field?.replace(/\b[A-Z]\w*(?=[ >])/, 'record') ?? 'retired';
      numbers.set([...within, number].join('.'), meaning);
    }
  }
  return numbers;
}

test('game.proto says what the schema says, and no number in it changes its meaning', () => {
  const pinned = readFileSync(file, 'utf8');
  const present = numbersIn(protoFile());
  const messageOf = (number: string) => number.slice(0, number.lastIndexOf('.'));
  const messages = new Set([...present.keys()].map(messageOf));
  const changed = [...numbersIn(pinned)].filter(([number, meaning]) =>
    messages.has(messageOf(number)) && ![meaning, 'retired'].includes(present.get(number) ?? '')
  );
  expect(changed, 'new fields go at the end, and former ones stay as `retired`').toEqual([]);
  if (process.env.PIN) writeFileSync(file, protoFile());
  expect(readFileSync(file, 'utf8')).toBe(protoFile());
});
