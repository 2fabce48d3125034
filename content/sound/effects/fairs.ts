/** The journey, the seven-day ranking, the dice board, the skewer stall and the capsule machine. */
import { burst, hushed, often, rush, sometimes, type SoundEffect, thump, touch } from './layers.ts';

export const fairSounds = {
  journeyHop: often(
    { strike: 'wood', hz: 520, times: 3, every: 0.11, step: 1.12 },
    thump(0.1, [240, 420], { gain: 0.4 }),
  ),
  listGong: hushed(0.6, often({ strike: 'iron', hz: 290 }, { strike: 'skin', hz: 200, gain: 0.6 })),
  /** The god of wealth jingles as he walks. */
  purseStep: touch(
    { strike: 'wood', hz: 380 },
    { strike: 'link', hz: 1700, at: 0.02, times: 2, every: 0.04, gain: 0.4 },
  ),
  eventTick: touch({ strike: 'wood', hz: 980 }),
  brothDrip: often(thump(0.09, [300, 720], { times: 3, every: 0.08, step: 1.15, fade: 0.75 })),
  munch: often(
    burst(0.06, [2200, 900], { times: 3, every: 0.11 }),
    thump(0.06, [260, 170], { times: 3, every: 0.11, gain: 0.6 }),
  ),
  chilliBreath: hushed(
    0.8,
    sometimes(rush(0.65, [500, 1400, 600]), {
      play: 'chicken',
      times: 2,
      every: 0.18,
      force: 0.9,
      gain: 0.7,
    }),
  ),
  crank: often(
    { strike: 'link', hz: 820, times: 7, every: 0.075, step: 1.03 },
    { strike: 'wood', hz: 430, times: 4, every: 0.14, gain: 0.5 },
  ),
  capsulePop: hushed(
    0.7,
    sometimes(
      thump(0.09, [320, 900]),
      { strike: 'glass', hz: 1046, at: 0.07, times: 4, every: 0.07, step: 1.19, fade: 0.85, gain: 0.4 },
    ),
  ),
} satisfies Record<string, SoundEffect>;
