/** An alliance's banners, the badges of its posts, and its garden. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { box, palette, soft, text } from '../../board/index.ts';
import { line, outlined } from '../../kit/surfaces.ts';
import { flagParts } from './flags.ts';
import { buildings, garden } from './garden.ts';

/**
 * The notched ribbon comes first, so the plate hides its middle and leaves only the ends showing.
 * Both shapes stay 3 units inside the 96 by 42 frame, which leaves room for their outlines.
 */
const badge = (title: string, colour: string, edge: string) =>
  centred(
    outlined(soft([[-45, -12], [45, -12], [39, 2], [45, 16], [-45, 16], [-39, 2]], 2), colour, 2.4)
      + outlined(box(-34, -18, 68, 36, 7), colour, 2.6) + line(box(-30, -14, 60, 28, 4), 1.6, edge)
      + text(title, 0, 0, 25, { fill: palette.white }),
    96,
    42,
  );

/**
 * The flags are spread first, so a badge with the same key would replace a flag.
 */
export const recipes = [
  picture('UITextrue', 'image/alliance/garden', garden),
  atlas('UITextrue', 'alliance', buildings),
  atlas('UITextrue', 'image/lianmeng', () => ({
    ...flagParts(),
    zhiwei_1: badge('盟主', palette.red, palette.gold),
    zhiwei_2: badge('副盟', palette.blue, palette.steel),
  })),
];
