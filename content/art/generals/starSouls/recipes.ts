/** Star souls: the chart on which a general wears them, its sockets, and the furnace that melts them down. */
import { centred, picture, type Recipe } from '#content/recipes';
import { blob, box, clipped, curve, group, mix, oval, palette, soft, star, text } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { starfield, wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow } from '../../places/brush.ts';

/**
 * The position links a hue to its beast, to its row on the chart and to its socket, so both lists
 * must keep the same order and length.
 */
const hues = ['#ff6868', '#4fdc7a', '#4fc4f0'];
const beasts = ['朱雀', '青龙', '玄武'];
const CHART = { width: 608, height: 780 };
/**
 * Three bands make 756 of the 780, which leaves 12 at the top and at the bottom.
 */
const BAND = 252;

/** A night sky in a brass frame. */
function framedSky(width: number, height: number, content: string): string {
  // Inset by 6 because the frame is stroked 11 wide: 5.5 falls outside the edge and still fits in
  // the picture. The frame is added after the clipping, which would otherwise cut off that outer
  // half.
  const edge = box(6, 6, width - 12, height - 12, 22);
  return clipped(
    'sky',
    edge,
    wash(width, height, '#171a55', '#2b2370') + starfield(width, height, height / 12) + content,
  )
    + line(edge, 11) + line(edge, 6, palette.gold);
}

const chart = () =>
  framedSky(
    CHART.width,
    CHART.height,
    drawMany(3, (row) => {
      // The middle row sits at half the height, giving 138, 390 and 642.
      const y = CHART.height / 2 + (row - 1) * BAND;
      // Row 0 has nothing above it to be divided from, so only the other two draw a line, at y 264
      // and 516.
      return glow(304, y, 380, 150, hues[row], 0.36)
        + faded(text(beasts[row], 304, y, 190, { fill: hues[row] }), 0.13)
        + (row ? faded(line(`M30 ${y - BAND / 2}H578`, 2, palette.gold), 0.5) : '');
    }),
  );

/**
 * One star is drawn at the top, between the rings of radius 36 and 44, and turned to 45, 135, 225
 * and 315 degrees.
 */
function socket(hue: string): string {
  return outlined(oval(0, 0, 44), mix(hue, '#3a3470', 0.35))
    + flat(oval(0, 0, 36), mix(hue, '#12123c', 0.8), 2.4)
    + drawMany(
      4,
      (i) => group(flat(soft(star(0, -41, 7, 4, 2), 1), mix(hue, '#ffffff', 0.6), 1.6), 0, 0, 1, 45 + 90 * i),
    );
}

const bronze = '#4f9a8a';

/**
 * Legs and handles come before the body, which hides their ends. The outer legs splay: the left
 * one goes from x -74 at the top to -86 at the foot.
 */
const furnace = () =>
  drawMany(
    3,
    (i) =>
      outlined(
        soft([[i * 60 - 74, 40], [i * 60 - 46, 40], [i * 76 - 68, 104], [i * 76 - 86, 104]], 6),
        bronze,
      ),
  )
  + [-1, 1].map((side) => {
    const handle = curve([side * 70, -30], [side * 106, -56], [side * 112, -20], [side * 82, 14]);
    return line(handle, 18) + line(handle, 11, palette.gold);
  }).join('')
  + outlined(blob([[-74, -48], [74, -48], [92, 14], [52, 66], [-52, 66], [-92, 14]]), bronze)
  + outlined(box(-88, -66, 176, 26, 12), palette.gold) + flat(oval(0, -64, 70, 9), '#c9f0ff', 2.4)
  + outlined(oval(0, 12, 34), palette.gold) + flat(oval(0, 12, 25), '#3a1f5a', 2.4)
  + fill(soft(star(0, 12, 21, 7, 4), 2), '#9fe8ff');

/**
 * The grey put before the hues makes `type_0`, so the first hue is `type_1`.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/mingwen/chart', () => ({ svg: chart(), ...CHART, density: 1.3 })),
  picture('resources', 'image/mingwen/hearth', () => ({
    svg: framedSky(608, 280, glow(304, 190, 260, 170, '#6fc8ff', 0.55)),
    width: 608,
    height: 280,
    density: 1.3,
  })),
  picture('resources', 'image/mingwen/furnace', () => centred(furnace(), 250, 220)),
  ...['#77739a', ...hues].map((hue, type) =>
    picture('resources', `image/mingwen/type_${type}`, () => centred(socket(hue), 96))
  ),
];
