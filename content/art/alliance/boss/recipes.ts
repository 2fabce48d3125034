/** The lair in which an alliance's boss waits. */
import { picture } from '../../../recipes.ts';
import { oval } from '../../board/index.ts';
import { fill, flat, line, piece } from '../../kit/surfaces.ts';
import { hills, prop, starfield, wash } from '../../modes/scenery.ts';
import { glow } from '../../places/brush.ts';

const [WIDTH, HEIGHT] = [592, 384];

/**
 * The glow, the pale disc and both rings of the floor are centred on x 296, half of WIDTH, and the
 * braziers stand 110 from either edge (592 - 482 = 110). Another WIDTH needs these numbers moved
 * by hand, since they aren't derived from it.
 */
const lair = () =>
  piece(
    WIDTH,
    HEIGHT,
    0,
    wash(WIDTH, HEIGHT, '#2c1a4e', '#7a2f6a', '#e0705a') + starfield(WIDTH, 130, 16),
    glow(296, 150, 230, 170, '#ffb0d8', 0.6) + fill(oval(296, 140, 104), '#ffd9c4', 0.85),
    hills(230, 30, 80, '#5a2a5e') + hills(282, 6, 140, '#3d2248'),
    flat(oval(296, 312, 170, 34), '#6a4a86') + line(oval(296, 312, 130, 22), 3, '#e9c4ff'),
    prop('deadTree', 40, 300, 0.8) + prop('brazier', 110, 330, 0.55) + prop('brazier', 482, 330, 0.55),
  );

export const recipes = [picture('UITextrue', 'image/alliance/lair', lair)];
