/** The demon-chicken road: a stretch of land for each section, and the signposts and chests of any road. */
import { atlas, centred } from '../../../recipes.ts';
import { type Art, box, curve, drawn, group, mix, palette } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { line, outlined, piece, variants } from '../../kit/surfaces.ts';
import type { PropName } from '../../places/props/index.ts';
import { hills, prop, wash } from '../scenery.ts';

/**
 * Shared by the piece and its wash, so that the sky fills the strip exactly.
 */
const [WIDTH, HEIGHT] = [592, 168];

/** Dark enough for the poster's light words. */
const lands: Record<string, [sky: string, ground: string, landmark: PropName]> = {
  1: ['#3f86a8', '#4f7f3f', 'peachTree'],
  2: ['#2f7a72', '#2f6448', 'bamboo'],
  3: ['#b0642f', '#8a5a30', 'palm'],
  4: ['#9c2a35', '#5d2f22', 'siegeTower'],
  5: ['#73449f', '#4a2f70', 'banner'],
  6: ['#3d64a8', '#5a78a0', 'pine'],
  7: ['#a83a62', '#6a2a50', 'column'],
  8: ['#241c5a', '#3f3a86', 'crystals'],
};

/**
 * Paints sky, two rows of hills, path and landmarks in that order. The path runs from -20 to 620,
 * beyond both sides of the 592, so neither of its ends shows. The landmark stands near each edge
 * and leaves the middle free for words.
 */
const banner = ([sky, ground, landmark]: typeof lands[string]) =>
  piece(
    WIDTH,
    HEIGHT,
    0,
    wash(WIDTH, HEIGHT, sky, mix(sky, '#ffd9a0', 0.35)),
    hills(84, 20, 90, mix(sky, ground, 0.55)) + hills(136, 6, 130, ground),
    line(curve([-20, 160], [120, 152], [300, 166], [460, 154], [620, 160]), 20, mix(ground, '#f0cf96', 0.6)),
    prop(landmark, 22, 150, 0.62) + prop(landmark, 574, 160, 0.45),
  );

/**
 * The board is drawn second and covers the pole down to 23; the pole's lower half shows beneath
 * it.
 */
const signpost = (colour: string) =>
  centred(
    outlined(box(-7, 0, 14, 46, 3), palette.wood) + outlined(box(-63, -23, 126, 46, 10), colour),
    132,
    100,
  );

const chest = (draw: () => Art) => centred(group(drawn(draw()), 0, 0, 0.8), 88);

/**
 * Both records in the first atlas have the keys 0 and 1, so the prefixes must tell signposts from
 * chests.
 */
export const recipes = [
  atlas('UITextrue', 'yaojiRoad', () => ({
    // Far off, the next, reached.
    ...variants('tongguan', { 0: '#d9c8ac', 1: palette.white, 2: palette.gold }, signpost),
    ...variants('box', { 0: icons.boxSilver, 1: icons.boxGold }, chest),
  })),
  atlas('UITextrue', 'yaojiRoad', () => variants('banner', lands, banner)),
];
