/** The cross-server ladder: three terraces above the clouds, under the stars. */
import { picture } from '../../../recipes.ts';
import { box, group, oval, palette, soft } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, hills, pagoda, prop, standard, starfield, wash } from '../../modes/scenery.ts';
import { glow } from '../../places/brush.ts';

/** A floating rock with a rim of metal; its floor lies at `y`. */
const terrace = (x: number, y: number, metal: string) =>
  group(
    outlined(
      soft([[-112, 10], [112, 10], [96, 150], [40, 226], [-10, 262], [-60, 200], [-100, 130]], 14),
      '#4b4f8c',
    )
      + line('M-70 150l22 40M60 140l-20 56M-6 180v50', 3, '#35376b')
      + outlined(box(-116, -4, 232, 26, 10), metal) + outlined(oval(0, -4, 116, 24), '#e9eefc')
      + line(oval(0, -4, 86, 15), 2.4, metal),
    x,
    y,
  );

/**
 * Parts are listed from back to front. The middle terrace stands at 490, 60 above its neighbours,
 * which are each 238 to the side. The standard comes before that terrace, whose floor hides its
 * foot. The lower clouds come after all three and veil the tips of the rocks, which end at 752 and
 * 812. Moving a terrace therefore means moving its clouds, and for the middle one also the
 * standard and the bright disc behind it.
 */
const sky = () =>
  backdrop(
    wash(740, 1600, '#121c4e', '#2f5ab8', '#8fd0ea', '#3a5aa8', '#1c2458'),
    starfield(740, 520, 46),
    glow(370, 390, 300, 230, '#fff3c0', 0.75),
    fill(oval(370, 380, 118), '#fff3c9', 0.9),
    group(pagoda(4, '#5a62b0'), 40, 470, 0.6),
    group(pagoda(3, '#5a62b0'), 700, 470, 0.6),
    cloud(60, 480, 0.9, '#cfe2ff'),
    cloud(690, 480, 0.9, '#cfe2ff'),
    group(standard('冠', palette.red), 462, 490, 0.75),
    terrace(370, 490, palette.gold),
    terrace(132, 550, palette.steel),
    terrace(608, 550, '#d98a52'),
    cloud(110, 790, 1.1, '#cfe2ff'),
    cloud(630, 790, 1.1, '#cfe2ff'),
    cloud(370, 770, 1.2),
    hills(1440, 26, 110, '#26306e'),
    prop('lantern', 36, 1580, 0.8),
    prop('lantern', 704, 1580, 0.8),
  );

/**
 * Hands over the function itself, so the scene is not put together while the module loads.
 */
export const recipes = [picture('resources', 'image/ladder/sky', sky)];
