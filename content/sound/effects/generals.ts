/** Star souls, astrology, tokens and the koi pond. */
import { burst, hushed, often, rare, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const generalSounds = {
  /** The sphere's rings gather speed, chiming, until it flares. */
  starWhirl: hushed(
    2,
    sometimes(
      rush(1.4, [300, 900, 3200], { attack: 1.2, gain: 0.6 }),
      { strike: 'glass', hz: 520, times: 10, every: 0.13, step: 1.1, gain: 0.4 },
      { play: 'bell', notes: 'D5 A5', at: 1.4, every: 0.05 },
    ),
  ),
  starLands: often({ strike: 'glass', hz: 1320 }, rush(0.12, [3000, 1200], { gain: 0.3 })),
  greatStarLands: hushed(
    1.4,
    rare(thump(0.2, [240, 110]), { play: 'bell', notes: 'D5 F#5 A5 D6', every: 0.07, gain: 0.8 }),
  ),
  soulSet: often(
    { strike: 'stone', hz: 620 },
    { strike: 'glass', hz: 990, at: 0.05, times: 2, every: 0.08, step: 1.5, gain: 0.6 },
  ),
  soulsMelt: sometimes(
    rush(0.5, [400, 1600], { attack: 0.1 }),
    { strike: 'glass', hz: 1900, at: 0.1, times: 7, every: 0.05, step: 0.92, gain: 0.4 },
  ),
  tokenWorn: often(
    { strike: 'plank', hz: 300 },
    { strike: 'link', hz: 1500, at: 0.04, times: 3, every: 0.05, fade: 0.7, gain: 0.5 },
  ),
  tokenGather: often(rush(0.6, [300, 1800], { attack: 0.5 })),
  tokenStrike: sometimes(
    thump(0.18, [260, 110]),
    { strike: 'iron', hz: 700 },
    burst(0.08, [4200, 2200], { at: 0.04, times: 3, every: 0.05, fade: 0.6, gain: 0.5 }),
  ),
  tokenWashed: sometimes(
    rush(0.4, [2400, 900], { attack: 0.05 }),
    { strike: 'blade', hz: 1250, at: 0.2, gain: 0.5 },
  ),
  koiSplash: often(
    burst(0.18, [2200, 900]),
    thump(0.08, [380, 900], { at: 0.08, times: 3, every: 0.09, step: 1.2, fade: 0.7, gain: 0.6 }),
  ),
} satisfies Record<string, SoundEffect>;
