/** What is heard in the shops and the welfare windows. */
import { often, rush, sometimes, thump } from './layers.ts';
import { throatSounds } from './throats.ts';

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
  /** The seal comes down, and the rooster crows. */
  signIn: sometimes(
    thump(0.12, [260, 110]),
    { strike: 'plank', hz: 240, gain: 0.6 },
    ...throatSounds.jijiao3.layers.map((layer) => ({ ...layer, at: 0.15 + (layer.at ?? 0), gain: 0.7 })),
  ),
};
