/** What is heard in the shops and the welfare windows. */
import { crySounds } from './cries.ts';
import { often, rush, sometimes, thump } from './layers.ts';

export const shopSounds = {
  goldDrop: often({ strike: 'link', hz: 1700, times: 2, every: 0.04, step: 1.2 }),
  goldJackpot: often({ strike: 'glass', hz: 1320, times: 3, every: 0.05, step: 1.26 }),
  /** A cloth is pulled off the counter, and the new goods are put down. */
  marketRestock: sometimes(rush(0.22, [700, 2200]), {
    strike: 'wood',
    hz: 330,
    at: 0.22,
    times: 3,
    every: 0.08,
    step: 1.1,
  }),
  wheelSpin: sometimes({ strike: 'wood', hz: 700, times: 20, every: 0.05, step: 1.02 }),
  wheelStop: sometimes(thump(0.1, [240, 120]), {
    play: 'guzheng',
    notes: 'D5 A5 D6',
    every: 0.07,
    seconds: 0.25,
  }),
  /** The lid clacks, and the steam escapes. */
  steamer: sometimes(
    { strike: 'wood', hz: 420, times: 2, every: 0.07 },
    rush(0.4, [2600, 4200], { at: 0.06, gain: 0.5 }),
  ),
  /** A rope whips round the captive. */
  captured: sometimes(rush(0.14, [600, 2400]), thump(0.14, [240, 100], { at: 0.14 }), {
    strike: 'skin',
    hz: 220,
    at: 0.14,
  }),
  /** The lid pops, and ten cards jump out. */
  unbox: sometimes(thump(0.1, [240, 620]), {
    strike: 'glass',
    hz: 660,
    at: 0.15,
    times: 10,
    every: 0.1,
    step: 1.07,
    gain: 0.35,
  }),
  /** The clappers and the gong of the shadow theatre. */
  curtain: sometimes(
    { strike: 'wood', hz: 880, times: 3, every: 0.09 },
    { strike: 'iron', hz: 330, at: 0.3 },
  ),
  templeBell: sometimes({ strike: 'blade', hz: 392, times: 2, every: 0.45, fade: 0.7 }),
  /** Something drops into the hotpot. */
  plop: often(thump(0.1, [300, 760]), thump(0.07, [500, 980], { at: 0.09, gain: 0.5 })),
  /** The seal comes down, and the rooster crows. */
  signIn: sometimes(
    thump(0.12, [260, 110]),
    { strike: 'plank', hz: 240, gain: 0.6 },
    ...crySounds.jijiao3.layers.map((layer) => ({ ...layer, at: 0.15 + (layer.at ?? 0), gain: 0.7 })),
  ),
};
