/** `dist/`: the client as static files that any web server can host. */
import { cpSync, existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import type { Metafile } from 'esbuild';
import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { hashOf } from '../content/cache.ts';
import { distFolder } from '../folders.ts';
import { releaseAssets } from './assets.ts';
import { precompress } from './compress.ts';
import { rehearse } from './uses.ts';

function edit(name: string, change: (text: string) => string): void {
  const path = join(distFolder, name);
  writeFileSync(path, change(readFileSync(path, 'utf8')));
}

/** Moves a file of the page to "code/" under a name that changes with its content, and mends what names it. */
function makeLasting(name: string, namedIn: string, prefix: string): void {
  const path = join(distFolder, name);
  const lasting = hashOf(readFileSync(path)) + extname(name);
  renameSync(path, join(distFolder, 'code', lasting));
  edit(namedIn, (text) => text.replace(`"${name}"`, `"${prefix}${lasting}"`));
}

/** Names the script in the page, and has the browser fetch the start panel's files while it comes. */
function writePage({ outputs }: Metafile, startFiles: string[]): void {
  const game = basename(Object.keys(outputs).find((name) => name.endsWith('.js')) ?? '');
  // The hints are a script, because the assets' address is a setting.
  const hints = `for (const file of ${JSON.stringify(startFiles)}) {
  const href = (gameSettings.assetsUrl ?? 'assets/') + file;
  const hint = { rel: 'preload', as: 'fetch', crossOrigin: '', fetchPriority: 'low', href };
  document.head.append(Object.assign(document.createElement('link'), hint));
}
`;
  writeFileSync(join(distFolder, 'preload.js'), hints);
  edit(
    'index.html',
    (page) =>
      page.replace('"game.js"', `"code/${game}"`)
        .replace('</body>', '  <script src="preload.js"></script>\n  </body>'),
  );
  makeLasting('notice.woff2', 'page.css', '');
  for (const name of ['page.css', 'favicon.svg', 'guard.js', 'preload.js'])
    makeLasting(name, 'index.html', 'code/');
}

/** Builds `dist/`. Tests leave out the slow compression, which changes nothing but bytes. */
export async function buildDist({ compressed = true } = {}): Promise<void> {
  rmSync(distFolder, { recursive: true, force: true });
  const [content, scripts] = await Promise.all([
    buildContent(),
    buildClient(distFolder, {
      minify: true,
      legalComments: 'linked',
      entryNames: 'code/[name]-[hash]',
    }),
  ]);
  writePage(scripts, await releaseAssets(content, await rehearse(), compressed ? 'woff2' : 'ttf'));
  for (const paper of ['CREDITS.md', 'LICENSE'].filter(existsSync)) cpSync(paper, join(distFolder, paper));
  if (compressed) await precompress(distFolder);
}
