/*
 * Runs each script in two fresh contexts, one with Node's own functions and one that has to rely
 * on the bundled olderBrowsers.ts, and expects equal results.
 */
import { buildSync } from 'esbuild';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';

const [{ text: additions }] = buildSync({
  entryPoints: ['client/engine/browser/olderBrowsers.ts'],
  bundle: true,
  format: 'iife',
  write: false,
}).outputFiles;

/**
 * The list is frozen, so sorting or reversing it in place would throw. Its 20 at places 1 and 4
 * tests the index: with index < 4 a search from the end must stop at 1.
 */
const values = `
  const list = Object.freeze([3, 20, undefined, 1, 20]);
  const record = { id: 1, name: null, slots: [[1, 2], []], skin: { id: undefined } };`;

/** What a script gives in a world of its own. */
const inNewBrowser = (script: string): unknown =>
  runInNewContext(values + script, { AbortSignal, AbortController, setTimeout, structuredClone });

/**
 * The deletions come before the additions, which leave alone whatever they find. AbortSignal is
 * empty and structuredClone isn't handed in, so both have to be supplied.
 */
const inOldBrowser = (script: string): unknown =>
  runInNewContext(
    `for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with', 'findLast', 'findLastIndex'])
      delete Array.prototype[name];
    ${additions} ${values} ${script}`,
    { AbortSignal: {}, AbortController, setTimeout },
  );

test.each([
  'list.toSorted()',
  'list.toSorted((one, other) => other - one)',
  'list.toReversed()',
  'list.with(1, 5)',
  'list.with(-1, 5)',
  'try { list.with(5, 5) } catch (error) { error.name }',
  'list.findLast((value, index) => value === 20 && index < 4)',
  'list.findLast((value) => value > 20)',
  'list.findLastIndex((value, index, all) => value === all[1] && index < 4)',
  'list.findLastIndex((value) => value > 20)',
  'const copy = structuredClone(record); copy.slots[0][0] = copy.skin.id = 5; [record, copy]',
  'const keys = []; for (const key in list) keys.push(key); keys',
  'new Promise((end) => AbortSignal.timeout(1).addEventListener("abort", ({ type }) => end(type)))',
])('an older browser gives the same: %s', async (script) => {
  const expected = await inNewBrowser(script);
  expect(await inOldBrowser(script)).toEqual(expected);
});
