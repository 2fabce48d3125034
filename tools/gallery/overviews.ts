import sharp from 'sharp';
import { VIEW } from '#engine';
import { galleryFolder } from '../folders.ts';

const PER_SHEET = 4, SCALE = 0.6, GAP = 8;

/** Pictures side by side, to be judged in one look. Returns the names of the files. */
export function writeOverviews(pictures: string[]): Promise<string[]> {
  const width = VIEW.width * SCALE, height = VIEW.height * SCALE;
  return Promise.all(Array.from({ length: Math.ceil(pictures.length / PER_SHEET) }, async (_, sheet) => {
    const pieces = await Promise.all(
      pictures.slice(sheet * PER_SHEET, (sheet + 1) * PER_SHEET).map(async (picture, i) => ({
        input: await sharp(picture).resize(width, height).toBuffer(),
        left: i * (width + GAP),
        top: 0,
      })),
    );
    const name = `_overview-${sheet + 1}.png`;
    await sharp({
      create: { width: pieces.length * (width + GAP) - GAP, height, channels: 3, background: '#fff' },
    })
      .composite(pieces).toFile(`${galleryFolder}/${name}`);
    return name;
  }));
}
