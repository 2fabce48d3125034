/** The game's fonts hold only the characters that it says, and those that its players are likely to type. */
import { readFileSync } from 'node:fs';
import type { Font } from '#engine/assets/format';
import { cachePath, hashOf, keep, remembered } from './cache.ts';
import type { Face } from './faces.ts';

export type FontFormat = 'ttf' | 'woff2';

/** Cuts a font file of the cache down to `characters`. TrueType takes an instant, WOFF2 seconds. */
export function cutFont(file: string, characters: string, ending: FontFormat): Promise<string> {
  return remembered(hashOf('cut', file, characters, ending), async () => {
    const { default: subsetFont } = await import('subset-font');
    const targetFormat = ending === 'ttf' ? 'sfnt' : ending;
    return keep(
      'fonts',
      ending,
      await subsetFont(readFileSync(cachePath(file)), characters, { targetFormat }),
    );
  });
}

export async function fontOf({ file, advances }: Face, characters: string): Promise<Font> {
  const used = [...characters].filter((character) => character in advances);
  return {
    file: await cutFont(file, characters, 'ttf'),
    advances: Object.fromEntries(used.map((character) => [character, advances[character]])),
  };
}
