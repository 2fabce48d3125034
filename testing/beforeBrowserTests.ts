import { ensureBrowser } from '#tools/browser';
import { buildForTrial } from '#tools/release/index';

/** Browser tests play what `npm run build` makes. */
export async function setup(): Promise<void> {
  try {
    ensureBrowser();
  } catch {
    return; // An error here would keep the headless tests from running. `eachBrowserTest.ts` reports it.
  }
  await buildForTrial({ compressed: false });
}
