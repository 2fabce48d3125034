/** The king's road: a carpet that climbs to an empty throne. */
import { picture } from '../../../recipes.ts';
import { box, drawn, group, mix, palette } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, hills, prop, roof, standard, wash } from '../../modes/scenery.ts';
import { drawMany, glow } from '../../places/brush.ts';

/**
 * Paints the court from back to front: evening sky and hills, floor and road, the pavilion with
 * its standards, then stairs, throne and lions. The stairs are built beforehand as one string and
 * laid over the top of the road, so that carpet and road appear to join.
 */
const STEPS = 6;

const stairs = drawMany(STEPS, (step) => {
  // Steps widen as they come nearer: the first is 340 wide at y 470, the last 760 at 610, beyond
  // both edges of the picture. Each is 32 high but only 28 below the last, so they overlap by 4.
  const [y, half, carpet] = [470 + 28 * step, 170 + 42 * step, 56 + 12 * step];
  return outlined(box(370 - half, y, 2 * half, 32, 4), mix('#f3dfc4', '#b98a8a', step / STEPS))
    + outlined(box(370 - carpet, y, 2 * carpet, 32, 2), palette.red, 2.4)
    + line(`M${380 - carpet} ${y + 3}v26M${360 + carpet} ${y + 3}v26`, 4, palette.gold);
});

/**
 * The right standard is mirrored, which its symmetrical character does not show. The crown follows
 * the throne so that it lies on top.
 */
const court = () =>
  backdrop(
    wash(740, 640, '#5a1c56', '#d0587a', '#ffd98a'),
    glow(370, 370, 300, 220, '#fff3c0', 0.85),
    cloud(90, 250, 0.7, '#ffe3d0'),
    cloud(660, 290, 0.6, '#ffe3d0'),
    hills(480, 30, 120, '#a8507a'),
    group(wash(740, 1000, '#6a2848', '#341432'), 0, 620),
    fill('M244 630H496L640 1600H100Z', palette.wine),
    line('M258 630L124 1600M482 630L616 1600', 6, palette.amber),
    ...[226, 490].map((x) => outlined(box(x, 290, 24, 184, 3), palette.red)),
    group(roof(0, 220, 56, palette.amber), 370, 300),
    group(standard('王', palette.plum), 128, 540, 0.9),
    `<g transform="translate(612 540) scale(-0.9 0.9)">${standard('王', palette.plum)}</g>`,
    stairs,
    prop('throne', 370, 474, 1.05),
    group(drawn(icons.crown()), 400, 340, 0.5, 16),
    prop('lion', 190, 624, 0.8),
    prop('lion', 550, 624, 0.8),
  );

export const recipes = [picture('resources', 'image/kingRoad/court', court)];
