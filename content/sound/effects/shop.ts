/** What is heard in the shops and the welfare windows. */
import { sometimes, thump } from './layers.ts';
import { throatSounds } from './throats.ts';

export const shopSounds = {
  /** The seal comes down, and the rooster crows. */
  signIn: sometimes(
    thump(0.12, [260, 110]),
    { strike: 'plank', hz: 240, gain: 0.6 },
    ...throatSounds.jijiao3.layers.map((layer) => ({ ...layer, at: 0.15 + (layer.at ?? 0), gain: 0.7 })),
  ),
};
