/** The words in which chickens' key poses are written. */
import { squash, type Stance } from '../motion/acting.ts';

/** Positive lifts the tips of both wings. What the right one holds stays almost upright. */
export const wings = (left: number, right = left): Stance => ({
  armL: { turn: left },
  armR: { turn: -right },
  weapon: { turn: right * 0.85 },
});
/** The whole egg leans; the face follows a little further. */
export const bird = (lean: number, x = 0, y = 0, high = 1, nod = 0, drop = 0): Stance => ({
  all: { x, y, turn: lean, ...squash(high) },
  head: { turn: nod * 0.7, y: drop * 0.6 },
});
export const feet = (left: [x: number, y: number], right: [x: number, y: number]): Stance => ({
  legL: { x: left[0], y: left[1], turn: left[1] * -0.8 },
  legR: { x: right[0], y: right[1], turn: right[1] * 0.8 },
});
