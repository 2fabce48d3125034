import { ensureBrowser } from '#tools/browser';
import { buildForTrial } from '#tools/release/index';

/** Browser tests play what `npm run build` makes. */
export async function setup(): Promise<void> {
  ensureBrowser();
  await buildForTrial({ compressed: false });
}
