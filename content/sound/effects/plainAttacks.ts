/** The lesser sounds of plain attacks. What they are named after roars, gusts and rattles at full length in a big skill. */
import { burst, often, rush, type SoundEffect } from './layers.ts';

/**
 * Short sounds for frequent blows, each a handful of layers that renderEffect mixes into one clip.
 * Layers with no start time begin together, so timing comes from at, every and times. In icicle
 * the glass strikes at 0 and about 0.04 s, 1050 then 1260 Hz, and the stone at 0.04 s lands with
 * the second stroke. In links the four strikes fall from 1150 to about 1050 Hz while the gain
 * drops from 1 to about 0.61, before the small random unevenness of repeated strokes.
 */
export const plainAttackSounds = {
  ember: often(
    rush(0.2, [700, 1300, 600], { attack: 0.035, wobble: [24, 0.35] }),
    burst(0.06, 1500, { gain: 0.3 }),
  ),
  droplets: often(
    {
      wave: 'sine',
      seconds: 0.06,
      pitch: [420, 900],
      attack: 0.008,
      fall: 1.5,
      times: 2,
      every: 0.06,
      step: 1.2,
      gain: 0.7,
    },
    burst(0.14, [1600, 800], { attack: 0.02, fall: 1.5, gain: 0.4 }),
  ),
  spark: often(burst(0.05, 3400, { times: 2, every: 0.05, fade: 0.8 }), {
    wave: 'saw',
    seconds: 0.1,
    pitch: [800, 320],
    fall: 1.5,
    filter: ['low', [2600, 900]],
    gain: 0.3,
  }),
  gust: often(rush(0.26, [600, 1000, 500], { attack: 0.05, fall: 1.4 })),
  whirl: often(rush(0.24, [900, 1400, 700], { attack: 0.035, wobble: [11, 0.8] })),
  links: often({ strike: 'link', hz: 1150, times: 4, every: 0.04, step: 0.97, fade: 0.85 }),
  icicle: often(
    { strike: 'glass', hz: 1050, times: 2, every: 0.04, step: 1.2, gain: 0.5 },
    { strike: 'stone', hz: 800, at: 0.04, gain: 0.6 },
  ),
  glidingBlade: often(rush(0.18, [1300, 2200, 1000], { attack: 0.035 }), {
    strike: 'blade',
    hz: 1050,
    at: 0.03,
    gain: 0.1,
  }),
  pebbles: often(burst(0.12, [600, 900], { gain: 0.8 }), {
    strike: 'stone',
    hz: 420,
    times: 3,
    every: 0.05,
    fade: 0.8,
  }),
} satisfies Record<string, SoundEffect>;
