/** The seven-day ranking: the palace gate at night, from which the golden list hangs. */
import { picture } from '../../../recipes.ts';
import { box, group, oval, palette, soft, text } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, roof, starfield, wash } from '../../modes/scenery.ts';
import { drawMany } from '../../places/brush.ts';

const { gold, red, wine } = palette;

/**
 * The signs stand 52 apart below one another, so four of them lie at 330, 382, 434 and 486. The
 * cloth is straight down to 520 and then narrows to its tip at 546, so a fifth sign at 538 would
 * not fit.
 */
const banner = (x: number, words: string) =>
  outlined(soft([[x - 30, 290], [x + 30, 290], [x + 30, 520], [x, 546], [x - 30, 520]], 4), '#ffdf8a')
  + words.split('').map((sign, i) => text(sign, x, 330 + 52 * i, 40, { fill: wine })).join('');

/**
 * The dark ground from 570 down is painted over the wall and the doorway, which end at 600 and
 * 580, and so cuts them off in one line. The paper is 10 narrower than its gold backing on either
 * side, which leaves a border. The two rods come last because they hide the sheet's edges at 640
 * and 1580.
 */
const gate = () =>
  backdrop(
    wash(740, 640, '#1d2456', '#3c3a86', '#8a4f9e'),
    starfield(740, 300, 30),
    outlined(box(-10, 400, 760, 200, 0), '#8e2b36') + outlined(box(-10, 384, 760, 26, 8), '#d9a02f'),
    drawMany(12, (i) => fill(oval(20 + i * 64, 440, 5), gold)),
    flat(box(190, 250, 360, 330, 4), '#5a1c34'),
    [172, 528].map((x) => outlined(box(x, 250, 40, 330, 4), red)).join(''),
    banner(120, '金榜题名') + banner(56, '七日争先'),
    group(roof(0, 340, 74, '#e0a32e'), 370, 280),
    fill(box(0, 570, 740, 1030, 0), '#4a1c34'),
    cloud(70, 566, 0.8, '#f3d9e8') + cloud(690, 590, 0.7, '#f3d9e8'),
    outlined(box(150, 556, 440, 66, 10), wine) + line(box(160, 564, 420, 50, 6), 2.4, gold),
    outlined(oval(370, 544, 170, 20), gold),
    flat(box(8, 640, 724, 940, 4), '#f6c445') + fill(box(18, 640, 704, 940, 0), palette.paper),
    [624, 1568].map((y) => outlined(box(-6, y, 752, 24, 12), '#d9a02f')).join(''),
  );

/**
 * The gate is handed over as a function, not as a finished drawing.
 */
export const recipes = [picture('resources', 'image/sevenRank/gate', gate)];
