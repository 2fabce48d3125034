import { expect, test } from 'vitest';
import { importFaults, importsOf } from './imports.ts';

const aliases = {
  '#core/*': './client/core/*.ts',
  '#net/*': './client/net/*.ts',
  '#content/*': './content/*.ts',
};
const others = [
  'client/core/G.ts',
  'client/net/line.ts',
  'client/bag/a.ts',
  'client/units/a.ts',
  'content/rows.ts',
];

const faultsOf = (sources: Record<string, string>) =>
  importFaults(new Map([
    ...others.map((file): [string, []] => [file, []]),
    ...Object.entries(sources).map(([file, source]) => [file, importsOf(file, source, aliases)] as const),
  ]));

test.each([
  ['client/mail/a.ts', "import { G } from '#core/G';", true],
  ['client/battle/a.ts', "import '../units/a.ts';", true],
  ['client/mail/a.ts', "import type { Row } from '#content/rows';", true],
  ['client/mail/a.ts', "import { rows } from '#content/rows';", false],
  ['client/mail/a.ts', "import {\n  a,\n  b,\n} from '../bag/a.ts';", false],
  ['client/core/a.ts', "import type { Line } from '#net/line';", false],
  ['client/core/a.ts', "export * from 'pixi.js';", false],
  ['server/mail/a.ts', "import { G } from '#core/G';", false],
])('%s: %s is allowed: %s', (file, source, allowed) => {
  expect(faultsOf({ [file]: source })).toHaveLength(allowed ? 0 : 1);
});

test('a circle is found, unless it is closed by types alone', () => {
  const circle = (way: string) =>
    faultsOf({ 'rules/a.ts': "import './b.ts';", 'rules/b.ts': `${way} { A } from './a.ts';` });
  expect(circle('import')).toEqual(['An import circle: rules/a.ts → rules/b.ts → rules/a.ts']);
  expect(circle('import type')).toEqual([]);
});
