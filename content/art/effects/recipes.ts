/** The effects of the battle, and the shots that are pictures. */
import { atlas, centred, picture, type Recipe, troupe } from '#content/recipes';
import { type Art, bar, curve, drawn, gradient, group, join, mapValues, oval,
  stroke } from '../board/index.ts';
import { duel, field, hits, lordSkills, marks, shots, skills } from './catalogue.ts';
import { enemyMissiles } from './enemyMissiles.ts';
import { moonBlade } from './fences.ts';
import { missiles } from './missiles.ts';
import { inOwnColour, withoutDarkOutline } from './outlines.ts';

/** Half size, like everything on the field. */
const onField = (art: Art, width: number, height: number) =>
  centred(group(inOwnColour(drawn(art)), 0, 0, 0.5), width, height);

/** The frame's size is the size of the shot in the rules; what sticks out is bleed. */
const missile = (art: Art) => ({ ...onField(art, 60, 40), bleed: 12 });

const chain = join(
  ...Array.from({ length: 13 }, (_, i) => oval(-182 + i * 26, 0, 17, i % 2 ? 5 : 10)).flatMap((link) => [
    stroke(link, 13),
    stroke(link, 6.5, '#9aa6b5'),
  ]),
  bar(curve([146, 0], [180, 4], [192, -14], [172, -20]), 9, '#b9c4cf'),
);

/** A band that is bright along its middle; a streak is made of it. */
const streak = (edge: string, core: string) =>
  centred(
    gradient(
      'linear',
      'streak',
      'x1="0" y1="0" x2="0" y2="1"',
      [0, edge, 0],
      [0.25, edge, 0.8],
      [0.5, core, 1],
      [0.75, edge, 0.8],
      [1, edge, 0],
    ) + '<rect x="-32" y="-16" width="64" height="32" fill="url(#streak)"/>',
    64,
    32,
  );

export const recipes: Recipe[] = [
  ...Object.entries({ shots, hits, skills, marks, lordSkills, duel }).map(([name, make]) =>
    troupe('resources', name, () => mapValues(make(), withoutDarkOutline))
  ),
  troupe('resources', 'field', field),
  atlas('preBundle', 'textrue/zd', () => mapValues({ ...missiles, ...enemyMissiles }, missile)),
  picture('resources', 'image/game/dart', () => onField(moonBlade, 56, 56)),
  picture('resources', 'image/game/tsBullet', () => onField(chain, 210, 36)),
  picture('resources', 'image/game/tuowei', () => streak('#f4662f', '#ffd24a')),
  picture('resources', 'image/game/towei', () => streak('#e2402f', '#ffd0b0')),
];
