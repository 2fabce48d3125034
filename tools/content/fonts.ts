/** The fonts that ship hold only the characters that the game says. */
import { readFileSync } from 'node:fs';
import { createFont } from 'fonteditor-core';
import subsetFont from 'subset-font';
import type { Font, FontName } from '#engine/assets/format';
import { cachePath, keep } from './cache.ts';
import { wholeFont } from './typefaces.ts';

/** Between these heights, in em, all digits stand. */
const DIGIT_FOOT = -0.03, DIGIT_TOP = 0.72;

/** The display face has old-style digits, whose 0 and 1 read as "o" and "i" on a small label. */
function withEvenDigits(file: Buffer): Buffer {
  const font = createFont(file, { type: 'ttf' });
  const { glyf, head } = font.get();
  const foot = Math.round(DIGIT_FOOT * head.unitsPerEm), top = Math.round(DIGIT_TOP * head.unitsPerEm);
  for (const glyph of glyf) {
    if (!glyph.unicode?.some((code) => /\d/.test(String.fromCodePoint(code)))) continue;
    const stretch = (top - foot) / (glyph.yMax - glyph.yMin);
    for (const point of glyph.contours.flat()) point.y = foot + Math.round((point.y - glyph.yMin) * stretch);
    Object.assign(glyph, { yMin: foot, yMax: top });
  }
  return font.write({ type: 'ttf', toBuffer: true });
}

export async function bakeFont(name: FontName, characters: string): Promise<Font> {
  const whole = await wholeFont(name);
  const cut = await subsetFont(readFileSync(cachePath(whole.file)), characters, { targetFormat: 'sfnt' });
  const subset = await subsetFont(name === 'display' ? withEvenDigits(cut) : cut, characters, {
    targetFormat: 'woff2',
  });
  return {
    file: keep('fonts', 'woff2', subset),
    advances: Object.fromEntries(
      Object.entries(whole.advances).filter(([character]) => characters.includes(character)),
    ),
  };
}
