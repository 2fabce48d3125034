/** The chickens who keep the shops. */
import type { Drawing } from '../../recipes.ts';
import { type Art, atRest, drawn, palette, place } from '../board/index.ts';
import { type Chicken, demonChicken } from '../chickens/figure.ts';

export type KeeperLook = Pick<Chicken, 'eyes' | 'beak'> & Partial<Chicken>;

export const keeperArt = (look: KeeperLook): Art =>
  atRest(
    demonChicken({ id: 0, feathers: '#fff1d6', tail: palette.jade, horns: false, gait: 'hop', ...look }),
  );

/** A keeper for a poster, with his feet at the foot of the picture, and what stands before him. */
export const keeper = (look: KeeperLook, scale = 0.9, ...before: Art[]): Drawing => ({
  svg: [place(keeperArt(look), -14, -10, 0, scale), ...before].map(drawn).join(''),
  left: -120,
  top: -220,
  width: 240,
  height: 220,
});
