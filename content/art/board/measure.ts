/** How large a drawing turned out. */
import { Resvg } from '@resvg/resvg-js';
import { type Art, finer, place, silhouette } from './art.ts';

/** The box around its rim; lights and lines without a rim don't count. */
export function extentOf({ rim }: Art): { x: number; y: number; width: number; height: number } {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1">${silhouette(rim)}</svg>`;
  const { x = 0, y = 0, width = 0, height = 0 } =
    new Resvg(document, { font: { loadSystemFonts: false } }).getBBox() ?? {};
  return { x, y, width, height };
}

/** In the middle of a box around 0, 0, as large as fits, but no more than `most` times its size. */
export function fittedInto(art: Art, boxWidth: number, boxHeight = boxWidth, most = Infinity): Art {
  const { x, y, width, height } = extentOf(art);
  const scale = Math.min(most, boxWidth / width, boxHeight / height);
  return place(
    scale > 1 ? finer(art, 1 / Math.sqrt(scale)) : art,
    -(x + width / 2) * scale,
    -(y + height / 2) * scale,
    0,
    scale,
  );
}
