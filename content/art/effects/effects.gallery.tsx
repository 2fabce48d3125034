/** Every clip as a film strip; those of the battle around a chicken, for their size. */
import type { PuppetDrawing } from '#content/recipes';
import { VIEW } from '#engine';
import { rolePath } from '#rules/roles';
import { contactSheets, type Gallery, type Specimen, still } from '#testing';
import { banners } from './banners/recipes.ts';
import { duel, field, hits, lordSkills, marks, shots, skills } from './catalogue.ts';

const MOMENTS = [0.1, 0.3, 0.5, 0.7, 0.9];
const WIDTH = VIEW.width / MOMENTS.length;
const CHICK = rolePath(2001);

/** `chickenAt` is where its feet are, counted from the effect; without it there is none. */
function filmStrips(
  title: string,
  troupe: Record<string, PuppetDrawing>,
  scale: number,
  chickenAt?: number,
): Gallery {
  const strip = (path: string, clip: string): Specimen => ({
    name: `${path} ${clip}`,
    draw: () =>
      MOMENTS.map((moment, i) => (
        <node x={(i - 2) * WIDTH} width={WIDTH} height={142} clips>
          <node y={chickenAt === undefined ? 0 : -44 - chickenAt * scale} scale={scale}>
            {chickenAt !== undefined && <node y={chickenAt}>{still(CHICK, 'idle', 0)}</node>}
            {still(path, clip, moment)}
          </node>
        </node>
      )),
  });
  // All that lasts appears in the same way.
  const strips = Object.entries(troupe).flatMap(([path, { clips }]) =>
    Object.keys(clips).filter((clip) => clip !== 'appear' || !clips.loop).map((clip) => strip(path, clip))
  );
  return contactSheets(`effects-${title}`, VIEW.width, 142, strips);
}

const allBanners = Object.entries(banners).map(([name, make]) => [`skeleton_data/${name}`, make()]);

export const gallery: Gallery = {
  ...filmStrips('shots', { ...shots(), ...field() }, 0.9),
  ...filmStrips('hits', hits(), 0.6, -50),
  ...filmStrips('marks', marks(), 0.8, 0),
  ...filmStrips('skills', { ...skills(), ...lordSkills(), ...duel() }, 0.4, 0),
  ...filmStrips('banners', Object.fromEntries(allBanners), 0.26),
};
