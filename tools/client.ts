/** Builds the client's code and page. */
import { build, type BuildOptions, type Metafile, type Plugin } from 'esbuild';
import { cpSync } from 'node:fs';

/** PixiJS would load its own events, filters and accessibility from these, if the renderer didn't skip them. */
const withoutExtensions: Plugin = {
  name: 'without-extensions',
  setup: (bundler) => bundler.onLoad({ filter: /(browser|webworker)All\.mjs$/ }, () => ({ contents: '' })),
};

export const forBrowsers: BuildOptions = {
  bundle: true,
  format: 'esm',
  // The oldest that have, or are given by olderBrowsers.ts, all the functions that the game calls.
  target: ['chrome93', 'firefox92', 'safari15.4'],
  charset: 'utf8',
  logLevel: 'warning',
  plugins: [withoutExtensions],
};

export async function buildClient(folder: string, options: BuildOptions = {}): Promise<Metafile> {
  cpSync('client/page', folder, { recursive: true });
  const entryPoints = { game: 'client/main.ts' };
  const { metafile } = await build({
    ...forBrowsers,
    entryPoints,
    outdir: folder,
    ...options,
    metafile: true,
  });
  return metafile;
}
