/** `npm run bench [word]`: the figures of every `*.bench.ts` whose path or text has the word. */
import { build } from 'esbuild';
import { readFileSync } from 'node:fs';
import { buildDist } from '../client.ts';
import { sourceFiles } from '../folders.ts';
import { run } from '../run.ts';

const [word = ''] = process.argv.slice(2);
await buildDist();
for (const file of sourceFiles(/\.bench\.tsx?$/)) {
  const wanted = file.includes(word) ? '' : word;
  if (wanted && !readFileSync(file, 'utf8').includes(wanted)) continue;
  // Bundled and in a process of its own, so that it runs as fast as in a player's browser and undisturbed.
  const contents = `import { benchmarks } from './${file}'; import { report } from '#tools/bench/report';
    await report(benchmarks, ${JSON.stringify(wanted)});`;
  await build({
    stdin: { contents, resolveDir: '.' },
    outfile: 'build/bench/run.js',
    bundle: true,
    format: 'esm',
    platform: 'node',
    external: ['libsql', 'ws', 'playwright-core', 'esbuild', 'sharp'],
  });
  if (!await run('node --expose-gc build/bench/run.js')) process.exitCode = 1;
}
