/** The treasure pavilion: its hall, the drawers, and the ruler that points to treasure. */
import { atlas, centred, picture, type Recipe } from '#content/recipes';
import { bar, box, drawn, form, ink, join, oval, palette, patch, place, soft, star,
  stroke } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { drawMany } from '../../places/brush.ts';
import { hall } from './hall.ts';

const { gold } = palette;
/**
 * A front spans 114, so a frame of 120 leaves 3 on each side for its outline.
 */
const SIDE = 120;
/**
 * Shared by the closed drawer and the hollow, so that one can take the other's place without a
 * shift.
 */
const front = box(-57, -57, 114, 114, 8);

/** A wooden front with brass corners, a lock plate and a ring. */
const drawer = (wood: string, grain: string) =>
  outlined(front, wood) + line(box(-46, -46, 92, 92, 5), 2.4, grain)
  + line('M-36 -32q14 -6 26 0M14 36q12 -6 24 0M-38 30h12', 2.2, grain)
  + drawMany(4, (i) => {
    // Turns the index into the signs of a corner: 0 is lower left, 1 lower right, 2 upper left and
    // 3 upper right.
    const [x, y] = [i % 2 ? 1 : -1, i < 2 ? 1 : -1];
    // One triangle serves the four corners, since the signs mirror it. For index 1 its points are
    // 54, 54, then 34, 54 and 54, 34, with the right angle outermost.
    return flat(soft([[54 * x, 54 * y], [34 * x, 54 * y], [54 * x, 34 * y]], 3), gold, 2);
  })
  + line(oval(0, 14, 19), 10) + line(oval(0, 14, 19), 5, gold)
  + outlined(soft(star(0, -8, 24, 19, 8), 4), gold, 2.4)
  + fill(oval(0, -12, 5) + box(-2.5, -10, 5, 14, 1), ink);

/**
 * Two slanted faces, the bottom and the left side, run from the rim at 55 inwards to the back wall
 * and share the edge from -40, 36 to -55, 55. The dark front shows through as the back, which
 * gives the empty place its depth.
 */
const hollow = () =>
  flat(front, '#24101c') + fill(soft([[-55, 55], [-40, 36], [40, 36], [55, 55]], 2), '#5d2f22')
  + fill(soft([[-55, -55], [-40, -40], [-40, 36], [-55, 55]], 2), '#42201f');

/** A brass rod with a dragon's head, which swings on a jade handle. */
const ruler = () =>
  drawn(join(
    bar('M-18 38V-14', 13, palette.jade),
    bar('M-36 -18H18', 7, gold),
    form(oval(-18, -18, 8), palette.red, 2.4),
    bar('M16 -28l-8 -12', 4, palette.bone),
    place(form(soft([[-14, -13], [8, -11], [22, -2], [20, 10], [-12, 12]], 7), gold, 2.6), 20, -18),
    patch(oval(22, -22, 3.2), ink),
    stroke('M36 -10q4 14 -8 20', 2.4, palette.red),
  ));

/**
 * The marked drawer is the plain one in other colours with a pale frame added at 54, inside the
 * front's edge at 57, so it needs no larger frame in the atlas. The ruler gets a square of 96,
 * which is enough for its handle, reaching down to 38.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/pavilion/hall', hall),
  atlas('UITextrue', 'pavilion', () => ({
    hollow: centred(hollow(), SIDE),
    drawer: centred(drawer('#c9783f', '#9a5230'), SIDE),
    drawerMarked: centred(
      drawer('#4fd0b0', '#e6fff6') + line(box(-54, -54, 108, 108, 6), 5, '#fff6c0'),
      SIDE,
    ),
    ruler: centred(ruler(), 96),
  })),
];
