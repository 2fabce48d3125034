/** What several marks share. */
import { box, form, join, oval, soft, stroke } from '../board/index.ts';
import { lying, type Sprite } from './effect.ts';
import { keys } from './keys.ts';

/**
 * The wide stroke comes first and the core of 3.4 over it, which leaves 3.3 of the colour showing
 * on either side. In the other order the core would be hidden.
 */
export const glowRing = (colour: string, core: string): Sprite => [
  lying(join(stroke(oval(0, 0, 66), 10, colour), stroke(oval(0, 0, 66), 3.4, core))),
  keys.pulse(0.1),
];
/**
 * The blade points up from a guard whose top is at 0. It reaches 4 into the guard, which is drawn
 * later and hides the joint.
 */
export const broadSword = (colour: string) =>
  join(
    form(soft([[-13, 4], [-14, -58], [0, -84], [14, -58], [13, 4]], 3), colour),
    form(box(-26, 0, 52, 13, 5), '#ffcf4a'),
    form(box(-6, 13, 12, 26, 4), '#8a4b2d'),
  );
