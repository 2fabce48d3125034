/*
 * Joins the pictures of a run into sheets of up to five columns, half as large as the view.
 * `writeOverviews` clears away the sheets of earlier runs, then gives each group of shots to
 * `writeSheet`, which scales the pictures and sets an SVG caption above each. The sheets lie in
 * the same folder as the pictures and are told apart by the prefix `_overview`.
 */
import { readdirSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import { VIEW } from '#engine';
import { galleryFolder } from '../folders.ts';

const PER_SHEET = 5;
const SCALE = 0.5;
const GAP = 6;
const CAPTION = 26;
const width = VIEW.width * SCALE;
const height = VIEW.height * SCALE;

export interface Shot {
  name: string;
  problems: number;
}

/**
 * `<` and `&` would break the SVG, so they become spaces. Two problems give "name (2)" in red.
 */
function caption({ name, problems }: Shot): Buffer {
  const words = `${name.replace(/[<&]/g, ' ')}${problems ? ` (${problems})` : ''}`;
  return Buffer.from(
    `<svg width="${width}" height="${CAPTION}"><text x="4" y="19" font-family="sans-serif" font-size="17"`
      + ` fill="${problems ? '#d00' : '#222'}">${words}</text></svg>`,
  );
}

export async function writeSheet(shots: Shot[], file: string): Promise<void> {
  const pieces = await Promise.all(shots.map(async (shot, i) => {
    const picture = await sharp(`${galleryFolder}/${shot.name}.png`).resize(width, height).toBuffer();
    const left = i * (width + GAP);
    return [{ input: caption(shot), left, top: 0 }, { input: picture, left, top: CAPTION }];
  }));
  // The last column needs no gap after it: five pictures take 5 * width + 24 pixels.
  const size = { width: shots.length * (width + GAP) - GAP, height: height + CAPTION };
  await sharp({ create: { ...size, channels: 3, background: '#fff' } }).composite(pieces.flat()).toFile(file);
}

/**
 * Lays the pictures of this run side by side, each at the size of a phone, below its name and its number of problems.
 * Returns a line for each file that says what it shows.
 */
export function writeOverviews(shots: Shot[]): Promise<string[]> {
  for (const file of readdirSync(galleryFolder))
    if (file.startsWith('_overview')) rmSync(`${galleryFolder}/${file}`);
  // Twelve shots make three sheets, the last with two pictures; no shots make none.
  return Promise.all(Array.from({ length: Math.ceil(shots.length / PER_SHEET) }, async (_, sheet) => {
    const shown = shots.slice(sheet * PER_SHEET, (sheet + 1) * PER_SHEET);
    const name = `_overview-${sheet + 1}.png`;
    await writeSheet(shown, `${galleryFolder}/${name}`);
    return `gallery/${name}: ${shown.map(({ name }) => name).join(' ')}`;
  }));
}
