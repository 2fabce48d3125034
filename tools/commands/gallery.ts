/** `npm run gallery [words]`: a picture of every window whose name or file has one of the words, and its faults. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { takeErrors } from '#testing/Device';
import { current } from '#testing/engine';
import { Camera } from '../gallery/Camera.ts';
import { shootFilm } from '../gallery/films.ts';
import { findIllegible } from '../gallery/legibility.ts';
import { type Shot, writeOverviews } from '../gallery/overviews.ts';
import { findProblems } from '../gallery/problems.ts';
import { Film, type Gallery, SETTLE } from '#testing/shapes';
import { buildContent } from '../content/build.ts';
import { galleryFolder, sourceFiles } from '../folders.ts';

const words = process.argv.slice(2);
const isWanted = (text: string) => !words.length || words.some((word) => text.includes(word));

/** Loading a file loads its part of the game, so a narrow run takes only those that mention its words. */
function wantedFiles(): string[] {
  const files = sourceFiles(/\.gallery\.tsx?$/);
  const texts = files.map((file) => file + readFileSync(file, 'utf8'));
  // A name that is put together as its file runs stands in none of the texts.
  if (!words.every((word) => texts.some((text) => text.includes(word)))) return files;
  return files.filter((_, index) => isWanted(texts[index]));
}

/** Sheets of art and of the engine's own abilities are not for players to read. */
const showsWindows = (file: string) => /^client\/(?!engine\/)/.test(file);

await buildContent();
if (!words.length) rmSync(galleryFolder, { recursive: true, force: true });
mkdirSync(galleryFolder, { recursive: true });
// The browser starts while the first file loads.
const opening = Camera.open();
const shots: Shot[] = [];

function setScene(play: () => unknown): { found: string[]; film?: Film } {
  try {
    const played = play();
    current.player?.wait(SETTLE);
    return { found: findProblems(), film: played instanceof Film ? played : undefined };
  } catch (error) {
    return { found: [error instanceof Error ? error.stack ?? error.message : String(error)] };
  }
}

for (const file of wantedFiles()) {
  const { gallery }: { gallery: Gallery } = await import(pathToFileURL(file).href);
  for (const [name, play] of Object.entries(gallery).filter(([name]) => isWanted(`${file} ${name}`))) {
    const { found, film } = setScene(play);
    const camera = await opening;
    const photo = await camera.shoot(`${galleryFolder}/${name}.png`);
    const illegible = showsWindows(file) ? findIllegible(photo) : [];
    if (film) found.push(...await shootFilm(camera, film, name));
    const problems = new Set([...found, ...illegible, ...photo.errors, ...takeErrors()]);
    for (const problem of problems) console.log(`${name}: ${problem}`);
    shots.push({ name, problems: problems.size });
  }
}
const [overviews] = await Promise.all([writeOverviews(shots), (await opening).close()]);
const problemCount = shots.reduce((sum, { problems }) => sum + problems, 0);
console.log([...overviews, `windows: ${shots.length}, problems: ${problemCount}`].join('\n'));
if (problemCount || !shots.length) process.exitCode = 1;
