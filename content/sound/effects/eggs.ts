/** The egg smash. The egg's clips play these. */
import { burst, hushed, often, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const eggSounds = {
  eggSwing: often(rush(0.26, [350, 700, 2200], { attack: 0.2 })),
  /** The blow, the shell's splinters, a run of coins, and the chick's complaint. */
  eggCrack: hushed(
    1.1,
    sometimes(
      thump(0.16, [260, 110]),
      { strike: 'iron', hz: 620, gain: 0.5 },
      burst(0.07, [3800, 1800], { times: 3, every: 0.035, fade: 0.7, gain: 0.7 }),
      { strike: 'glass', hz: 1180, at: 0.1, times: 6, every: 0.06, step: 1.09, fade: 0.85, gain: 0.25 },
      { play: 'chicken', at: 0.45, times: 2, every: 0.16, force: 0.5, gain: 0.45 },
    ),
  ),
  eggDrop: often({ strike: 'skin', hz: 240 }, thump(0.12, [280, 460], { at: 0.05, gain: 0.4 })),
} satisfies Record<string, SoundEffect>;
