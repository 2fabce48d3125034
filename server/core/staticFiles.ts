/*
 * Answers a web request with a file from disk. The file is looked up in the folders, the caching
 * headers are set, and the reply is then a 404, a 304 or a 200 with brotli, gzip or plain bytes,
 * as the file's type and the browser's accepted encodings decide. Gzipped bytes stay in memory and
 * are reused while the file's size and modification time stay the same.
 */
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const compressedTypes: Record<string, string | undefined> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.md': 'text/plain; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
};

const otherTypes: Record<string, string | undefined> = {
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** In these folders a file's name changes with its content, so a browser need never ask for it again. */
const lasting = /^\/(code|assets\/(fonts|packs|pages|puppets|sounds))\//;

/** Serves the files of some folders; the first folder that has a file wins. */
export class StaticFiles {
  /**
   * Keyed by the resolved file path. A new version replaces the old entry, so a file has at most
   * one.
   */
  private readonly zipped = new Map<string, { version: string; bytes: Promise<Buffer> }>();

  constructor(private readonly folders: readonly string[]) {}

  async serve(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const found = await this.find(path.endsWith('/') ? `${path}index.html` : path);
    if (!found) return void response.writeHead(404).end();

    const { file, version } = found;
    const ending = extname(file);
    // Set before the 304 branch, so that a revalidated answer carries these headers too.
    response.setHeader('ETag', version).setHeader('Vary', 'Accept-Encoding')
      .setHeader('Cache-Control', lasting.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (request.headers['if-none-match'] === version) return void response.writeHead(304).end();

    // An ending outside compressedTypes gets an empty list here, so images, sound and fonts skip
    // both encodings and go out as they are.
    const accepted = ending in compressedTypes ? request.headers['accept-encoding'] ?? '' : '';
    // Brotli is never made here: it needs a ready file beside the original, such as app.js.br for
    // app.js. Without one the choice falls to gzip.
    const brotli = /\bbr\b/.test(accepted) && await readFile(`${file}.br`).catch(() => undefined);
    const zips = !brotli && /\bgzip\b/.test(accepted);
    const bytes = brotli || await (zips ? this.zip(file, version) : readFile(file));
    if (brotli || zips) response.setHeader('Content-Encoding', brotli ? 'br' : 'gzip');
    response.writeHead(200, {
      'Content-Type': compressedTypes[ending] ?? otherTypes[ending] ?? 'application/octet-stream',
      'Content-Length': bytes.length,
    }).end(bytes);
  }

  private async find(path: string) {
    for (const folder of this.folders.map((name) => resolve(name))) {
      const file = resolve(folder, `./${path}`);
      // resolve has already worked out any "..", so a path that leads out of the folder fails this
      // prefix test. The separator keeps a sibling such as "public2" from passing for "public".
      if (!file.startsWith(folder + sep)) continue;
      const facts = await stat(file).catch(() => undefined);
      // A file of 1200 bytes changed at 5000 ms gets W/"1200-5000". The tag is weak because the
      // plain and the compressed bytes share it.
      if (facts?.isFile()) return { file, version: `W/"${facts.size}-${facts.mtimeMs}"` };
    }
    return undefined;
  }

  private zip(file: string, version: string): Promise<Buffer> {
    const kept = this.zipped.get(file);
    if (kept?.version === version) return kept.bytes;
    const bytes = readFile(file).then(promisify(gzip));
    // The promise is kept, not its result, so requests that arrive during the compression wait for
    // the same one.
    this.zipped.set(file, { version, bytes });
    return bytes;
  }
}
