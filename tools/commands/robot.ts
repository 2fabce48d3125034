/** `npm run robot -- [seeds] [options]`: lets the robot play, and prints how it went. `tools/robot/README.md` has the options. */
import { buildContent } from '../content/build.ts';
import { runBundled } from '../bundled.ts';

await buildContent();
if (!await runBundled(`import '#tools/robot/main';`, process.argv.slice(2))) process.exitCode = 1;
