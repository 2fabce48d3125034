/** `dist/`: the client as static files that any web server can host. */
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Metafile } from 'esbuild';
import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { distFolder } from '../folders.ts';
import { releaseAssets } from './assets.ts';
import { precompress } from './compress.ts';
import { rehearse } from './uses.ts';

/** Names the scripts in the page, and has the browser fetch the start panel's files while they come. */
function writePage({ outputs }: Metafile, startFiles: string[]): void {
  const [game, { imports }] = Object.entries(outputs).find(([, { entryPoint }]) => entryPoint === 'client/main.ts')!;
  const inCode = (path: string) => `code/${basename(path)}`;
  const hints = imports.filter(({ kind }) => kind === 'import-statement')
    .map(({ path }) => `<link rel="modulepreload" href="${inCode(path)}">`);
  // A script, because the assets' address is a setting.
  hints.push(`<script>
      for (const file of ${JSON.stringify(startFiles)}) {
        const href = (gameSettings.assetsUrl ?? 'assets/') + file;
        const hint = { rel: 'preload', as: 'fetch', crossOrigin: '', fetchPriority: 'low', href };
        document.head.append(Object.assign(document.createElement('link'), hint));
      }
    </script>`);
  const path = join(distFolder, 'index.html');
  const page = readFileSync(path, 'utf8').replace('src="game.js"', `src="${inCode(game)}"`);
  writeFileSync(path, page.replace('</body>', `  ${hints.join('\n    ')}\n  </body>`));
}

/** Tests leave out the slow compression, which changes nothing but bytes. */
export async function buildDist({ compressed = true } = {}): Promise<void> {
  rmSync(distFolder, { recursive: true, force: true });
  const [content, scripts] = await Promise.all([
    buildContent(),
    buildClient(distFolder, {
      minify: true,
      legalComments: 'linked',
      entryNames: 'code/[name]-[hash]',
      chunkNames: 'code/[name]-[hash]',
    }),
  ]);
  writePage(scripts, await releaseAssets(content, await rehearse(), distFolder));
  for (const paper of ['CREDITS.md', 'LICENSE'].filter(existsSync)) cpSync(paper, join(distFolder, paper));
  if (compressed) await precompress(distFolder);
}
