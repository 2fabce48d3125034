/** The courier who brings the letters, out of breath. */
import { atlas } from '../../../recipes.ts';
import { type Art, box, form, join, oval, palette, place, stroke } from '../../board/index.ts';
import { keeper } from '../../shop/keepers.ts';

/**
 * Drawn around 0, 0 and placed afterwards, so a letter turns and shrinks about its own middle,
 * where the seal is.
 */
const letter = (x: number, y: number, turn: number, size = 1): Art =>
  place(
    join(
      form(box(-33, -23, 66, 46, 5), '#fff3dc'),
      stroke('M-28 -18L0 6L28 -18', 3.4),
      form(oval(0, 6, 9), palette.red, 2.8),
    ),
    x,
    y,
    turn,
    size,
  );

/**
 * The letters are extra art for the keeper. They shrink as they fly higher, from 0.95 at y -26 to
 * 0.74 at -112.
 */
export const recipes = [atlas('UITextrue', 'mail', () => ({
  courier: keeper(
    { eyes: 'strained', beak: 'tongue', feathers: '#f0c896', gear: ['courierCap', 'sweat'] },
    0.92,
    letter(66, -112, 14, 0.74),
    letter(74, -62, -12, 0.86),
    letter(58, -26, 5, 0.95),
  ),
}))];
