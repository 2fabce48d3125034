import { buildContent } from '#tools/content/build';

/** Tests play the built content, as players do. */
export async function setup(): Promise<void> {
  await buildContent();
}
