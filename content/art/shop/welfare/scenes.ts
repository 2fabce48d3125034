/** The backdrops of the welfare windows' showcases. Each is drawn from its upper left corner. */
import type { Drawing } from '../../../recipes.ts';
import { box, group, oval, palette, soft } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { cloud, hills, pagoda, prop, roof, standard, starfield, wash } from '../../modes/scenery.ts';
import { drawMany } from '../../places/brush.ts';

/**
 * Drapes, floors and skies follow this width, but many things below are placed by hand for 592,
 * such as the ovals around 296, its half, and the ten scallops of the valance, which end at 596. A
 * new width means moving those as well.
 */
const WIDTH = 592;
const [LOW, USUAL, TALL] = [264, 384, 504];

/**
 * Layers are painted in the order given, over the sky, so the far ones must come first. Nothing is
 * cut off here: a layer may reach past the edges, and several do so on purpose.
 */
const scene = (height: number, sky: string[], ...layers: string[]): Drawing => ({
  svg: wash(WIDTH, height, ...sky) + layers.join(''),
  width: WIDTH,
  height,
});

/**
 * The 10 extra on each side push the outline's ends out of view. The depth of 300 reaches past the
 * foot of every scene that has a floor: the deepest gap is 104, from 400 to 504 in the granary.
 */
const floor = (y: number, colour: string) => outlined(box(-10, y, WIDTH + 20, 300, 0), colour);
const planks = (height: number, colour: string) =>
  drawMany(9, (i) => line(`M${i * 70 + 16} 0V${height}`, 2, colour));

/** A scalloped edge of cloth along the top. */
const valance = (...colours: string[]) =>
  drawMany(10, (i) => outlined(box(i * 60 - 4, -30, 60, 66, 26), colours[i % colours.length], 2.5));

/**
 * One shape serves both sides. On the left it reaches in to 84 at the top, is gathered to 30 at 62
 * hundredths of the height and widens to 52 at the foot. On the right the same steps are taken
 * back from 592, to 508, 562 and 540.
 */
const drapes = (height: number, colour: string) =>
  [0, WIDTH].map((x) => {
    // The left edge is 0 and so counts as false, which gives 1. The right edge gives -1 and
    // mirrors the cloth.
    const inwards = x ? -1 : 1;
    return outlined(
      soft([[x - 20 * inwards, -10], [x + 84 * inwards, -10], [x + 30 * inwards, height * 0.62], [
        x + 52 * inwards,
        height,
      ], [x - 20 * inwards, height]], 14),
      colour,
    );
  }).join('');

/**
 * Each entry is a function, so nothing is painted until the picture is asked for. The keys are the
 * file names that the recipes use, and the height chosen in each must also be the one given to its
 * planks or drapes.
 */
