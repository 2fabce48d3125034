/** `npm run soak -- [options]`: a monkey under faults, and a cheater. `tools/soak/README.md` has the options. */
import { buildContent } from '../content/build.ts';
import { runBundled } from '../bundled.ts';

await buildContent();
if (!await runBundled(`import '#tools/soak/main';`, process.argv.slice(2))) process.exitCode = 1;
