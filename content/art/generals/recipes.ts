/** The generals' puppets. A new general is one entry in `cast/`; portraits and puppet follow from it. */
import { puppet, type PuppetDrawing, type Recipe } from '#content/recipes';
import { DEMON_SKIN, rolePath } from '#rules/roles';
import { clipped, type Figure, mapValues } from '../board/index.ts';
import { shadowed, withMoods, withShadow } from '../motion/actors.ts';
import { marked } from '../motion/marks.ts';
import { withUsualStance } from '../motion/stance.ts';
import { cast } from './cast/index.ts';
import { clipsOf } from './clips.ts';
import { skinsOf } from './costumes/index.ts';
import { demonOf, withGlowingRim } from './demon.ts';
import { figureOf } from './figure.ts';
import type { General, Person } from './person.ts';
import { builds } from './stances.ts';

/** Closes the eyes but leaves the mouth alone: only what lies above it comes from the sleeping face. */
function blinking(person: Person, awake: Figure): Figure {
  const heads = ({ parts }: Figure) => parts.filter(({ name }) => name === 'head');
  const [head] = heads(awake);
  const [asleep] = heads(figureOf({ ...person, temper: 'dreaming' }));
  const mouth = head.pivot[1] - 26 * builds[person.build ?? 'usual'].head;
  const paint = head.art.paint + clipped('blink', `M-300 -700H300V${mouth}H-300Z`, asleep.art.paint);
  return { parts: [{ ...head, art: { ...head.art, paint } }] };
}

function withFaces(person: Person): Figure {
  const figure = figureOf(person);
  if (person.temper === 'hidden') return figure;
  const feeling = (temper: Person['temper']) => figureOf({ ...person, temper });
  return withMoods(figure, {
    blink: blinking(person, figure),
    happy: feeling('merry'),
    hurt: feeling('burdened'),
    dizzy: feeling('cross'),
  });
}

function puppetOf(general: General): PuppetDrawing {
  const clips = clipsOf(general);
  const skin = (figure: Figure) => withShadow(marked(withUsualStance(figure), clips), 110);
  const skins = mapValues(skinsOf(general), (person) => skin(withFaces(person)));
  if (general.asBoss) skins[DEMON_SKIN] = skin(withGlowingRim(figureOf(demonOf(general))));
  return {
    scale: 0.52,
    // Windows show them twice as large as the field does.
    density: 2.4,
    skins,
    clips: shadowed(clips),
  };
}

export const recipes: Recipe[] = cast.map((general) =>
  puppet('roleBundle', rolePath(general.id), () => puppetOf(general))
);