export const scenes = {
  kitchen: () =>
    scene(
      USUAL,
      ['#ffe3a8', '#f3b873'],
      planks(USUAL, '#dfa767'),
      floor(344, '#b9795a'),
      prop('jar', 290, 356, 0.7),
      valance(palette.red, palette.white),
      outlined(box(366, 326, 200, 70, 8), '#8d8497'),
      outlined(box(432, 346, 68, 50, 22), '#ff8b3d'),
    ),
  // The coop stands between two rows of hills, so the nearer row can cover its foot. The straws
  // start at 26 and go on by 25 to 551, in three rows at 350, 356 and 362, which keeps them on the
  // yellow strip from 12 to 580.
  meadow: () =>
    scene(
      USUAL,
      ['#9adcf0', '#f2fbd9'],
      cloud(470, 170, 0.6),
      hills(200, 18, 190, '#a9d77e'),
      prop('coop', 480, 276, 0.7),
      hills(282, 6, 240, '#7dbb5a'),
      outlined(box(12, 338, 568, 36, 18), '#e9c163'),
      drawMany(22, (i) => line(`M${26 + i * 25} ${350 + i % 3 * 6}l16 ${i % 2 ? 5 : -4}`, 2, '#b98532')),
    ),
  jungle: () =>
    scene(
      LOW,
      ['#bfe9b0', '#fdf0b0'],
      hills(120, 34, 130, '#7cc08a'),
      hills(200, 10, 200, '#4f9a62'),
      prop('palm', 20, 250, 0.8),
      prop('bamboo', 570, 250, 0.8),
      prop('campfire', 280, 250, 0.5),
    ),
  // The beam widens from 70 at the top to 230 at the foot and is painted before the cloth, so the
  // drapes hang in front of the light. The valance comes last and covers the upper ends of the
  // drapes.
  booth: () =>
    scene(
      LOW,
      ['#3b2a6b', '#8a4f9e'],
      starfield(WIDTH, 220, 26),
      floor(232, palette.wood),
      fill(soft([[430, 0], [500, 0], [580, 250], [350, 250]], 4), '#fff1c4', 0.25),
      drapes(LOW, palette.wine),
      valance(palette.gold, palette.wine),
    ),
  theatre: () =>
    scene(
      USUAL,
      ['#ffe9a8', '#ffc470'],
      fill(oval(296, 170, 190, 150), '#fffbe0', 0.7),
      hills(280, 20, 150, '#e9a257'),
      floor(316, palette.woodDark),
      drapes(USUAL, palette.red),
      valance(palette.wine),
    ),
  // The snow is scattered by remainders and not by chance, so it falls the same way each time:
  // flake 5 lands at 93, 45 with a radius of 4. It is painted last, in front of the cottage. The
  // roof is set at 500, the middle of the wall from 430 to 570.
  cottage: () =>
    scene(
      LOW,
      ['#8fb6dc', '#eaf3fa'],
      hills(150, 26, 170, '#cfdff0'),
      floor(228, '#fbfdff'),
      prop('pine', 350, 240, 0.55),
      outlined(box(430, 156, 140, 84, 3), palette.paper),
      outlined(box(476, 180, 46, 60, 3), palette.wood),
      group(roof(0, 96, 44, '#d9b05e'), 500, 164),
      drawMany(26, (i) => fill(oval(i * 137 % WIDTH, i * 53 % 220, 3 + i % 2), palette.white)),
    ),
  // The pagoda is set at 320 but painted before the floor, which begins at 316 and so hides its
  // lowest edge. The glow and the golden step share the middle 146.
  shrine: () =>
    scene(
      USUAL,
      ['#f7a964', '#ffe9b0'],
      cloud(90, 70, 0.7),
      group(pagoda(3, '#c9705a'), 556, 320, 0.8),
      floor(316, '#b5523f'),
      fill(oval(146, 226, 112), '#fff6c4', 0.7),
      outlined(box(46, 326, 200, 40, 10), palette.gold),
    ),

  // The standard and the tent are set at 420, below the floor's edge at 410, so they must come
  // after it or the floor would cover their feet.
  camp: () =>
    scene(
      TALL,
      ['#e8664a', '#ffd98a'],
      fill(oval(296, 250, 170), '#fff1c4', 0.6),
      hills(340, 24, 170, '#b9534a'),
      floor(410, '#c99662'),
      group(standard('帅', palette.red), 30, 420, 1.1),
      prop('tent', 540, 420, 0.9),
    ),
  granary: () =>
    scene(
      TALL,
      ['#8a4b2d', '#d99a55'],
      planks(TALL, '#6f3a26'),
      fill(oval(296, 260, 210, 190), '#ffe9a8', 0.45),
      floor(400, '#a9683f'),
      prop('crates', 50, 420, 1),
      prop('barrel', 548, 420, 1),
      valance(palette.gold, palette.red),
    ),
  pasture: () =>
    scene(
      TALL,
      ['#7cc7ea', '#f4fbd8'],
      cloud(110, 90, 0.8),
      cloud(500, 160, 0.6),
      hills(310, 26, 200, '#a9d77e'),
      hills(390, 8, 260, '#74b556'),
      prop('hay', 50, 430, 0.8),
      prop('tree', 560, 410, 0.8),
    ),
  // The sparks use the same kind of scatter as the snow. Spark 4 lies at 12, 308 with a radius of
  // 3, and the heights stay between 40 and 359.
  armoury: () =>
    scene(
      TALL,
      ['#3a2a44', '#b8503a'],
      fill(oval(296, 290, 200), '#ffb45c', 0.35),
      floor(406, '#5c4a58'),
      prop('rack', 60, 420, 1),
      prop('brazier', 536, 420, 1),
      drawMany(16, (i) => fill(oval(i * 151 % WIDTH, 40 + i * 67 % 320, 2 + i % 3), palette.gold, 0.8)),
    ),
  // The clouds and the strip at the foot have one colour, so they melt into a single bank. The
  // strip ends at 510, a little below the picture's 504, and leaves no gap.
  heaven: () =>
    scene(
      TALL,
      ['#27235e', '#9a6ac0'],
      starfield(WIDTH, 380, 44),
      line(oval(296, 240, 196), 4, '#ffe27a'),
      fill(oval(296, 240, 184), '#fff1c4', 0.2),
      cloud(80, 430, 1.2, '#e6d4f6'),
      cloud(520, 424, 1.2, '#e6d4f6'),
      cloud(300, 452, 1.2, '#e6d4f6'),
      fill(box(0, 440, WIDTH, 70, 0), '#e6d4f6'),
    ),
};

/**
 * All the banners have this height, and their things are placed by hand to suit it. The spotlight
 * reaches from the left edge to 226.
 */
const BANNER = 196;

/** A light behind the host of a banner. The right side stays dark, for the words. */
const spotlight = () => fill(oval(110, 110, 116), '#ffe9b0', 0.22) + fill(oval(110, 110, 88), '#fff1c4', 0.3);

/** The banners of the new-server events: a battlefield, a fair, the hills and the night. */
export const banners = [
  () =>
    scene(
      BANNER,
      ['#6e1c2c', '#c2452f'],
      hills(150, 20, 170, '#5a1a28'),
      spotlight(),
      group(standard('战', palette.gold), 556, 150, 0.55),
      prop('brazier', 232, 204, 0.45),
    ),
  () =>
    scene(
      BANNER,
      ['#23406e', '#35709a'],
      floor(170, palette.woodDark),
      spotlight(),
      prop('crates', 244, 196, 0.45),
      group(valance(palette.red, palette.gold), 0, -20),
    ),
  () =>
    scene(
      BANNER,
      ['#17574a', '#3f9468'],
      hills(130, 26, 150, '#216a4e'),
      hills(176, 8, 220, '#184f3e'),
      spotlight(),
      prop('bamboo', 576, 160, 0.55),
      prop('pine', 228, 200, 0.35),
    ),
  () =>
    scene(
      BANNER,
      ['#221a4a', '#64408c'],
      starfield(WIDTH, 150, 30),
      hills(172, 12, 190, '#2c2154'),
      spotlight(),
      fill(oval(480, 36, 18), '#fff1c4'),
      group(pagoda(3, '#8a6ab0'), 232, 204, 0.3),
    ),
];
