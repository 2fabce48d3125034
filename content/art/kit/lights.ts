/** What shines behind a feast. Rays and glow are white, to be tinted. */
import { blob, gradient, soft, star } from '../board/index.ts';
import { fill, piece } from './surfaces.ts';

/**
 * Measured in the units of the drawing and not of each shape, so all the beams fade from the one
 * centre at 200, 200.
 */
const halo = (id: string, ...stops: [offset: number, opacity: number][]) =>
  gradient(
    'radial',
    id,
    'gradientUnits="userSpaceOnUse" cx="200" cy="200" r="200"',
    ...stops.map(([offset, opacity]): [number, string, number] => [offset, '#ffffff', opacity]),
  );

/**
 * A wedge from the centre, 34 wide at the rim. Its fill needs a halo with the id rays in the same
 * drawing.
 */
const beam = (turn: number) =>
  `<path d="M200 200L183 0H217Z" transform="rotate(${turn} 200 200)" fill="url(#rays)"/>`;

/**
 * The 14 beams stand about 25.7 degrees apart. Density follows the spread, so it wins over any
 * that piece returns.
 */
export const lights = () => ({
  rays: {
    ...piece(
      400,
      400,
      0,
      halo('rays', [0, 1], [0.45, 0.7], [1, 0]),
      ...Array.from({ length: 14 }, (_, i) => beam(i * 360 / 14)),
    ),
    density: 2,
  },
  glow: {
    ...piece(
      400,
      400,
      0,
      halo('glow', [0, 1], [0.4, 0.55], [1, 0]),
      '<circle cx="200" cy="200" r="200" fill="url(#glow)"/>',
    ),
    density: 0.4,
  },
  spark: piece(24, 24, 1, fill(soft(star(12, 12, 12, 4.6, 4), 1), '#ffffff')),
  petal: piece(22, 14, 1, fill(blob([[1, 7], [10, 1], [21, 6], [11, 13]]), '#ffffff')),
});
