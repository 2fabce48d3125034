/** Builds the client's code and page. */
import { build, type BuildOptions } from 'esbuild';
import { cpSync, existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { assetsFolder, buildContent } from './content/build.ts';
import { distFolder } from './folders.ts';

export const forBrowsers: BuildOptions = {
  bundle: true,
  format: 'esm',
  target: 'es2022',
  charset: 'utf8',
  logLevel: 'warning',
};

export async function buildClient(folder: string, options: BuildOptions = {}): Promise<void> {
  cpSync('client/page', folder, { recursive: true });
  await build({ ...forBrowsers, entryPoints: { game: 'client/main.ts' }, outdir: folder, ...options });
}

/** Static files that any web server can host. */
export async function buildDist(): Promise<void> {
  rmSync(distFolder, { recursive: true, force: true });
  await Promise.all([buildContent(), buildClient(distFolder, { minify: true, legalComments: 'linked' })]);
  cpSync(assetsFolder, join(distFolder, 'assets'), { recursive: true });
  for (const paper of ['CREDITS.md', 'LICENSE'].filter(existsSync)) cpSync(paper, join(distFolder, paper));
}
