/** `npm run content [words]` */
import { buildContent } from './build.ts';

try {
  await buildContent(process.argv.slice(2));
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  // Unlike `process.exit()`, this lets output that is still pending be written.
  process.exitCode = 1;
}
