/** Packs bitmaps on pages and keeps those as WebP files. */
import sharp from 'sharp';
import type { Frame } from '#engine/assets/format';
import type { Bitmap } from './bitmaps.ts';
import { hashOf, keep } from './cache.ts';

/** Every graphics chip takes a texture of this side. */
export const largestPage = 2048;

/** Each frame's edge is repeated this far, so that scaling never mixes in a neighbour. */
const padding = 2;

export type Place = Pick<Frame, 'page' | 'rect'>;

interface Size {
  width: number;
  height: number;
}

export interface Page<Item> extends Size {
  spots: { item: Item; x: number; y: number }[];
}

/** Places the items on pages, from high to low, each in the first row that has room. */
export function arrange<Item extends Size>(items: Item[]): Page<Item>[] {
  const padded = (side: number) => side + 2 * padding;
  const area = items.reduce((sum, { width, height }) => sum + padded(width) * padded(height), 0);
  const widest = Math.max(...items.map(({ width }) => padded(width)));
  const room = Math.min(largestPage, Math.max(widest, Math.ceil(Math.sqrt(area) * 1.1)));
  const pages: Page<Item>[] = [];
  const rows: { page: Page<Item>; top: number; used: number }[] = [];

  for (const item of items.toSorted((one, other) => other.height - one.height)) {
    const [width, height] = [padded(item.width), padded(item.height)];
    if (Math.max(width, height) > largestPage)
      throw new Error(`${item.width} × ${item.height} pixels fit on no page.`);
    let row = rows.find(({ used }) => used + width <= room);
    if (!row) {
      let page = pages.find((other) => other.height + height <= largestPage);
      if (!page) pages.push(page = { width: 0, height: 0, spots: [] });
      rows.push(row = { page, top: page.height, used: 0 });
      page.height += height;
    }
    row.page.spots.push({ item, x: row.used + padding, y: row.top + padding });
    row.used += width;
    row.page.width = Math.max(row.page.width, row.used);
  }
  return pages;
}

function composed({ width, height, spots }: Page<Bitmap>): Bitmap {
  const pixels = new Uint8Array(width * height * 4);
  for (const { item, x, y } of spots) {
    for (let row = -padding; row < item.height + padding; row++) {
      const from = Math.max(0, Math.min(item.height - 1, row)) * item.width * 4;
      const line = item.pixels.subarray(from, from + item.width * 4);
      const to = ((y + row) * width + x) * 4;
      pixels.set(line, to);
      for (let step = 0; step < padding; step++) {
        pixels.set(line.subarray(0, 4), to - 4 - step * 4);
        pixels.set(line.subarray(-4), to + line.length + step * 4);
      }
    }
  }
  return { width, height, pixels };
}

/** WebP mixes the colours of neighbours, clear or not: left black, clear pixels would stain every glow. */
function colourTheClear({ width, pixels }: Bitmap): void {
  const neighbours = [4, width * 4, -width * 4];
  for (let at = 4; at < pixels.length; at += 4) {
    if (pixels[at + 3] > 0) continue;
    let from = at - 4;
    for (const step of neighbours) if (pixels[at + step + 3] > 0) from = at + step;
    for (let i = 0; i < 3; i++) pixels[at + i] = pixels[from + i];
  }
}

async function kept(bitmap: Bitmap): Promise<string> {
  const { width, height, pixels } = bitmap;
  colourTheClear(bitmap);
  const image = sharp(pixels, { raw: { width, height, channels: 4 } });
  return keep(
    'pages',
    'webp',
    await image.webp({ quality: 82, alphaQuality: 80 }).toBuffer(),
  );
}

/** Places a bitmap on a page that holds nothing else. */
export async function placeAlone(bitmap: Bitmap): Promise<Place> {
  return { page: await kept(bitmap), rect: [0, 0, bitmap.width, bitmap.height] };
}

/** Places bitmaps on common pages, and gives each one's place; equal ones share theirs. */
export async function placeTogether(bitmaps: Bitmap[]): Promise<Place[]> {
  const named = bitmaps.map((bitmap) => ({ ...bitmap, name: hashOf(`${bitmap.width}`, bitmap.pixels) }));
  const places: Record<string, Place> = {};
  for (const sheet of arrange([...new Map(named.map((bitmap) => [bitmap.name, bitmap])).values()])) {
    const page = await kept(composed(sheet));
    for (const { item, x, y } of sheet.spots)
      places[item.name] = { page, rect: [x, y, item.width, item.height] };
  }
  return named.map(({ name }) => places[name]);
}
