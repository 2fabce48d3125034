/** Generals as faces, from the waist up, and whole. */
import { atlas, centred, type Drawing, type Recipe } from '#content/recipes';
import { atRest, drawn, finer, group } from '../board/index.ts';
import { cast } from '../generals/cast/index.ts';
import { costumes, dressed } from '../generals/costumes/index.ts';
import { figureOf } from '../generals/figure.ts';
import type { Person } from '../generals/person.ts';
import { builds } from '../generals/stances.ts';
import { inCell, whole } from './framing.ts';

/** Moves the chin to 0, 0 and makes all heads one size. `shown` picks the parts. */
function aroundTheChin(person: Person, shown: (part: string) => boolean): string {
  const { parts } = figureOf(person);
  const [{ pivot: [x, y] }] = parts.filter(({ name }) => name === 'head');
  const art = finer(atRest({ parts: parts.filter(({ name }) => shown(name)) }), 0.86);
  const scale = 1 / builds[person.build ?? 'usual'].head;
  return group(drawn(art), -x * scale, -y * scale, scale);
}

const bustParts = ['hair', 'hatBack', 'head', 'beard', 'plume', 'body', 'cape', 'armL', 'armR'];

/** With lowered, empty hands: a fan may hide a face in battle, but not in a list. */
function face(person: Person): Drawing {
  const still: Person = { ...person, free: 'low', hold: 'low', offhand: undefined, stance: 'stand' };
  return inCell(group(aroundTheChin(still, (part) => bustParts.includes(part)), 0, 36, 0.54));
}

const waistUp = (person: Person): Drawing => ({
  ...centred(group(aroundTheChin(person, (part) => part !== 'pet'), -8, 68, 1.04), 220, 290),
  alone: true,
});

/** A costume is asked for by its id, and on banners by its place in the list, from 201 on. */
function everybody(draw: (person: Person) => Drawing): Record<string, Drawing> {
  return Object.fromEntries([
    ...cast.map((general) => [`head_${general.id}`, draw(general)]),
    ...costumes.flatMap((costume, i) => {
      const drawing = draw(dressed(costume));
      return [[`wjskin_${costume.id}`, drawing], [`wjskin_${201 + i}`, drawing]];
    }),
  ]);
}

export const recipes: Recipe[] = [
  atlas('preBundle', 'textrue/head', () => everybody(waistUp)),
  atlas('preBundle', 'textrue/hicon', () => everybody(face)),
  atlas(
    'preBundle',
    'textrue/gyl',
    () =>
      Object.fromEntries(
        cast.map((general) => [`g_${general.id}`, whole(atRest(figureOf(general)), 300, 400)]),
      ),
  ),
  atlas(
    'preBundle',
    'textrue/prop',
    () => Object.fromEntries(costumes.map((costume) => [`prop_${costume.id}`, face(dressed(costume))])),
  ),
];
