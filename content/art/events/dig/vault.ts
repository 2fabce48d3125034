/** The buried hall: a carved wall with a round door, a floor of slabs, and what is found under them. */
import { type Art, blob, box, form, ink, join, lightOf, oval, palette, patch, place, shadeOf, soft, star,
  stroke } from '../../board/index.ts';
import { printed } from '../../icons/index.ts';
import { prop, several, solid, wash } from '../../lord/ranch/pasture.ts';

/**
 * The slabs' face, the carvings cut into them and the loose pebbles of the pit share this colour,
 * so a change here keeps them matched.
 */
const STONE = '#c9a878';
const WALL = '#6b5578';
/**
 * Height at which the wall ends and the floor begins; the props stand 8 to 14 units below it.
 */
const FOOT = 428;

/**
 * Eight rows of seven. Odd rows move left by 62, half the pitch of 124, so that joints don't line
 * up, and the start at -20 lets the rows run past both sides of the 740 width. The last row ends
 * at 7 * 53 + 47 = 418, just above FOOT. The colour depends on the column alone: columns 0 and 3
 * get the lighter one.
 */
const bricks = several(56, (i) => {
  const row = Math.floor(i / 7);
  return patch(
    box(i % 7 * 124 - row % 2 * 62 - 20, row * 53, 118, 47, 7),
    i * 5 % 7 < 2 ? '#80688a' : WALL,
    0.8,
  );
});

/**
 * The leaf count follows from the length so that no leaf hangs below the stem: 110 gives 4 leaves
 * at y 104 to 182, while the stem ends at 190. Leaves alternate sides.
 */
const vine = (x: number, length: number) =>
  join(
    stroke(`M${x} 80q-14 ${length / 2} 0 ${length}`, 5, '#4f7f4a'),
    several(
      Math.floor(length / 26),
      (i) => patch(oval(x - 6 + (i % 2 ? 11 : -11), 104 + i * 26, 11, 7), '#6fa85a'),
    ),
  );

/** 740 by 1600. */
export const vault = (): string =>
  join(
    wash('wall', 0, FOOT, '#2f2142', '#55406a'),
    bricks,
    ...[[140, 110], [236, 170], [500, 150], [610, 100]].map(([x, length]) => vine(x, length)),
    ...[250, 190, 140].map((reach) => patch(oval(370, 340, reach, reach * 0.8), '#ffc86a', 0.07)),
    wash('earth', FOOT, 1030, '#7a5340', '#5d3c33'),
    patch(box(0, FOOT - 8, 740, 22, 0), '#3c2a44'),
    wash('ledge', 1016, 1600, '#4a3450', '#241631'),
    stroke('M0 1018H740', 8, '#8a7090'),
    prop('brazier', 512, FOOT + 8, 0.8),
    prop('vase', 690, FOOT + 10, 0.6),
    prop('toadstools', 590, FOOT + 12, 0.7),
    prop('crystals', 30, FOOT + 14, 0.6),
  ).paint;

/**
 * Drawn around 0, 0 to fit the face of a slab. Their order here is the order of the exported
 * slabs.
 */
const carvings: Art[] = [
  stroke('M-30 -44L-18 -22L-28 -6M-18 -22L2 -16', 3, shadeOf(STONE)),
  printed('chicken', shadeOf(STONE), STONE, { y: -4, size: 46 }),
  join(
    patch(blob([[-50, -40], [-16, -44], [-22, -26], [-48, -14]]), '#8fae5a'),
    patch(oval(22, 18, 5, 3), shadeOf(STONE)),
  ),
  stroke('M-20 16V-22H20V12H-6V-8H7', 5, shadeOf(STONE)),
  stroke('M44 4L24 12L18 32M-28 -18h8M-8 -26h5', 3, shadeOf(STONE)),
];

/**
 * The dark box reaches down to 53 and the face to 42, which leaves a rim of 11 as the slab's
 * thickness.
 */
export const slabs = carvings.map((carving) =>
  join(
    patch(box(-56, -44, 112, 97, 13), '#7d5c48'),
    patch(box(-56, -52, 112, 94, 13), STONE),
    stroke('M-42 -46H42', 4, lightOf(STONE)),
    carving,
  )
);

/**
 * The lighter bottom sits low inside the dark oval, 23 units from its upper edge but only 1 from
 * its lower one, which gives the hole its depth.
 */
export const pit = join(
  patch(blob([[-54, 0], [-40, -36], [0, -44], [42, -34], [54, 4], [38, 40], [-36, 42]]), '#946848'),
  patch(oval(0, 0, 43, 33), '#33202a'),
  patch(oval(0, 11, 36, 21), '#4d3030'),
  ...[[-44, 30, 7], [46, -24, 6], [34, 40, 5]].map(([x, y, size]) =>
    patch(oval(x, y, size, size * 0.75), STONE)
  ),
);

export const marker = solid(join(
  form(soft(star(0, 0, 42, 27, 8), 4), palette.gold),
  form(oval(0, 0, 22), palette.red, 3),
  stroke('M-9 -9L9 9M9 -9L-9 9', 6, palette.white),
));

/** The wood and the fittings of the five boxes, as on their icons. */
const finishes = [['#c98a4e', '#8a5a36'], ['#7f8798', '#555d70'], ['#4f8f7c', '#d98a4a'], ['#6f86c9',
  '#dfe8f2'], ['#e2483a', palette.gold]];

/**
 * Painted from back to front: the raised lid, the dark opening, then the body, whose top at 4
 * covers the lower end of the opening.
 */
export const openedBoxes = finishes.map(([wood, fittings]) =>
  solid(place(
    join(
      form(soft([[-36, -2], [-41, -40], [41, -40], [36, -2]], 8), shadeOf(wood)),
      form(box(-38, -10, 76, 18, 4), ink),
      form(box(-40, 4, 80, 36, 6), wood),
      ...[-27, 27].map((x) => form(box(x - 6, 4, 12, 36, 3), fittings, 3)),
      form(box(-9, 2, 18, 17, 4), lightOf(fittings), 3),
    ),
    0,
    0,
    0,
    0.95,
  ))
);

/**
 * The three wedges share the edge along the x axis and begin at about 60, 30 and 15 degrees above
 * it, so they overlap. Near the bright line all three add up to about 0.58 opacity, then two to
 * 0.44, then one to 0.25. Their corners must stay on the radius of 136 to fit the arc.
 */
export const radar = join(
  patch(oval(0, 0, 136), '#7fffd0', 0.14),
  ...[136, 92, 48].map((reach) => stroke(oval(0, 0, reach), 2, '#b8ffe4')),
  ...[[68, -118], [118, -68], [131, -35]].map(([x, y]) =>
    patch(`M0 0L${x} ${y}A136 136 0 0 1 136 0Z`, '#9fffd8', 0.25)
  ),
  stroke('M0 0H136', 4, '#ffffff'),
);
