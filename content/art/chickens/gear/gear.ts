/** What a chicken stole from the kitchen and the armoury. Every piece names the place to which it belongs. */
import type { Art, Point } from '../../board/index.ts';

/**
 * `on` says where 0, 0 lies and what carries the piece: `face` between the eyes, `hand` and
 * `nearHand` in a wing, `body` and `ground` at the feet (`ground` doesn't lean with the body).
 */
export interface Gear {
  on: 'face' | 'hand' | 'nearHand' | 'body' | 'ground';
  z: number;
  art: (feathers: string) => Art;
  part?: string;
  pivot?: Point;
}

/** Depths. Legs stand at 10, the tail at 6, the trunk at 20, wings at 35, the face at 40, horns at 46. */
export const depth = { back: 4, saddle: 16, trunk: 30, hat: 44, held: 50, front: 60 };

export const hat = (art: Gear['art'], z = depth.hat): Gear => ({ on: 'face', z, art });
export const held = (art: Gear['art'], z = depth.held): Gear => ({
  on: 'hand',
  z,
  art,
  part: 'weapon',
  pivot: [0, 0],
});
export const offhand = (art: Gear['art'], z = depth.held): Gear => ({
  on: 'nearHand',
  z,
  art,
  pivot: [0, 0],
});
export const worn = (art: Gear['art'], z = depth.trunk, part?: string, pivot: Point = [0, -50]): Gear => ({
  on: 'body',
  z,
  art,
  part,
  pivot,
});
export const ride = (art: Gear['art'], z = depth.front, part?: string, pivot: Point = [0, -10]): Gear => ({
  on: 'ground',
  z,
  art,
  part,
  pivot,
});
