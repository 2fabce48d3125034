/** The client as static files that any web server can host. */
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, extname, join } from 'node:path';
import type { Metafile } from 'esbuild';
import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { hashOf } from '../content/cache.ts';
import { untilFree } from '../untilFree.ts';
import { releaseAssets } from './assets.ts';
import { precompress } from './compress.ts';
import { rehearse } from './uses.ts';

function edit(path: string, change: (text: string) => string): void {
  const text = change(readFileSync(path, 'utf8'));
  untilFree(() => writeFileSync(path, text));
}

/** Moves a file of the page to "code/" under a name that changes with its content, and mends what names it. */
function makeLasting(folder: string, name: string, namedIn: string, prefix: string): void {
  const path = join(folder, name);
  const lasting = hashOf(readFileSync(path)) + extname(name);
  untilFree(() => renameSync(path, join(folder, 'code', lasting)));
  edit(join(folder, namedIn), (text) => text.replace(`"${name}"`, `"${prefix}${lasting}"`));
}

/** Names the script in the page, and has the browser fetch the start panel's files while it comes. */
function writePage(folder: string, { outputs }: Metafile, startFiles: string[]): void {
  const game = basename(Object.keys(outputs).find((name) => name.endsWith('.js')) ?? '');
  // The hints are a script, because the assets' address is a setting.
  const hints = `for (const file of ${JSON.stringify(startFiles)}) {
  const href = (gameSettings.assetsUrl ?? 'assets/') + file;
  const hint = { rel: 'preload', as: 'fetch', crossOrigin: '', fetchPriority: 'low', href };
  document.head.append(Object.assign(document.createElement('link'), hint));
}
`;
  writeFileSync(join(folder, 'preload.js'), hints);
  edit(
    join(folder, 'index.html'),
    (page) =>
      page.replace('"game.js"', `"code/${game}"`)
        .replace('</body>', '  <script src="preload.js"></script>\n  </body>'),
  );
  makeLasting(folder, 'notice.woff2', 'page.css', '');
  for (const name of ['page.css', 'favicon.svg', 'guard.js', 'preload.js'])
    makeLasting(folder, name, 'index.html', 'code/');
}

/** Builds the client into `folder`, in which nothing else stays. Compressing takes long, and changes only the size. */
export async function buildRelease(folder: string, { compressed = true } = {}): Promise<void> {
  // Not `rmSync`: on Windows, Node.js 23 deletes nothing with it where a path has Chinese letters.
  await rm(folder, { recursive: true, force: true });
  const [content, scripts] = await Promise.all([
    buildContent(),
    buildClient(folder, {
      minify: true,
      legalComments: 'linked',
      entryNames: 'code/[name]-[hash]',
    }),
  ]);
  const startFiles = await releaseAssets(folder, content, await rehearse(), compressed ? 'woff2' : 'ttf');
  writePage(folder, scripts, startFiles);
  for (const paper of ['CREDITS.md', 'LICENSE'].filter(existsSync)) copyFileSync(paper, join(folder, paper));
  if (compressed) await precompress(folder);
}

/** Builds the client for the tests or benchmarks that this process starts, and removes it when the process ends. */
export async function buildForTrial(options?: { compressed: boolean }): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'client-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  process.env.TRIAL_BUILD = folder;
  await buildRelease(folder, options);
}
