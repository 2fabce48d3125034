/** The small signs that a seated general wears: its cooldown ring, level plate, stars, arrows and pips. */
import { atlas, centred, type Recipe } from '#content/recipes';
import { box, form, ink, oval, palette, type Point, soft, star, text } from '../board/index.ts';

/**
 * Only the markup is kept, because these signs are put together as strings: ready simply adds two
 * solids and a text with +.
 */
const solid = (path: string, colour: string) => form(path, colour, 2.5).paint;
/**
 * It points right, with its tip at 12, 0, so turning it for another direction starts from there.
 */
const arrow: Point[] = [[-10, -4], [0, -4], [0, -11], [12, 0], [0, 11], [0, 4], [-10, 4]];

/**
 * The closing number is the room for the sign and must include its outline: the dial has radius 15
 * and half of a line of 3, so it needs 33 of its 36.
 */
export const recipes: Recipe[] = [
  atlas('resources', 'image/game/general', () => ({
    dial: centred(
      `<circle r="15" fill="${palette.woodDark}" stroke="${ink}" stroke-width="3"/>`
        + `<path d="${soft(star(0, 0, 7, 3, 4), 1)}" fill="${palette.paperDark}"/>`,
      36,
    ),
    ring: centred(`<circle r="11" fill="none" stroke="${palette.gold}" stroke-width="5"/>`, 36),
    ready: centred(
      solid(soft(star(0, 0, 22, 16, 10), 2), palette.gold) + solid(oval(0, 0, 14), palette.red)
        + text('技', 0, 0, 18, { fill: palette.white, width: 2 }),
      48,
    ),
    plate: centred(`<path d="${box(-60, -14, 120, 28, 14)}" fill="${ink}" opacity="0.8"/>`, 124, 32),
    star: centred(solid(soft(star(0, 0, 9, 4.5, 5), 1), palette.gold), 20),
    arrow: centred(solid(soft(arrow, 2), palette.jade), 28),
    pip: centred(solid(oval(0, 0, 5), palette.amber), 14),
  })),
];
