/** What stands on the cells of the field, with the feet of whoever stands there at 0, 0. */
import { centred, type Drawing } from '#content/recipes';
import { blob, drawn, form, gradient, groundShadow, group, join, mirrored, oval, patch, place, soft,
  stroke } from '../board/index.ts';
import { colourOf } from './frames.ts';
import { raised } from './motifs/index.ts';

/** Half size, like everything on the field. */
const onCell = (svg: string, width: number, height: number, bleed = 0): Drawing => ({
  ...centred(group(svg, 0, 0, 0.5), width, height),
  bleed,
  density: 2,
});

/** Its top has the colour of the general's quality; a free one (0) shows a plus. */
export function seat(quality: number): Drawing {
  const plinth = join(
    form(blob(mirrored([[0, -22], [60, -12], [76, 6], [74, 24], [46, 40], [0, 46]])), '#a87a68'),
    form(oval(0, 5, 75, 32), '#e2c4a0'),
    form(oval(0, 3, 59, 23.5), quality ? colourOf(quality) : '#e9cfa4', 3),
    stroke(oval(0, 3, 48, 18), 3, quality ? '#fff0b0' : '#b58a5f'),
    !quality && stroke('M-13 3H13M0 -6V12', 7, '#a5744c'),
  );
  return onCell(groundShadow(170, 0.42) + drawn(plinth), 76, 76, 24);
}

/**
 * Stone, where a fence is wood: nobody tries to break it. It is low and wide, and lies on turf far up in its
 * cell, so that it doesn't look like a hat on the general of the seat below.
 */
export function barrier(): Drawing {
  const boulder = (x: number, y: number, size: number, colour: string) =>
    place(
      form(soft([[-34, 0], [-30, -30], [-8, -46], [22, -40], [36, -14], [32, 0]], 9), colour),
      x,
      y,
      0,
      size,
    );
  const turf = patch(
    blob([[-88, -52], [-60, -92], [10, -100], [76, -84], [88, -44], [44, -20], [-44, -22]]),
    '#6f9a4c',
    0.75,
  );
  const rocks = join(
    boulder(4, -72, 0.95, '#b9b0b8'),
    boulder(-46, -50, 0.9, '#a39aa6'),
    boulder(48, -48, 0.84, '#b3a9b0'),
    boulder(0, -36, 0.56, '#c9c0c4'),
    patch(blob([[-18, -104], [-4, -113], [20, -108], [10, -99], [-8, -97]]), '#8cb45a'),
    stroke('M-54 -78l10 8l-3 10M52 -72l8 9', 3.4, '#75686c'),
  );
  return onCell(turf.paint + drawn(rocks), 78, 124, 22);
}

/** Light over a free seat, and an arrow that points at it. */
export function freeSeatHint(): Drawing {
  const beam =
    gradient('linear', 'beam', 'x1="0" y1="1" x2="0" y2="0"', [0, '#fff0a0', 0.85], [1, '#fff0a0', 0])
    + '<path d="M-58 3L-76 -170H76L58 3Q0 40 -58 3Z" fill="url(#beam)"/>';
  return onCell(beam + drawn(raised('down', '#7fdc6a', { y: -78, size: 84 })), 80, 172);
}
