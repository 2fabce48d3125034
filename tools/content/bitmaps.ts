/** Drawings as raw pixels. */
import { Resvg } from '@resvg/resvg-js';
import { fontFamilies } from '#content/art/board/lettering';
import { cachePath } from './cache.ts';
import { assembledFaces } from './faces.ts';

/** Pixels for one view unit: a phone shows the view's 740 units on some 1,100 pixels. */
export const usualDensity = 1.5;

/** Red, green, blue and opacity, row by row; colours are not multiplied by the opacity. */
export interface Bitmap {
  width: number;
  height: number;
  pixels: Uint8Array;
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

function parsed(svg: string, box: Box, width: number, height: number): Resvg {
  const fonts = svg.includes('<text') ? Object.values(assembledFaces()) : [];
  return new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" preserveAspectRatio="none" `
      + `viewBox="${box.x} ${box.y} ${box.width} ${box.height}">${svg}</svg>`,
    {
      font: {
        loadSystemFonts: false,
        fontFiles: fonts.map(({ file }) => cachePath(file)),
        defaultFontFamily: fontFamilies.plain,
      },
    },
  );
}

/** A box that holds the whole drawing; none for an empty one. */
export function extentOf(svg: string): Box | undefined {
  const box = svg ? parsed(svg, { x: 0, y: 0, width: 1, height: 1 }, 1, 1).getBBox() : undefined;
  return box && { x: box.x, y: box.y, width: box.width, height: box.height };
}

/** Draws what lies in `box`, at `density` pixels a unit. */
export function rasterise(svg: string, box: Box, density: number): Bitmap {
  const side = (units: number) => Math.max(1, Math.round(units * density));
  const { width, height, pixels } = parsed(svg, box, side(box.width), side(box.height)).render();
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let i = at; i < at + 3; i++) pixels[i] = Math.min(255, Math.round(pixels[i] * 255 / alpha));
  }
  return { width, height, pixels };
}

/** The visible part with one clear pixel around it, which keeps turned edges smooth; none when nothing shows. */
export function trimmed({ width, height, pixels }: Bitmap): (Bitmap & Box) | undefined {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] < 4) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) return undefined;
  const box = { x: left - 1, y: top - 1, width: right - left + 3, height: bottom - top + 3 };
  const inner = new Uint8Array(box.width * box.height * 4);
  for (let y = top; y <= bottom; y++) {
    inner.set(
      pixels.subarray((y * width + left) * 4, (y * width + right + 1) * 4),
      ((y - box.y) * box.width + 1) * 4,
    );
  }
  return { ...box, pixels: inner };
}

/**
 * What must be laid over the first of two bitmaps of one size to make it look like the second; none when that
 * cannot work, because the first shows where the second is clear.
 */
export function difference(before: Bitmap, after: Bitmap): Bitmap | undefined {
  const { width, height } = after;
  const pixels = new Uint8Array(after.pixels.length);
  const differs = (at: number) => Math.abs(before.pixels[at] - after.pixels[at]) > 3;
  for (let y = 1; y < height - 1; y++) {
    for (let x = 1; x < width - 1; x++) {
      const at = (y * width + x) * 4;
      if (before.pixels[at + 3] > after.pixels[at + 3] + 40) return undefined;
      if (!differs(at) && !differs(at + 1) && !differs(at + 2) && !differs(at + 3)) continue;
      // A pixel that differs is taken with its neighbours, so that edges stay whole when the figure turns.
      for (let from = at - width * 4 - 4; from < at + width * 4; from += width * 4) {
        pixels.set(after.pixels.subarray(from, from + 12), from);
      }
    }
  }
  return { width, height, pixels };
}
