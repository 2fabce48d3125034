/** Builds the client's code and page. */
import { build, type BuildOptions, type Metafile, type Plugin } from 'esbuild';
import { copyFileSync, mkdirSync, readdirSync } from 'node:fs';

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
  mkdirSync(folder, { recursive: true });
  // Not `cpSync`: on Windows, it fails or kills the process where a path has Chinese letters.
  for (const name of readdirSync('client/page')) copyFileSync(`client/page/${name}`, `${folder}/${name}`);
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
