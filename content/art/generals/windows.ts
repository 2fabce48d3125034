/** The pictures of a general's windows: the signs of the attributes, the gems of forging, the beasts of the skins. */
import { atlas, centred, type Drawing, picture, type Recipe } from '../../recipes.ts';
import { type Art, drawn, form, group, join, lightOf, oval, patch, place, soft,
  stroke } from '../board/index.ts';
import { icons, signs } from '../icons/index.ts';
import { variants } from '../kit/surfaces.ts';

const icon = (art: Art, size: number): Drawing => ({
  ...centred(group(drawn(art), 0, 0, size / 100), size),
  bleed: 4,
});

const statSigns = {
  base: icons.sword,
  bonus: icons.drum,
  added: icons.whetstone,
  penetrate: icons.spear,
  critdmg: icons.firecracker,
  crit: icons.star,
  aspd: signs.feetFast,
  range: icons.bow,
};

const gem = (colour: string, shine: number) =>
  join(
    form(soft([[0, -44], [40, 0], [0, 44], [-40, 0]], 8), colour, 8),
    patch(soft([[4, -26], [24, -4], [4, -4]], 2), '#ffffff', shine),
  );

const pieces = () => ({
  ...variants('stat', statSigns, (draw) => icon(draw(), 48)),
  gem_lit: icon(gem('#ff5a3c', 0.8), 28),
  gem_dull: icon(gem('#b7a596', 0.2), 28),
});

/** The name of a frame of the atlas "general". */
export type GeneralPicture = keyof ReturnType<typeof pieces>;

const beasts: [draw: () => Art, colour: string][] = [
  [icons.stoneTiger, '#a866cf'],
  [icons.stoneDragon, '#3fae86'],
  [icons.stoneTortoise, '#a9b83c'],
  [icons.stonePhoenix, '#e2503c'],
];

const medallion = (beast: Art, colour: string) =>
  join(
    form(oval(0, 0, 46), '#ffc62e', 2),
    form(oval(0, 0, 39), colour, 1.6),
    stroke(oval(0, 0, 35), 1.2, lightOf(colour)),
    place(beast, 0, 0, 0, 0.62),
  );

export const recipes: Recipe[] = [
  atlas('UITextrue', 'general', pieces),
  ...beasts.map(([draw, colour], index) =>
    picture('resources', `image/general/skinbg_${index + 1}`, () => icon(medallion(draw(), colour), 160))
  ),
];
