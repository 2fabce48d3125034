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

test.each([
  ['a.ts', 'import', true],
  ['a.ts', 'import type', true],
  ['Node.ts', 'import', true],
  ['Node.ts', 'import type', false],
])('back to %s by "%s" is a circle: %s', (name, way, isCircle) => {
  const first = `client/engine/tree/${name}`, second = 'client/engine/tree/b.ts';
  expect(faultsOf({ [first]: "import './b.ts';", [second]: `${way} { A } from './${name}';` }))
    .toEqual(isCircle ? [`An import circle: ${first} → ${second} → ${first}`] : []);
});
