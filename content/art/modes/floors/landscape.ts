/** What lies behind the tower, and the garden before it. */
import type { Drawing } from '../../../recipes.ts';
import { blob, box, form, gradient, group, mix, oval, patch, shadeOf, stroke } from '../../board/index.ts';
import { drawMany, faded, glow, many } from '../../places/brush.ts';
import { cloud, prop } from '../scenery.ts';

/** A range of round peaks that fades into mist. */
function range(foot: number, colour: string, peaks: [x: number, height: number][]): string {
  // The gradient is named after the foot, `range1120` and `range1320`, so the two ranges in the
  // sky keep their own colours. Another range with the same foot would share the name.
  const id = `range${foot}`;
  // A peak is a blob of six points around `x`, with its summit 10 to the left. For 60, 480 on the
  // foot 1120 the summit is at 50, 640. The last point reaches 200 below the foot, where nearer
  // land covers it.
  return gradient(
    'linear',
    id,
    'x1="0" y1="0" x2="0" y2="1"',
    [0, colour, 1],
    [1, mix(colour, '#ffeccb', 0.8), 1],
  )
    + peaks.map(([x, height]) =>
      patch(
        blob([
          [x - 150, foot],
          [x - 84, foot - height * 0.72],
          [x - 10, foot - height],
          [x + 66, foot - height * 0.82],
          [x + 150, foot],
          [x, foot + 200],
        ]),
        `url(#${id})`,
      ).paint
    ).join('');
}

/**
 * One picture for the full height of the view, so the tower moves over it without a seam.
 */
export function sky(): Drawing {
  // Painted from far to near: light, sun, clouds, birds, then each range with a cloud at its foot,
  // and the meadow last. The four birds shrink from 1.2 to about 0.83, and the remainder puts them
  // at 230, 267, 248 and 285.
  const svg = [
    gradient(
      'linear',
      'sky',
      'x1="0" y1="0" x2="0" y2="1"',
      [0, '#6fb0d4', 1],
      [0.35, '#bfdfe0', 1],
      [0.62, '#ffe2b4', 1],
      [1, '#ffc9a0', 1],
    ),
    '<rect width="740" height="1600" fill="url(#sky)"/>',
    glow(600, 270, 280, 280, '#fff3c0', 0.8),
    patch(oval(600, 270, 72), '#ffedb0').paint,
    faded(cloud(110, 240, 1) + cloud(670, 340, 0.9) + cloud(330, 440, 0.6) + cloud(30, 560, 0.8), 0.92),
    drawMany(
      4,
      (i) =>
        group(
          stroke('M-13 -3Q-6 -9 0 0Q7 -9 14 -3', 3, '#5f6f96').paint,
          330 + 42 * i,
          230 + (i * 37) % 56,
          1.2 - i / 8,
        ),
    ),
    range(1120, '#b7a6cf', [[60, 480], [250, 330], [500, 400], [700, 540]]),
    cloud(640, 860, 1.1),
    range(1320, '#7fb0a4', [[-10, 420], [170, 300], [580, 310], [750, 450]]),
    cloud(60, 1130, 0.9),
    patch(
      blob([[-80, 1330], [100, 1280], [370, 1310], [640, 1276], [820, 1330], [820, 1640], [-80, 1640]]),
      '#93ab4f',
    ).paint,
    prop('peachTree', 20, 1380, 1),
    prop('bamboo', 722, 1380, 1.05),
  ];
  // Less dense than the tower's pieces, which use 1.3.
  return { svg: svg.join(''), width: 740, height: 1600, density: 0.9 };
}

/** Its terrace hides the lower edge of the list, 200 above the foot of the view. */
export function garden(): Drawing {
  const [grass, paving] = ['#86a84a', '#e9c08a'];
  // The lawn and the paving start at 80, and the terrace wall from 52 to 88 is drawn after them to
  // cover that edge. Both run on below 260, so the foot of the picture shows no border.
  const svg = [
    patch(box(-10, 80, 760, 200, 0), grass).paint,
    form('M270 80L470 80L580 270L160 270Z', paving, 2.6).paint,
    stroke(
      'M250 116H490M226 158H514M196 210H544M370 116V158M310 158L300 210M430 158L440 210M370 210V260',
      2.4,
      shadeOf(paving),
    ).paint,
    form(box(-10, 52, 760, 36, 4), '#c4b49c', 3).paint,
    stroke(many(9, (i) => `M${34 + 84 * i} 54v32`).join(''), 2.4, shadeOf('#c4b49c')).paint,
    prop('stoneLamp', 150, 160, 0.6),
    prop('stoneLamp', 590, 160, 0.6),
    prop('rock', 44, 146, 0.7),
    prop('pumpkin', 690, 144, 0.7),
    prop('frog', 64, 234, 0.6),
    prop('duck', 668, 230, 0.6),
  ];
  return { svg: svg.join(''), width: 740, height: 260 };
}
