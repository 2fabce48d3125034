/** `npm run bench [word]`: the figures of every `*.bench.ts` whose path or text has the word. */
import { readFileSync } from 'node:fs';
import { runBundled } from '../bundled.ts';
import { sourceFiles } from '../folders.ts';
import { buildForTrial } from '../release/index.ts';

/** The benchmark that takes half an hour, so it runs only when it is named, and then alone. */
const LONG = 'long';

const [word = ''] = process.argv.slice(2);
// An ending by Ctrl-C, too, removes the build.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));
await buildForTrial();
for (const file of sourceFiles(/\.bench\.tsx?$/)) {
  if (file.endsWith(`/${LONG}.bench.ts`) !== (word === LONG)) continue;
  const wanted = file.includes(word) ? '' : word;
  if (wanted && !readFileSync(file, 'utf8').includes(wanted)) continue;
  const contents = `import { benchmarks } from './${file}'; import { report } from '#tools/bench/report';
    await report(benchmarks, ${JSON.stringify(wanted)});`;
  if (!await runBundled(contents)) process.exitCode = 1;
}
