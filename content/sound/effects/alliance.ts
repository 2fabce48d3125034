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
    { strike: 'skin', hz: 230, at: 0.22, times: 3, every: 0.13, fade: 0.9 },
  ),
  /** A purse of coins flies off. */
  friendGift: sometimes(
    { strike: 'glass', hz: 1760, times: 4, every: 0.05, step: 1.19, fade: 0.85, gain: 0.4 },
    rush(0.25, [500, 1600, 2400], { attack: 0.1, gain: 0.4 }),
  ),
  /** A line of chat leaves. */
  chatSent: sometimes(thump(0.09, [420, 880], { gain: 0.6 })),
  /** The drums call an alliance to war. */
  warDrums: sometimes(
    { strike: 'skin', hz: 210, times: 5, every: 0.1, step: 1.03, fade: 1 },
    { strike: 'skin', hz: 190, at: 0.55 },
    thump(0.3, [260, 120], { at: 0.55, gain: 0.7 }),
  ),
} satisfies Record<string, SoundEffect>;
