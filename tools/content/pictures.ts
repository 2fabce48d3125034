/** Drawings become frames. */
import type { Drawing } from '#content/recipes';
import type { Atlas, Frame } from '#engine/assets/format';
import { type Bitmap, rasterise, usualDensity } from './bitmaps.ts';
import { hashOf, remembered } from './cache.ts';
import { facesKey } from './faces.ts';
import { largestPage, type Place, placeAlone, placeTogether } from './pages.ts';
import { versionOf } from './sources.ts';

/**
 * Part of both keys below, so that frames noted under other typefaces are not recalled.
 */
const version = versionOf('pictures.ts') + facesKey;

function bitmapOf(
  { svg, width, height, left = 0, top = 0, bleed = 0, density = usualDensity }: Drawing,
): Bitmap {
  const box = { x: left - bleed, y: top - bleed, width: width + 2 * bleed, height: height + 2 * bleed };
  // Lowers the density until the longer side, bleed included, fits a page: a box 4096 long gets at
  // most 2048 / 4096 = 0.5.
  return rasterise(svg, box, Math.min(density, largestPage / Math.max(box.width, box.height)));
}

/**
 * `rect` counts pixels of the page, while `width` and `height` stay in the drawing's own units,
 * without the bleed.
 */
const frameAt = (place: Place, { width, height, slice, bleed }: Drawing): Frame => ({
  ...place,
  width,
  height,
  slice,
  bleed,
});

export function bakePicture(drawing: Drawing): Promise<Frame> {
  const key = hashOf(version, 'picture', JSON.stringify(drawing));
  return remembered(key, async () => frameAt(await placeAlone(bitmapOf(drawing)), drawing));
}

export async function bakeAtlas(drawings: Record<string, Drawing>): Promise<Atlas> {
  const packed = Object.entries(drawings).filter(([, { alone }]) => !alone);
  // The key covers all packed drawings together, so a change to one packs them all again.
  const atlas = await remembered(
    hashOf(version, 'atlas', JSON.stringify(packed)),
    async (): Promise<Atlas> => {
      const places = await placeTogether(packed.map(([, drawing]) => bitmapOf(drawing)));
      return Object.fromEntries(packed.map(([name, drawing], i) => [name, frameAt(places[i], drawing)]));
    },
  );
  // The packed frames are already noted by now, so what is added here stays out of their note;
  // each lone drawing has its own.
  for (const [name, drawing] of Object.entries(drawings))
    if (drawing.alone) atlas[name] = await bakePicture(drawing);
  return atlas;
}
