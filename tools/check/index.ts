import { readFileSync } from 'node:fs';
import { sourceFiles } from '../folders.ts';
import { run } from '../run.ts';
import { importFaults, importsOf } from './imports.ts';

function checkImports(): boolean {
  const { imports: aliases } = JSON.parse(readFileSync('package.json', 'utf8'));
  const graph = new Map(
    sourceFiles(/\.tsx?$/).map((file) => [file, importsOf(file, readFileSync(file, 'utf8'), aliases)]),
  );
  const faults = importFaults(graph);
  for (const fault of faults) console.error(fault);
  return !faults.length;
}

/** Types, lint, format and imports. Tells whether all hold. */
export async function check(): Promise<boolean> {
  const results = await Promise.all([run('tsc'), run('oxlint'), run('dprint check'), checkImports()]);
  return results.every(Boolean);
}
