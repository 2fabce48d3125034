/** The ranch: its pasture, the lasso, and what happens around a horse that comes or is caught. */
import { atlas, centred, picture, type Recipe, troupe } from '#content/recipes';
import { blob, form, ink, join, oval, palette, patch, soft, star, stroke } from '../../board/index.ts';
import { skinned } from '../../effects/combine.ts';
import { around, burst } from '../../effects/effect.ts';
import { polar } from '../../effects/keys.ts';
import { pasture } from './pasture.ts';

/** Pale, so that each kind of rope can tint it. */
const rope = (path: string) =>
  stroke(path, 12, ink).paint + stroke(path, 7, palette.white).paint
  + `<path d="${path}" fill="none" stroke="#c9b8a0" stroke-width="7" stroke-dasharray="3 8"/>`;

/**
 * The sizes given to `centred` must hold the outlines too. The loop's radius of 54 plus half the
 * 12 wide rope gives 60, and the knot reaches 54 + 9 = 63, just inside half of 132.
 */
const lasso = () => ({
  loop: centred(rope(oval(0, 0, 54)) + form(oval(-54, 0, 9, 11), palette.white).paint, 132),
  cord: centred(stroke('M-20 0H20', 10, ink).paint + stroke('M-20 0H20', 5.5, palette.white).paint, 16, 12),
  /** As large as the reach of a throw. */
  aim: centred(
    patch(oval(0, 0, 96, 71), '#ffffff', 0.2).paint
      + `<path d="${
        oval(0, 0, 96, 71)
      }" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-dasharray="16 15"/>`
      + stroke('M-12 0H12M0 -12V12', 5, '#ffffff').paint,
    200,
    150,
  ),
});

/** Flies off from the middle, growing, and fades. */
const scattered = (angle: number, reach: number, flat = 1) => {
  // `flat` squashes only the height, so that pieces spread as over level ground. With a reach of
  // 84 and `flat` 0.45, a piece that goes straight down ends 37.8 from the middle, less the final
  // lift of 14.
  const [x, y] = polar(angle, reach);
  return [{ at: 0, wide: 0.3, high: 0.3 }, { at: 0.45, x: x * 0.8, y: y * 0.8 * flat }, {
    at: 1,
    x,
    y: y * flat - 14,
    alpha: 0,
  }];
};

const dust = patch(blob([[-34, 8], [-26, -18], [0, -28], [28, -16], [34, 10], [0, 22]]), '#f6e7c4');

/**
 * The grass goes farther than the dust, 110 against 84, and is squashed less, so it comes clear of
 * the puffs instead of staying hidden in them.
 */
const arrival = burst(0.7, [
  ...around(8, (angle) => [dust, scattered(angle, 84, 0.45)]),
  ...around(
    6,
    (angle) => [stroke('M-8 -8L-3 2M0 -14V2M8 -9L3 2', 4, '#5f8f34'), scattered(angle, 110, 0.7)],
    20,
  ),
]);

/**
 * The ring has faded by 0.6 while the stars fly on to the end. Odd stars reach 144 and even ones
 * 100; ten is an even count, so no two neighbours go equally far.
 */
const capture = burst(0.9, [
  [join(stroke(oval(0, 0, 80), 12, palette.gold), stroke(oval(0, 0, 80), 4, palette.white)), [
    { at: 0, wide: 0.2, high: 0.2 },
    { at: 0.6, wide: 1.4, high: 1.1, alpha: 0 },
    { at: 1, alpha: 0 },
  ]],
  ...around(
    10,
    (
      angle,
      i,
    ) => [form(soft(star(0, 0, 17, 8, 5), 2), palette.gold, 2.4), scattered(angle, 100 + i % 2 * 44)],
  ),
]);

/**
 * The size of the picture repeats the 740 by 1600 that `pasture` draws to, so change both
 * together.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/ranch/pasture', () => ({
    svg: pasture(),
    width: 740,
    height: 1600,
    density: 1.3,
  })),
  atlas('UITextrue', 'ranch', lasso),
  troupe('resources', 'ranch', () => ({
    'skeleton_data/comeon': skinned({ default: arrival }, 'animation', 1),
    'skeleton_data/capture': skinned({ default: capture }, 'animation', 1),
  })),
];
