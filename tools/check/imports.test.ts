import { expect, test } from 'vitest';
import { importFaults, importsOf } from './imports.ts';

const aliases = {
  '#core/*': './client/core/*.ts',
  '#net/*': './client/net/*.ts',
  '#content/*': './content/*.ts',
};
const others = [
  'client/core/G.ts',
  'client/net/connection.ts',
  'client/alliance/chat/a.ts',
  'client/shared/ranks/a.ts',
  'client/units/a.ts',
  'content/rows.ts',
];

const faultsOf = (sources: Record<string, string>) =>
  importFaults(new Map([
    ...others.map((file): [string, []] => [file, []]),
    ...Object.entries(sources).map(([file, source]) => [file, importsOf(file, source, aliases)] as const),
  ]));

test.each([
  ['client/alliance/mail/a.ts', "import { G } from '#core/G';", true],
  ['client/battle/a.ts', "import '../units/a.ts';", true],
  ['client/alliance/mail/a.ts', "import type { Row } from '#content/rows';", true],
  ['client/alliance/mail/a.ts', "import { rows } from '#content/rows';", false],
  ['client/alliance/mail/a.ts', "import {\n  a,\n  b,\n} from '../chat/a.ts';", false],
  ['client/core/a.ts', "import type { Line } from '#net/connection';", false],
  ['client/alliance/mail/a.ts', "import '../../shared/ranks/a.ts';", true],
  ['client/net/a.ts', "import '../shared/ranks/a.ts';", false],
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
  const first = `client/engine/tree/${name}`;
  const second = 'client/engine/tree/b.ts';
  expect(faultsOf({ [first]: "import './b.ts';", [second]: `${way} { A } from './${name}';` }))
    .toEqual(isCircle ? [`An import circle: ${first} → ${second} → ${first}`] : []);
});
