/*
 * Checks two searches for dead code on small sources held in memory, as maps from path to text.
 * One finds exports that nobody uses, also through an index that passes them on; the other finds
 * modules of the game that nothing but tests or benchmarks import. Import aliases are handed in
 * beside the sources, so no real file or configuration matters.
 */
import { expect, test } from 'vitest';
import { idleModules, unusedExports } from './exports.ts';

const unusedIn = (sources: Record<string, string>) =>
  unusedExports(new Map(Object.entries(sources)), { '#lib': './index.ts' }).map(({ name }) => name);

// Each row has a title, the index, its user and the names expected as unused. `two` is expected
// twice where the index lists it by name, and once where a star passes it on.
test.each<[string, string, string, string[]]>([
  ['by name', "export * from './lib.ts';", "import { one as first } from '#lib';", ['two']],
  ['under another name', "export { one as uno, two } from './lib.ts';", "import { uno } from '#lib';", [
    'two',
    'two',
  ]],
  ['as a namespace', "export * as Lib from './lib.ts';", "import { Lib } from '#lib';", []],
  ['by nobody', "export * from './lib.ts';", '', ['one', 'two']],
])('an export is followed through an index: imported %s', (_, index, user, unused) => {
  const lib = 'export const one = 1;\nexport function two() {}';
  expect(unusedIn({ 'lib.ts': lib, 'index.ts': index, 'user.ts': user })).toEqual(unused);
});

test('a type of a signature and what is marked as public are in use', () => {
  const lib = 'export type Used = 1;\nexport type Idle = 2;\n/** @public */\nexport const one: Used = 1;';
  // A blank line may part the mark from its export: `two` still counts as public.
  expect(unusedIn({ 'lib.ts': lib, 'api.ts': '/** @public */\n\nexport const two = 2;' })).toEqual(['Idle']);
});

// The last value says whether the module stays idle despite the import; a gallery's import counts
// as use, a benchmark's does not.
test.each([
  ['tools/run.ts', "import type { Rules } from '#client/caoCao';", false],
  ['tools/run.gallery.ts', "import '../client/caoCao.ts';", false],
  ['tools/run.bench.ts', "import '../client/caoCao.ts';", true],
  ['tools/run.test.ts', "import { test } from 'vitest';\nimport '../client/caoCao.ts';", true],
  ['testing/index.ts', "import '#client/caoCao';", true],
  ['tools/run.ts', '', true],
])('a module of the game beside %s with "%s" is idle: %s', (file, source, isIdle) => {
  const sources = new Map([['client/caoCao.ts', ''], [file, source]]);
  expect(idleModules(sources, { '#client/*': './client/*.ts' })).toEqual(isIdle ? ['client/caoCao.ts'] : []);
});
