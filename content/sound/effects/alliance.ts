/** What is heard in an alliance. */
import { rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const allianceSounds = {
  /** Cups meet over the table. */
  allianceToast: sometimes(
    { strike: 'glass', hz: 1320, times: 3, every: 0.07, step: 1.12, fade: 0.8, gain: 0.5 },
    thump(0.12, [220, 110], { at: 0.3, gain: 0.7 }),
  ),
  /** A banner unfurls to the drum. */
  allianceFlag: sometimes(
    rush(0.3, [300, 900, 500], { attack: 0.12 }),
    { strike: 'skin', hz: 150, at: 0.22, times: 3, every: 0.13, fade: 0.9 },
  ),
} satisfies Record<string, SoundEffect>;
