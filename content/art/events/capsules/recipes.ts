/** The capsule machine: the strategist's workshop, and his hen with a skin for one turn and one for ten. */
import { picture, puppet } from '../../../recipes.ts';
import { box, group, oval, palette, soft, star, text } from '../../board/index.ts';
import { skinned } from '../../effects/combine.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, cloud, wash } from '../../modes/scenery.ts';
import { drawMany } from '../../places/brush.ts';
import { oneTurn, tenTurns } from './machine.ts';

/**
 * Paints the workshop behind the capsule machine as one SVG scene and exports the recipes for that
 * picture and for the puppet. Small helpers return strings of markup, and `workshop` strings them
 * together from the back wall to the floor, so order decides what covers what. The puppet takes
 * its two effects from the machine module and offers them as skins with the same three clips.
 */
const cog = (x: number, y: number, radius: number, colour: string) =>
  outlined(soft(star(x, y, radius, radius * 0.78, 10), 7), colour) + line(oval(x, y, radius * 0.5), 2.4)
  + flat(oval(x, y, radius * 0.18), palette.woodDark);

/**
 * Seven joints of 100 reach from 330 to 1030, past both ends of the round window (386 to 994),
 * whose clip trims them.
 */
const bamboo = (x: number) => drawMany(7, (i) => outlined(box(x, 330 + i * 100, 20, 100, 7), '#8cc47a', 2));

/**
 * Each character gets its own line, 43 below the last: 36, 79, 122 and 165 on a sheet 200 long.
 */
const notice = group(
  flat(box(-42, 0, 84, 200, 4), palette.paper, 2.4) + outlined(box(-50, -8, 100, 14, 6), palette.wood)
    + '请勿喂米'.split('').map((sign, i) => text(sign, 0, 36 + 43 * i, 34, { fill: palette.wine })).join(''),
  74,
  860,
);

/**
 * The clip radius of 304 lies just within the pane's 306, so the bamboo never paints over the
 * wooden frame. The id `window` must stay unique in the drawing.
 */
const workshop = () =>
  backdrop(
    wash(740, 1160, '#f08a9c', '#f9c4bc', '#fde3c8'),
    drawMany(10, (i) => fill(box(i * 80 - 10, 0, 40, 1160, 0), '#ffffff', 0.14)),
    outlined(oval(370, 690, 330), palette.wood, 4) + flat(oval(370, 690, 306), '#aee0e6'),
    cloud(190, 560, 0.6) + cloud(560, 620, 0.5),
    `<clipPath id="window"><path d="${oval(370, 690, 304)}"/></clipPath><g clip-path="url(#window)">${
      [96, 140, 590, 630].map(bamboo).join('')
    }</g>`,
    cog(60, 330, 84, '#d9a05a') + cog(176, 296, 50, palette.steel) + cog(690, 360, 96, '#d9a05a')
      + cog(580, 286, 44, palette.gold),
    outlined(box(-10, 1090, 760, 80, 0), '#b97c55'),
    notice,
    group(wash(740, 440, '#c98a5e', '#7a4450', '#3a1640'), 0, 1160) + line('M0 1160H740'),
    outlined(oval(370, 1244, 270, 52), '#3f8f86') + line(oval(370, 1242, 246, 40), 3, palette.gold),
  );

/**
 * The clip names must match those that the machine defines.
 */
export const recipes = [
  picture('resources', 'image/capsules/workshop', workshop),
  puppet('resources', 'skeleton_data/niudan', () => ({
    ...skinned({ t1: oneTurn, t2: tenTurns }, 'appear idle click', 1),
    density: 1.3,
  })),
];
