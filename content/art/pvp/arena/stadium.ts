/** Where lords fight: a ring of sand before terraces full of chickens, who bet on both. */
import { blob, drawn, finer, gradient, groundShadow, group, ink, mix, oval, palette, shadowOf,
  soft } from '../../board/index.ts';
import { special } from '../../places/atlas/special.ts';
import { darker, drawMany, far, flat, line, shadowLayer } from '../../places/brush.ts';
import { foreground } from '../../places/foreground.ts';
import { airOf, mood } from '../../places/light.ts';
import type { Place } from '../../places/place.ts';
import { type PropName, props } from '../../places/props/index.ts';

/**
 * Paints the duel ground from back to front: sky, terraces with spectators, red wall, bunting,
 * sand, ring, props, light and air. Terraces, bunting and ring are worked out from formulas, while
 * the props come from a short list of positions. The place made here gives colours to the ground
 * and is handed to the props and the light, so changing it recolours them together.
 */
const place: Place = { ...special.border, air: ['petals', '#ffd98a'] };
const RED = '#d8412f';

/**
 * fan steps through this list by i * 5 % 7, giving 0, 5, 3, 1, 6, 4, 2, so neighbours differ and
 * seven spectators show every colour. The length must stay seven.
 */
export const fanColours = ['#fff6e6', '#f0a24a', '#c98ad0', '#8fd0e0', '#ffd24a', '#f08a9c', '#a3d07a'];

/** One spectator around 0, 0; `i` picks his colour and his face. */
export const fan = (i: number) =>
  far(soft([[-9, -17], [-7, -29], [0, -20], [6, -30], [9, -16]], 3), RED)
  + far(blob([[-21, 16], [-22, -4], [0, -21], [22, -4], [21, 16]]), fanColours[i * 5 % 7], 2.6)
  + [-8, 8].map((x) => i % 4 ? flat(oval(x, -3, 3, 4), ink) : line(`M${x - 4} -2q4 -5 8 0`, 2.6)).join('')
  + far(i % 3 ? soft([[-5, 3], [5, 3], [0, 11]], 1) : oval(0, 7, 5, 6), '#f6a92c', 2);

const cloud = (x: number, y: number, size: number) =>
  group(
    flat(
      blob([[-58, 8], [-44, -6], [-20, -8], [-4, -22], [20, -13], [40, -8], [58, 8], [0, 13]]),
      '#ffffff',
      0.85,
    ),
    x,
    y,
    size,
  );

const ROWS = 7;

/** The front row stays empty here: its spectators are sprites, and jump. */
const terrace = (row: number) => {
  const y = 196 + row * 62;
  // Reaches 160 down although rows are only 62 apart, so the next step overlaps it and no gap
  // opens.
  const step = blob([[-140, y + 44], [120, y - 4], [370, y - 16], [620, y - 4], [880, y + 44], [880, y + 160],
    [-140, y + 160]]);
  return far(step, row % 2 ? '#b8734c' : '#c98458') + drawMany(row < ROWS - 1 ? 14 : 0, (i) => {
    // Odd rows move left by 30, about half a seat, so spectators look between those in front.
    const x = -4 + i * 62 - row % 2 * 30;
    // Lifts every fifth spectator by 13; in row 0 these are 0, 5 and 10, in row 1 they are 1, 6
    // and 11.
    const hop = (i * 7 + row * 3) % 5 === 0 ? 13 : 0;
    // The square follows the curve of the step: nothing is added at the middle, x 370, and about
    // 26 at x -4.
    return group(fan(i + row * 3), x, y + 4 + ((x - 370) / 500) ** 2 * 46 - hop, 0.86);
  });
};

const bunting = drawMany(13, (i) => {
  // Zero at both ends of the row and 26 in the middle. It is subtracted, so the bunting arches
  // upwards with the wall: the tip of the middle flag, 6, lies at 716 - 26 = 690.
  const sag = (along: number) => Math.sin((i + along) / 13 * Math.PI) * 26;
  const x = -60 + i * 72;
  const cloth = soft([[x, 664 - sag(0.4)], [x + 56, 664 - sag(0.6)], [x + 28, 716 - sag(0.5)]], 3);
  return far(cloth, i % 2 ? palette.gold : '#fff0cf');
});

/**
 * The darker oval, 14 lower, shows beneath the rim and gives the ring thickness.
 */
const ring = flat(oval(366, 1074, 400, 250), darker(place.earth, 0.4))
  + far(oval(370, 1060, 400, 250), '#d9b084')
  + far(oval(370, 1056, 366, 222), place.path)
  + line(
    `${oval(370, 1056, 330, 196)}M370 860V1252${oval(370, 1056, 70, 42)}`,
    5,
    mix(place.path, RED, 0.45),
  );

const things: [name: PropName, x: number, y: number, size: number, facing?: -1][] = [
  ['banner', 40, 800, 0.8],
  ['banner', 700, 800, 0.8, -1],
  ['trophies', 370, 796, 0.8],
  ['brazier', 40, 1300, 0.9],
  ['brazier', 706, 1300, 0.9],
  ['drum', 130, 1470, 0.9],
  ['rack', 620, 1470, 0.9],
];

/** 740 by 1600; the ring's middle lies 256 below that of the view. */
export function stadium(): string {
  const standing = things.map(([name, x, y, size, facing = 1]) => {
    const art = finer(props[name].draw(place), 1 / (0.6 + size * 0.7));
    // Only the visible part is mirrored; the shadow stays unflipped and keeps its direction.
    return {
      seen: group(`${groundShadow(130)}<g transform="scale(${facing} 1)">${drawn(art)}</g>`, x, y, size),
      shadow: group(shadowOf(art), x, y, size),
    };
  });
  // The gradient names must match the url references in the two paths below.
  return gradient('linear', 'sky', 'x2="0" y2="1"', [0, '#f7b27a', 1], [1, '#ffe9bd', 1])
    + gradient('linear', 'wallShade', 'x2="0" y2="1"', [0, '#3a1640', 0.8], [1, '#3a1640', 0])
    + '<path d="M0 0H740V260H0Z" fill="url(#sky)"/>' + cloud(130, 40, 1.2) + cloud(600, 80, 1.5)
    + drawMany(ROWS, terrace) + far(blob([[-140, 690], [370, 628], [880, 690], [880, 780], [-140, 780]]), RED)
    + bunting + flat('M0 724H740V1600H0Z', darker(place.earth, 0.08))
    + '<path d="M0 724H740V764H0Z" fill="url(#wallShade)"/>' + ring
    + shadowLayer(standing.map(({ shadow }) => shadow), 0.3) + standing.map(({ seen }) => seen).join('')
    + mood(place) + foreground(place, 1660, 1.5) + airOf(place);
}
