/** The treasure boxes: their cave, a chest with a comb and a beak, its porter, and the strips of the preview. */
import { atlas, centred, picture, type Recipe } from '#content/recipes';
import { atRest, box, drawn, form, group, ink, join, oval, palette, patch, soft } from '../../board/index.ts';
import { demonChicken } from '../../chickens/figure.ts';
import { flat, inner, line, piece } from '../../kit/surfaces.ts';
import { cave } from './cave.ts';

const { gold, red, amber } = palette;
const WOOD = '#b5562f';

/**
 * The two straps cover -52 to -38 and 38 to 52, so they mirror each other. Lid and trunk both take
 * them from here, which keeps the straps in line across the gap.
 */
const bands = (top: number, height: number) =>
  [-52, 38].map((x) => form(box(x, top, 14, height, 3), gold, 2.4));

/**
 * Both states of the chest use this same trunk, so it stays put when one picture replaces the
 * other.
 */
const trunk = join(
  form(box(-64, 2, 128, 56, 8), WOOD),
  ...bands(2, 56),
  form(box(-68, -2, 136, 13, 4), gold, 2.6),
);
/**
 * In `closed` the upper beak is painted over it down to 14, so just its tip at 28 shows. In `open`
 * nothing covers it.
 */
const lowerBeak = form(soft([[-13, 8], [13, 8], [0, 28]], 4), amber, 2.6);

/**
 * The pupil and its highlight are shifted to the right for either eye rather than mirrored, so
 * both eyes look the same way.
 */
const eye = (x: number) =>
  join(
    form(oval(x, -24, 11), '#ffffff', 2.4),
    patch(oval(x + 1, -23, 6.5), ink),
    patch(oval(x + 3, -26, 2.4), '#ffffff'),
  );

/**
 * The comb comes first, so the lid hides its roots. Its middle lobe, at 0, is listed last and set
 * 6 higher, which puts it in front of the other two.
 */
const closed = join(
  ...[-16, 16, 0].map((x) => form(oval(x, x ? -52 : -58, 12, 15), red, 2.6)),
  trunk,
  form('M-66 0C-68 -36 -48 -48 0 -48C48 -48 68 -36 66 0Z', '#cf6a38'),
  ...bands(-40, 40),
  eye(-19),
  eye(19),
  lowerBeak,
  form(soft([[0, -18], [19, -2], [0, 14], [-19, -2]], 4), amber, 2.6),
);

/**
 * The raised lid and its dark inside lie behind the trunk, whose gold rim covers their lower edge
 * at 0.
 */
const open = join(
  form('M-62 0L-68 -52C-50 -72 50 -72 68 -52L62 0Z', '#cf6a38'),
  patch('M-52 0L-56 -46C-40 -60 40 -60 56 -46L52 0Z', '#4a1c2c'),
  trunk,
  lowerBeak,
);

/**
 * Turned into plain markup here, because the porter is put together with `group` and `+`, which
 * work on strings.
 */
const hen = drawn(atRest(
  demonChicken({
    id: 0,
    feathers: '#ffe98a',
    tail: '#f6a92c',
    eyes: 'dizzy',
    beak: 'tongue',
    tilt: 10,
    gait: 'hop',
  }),
));

/**
 * The two strips share this shape and differ just in colour; the edge line lies a little inside
 * the fill.
 */
const strip = (colour: string, edge: string) =>
  piece(340, 80, 0, flat(inner(340, 80, 2, 14), colour), line(inner(340, 80, 6, 10), 2, edge));

/**
 * The closed and open chests have the same frame of 152 by 160, which together with the shared
 * trunk lets one replace the other without a jump. The porter's chest comes after the hen, so it
 * lies in front of her, at 0.7 of its size and tilted by -10.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/precious/cave', cave),
  picture('resources', 'image/precious/reward', () => strip('#1a1220', '#b5863c')),
  picture('resources', 'image/precious/reward1', () => strip('#27584a', '#4fa080')),
  atlas('UITextrue', 'precious', () => ({
    closed: centred(drawn(closed), 152, 160),
    open: centred(drawn(open), 152, 160),
    porter: centred(group(hen, 0, 84, 0.85) + group(drawn(closed), -14, -44, 0.7, -10), 180, 220),
  })),
];
