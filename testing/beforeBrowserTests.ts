import { ensureBrowser } from '#tools/browser';
import { buildDist } from '#tools/release/index';

/** Browser tests play what `npm run build` makes. */
export async function setup(): Promise<void> {
  ensureBrowser();
  await buildDist({ compressed: false });
}
