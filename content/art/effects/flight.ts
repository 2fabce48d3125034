/** What all shots in flight are made of. */
import { type Art, soft } from '../board/index.ts';
import { lasting, type Sprite } from './effect.ts';
import { keys } from './keys.ts';
import { light } from './light.ts';

/**
 * Makes the parts of a flying shot, drawn with its nose near 0, 0 and its tail along negative x,
 * so it points right: a wavering coloured glow under a pale core, spinning art, and a short loop
 * to hold them.
 */
export const tail = (length: number, width: number, colour: string): Sprite[] => [
  [
    light(
      soft([
        [-length, 0],
        [-length * 0.3, -width * 0.6],
        [4, -width],
        [4, width],
        [-length * 0.3, width * 0.6],
      ], 6),
      colour,
      0.5,
    ),
    [{ at: 0, wide: 1 }, { at: 0.5, wide: 0.84 }, { at: 1, wide: 1 }],
  ],
  [light(soft([[-length * 0.6, 0], [2, -width * 0.45], [2, width * 0.45]], 4), '#fffbe6', 0.8)],
];
export const shot = (sprites: Sprite[], seconds = 0.3) => lasting(seconds, sprites);
export const spun = (art: Art, turns = 1): Sprite => [art, keys.spin(turns)];
