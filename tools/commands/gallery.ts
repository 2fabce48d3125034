/** `npm run gallery [words]`: a picture of every window whose name or file has one of the words, and its faults. */
import { mkdirSync, rmSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { takeErrors } from '#testing/Device';
import { current } from '#testing/engine';
import { Camera } from '../gallery/Camera.ts';
import { writeOverviews } from '../gallery/overviews.ts';
import { findProblems } from '../gallery/problems.ts';
import type { Gallery } from '#testing/shapes';
import { buildContent } from '../content/build.ts';
import { galleryFolder, sourceFiles } from '../folders.ts';

/** Seconds for a window to finish opening. */
const SETTLE = 0.7;

const words = process.argv.slice(2);
const isWanted = (text: string) => !words.length || words.some((word) => text.includes(word));

await buildContent();
if (!words.length) rmSync(galleryFolder, { recursive: true, force: true });
mkdirSync(galleryFolder, { recursive: true });
const camera = await Camera.open();
const pictures: string[] = [];
let problemCount = 0;

function problemsOf(play: () => unknown): string[] {
  try {
    play();
    current.player?.wait(SETTLE);
    return findProblems();
  } catch (error) {
    return [error instanceof Error ? error.stack ?? error.message : String(error)];
  }
}

for (const file of sourceFiles(/\.gallery\.tsx?$/)) {
  const { gallery }: { gallery: Gallery } = await import(pathToFileURL(file).href);
  for (const [name, play] of Object.entries(gallery).filter(([name]) => isWanted(`${file} ${name}`))) {
    const picture = `${galleryFolder}/${name}.png`;
    const problems = new Set([...problemsOf(play), ...await camera.shoot(picture), ...takeErrors()]);
    for (const problem of problems) console.log(`${name}: ${problem}`);
    problemCount += problems.size;
    pictures.push(picture);
  }
}
await camera.close();
console.log(`The pictures are in gallery/, side by side in ${(await writeOverviews(pictures)).join(', ')}.`);
console.log(`windows: ${pictures.length}, problems: ${problemCount}`);
if (problemCount) process.exitCode = 1;
