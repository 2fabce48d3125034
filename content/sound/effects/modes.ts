/** What is heard in the modes of the expedition. */
import { burst, often, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const modeSounds = {
  /** Steps up a wooden stair, and the new floor's bell. */
  trialClimb: sometimes(
    { strike: 'plank', hz: 220, times: 4, every: 0.11, step: 1.12 },
    { strike: 'glass', hz: 880, at: 0.5, gain: 0.5 },
  ),
  /** The war drum calls a boss out. */
  bossDrum: sometimes(
    { strike: 'skin', hz: 190, times: 3, every: 0.14, fade: 1.15 },
    { strike: 'blade', hz: 900, at: 0.42, gain: 0.4 },
  ),
  /** Two strokes of a broom, and what they sweep up. */
  bossSweep: sometimes(
    rush(0.18, [900, 2600], { times: 2, every: 0.2 }),
    { strike: 'link', hz: 1500, at: 0.38, times: 5, every: 0.05, step: 1.06, fade: 0.85, gain: 0.5 },
  ),
  /** A cavern's keeper drops onto his rock. */
  cavernStomp: often(
    thump(0.18, [240, 100]),
    burst(0.06, [2400, 1200], { times: 3, every: 0.06, fade: 0.6, gain: 0.5 }),
  ),
  /** The bar is drawn, and the doors creak. */
  gateOpen: sometimes(
    { strike: 'iron', hz: 330, gain: 0.6 },
    { strike: 'wood', hz: 300, at: 0.12, times: 9, every: 0.04, step: 1.05, gain: 0.6 },
    thump(0.2, [220, 100], { at: 0.52 }),
  ),
  /** The rift tears open, and something heavy lands. */
  invaderLands: sometimes(
    rush(0.3, [2600, 500]),
    thump(0.3, [260, 120], { at: 0.26 }),
    { strike: 'iron', hz: 294, at: 0.28, gain: 0.5 },
  ),
  /** A roll of the camp's drum that quickens into a gong. */
  campDrum: sometimes(
    { strike: 'skin', hz: 170, times: 6, every: 0.09, step: 1.04, fade: 1.08 },
    { strike: 'iron', hz: 262, at: 0.56, gain: 0.6 },
  ),
} satisfies Record<string, SoundEffect>;
