/** The enemies' puppets. A new chicken is one entry in `flock/`. */
import { puppet, type PuppetDrawing, type Recipe } from '#content/recipes';
import { rolePath } from '#rules/roles';
import type { Figure, Part } from '../board/index.ts';
import { extentOf } from '../board/measure.ts';
import { shadowed, withMoods, withShadow } from '../motion/actors.ts';
import { marked } from '../motion/marks.ts';
import { clipsOf } from './clips.ts';
import { type Chicken, demonChicken } from './figure.ts';
import { flock } from './flock/index.ts';

/** The field enlarges every mid boss by this. Those who only come as one are drawn with lines fine enough for it. */
const midBossScale = 1.5;

const flyingHeight = 26;

function withFaces(chicken: Chicken): Figure {
  // Each mood is the whole chicken drawn again with other eyes, so it keeps its other traits.
  // Blinking names no beak and therefore keeps the chicken's own.
  const feeling = (eyes: Chicken['eyes'], beak = chicken.beak) => demonChicken({ ...chicken, eyes, beak });
  return withMoods(demonChicken(chicken), {
    blink: feeling('asleep'),
    happy: feeling('happy', 'smile'),
    hurt: feeling('strained', 'squawk'),
    dizzy: feeling('dizzy', 'tongue'),
  });
}

/**
 * Only parts that hang directly on 'all' are moved, and a part without a parent counts as one.
 * Their children follow them; moving those too would raise them 52 instead of 26.
 */
const lifted = (part: Part): Part =>
  (part.parent ?? 'all') === 'all' ? { ...part, shift: [0, -flyingHeight] } : part;

function puppetOf(chicken: Chicken): PuppetDrawing {
  const { size = 1, floats } = chicken;
  const clips = clipsOf(chicken);
  const { parts } = marked(withFaces(chicken), clips);
  const [trunk] = parts.filter(({ name }) => name === 'body');
  // The lift comes before the shadow is added, so a floating chicken's shadow is not raised with
  // it. A trunk 140 wide gives 126, one 100 wide gets the minimum of 100.
  const figure = withShadow(
    { parts: floats ? parts.map(lifted) : parts },
    Math.max(100, extentOf(trunk.art).width * 0.9),
  );
  // Sizes above 1.3 are divided by 1.5, to make up for the field's enlargement: size 1.5 gives
  // 0.56, while 1.3 stays at 0.728.
  return {
    scale: 0.56 * (size > 1.3 ? size / midBossScale : size),
    density: 1.5 * midBossScale,
    skins: { default: figure },
    clips: shadowed(clips),
  };
}

export const recipes: Recipe[] = flock.map((chicken) =>
  puppet('roleBundle', rolePath(chicken.id), () => puppetOf(chicken))
);
