/** The stadium of all duels, and the small pictures of the arena and its replays. */
import { atlas, centred, picture, type Recipe } from '#content/recipes';
import { type Art, drawn, finer, form, oval, palette, place, soft, stroke } from '../../board/index.ts';
import { emblems } from './emblems.ts';
import { fan, fanColours, stadium } from './stadium.ts';

/**
 * Supplies the arena's drawings under their atlas names, with the stadium as a separate picture.
 * Art goes through piece to become a centred drawing, while the spectators and the ring are
 * already strings of paint and go straight to centred.
 */
const piece = (art: Art, width: number, height = width) => centred(drawn(art), width, height);

const lamp = (colour: string) => piece(form(oval(0, 0, 14), colour, 3), 44);

/**
 * Emblems about 100 across grow by 2.1 to some 210, which leaves a margin within 240. Tiers are
 * numbered from 1, spectators from 0.
 */
const pieces = () => ({
  ...Object.fromEntries(
    emblems.map((emblem, i) => [`tier_${i + 1}`, piece(place(finer(emblem, 0.6), 0, 0, 0, 2.1), 240)]),
  ),
  ...Object.fromEntries(fanColours.map((_, i) => [`fan_${i}`, centred(fan(i), 52, 64)])),
  arrow: piece(form(soft([[-20, -14], [20, -14], [0, 16]], 4), palette.gold, 3), 56, 48),
  ring: centred(stroke(oval(0, 0, 23), 7, '#ffd84a').paint, 56),
  ringGround: centred(drawn(form(oval(0, 0, 25), '#5a3550', 2)), 64),
  lampOn: lamp('#ffd84a'),
  lampOff: lamp('#6b5a70'),
});

export const recipes: Recipe[] = [
  picture('resources', 'image/duel/stadium', () => ({
    svg: stadium(),
    width: 740,
    height: 1600,
    density: 1.3,
  })),
  atlas('UITextrue', 'duel', pieces),
];
