/*
 * Checks that joined parts merge their sub-records, stay unchanged themselves, and never fill one
 * field twice.
 */
import { expect, test } from 'vitest';
import { joinParts } from './joinParts.ts';

test("features share a sub-record without writing into each other's part", () => {
  const first = { signData: { signDay: 0 } };
  expect(joinParts([first, { id: 1, signData: { xycjNum: 10 } }]))
    .toEqual({ id: 1, signData: { signDay: 0, xycjNum: 10 } });
  expect(first).toEqual({ signData: { signDay: 0 } });
});

// A 0 or an empty list counts as filled, and the error gives a nested field's full path.
test.each([
  ['level', { level: 0 }],
  ['mailData', { mailData: [] }],
  ['signData.signDay', { signData: { signDay: 1 } }],
])('%s may not be filled twice', (field, part) => {
  expect(() => joinParts([part, part])).toThrow(`Two features fill ${field}`);
});
