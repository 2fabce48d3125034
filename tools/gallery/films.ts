import { rmSync } from 'node:fs';
import type { Film } from '#testing/shapes';
import { galleryFolder } from '../folders.ts';
import type { Camera } from './Camera.ts';
import { writeSheet } from './overviews.ts';

/** Plays a film and writes its frames side by side. Returns the errors that the browser has logged. */
export async function shootFilm(camera: Camera, { frames, advance }: Film, name: string): Promise<string[]> {
  const shots = Array.from({ length: frames }, (_, frame) => ({ name: `${name}.${frame + 1}`, problems: 0 }));
  const errors = [];
  for (const shot of shots) {
    errors.push(...(await camera.shoot(`${galleryFolder}/${shot.name}.png`)).errors);
    advance();
  }
  await writeSheet(shots, `${galleryFolder}/${name}-strip.png`);
  for (const shot of shots) rmSync(`${galleryFolder}/${shot.name}.png`);
  return errors;
}
