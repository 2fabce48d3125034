/** What is heard in duels, beside the weapons' own sounds. */
import { burst, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const pvpSounds = {
  /** Two blades meet over a drum. */
  versus: sometimes(
    rush(0.3, [300, 900, 2600], { attack: 0.26 }),
    thump(0.3, [240, 110], { at: 0.3 }),
    { strike: 'iron', hz: 880, at: 0.3, times: 2, every: 0.09, step: 1.2, fade: 0.6, gain: 0.6 },
  ),
  /** The terraces cackle and clap. */
  cheer: sometimes(
    rush(0.8, [700, 1400, 900], { attack: 0.15, gain: 0.4 }),
    burst(0.03, [2400, 1600], { times: 7, every: 0.085, fade: 0.88, gain: 0.4 }),
    { play: 'chicken', at: 0.05, times: 3, every: 0.17, force: 0.6, gain: 0.5 },
  ),
  /** A gong calls the teams of the king's road. */
  kingGong: sometimes(
    thump(0.3, [260, 130], { gain: 0.7 }),
    { strike: 'iron', hz: 294, times: 2, every: 0.32, step: 1.5, fade: 0.8, gain: 0.7 },
  ),
  /** The dragon's hoard slides and settles anew. */
  hoard: sometimes(
    rush(0.4, [200, 700, 300], { attack: 0.1, gain: 0.5 }),
    { strike: 'iron', hz: 1760, at: 0.1, times: 6, every: 0.06, step: 1.08, fade: 0.85, gain: 0.4 },
  ),
} satisfies Record<string, SoundEffect>;
