/** The journey: a road from the peach garden to the capital, its milestones, and who travels it. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { box, curve, drawn, group, oval, palette, place, type Point } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, gatehouse, hills, pagoda, standard, wash } from '../../modes/scenery.ts';
import { drawMany, many } from '../../places/brush.ts';
import { keeperArt } from '../../shop/keepers.ts';

/** Through the places of the window's day buttons. */
const way = curve([-40, 470], ...many(7, (i): Point => [76 + 98 * i, i % 2 ? 432 : 496]), [780, 440]);

/**
 * Inside the crown's map, x, y and r belong to the three leaf circles and hide the tree's own x
 * and y, which only place the group. The remainder spreads the five blossoms in height: -58, -87,
 * -82, -77 and -72.
 */
const tree = (x: number, y: number, size: number, leaves: string) =>
  group(
    outlined(box(-7, -44, 14, 46, 4), palette.wood, 2.4)
      + [[-26, -52, 26], [26, -54, 24], [0, -76, 32]].map(([x, y, r]) => outlined(oval(x, y, r), leaves, 2.4))
        .join('')
      + drawMany(5, (i) => fill(oval(i * 15 - 30, -58 - i * 29 % 34, 3.5), palette.white)),
    x,
    y,
    size,
  );

/**
 * Layers run from far to near, so the later hills cover the feet of the pagoda and the farther
 * trees. The road is one curve drawn twice, 58 and then 50 wide, which leaves an edge of 4 on both
 * sides. From 700 down, a sheet of paper lies on dark wood.
 */
const road = () =>
  backdrop(
    wash(740, 420, '#6fbde6', '#bfe6f0', '#fff0c4'),
    fill(oval(600, 236, 70), '#fff6c9', 0.5) + fill(oval(600, 236, 46), '#ffe27a'),
    cloud(110, 190, 0.7) + cloud(680, 270, 0.45),
    hills(300, 34, 120, '#a5c9cf'),
    group(pagoda(3, '#3d74b8'), 420, 372, 0.52),
    hills(362, 16, 170, '#93c47a'),
    group(gatehouse('#2f7f78', true), 668, 420, 0.56),
    tree(36, 410, 1, '#f9a8bc') + tree(112, 386, 0.7, '#f7bfcd') + tree(262, 378, 0.7, '#5fa35a'),
    tree(308, 390, 0.52, '#6fb35f') + group(standard('征', palette.red), 512, 388, 0.44),
    hills(420, 8, 210, '#aad47f'),
    line(way, 58, '#b98650') + line(way, 50, '#f0d29a'),
    drawMany(16, (i) => {
      // As 7 and 12 share no factor, the heights run through all twelve values from 538 to 549
      // before they repeat, which keeps the row of flowers from looking ruled.
      const [x, y] = [20 + i * 47, 538 + i * 7 % 12];
      return fill(oval(x, y, 5), i % 2 ? palette.white : palette.rose) + fill(oval(x, y, 2), palette.amber);
    }),
    fill(box(0, 700, 740, 900, 0), palette.woodDark),
    flat(box(8, 700, 724, 884, 18), palette.paper),
  );

/**
 * The edge box reaches 32 and the face 22, so 10 units of the darker colour show below as
 * thickness.
 */
const milestone = (colour: string, edge: string) =>
  centred(outlined(box(-46, -26, 92, 58, 20), edge) + outlined(box(-46, -30, 92, 52, 20), colour), 100, 72);

/**
 * The frame ends at y = 0, the ground line, so the traveller can be set on the road by the bottom
 * edge.
 */
const traveller = () => ({
  svg: drawn(
    place(keeperArt({ eyes: 'proud', beak: 'smile', gear: ['courierCap', 'goldSack'] }), 0, -4, 0, 0.62),
  ),
  left: -80,
  top: -150,
  width: 160,
  height: 150,
});

export const recipes = [
  picture('resources', 'image/journey/road', road),
  atlas('UITextrue', 'journey', () => ({
    number1: milestone(palette.red, palette.wine),
    number2: milestone('#6f8fa8', '#4c6480'),
    traveller: traveller(),
  })),
];
