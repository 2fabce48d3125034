/** The two faces come in a hundred slices each. Here they are put together, once. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createFont, type TTF } from 'fonteditor-core';
import wawoff from 'wawoff2';
import { fontFamilies } from '#content/art/board/lettering';
import type { FontName } from '#engine/assets/format';
import { hashOf, keep, remembered, root } from './cache.ts';
import { versionOf } from './sources.ts';

const version = versionOf('typefaces.ts');

/** Outlines on a coarser grid take far fewer bytes; this one is still finer than the pixels of any label. */
const unitsPerEm = 256;

function slicesIn(folder: string, pattern: RegExp): string[] {
  const path = join(root, 'node_modules', folder);
  return readdirSync(path).filter((name) => pattern.test(name)).sort().map((name) => join(path, name));
}

const plainSlices = () => slicesIn('@fontsource/noto-sans-sc/files', /-(\d+|latin)-700-normal\.woff2$/);
const displaySlices = () => slicesIn('@chinese-fonts/mksjh/dist/MaokenAssortedSans1.30', /\.woff2$/);

/** The first slice that has a character gives it, so the plain face fills the gaps of the display face. */
const slices: Record<FontName, () => string[]> = {
  plain: plainSlices,
  display: () => [...displaySlices(), ...plainSlices()],
};

function scaled(glyph: TTF.Glyph, factor: number): TTF.Glyph {
  const on = (units = 0) => Math.round(units * factor);
  const contours = (glyph.contours ?? []).map((contour) =>
    contour.map((point) => ({ ...point, x: on(point.x), y: on(point.y) }))
  );
  const { xMin, xMax, yMin, yMax, advanceWidth, leftSideBearing } = glyph;
  return {
    ...glyph,
    contours,
    xMin: on(xMin),
    xMax: on(xMax),
    yMin: on(yMin),
    yMax: on(yMax),
    advanceWidth: on(advanceWidth),
    leftSideBearing: on(leftSideBearing),
  };
}

export interface WholeFont {
  /** A TrueType file in the cache. */
  file: string;
  /** In em, of the characters that are not one em wide. */
  advances: Record<string, number>;
}

export async function opened(path: string) {
  return createFont(Buffer.from(await wawoff.decompress(readFileSync(path))), {
    type: 'ttf',
    compound2simple: true,
  });
}

async function assembled(name: FontName): Promise<WholeFont> {
  const paths = slices[name]();
  const font = await opened(paths[0]);
  const whole = font.get();
  const factor = unitsPerEm / whole.head.unitsPerEm;
  const glyphs = [scaled(whole.glyf[0], factor)];
  const taken = new Set<number>();
  const advances: WholeFont['advances'] = {};

  for (const path of paths) {
    const { glyf, head } = (await opened(path)).get();
    for (const original of glyf.slice(1)) {
      const unicode = original.unicode?.filter((code) => !taken.has(code)) ?? [];
      // Some slices map characters to empty outlines.
      if (unicode.length === 0 || !original.contours?.length && !/\s/.test(String.fromCodePoint(unicode[0])))
        continue;
      const glyph = { ...scaled(original, unitsPerEm / head.unitsPerEm), unicode };
      glyphs.push(glyph);
      for (const code of unicode) {
        taken.add(code);
        if (glyph.advanceWidth !== unitsPerEm)
          advances[String.fromCodePoint(code)] = +(glyph.advanceWidth / unitsPerEm).toFixed(3);
      }
    }
  }

  // Both faces stand on one line, in a box of one em.
  const [ascent, descent] = [Math.round(unitsPerEm * 0.88), Math.round(unitsPerEm * 0.12)];
  whole.glyf = glyphs;
  whole.head.unitsPerEm = unitsPerEm;
  Object.assign(whole.hhea, { ascent, descent: -descent, lineGap: 0 });
  Object.assign(whole['OS/2'], {
    sTypoAscender: ascent,
    sTypoDescender: -descent,
    sTypoLineGap: 0,
    usWinAscent: ascent,
    usWinDescent: descent,
  });
  Object.assign(whole.name, { fontFamily: fontFamilies[name], preferredFamily: fontFamilies[name] });
  return { file: keep('faces', 'ttf', font.write({ type: 'ttf', toBuffer: true })), advances };
}

const known: Partial<Record<FontName, Promise<WholeFont>>> = {};

export const wholeFont = (name: FontName) =>
  known[name] ??= remembered(hashOf(version, name), () => assembled(name));
