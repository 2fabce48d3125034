/** The pictures of the lord's window: his hall, the signs of his stats, the skill point. */
import { atlas, centred, type Drawing, type Recipe } from '../../recipes.ts';
import { type Art, box, clipped, drawn, form, gradient, group, join, oval, palette, patch, place, soft, star,
  stroke } from '../board/index.ts';
import { icons, signs } from '../icons/index.ts';
import { fill, flat, inner, line, outlined, piece, variants } from '../kit/surfaces.ts';

const WIDTH = 292;
const HEIGHT = 384;
/** The lord stands right of the middle, clear of the buttons at the left. */
const MIDDLE = WIDTH / 2 + 34;
const FLOOR = 274;

const icon = (art: Art, size: number): Drawing => ({
  ...centred(group(drawn(art), 0, 0, size / 100), size),
  bleed: 4,
});

const statSigns = {
  hp: icons.heart,
  atk: icons.sword,
  armor: icons.shield,
  crit: icons.star,
  critdmg: icons.firecracker,
  aspd: signs.feetFast,
  penetrate: icons.spear,
};

const point = () =>
  join(
    form(oval(0, 0, 44), palette.gold, 4),
    form(oval(0, 0, 34), palette.blue, 3),
    patch(soft(star(0, 0, 29, 10, 4), 2), palette.white),
  );

/** A drape that is tied to the pillar, on the left; it is mirrored for the right. */
const drape = () =>
  outlined('M0 0H92Q78 84 24 132Q40 190 30 268H0Z', palette.wine)
  + line('M62 20Q52 80 18 122M32 20Q30 80 12 120M16 150Q22 200 14 256', 2.4, '#6f1b2c')
  + outlined(box(-4, 124, 38, 13, 6), palette.gold, 2.6);

const valance = () =>
  [0, 1, 2, 3, 4].map((swag) =>
    outlined(oval(30 + 58 * swag, 12, 34, 24), palette.red)
    + line(`M${8 + 58 * swag} 20q22 18 44 0`, 2.6, palette.gold)
  ).join('');

function hall(): Drawing {
  const frame = inner(WIDTH, HEIGHT, 4, 14);
  const sunburst = drawn(place(patch(soft(star(0, 0, 300, 60, 14), 1), '#fff3c0', 0.3), MIDDLE, 180));
  const inside = [
    gradient('radial', 'light', 'cy="0.48" r="0.7"', [0, '#ffe9a0', 1], [1, '#ee9a34', 1]),
    `<path d="${frame}" fill="url(#light)"/>`,
    sunburst,
    fill(oval(MIDDLE, 178, 98), '#fff6d6', 0.5),
    line(oval(MIDDLE, 178, 98), 3, '#fff6d6'),
    flat(box(-10, FLOOR, WIDTH + 20, 130, 0), palette.wood),
    line(`M0 ${FLOOR + 26}H${WIDTH}M0 ${FLOOR + 64}H${WIDTH}`, 2, palette.woodDark),
    outlined(oval(MIDDLE, FLOOR + 30, 100, 26), palette.wine),
    outlined(oval(MIDDLE, FLOOR + 20, 100, 26), palette.red),
    stroke(oval(MIDDLE, FLOOR + 20, 85, 18), 2.4, palette.gold).paint,
    drape(),
    `<g transform="translate(${WIDTH} 0) scale(-1 1)">${drape()}</g>`,
    valance(),
  ];
  return piece(
    WIDTH,
    HEIGHT,
    4,
    clipped('hall', frame, inside.join('')),
    line(frame, 9),
    line(frame, 3.6, palette.gold),
  );
}

const pieces = () => ({
  ...variants('stat', statSigns, (draw) => icon(draw(), 40)),
  point: icon(point(), 64),
  hall: hall(),
});

/** The name of a frame of the atlas "lord". */
export type LordPicture = keyof ReturnType<typeof pieces>;

export const recipes: Recipe[] = [atlas('UITextrue', 'lord', pieces)];
