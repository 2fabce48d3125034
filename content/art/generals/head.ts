/** Puts a head together: ears, skull, face, hair, hat, and the beard as a part of its own. */
import { type Art, blob, curve, form, join, oval, palette, patch, place, stroke } from '../board/index.ts';
import { horns } from './demon.ts';
import { aroundMouth, beards, whiskers, withMoustache } from './face/beards.ts';
import { eyesOf, facing, type Feeling, mouthOf, skull } from './face/faces.ts';
import { hairs } from './face/hair.ts';
import { longBrows, quirks } from './face/quirks.ts';
import { hats } from './hats/index.ts';
import { bothSides } from './kit.ts';
import type { Person } from './person.ts';

const earLine = '#c9805f';
const ear = (side: number, skin: string, x: number) =>
  join(
    form(oval(side * x, -138, 10, 14), skin),
    stroke(curve([side * (x + 1), -143], [side * (x + 3), -137], [side * x, -132]), 2.6, earLine),
  );
const longEar = (side: number, skin: string) =>
  join(
    form(
      blob([[side * 56, -158], [side * 74, -164], [side * 86, -148], [side * 82, -122], [side * 88, -100], [
        side * 84,
        -82,
      ], [side * 70, -82], [side * 66, -104], [side * 56, -118]]),
      skin,
    ),
    stroke(curve([side * 64, -148], [side * 75, -150], [side * 74, -134], [side * 66, -126]), 3.4, earLine),
  );

/** In three quarters one sees only the near ear. */
function earsOf({ skin, gaze = 0, lobes }: Person): Art {
  if (lobes) return bothSides((side) => longEar(side, skin));
  return gaze ? ear(-gaze, skin, 60) : bothSides((side) => ear(side, skin, 61));
}

function feelingOf(
  { temper, iris = '#a8552f', skin, gaze = 0, hair: [style, colour], beard }: Person,
): Feeling {
  const hairless = style === 'bald' || style === 'none';
  return { temper, iris, skin, gaze, browColour: hairless ? beard?.[1] ?? '#5a3530' : colour };
}

export function headOf(person: Person): Art {
  const { skin, hair: [style, colour], hat, beard, brows, gaze = 0 } = person;
  const feeling = feelingOf(person);
  const cheeks = bothSides((side) => patch(oval(side * 41, -118, 12, 8), '#f2705e', 0.42));
  return join(
    earsOf(person),
    form(skull(person.skull ?? 'round', gaze), skin),
    facing(cheeks, gaze),
    !(beard && aroundMouth.includes(beard[0])) && mouthOf(feeling),
    eyesOf(feeling),
    hairs[style](colour),
    ...(person.quirks ?? []).filter((name) => name !== 'gleam').map((name) => facing(quirks[name](), gaze)),
    !!brows && longBrows(brows),
    !!hat && place(hats[hat[0]](hat[1], hat[2] ?? palette.gold), gaze * 3, 0),
    person.horned && horns(),
  );
}

/** Beards swing by themselves; a mouth that they surround goes along. */
export function beardOf(person: Person): Art | undefined {
  if (!person.beard) return undefined;
  const [style, colour] = person.beard;
  const gaze = person.gaze ?? 0;
  return join(
    facing(beards[style](colour), gaze),
    aroundMouth.includes(style) && mouthOf(feelingOf(person)),
    withMoustache.includes(style) && facing(whiskers(colour, 27, -112), gaze),
    person.quirks?.includes('gleam') && quirks.gleam(),
  );
}
