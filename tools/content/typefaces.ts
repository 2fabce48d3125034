/** The two faces come in a hundred slices each. Here they are put together, once. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createFont, type TTF } from 'fonteditor-core';
import wawoff from 'wawoff2';
import { fontFamilies } from '#content/art/board/lettering';
import type { FontName } from '#engine/assets/format';
import { keep, root } from './cache.ts';
import type { Face, Faces } from './faces.ts';

/** Outlines on a coarser grid take far fewer bytes; this one is still finer than the pixels of any label. */
const unitsPerEm = 256;

function slicesIn(folder: string, pattern: RegExp): string[] {
  const path = join(root, 'node_modules', folder);
  return readdirSync(path).filter((name) => pattern.test(name)).sort().map((name) => join(path, name));
}

const plainSlices = () => slicesIn('@fontsource/noto-sans-sc/files', /-(\d+|latin)-700-normal\.woff2$/);
const displaySlices = () => slicesIn('@chinese-fonts/mksjh/dist/MaokenAssortedSans1.30', /\.woff2$/);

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

/** Between these heights, in em, all digits stand. */
const digitFoot = -0.03;
const digitTop = 0.72;

/** The display face has old-style digits, whose 0 and 1 read as "o" and "i" on a small label. */
function evenIfDigit(glyph: TTF.Glyph): TTF.Glyph {
  if (!glyph.unicode?.some((code) => /\d/.test(String.fromCodePoint(code)))) return glyph;
  const foot = Math.round(digitFoot * unitsPerEm);
  const top = Math.round(digitTop * unitsPerEm);
  const stretch = (top - foot) / (glyph.yMax - glyph.yMin);
  const contours = glyph.contours.map((contour) =>
    contour.map((point) => ({ ...point, y: foot + Math.round((point.y - glyph.yMin) * stretch) }))
  );
  return { ...glyph, contours, yMin: foot, yMax: top };
}

export async function opened(path: string) {
  return createFont(Buffer.from(await wawoff.decompress(readFileSync(path))), {
    type: 'ttf',
    compound2simple: true,
  });
}

async function glyphsIn(slices: string[]): Promise<TTF.Glyph[]> {
  const glyphs: TTF.Glyph[] = [];
  for (const path of slices) {
    const { glyf, head } = (await opened(path)).get();
    for (const glyph of glyf.slice(1)) glyphs.push(scaled(glyph, unitsPerEm / head.unitsPerEm));
  }
  return glyphs;
}

/** The first of the `candidates` that has a character gives it. All else is taken from the slice `model`. */
async function faceOf(name: FontName, model: string, candidates: TTF.Glyph[]): Promise<Face> {
  const font = await opened(model);
  const whole = font.get();
  const glyphs = [scaled(whole.glyf[0], unitsPerEm / whole.head.unitsPerEm)];
  const taken = new Set<number>();
  const advances: Face['advances'] = {};

  for (const glyph of candidates) {
    const unicode = glyph.unicode?.filter((code) => !taken.has(code)) ?? [];
    // Some slices map characters to empty outlines.
    if (unicode.length === 0 || glyph.contours.length === 0 && !/\s/.test(String.fromCodePoint(unicode[0])))
      continue;
    glyphs.push({ ...glyph, unicode });
    for (const code of unicode) {
      taken.add(code);
      if (glyph.advanceWidth !== unitsPerEm)
        advances[String.fromCodePoint(code)] = +(glyph.advanceWidth / unitsPerEm).toFixed(3);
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

/** The plain face fills the gaps of the display face. */
export async function assembleFaces(): Promise<Faces> {
  const plain = await glyphsIn(plainSlices());
  const display = (await glyphsIn(displaySlices())).map(evenIfDigit);
  return {
    display: await faceOf('display', displaySlices()[0], [...display, ...plain]),
    plain: await faceOf('plain', plainSlices()[0], plain),
  };
}
