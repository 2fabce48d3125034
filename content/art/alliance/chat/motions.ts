/** How heads and things move in an emote. Each motion ends as it began, since the clip goes round. */
import type { Key, Pose } from '../../board/index.ts';
import { repeated } from '../../effects/keys.ts';

type Change = Partial<Pose>;

/** From one pose to the other and back, so many times a round. */
export const swing = (from: Change, to: Change, times = 1): Key[] =>
  repeated([{ at: 0, ...from }, { at: 0.5, ...to }, { at: 1, ...from }], times);

/** Comes out, travels, and fades. */
export const drift = (to: Change, times = 1): Key[] =>
  repeated([{ at: 0, wide: 0.4, high: 0.4 }, { at: 0.7, ...to }, { at: 0.98, ...to, alpha: 0 }], times);

export const throb = (times = 2): Key[] =>
  swing({ wide: 0.85, high: 0.85 }, { wide: 1.15, high: 1.15 }, times);

export const motions = {
  nod: swing({ y: -2 }, { y: 3 }, 2),
  shake: swing({ x: -2 }, { x: 2 }, 6),
  sway: swing({ turn: -7 }, { turn: 7 }),
  jump: swing({ y: 3, wide: 1.05, high: 0.95 }, { y: -5 }, 3),
  dance: swing({ x: -6, turn: -10 }, { x: 3, turn: 8 }, 2),
  heave: swing({ y: -2, high: 1.04 }, { y: 3, wide: 1.06, high: 0.92 }, 2),
  breathe: swing({}, { wide: 1.03, high: 0.98 }),
};
