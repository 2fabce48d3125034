import { build } from 'esbuild';
import { randomUUID } from 'node:crypto';
import { unlinkSync } from 'node:fs';
import { run } from './run.ts';
import { untilFree } from './untilFree.ts';

/** Runs a module bundled and in a process of its own: as fast as in a player's browser, and undisturbed. */
export async function runBundled(contents: string, words: string[] = []): Promise<boolean> {
  const outfile = `build/bundled/${randomUUID()}.js`;
  await build({
    stdin: { contents, resolveDir: '.' },
    outfile,
    bundle: true,
    format: 'esm',
    platform: 'node',
    external: ['libsql', 'ws', 'playwright-core', 'esbuild', 'sharp'],
  });
  const succeeded = await run(['node --expose-gc', outfile, ...words].join(' '));
  untilFree(() => unlinkSync(outfile));
  return succeeded;
}
