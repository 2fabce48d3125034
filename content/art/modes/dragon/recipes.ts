/** The dragon treasure: the cave in which the dragon looks over his hoard. */
import { picture } from '../../../recipes.ts';
import { drawn, group, oval, palette, soft } from '../../board/index.ts';
import { dragonHead } from '../../effects/dragon.ts';
import { icons } from '../../icons/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { goldMine } from '../../places/atlas/mines.ts';
import { dice, drawMany, glow } from '../../places/brush.ts';
import { backdrop, hills, prop, wash } from '../scenery.ts';

/**
 * Two separate curves, one leaving the view at the left and one at the right. The gap between 300
 * and 470 is where the head is drawn, and the pearl covers the start of the right curve.
 */
const BODY =
  'M300 216C230 330 170 130 110 230S20 300 -30 220M470 300C520 130 600 170 620 240S720 290 770 190';

/**
 * Order makes the depth here. The body is stroked three times along one path, 54, 46 and 10 wide,
 * which leaves an edge of 4 on each side and a light stripe in the middle. The hills then bury the
 * lower coils, and the ground from 338 down cuts off the coins that hang over it. Spikes and coins
 * share one dice, so another roll among the spikes would move every coin.
 */
function cave() {
  const roll = dice(17);
  return backdrop(
    wash(740, 340, '#0c2e2c', '#1f7a66', '#bfe8a0'),
    glow(400, 250, 320, 150, '#fff3c0', 0.7),
    drawMany(
      11,
      (i) =>
        outlined(soft([[i * 72 - 30, -10], [i * 72 + 40, -10], [i * 72 + 6, roll(70, 150)]], 6), '#17524a'),
    ),
    line(BODY, 54),
    line(BODY, 46, palette.jade),
    line(BODY, 10, '#bfe8a0'),
    hills(296, 14, 90, '#c98a1e'),
    hills(312, 10, 70, palette.amber),
    drawMany(46, () => flat(oval(roll(0, 740), roll(296, 338), 11, 6), palette.gold, 2)),
    group(drawn(dragonHead(palette.jade, palette.amber)), 330, 226, 0.86),
    group(drawn(icons.dragonPearl()), 500, 270, 0.6),
    prop('treasure', 190, 338, 0.6, goldMine),
    prop('crystals', 690, 338, 0.65, goldMine),
    group(wash(740, 1262, '#17524a', '#0a2428'), 0, 338),
    line('M0 338H740', 5),
    fill(oval(370, 1640, 520, 130), '#c98a1e', 0.45),
  );
}

export const recipes = [picture('resources', 'image/dragon/cave', cave)];
