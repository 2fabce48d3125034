/** `npm run content [words]`: builds the asset bundles; with words, only stale families whose path has one of them. */
import { buildContent } from '../content/build.ts';

try {
  await buildContent(process.argv.slice(2));
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
