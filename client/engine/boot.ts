import { assets } from './assets/assets.ts';
import { host } from './host.ts';

/** Loads what the first scene needs to show anything at all: two manifests and the fonts. */
export function boot(ready: () => void): void {
  let missing = 2;
  const arrived = () => {
    if (--missing === 0) ready();
  };
  assets.loadBundle('UITextrue', arrived);
  assets.loadBundle('resources', () => {
    const { fonts } = assets;
    if (!fonts) return arrived();
    assets.persist('fonts', (failed) => host.loadFonts(fonts, (ok) => ok ? arrived() : failed()));
  });
}
