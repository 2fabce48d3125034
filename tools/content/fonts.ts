/** The fonts that ship hold only the characters that the game says. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import type { Font, FontName } from '#engine/assets/format';
import { cachePath, keep } from './cache.ts';
import { wholeFont } from './typefaces.ts';

export async function bakeFont(name: FontName, characters: string): Promise<Font> {
  const whole = await wholeFont(name);
  const subset = await subsetFont(readFileSync(cachePath(whole.file)), characters, { targetFormat: 'woff2' });
  return {
    file: keep('fonts', 'woff2', subset),
    advances: Object.fromEntries(
      Object.entries(whole.advances).filter(([character]) => characters.includes(character)),
    ),
  };
}
