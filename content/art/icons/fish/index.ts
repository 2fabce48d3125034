/** A fish is put together from its line in the table of catches. */
import { catches } from '#content/tables/events/catches';
import { type Art, blob, clipped, form, join, lightOf, oval, patch, place, shadeOf, strand,
  stroke } from '../../board/index.ts';
import { sparkle } from '../pieces.ts';
import { type Build, builds } from './builds.ts';
import { fishFace, patterns, wear } from './looks.ts';

const cushion = join(
  ...[-1, 1].map((side) =>
    form(strand([[side * 38, 34], [side * 46, 38], [side * 47, 48]], [7, 9, 4]), '#ffc93f', 3)
  ),
  form(blob([[-40, 29], [0, 25], [40, 29], [37, 45], [0, 49], [-37, 45]]), '#7a46a8'),
  stroke('M-32 40Q0 45 32 40', 3, '#ffc93f'),
);

/** `number` counts from 1 to 80, as the game does. */
export function fish(number: number): Art {
  const [, buildName, back, mood, pattern = 'none', second = back, worn] = catches[number - 1];
  const rank = Math.floor((number - 1) / 20);
  const build: Build = builds[buildName];
  const finColour = pattern === 'patches' ? second : shadeOf(back);
  const [faceX, faceY] = build.face;
  const [headX, headY] = build.head;
  const thing = worn ? wear[worn] : undefined;
  const size = [0.86, 0.92, 0.95, 0.95][rank] * (build.size ?? 1);
  const { belly = [8, 28] } = build;
  const skin = (belly ? patch(oval(...belly, 30, 14), lightOf(back), 0.8).paint : '')
    + patterns[pattern](second).paint;
  return join(
    rank === 3 && cushion,
    place(
      join(
        build.behind(finColour),
        form(build.body, back),
        { rim: '', paint: clipped(`fish${number}`, build.body, skin) },
        stroke(build.body, 3.4),
        build.front?.(finColour),
        fishFace(faceX, faceY, mood, 0.92),
        thing
          && place(
            thing.art(),
            ...(thing.onFace ? [faceX, faceY] as const : [headX, headY] as const),
            0,
            thing.onFace ? 0.92 : 1,
          ),
      ),
      0,
      rank === 3 ? -2 : worn && !thing?.onFace ? 4 : 0,
      0,
      size,
    ),
    rank > 1 && sparkle(-36, -34, 8),
  );
}
