import { assets } from '#engine';

/**
 * Loads what a window needs, the kit's pictures and the item icons first. A missing asset is logged, and the window
 * opens without it.
 */
export function loadAssets(paths: readonly string[], done: () => void): void {
  const lacking = (['UITextrue', 'preBundle'] as const).find((bundle) => !assets.hasBundle(bundle));
  if (lacking) return assets.loadBundle(lacking, () => loadAssets(paths, done));
  let waiting = paths.length + 1;
  const arrived = () => --waiting || done();
  for (const path of paths) {
    const bundle = assets.bundleOf(path) ?? 'preBundle';
    assets.load(assets.entry(bundle, path)?.kind ?? 'json', bundle, path, arrived, arrived);
  }
  arrived();
}
