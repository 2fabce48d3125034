import { readFileSync } from 'node:fs';
import { sourceFiles } from '../folders.ts';
import { run } from '../run.ts';
import { idleModules, unusedExports } from './exports.ts';
import { importFaults, importsOf } from './imports.ts';

function checkImports(): boolean {
  const { imports: aliases } = JSON.parse(readFileSync('package.json', 'utf8'));
  const sources = new Map(sourceFiles(/\.tsx?$/).map((file) => [file, readFileSync(file, 'utf8')]));
  const graph = new Map([...sources].map(([file, source]) => [file, importsOf(file, source, aliases)]));
  const faults = [
    ...importFaults(graph),
    ...idleModules(sources, aliases).map((file) => `The game never imports ${file}`),
    ...unusedExports(sources, aliases).map(({ file, name }) =>
      `${file} exports ${name}, which nothing imports`
    ),
  ];
  for (const fault of faults) console.error(fault);
  return !faults.length;
}

/** Types, lint, format, imports and exports. Tells whether all hold. */
export async function check(): Promise<boolean> {
  const results = await Promise.all([run('tsc'), run('oxlint'), run('dprint check'), checkImports()]);
  return results.every(Boolean);
}
