/** The manor's relic dig and fish pond. */
import { burst, often, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const manorSounds = {
  /** A ring of iron, and the rubble that follows. */
  pickOnStone: often(
    { strike: 'iron', hz: 1250, gain: 0.45 },
    thump(0.1, [200, 90]),
    burst(0.05, [2600, 900], { at: 0.06, times: 4, every: 0.045, fade: 0.7, gain: 0.6 }),
  ),
  pickOnBox: often(
    thump(0.14, [330, 170]),
    { strike: 'iron', hz: 540, gain: 0.4 },
    { strike: 'glass', hz: 1900, at: 0.07, times: 3, every: 0.05, fade: 0.7, gain: 0.15 },
  ),
  relicStairs: sometimes(thump(0.1, [300, 170], { times: 5, every: 0.15, step: 0.9, fade: 0.8 })),

  /** The rod's whip, and the line running out. */
  rodCast: often(
    rush(0.28, [600, 2600, 1400]),
    burst(0.012, [4200, 3600], { at: 0.1, times: 8, every: 0.035, gain: 0.3 }),
  ),
  floatPlop: often(thump(0.11, [320, 900]), thump(0.06, [600, 1300], { at: 0.1, gain: 0.35 })),
  fishSplash: sometimes(
    burst(0.35, [3200, 900]),
    thump(0.07, [500, 1200], { at: 0.08, times: 4, every: 0.07, step: 1.12, fade: 0.75, gain: 0.5 }),
  ),
} satisfies Record<string, SoundEffect>;
