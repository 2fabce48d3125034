/** The manor: its grounds, and each of its places as a picture that can be pressed. */
import { atlas, picture, type Recipe } from '#content/recipes';
import { curve, join, mapValues, stroke } from '../../board/index.ts';
import { cloud, meadow, prop, ridge, wash } from '../../lord/ranch/pasture.ts';
import { buildings } from './buildings.ts';

/**
 * The road starts at 300, just below the lawn's upper edge at 296, and ends at 1620. That is past
 * the picture's height of 1600, so its lower end is cut off instead of showing as a rounded stub.
 */
const road = curve(
  [400, 300],
  [330, 400],
  [385, 560],
  [350, 740],
  [385, 930],
  [350, 1130],
  [385, 1340],
  [330, 1620],
);

/**
 * The road is stroked twice along the same curve, first 62 wide and then 50, which leaves a darker
 * verge of 6 on either side. Swapping the two would hide the pale surface.
 */
const grounds = () =>
  join(
    wash('sky', 0, 300, '#f9b98c', '#fff0cf'),
    cloud(110, 140, 0.9),
    cloud(640, 160, 0.7),
    ridge([230, 160, 220, 190, 150, 215, 180], 300, '#c9a6b8'),
    ridge([262, 236, 268, 250, 228], 304, '#9cb884'),
    wash('lawn', 296, 1600, '#b9cf72', '#6fa24e'),
    meadow(320, 1590, 110),
    stroke(road, 62, '#c9a06c'),
    stroke(road, 50, '#ecd2a0'),
    prop('bush', 398, 312, 1.5),
    prop('tree', 490, 320, 0.9),
    prop('peachTree', 580, 340, 1.1),
    prop('pine', 690, 350, 1.1),
    prop('scarecrow', 690, 800, 0.9),
    prop('well', 60, 1050, 0.9),
    prop('bush', 690, 1190),
    prop('coop', 190, 1520, 1.2),
    prop('peachTree', 50, 1580, 1.4),
    prop('bush', 690, 1600, 1.4),
  ).paint;

/**
 * The buildings share one frame of 380 by 296 with their origin 190 from the left and 244 from the
 * top, so 52 remains below the ground point. Art that reaches further out needs a larger frame
 * here.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/manor/grounds', () => ({
    svg: grounds(),
    width: 740,
    height: 1600,
    density: 1.3,
  })),
  atlas(
    'UITextrue',
    'manor',
    () =>
      mapValues(buildings, (draw) => ({ svg: draw().paint, left: -190, top: -244, width: 380, height: 296 })),
  ),
];
