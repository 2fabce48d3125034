/** What is heard when the lord is dressed and armed, and at his ranch. */
import { burst, often, rush, sometimes, type SoundEffect, thump } from './layers.ts';

export const lordSounds = {
  // Gear
  /** A robe is thrown on, and its clasp shuts. */
  gearWear: sometimes(
    rush(0.24, [500, 1800, 900]),
    { strike: 'link', hz: 1300, at: 0.2, times: 2, every: 0.06, gain: 0.6 },
    { strike: 'glass', hz: 1568, at: 0.28, gain: 0.3 },
  ),
  weaponDraw: sometimes(rush(0.2, [1800, 5200]), { strike: 'blade', hz: 1480, at: 0.16, gain: 0.7 }),
  shardPick: often({ strike: 'glass', hz: 1320, gain: 0.7 }, { strike: 'link', hz: 900, gain: 0.4 }),
  /** The furnace roars, and diamonds rattle out. */
  shardSmelt: sometimes(
    burst(0.5, [500, 1600, 400]),
    thump(0.2, [260, 130]),
    { strike: 'glass', hz: 1400, at: 0.35, times: 5, every: 0.06, step: 1.1, fade: 0.85, gain: 0.35 },
  ),
  /** Five rising tones, one an element. */
  elementRaise: sometimes({ strike: 'glass', hz: 523, times: 5, every: 0.07, step: 1.15, gain: 0.6 }),
  wingBeat: sometimes(rush(0.2, [300, 900, 400], { times: 3, every: 0.17, fade: 0.8 }), {
    strike: 'glass',
    hz: 1760,
    at: 0.45,
    gain: 0.25,
  }),

  // The lasso
  lassoThrow: often(
    rush(0.11, [500, 1100], { times: 2, every: 0.09, gain: 0.6 }),
    rush(0.3, [900, 2400, 1200], { at: 0.16 }),
  ),
  /** The rope pulls tight. */
  lassoHit: often(burst(0.05, [4200, 2000]), thump(0.2, [180, 330, 240], { wobble: [30, 0.5] })),
  lassoMiss: often(thump(0.12, [260, 130]), burst(0.22, [1400, 500], { gain: 0.5 })),
} satisfies Record<string, SoundEffect>;
