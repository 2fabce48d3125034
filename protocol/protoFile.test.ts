/**
 * A protobuf field's number is its place in its message, so a merge or a longer spread record can renumber fields
 * unnoticed. game.proto pins them, and is what a server in another language is built from. `PIN=1 npm test --
 * protoFile` writes it anew: look at the difference, since every server must follow it.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { protoFile } from './protoFile.ts';

const file = new URL('game.proto', import.meta.url);

test('game.proto says what the schema says', () => {
  if (process.env.PIN) writeFileSync(file, protoFile());
  expect(readFileSync(file, 'utf8')).toBe(protoFile());
});
