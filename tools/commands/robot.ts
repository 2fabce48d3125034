/** `npm run robot -- [seeds] [--minutes 120] [--lazy] [--diary]`: lets the robot play, and prints how it went. */
import { buildContent } from '../content/build.ts';
import { runBundled } from '../bundled.ts';

await buildContent();
if (!await runBundled(`import '#tools/robot/main';`, process.argv.slice(2))) process.exitCode = 1;
