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
 * Stone, where a fence is wood: nobody tries to break it. It lies far up in its cell, with its own
 * shadow, so that it doesn't look like a hat on the general of the seat below.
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
  const rocks = join(
    boulder(-8, -52, 1.5, '#b9b0b8'),
    boulder(48, -42, 0.9, '#a39aa6'),
    boulder(-54, -38, 0.66, '#c9c0c4'),
    patch(blob([[-36, -104], [-18, -118], [18, -112], [4, -100], [-20, -96]]), '#8cb45a'),
    stroke('M-6 -84l12 10l-4 12M52 -68l8 9', 3.4, '#75686c'),
  );
  return onCell(group(groundShadow(180, 0.45), 0, -42) + drawn(rocks), 78, 124, 22);
}

/** Light over a free seat, and an arrow that points at it. */
export function freeSeatHint(): Drawing {
  const beam =
    gradient('linear', 'beam', 'x1="0" y1="1" x2="0" y2="0"', [0, '#fff0a0', 0.85], [1, '#fff0a0', 0])
    + '<path d="M-58 3L-76 -170H76L58 3Q0 40 -58 3Z" fill="url(#beam)"/>';
  return onCell(beam + drawn(raised('down', '#7fdc6a', { y: -78, size: 84 })), 80, 172);
}
