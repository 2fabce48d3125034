/*
 * Compresses the texts of a release ahead of time, through a cache.
 */
import { copyFileSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { cachePath, hashOf, keep, remembered } from '../content/cache.ts';

/** Lays `NAME.br` beside each text. Brotli at its best takes seconds, so the results are kept. */
export async function precompress(folder: string): Promise<void> {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  await Promise.all(
    names.filter((name) => /\.(js|json|css|svg)$/.test(name) && name !== 'config.js').map(async (name) => {
      // The key is made from the content, not the name, so an unchanged text is found again in a
      // later release, and a changed one is compressed anew. The cached file is then copied, which
      // leaves the cache whole.
      const content = readFileSync(join(folder, name));
      const compressed = await remembered(
        hashOf('brotli', content),
        async () => keep('compressed', 'br', await promisify(brotliCompress)(content)),
      );
      copyFileSync(cachePath(compressed), join(folder, `${name}.br`));
    }),
  );
}
