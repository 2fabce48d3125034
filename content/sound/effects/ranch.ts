/** The lasso. */
import { burst, often, rush, type SoundEffect, thump } from './layers.ts';

/**
 * Three moments of one throw, built from overlapping layers. In lassoThrow the two swings start at
 * 0 and about 0.09 s and last 0.11 s each, and the long rush sets in at 0.16 s, before the second
 * swing has ended, so no gap is heard between swinging and letting go.
 */
export const ranchSounds = {
  lassoThrow: often(
    rush(0.11, [500, 1100], { times: 2, every: 0.09, gain: 0.6 }),
    rush(0.3, [900, 2400, 1200], { at: 0.16 }),
  ),
  /** The rope pulls tight. */
  lassoHit: often(burst(0.05, [4200, 2000]), thump(0.2, [180, 330, 240], { wobble: [30, 0.5] })),
  lassoMiss: often(thump(0.12, [260, 130]), burst(0.22, [1400, 500], { gain: 0.5 })),
} satisfies Record<string, SoundEffect>;
