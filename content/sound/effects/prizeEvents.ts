/** The secret area, the pavilion, the lanterns and the treasure boxes. */
import { burst, hushed, often, rare, rush, sometimes, type SoundEffect, thump, touch } from './layers.ts';

/**
 * Little scenes told by layers whose start times follow one another, so changing one length or
 * start usually means moving the layers after it. In yanhua the whistle lasts 0.35 s and the first
 * bang comes at 0.36 s; thump and burst share their start, count, spacing and fade, so that each
 * bang has both body and crack, at about 0.36, 0.58 and 0.80 s. The crackle begins at 0.70 s,
 * before the last bang. In wishMade the fifth guzheng note starts at 0.2 s and would ring until
 * about 1.45 s, well past the 0.9 given to hushed.
 */
export const prizeEventSounds = {
  wishMade: hushed(
    0.9,
    sometimes(rush(0.5, [600, 3200], { gain: 0.4 }), {
      play: 'guzheng',
      notes: 'D5 E5 A5 B5 D6',
      every: 0.05,
      seconds: 0.15,
    }),
  ),
  wishStep: hushed(0.2, touch({ strike: 'glass', hz: 1320 })),
  wishGranted: often({ strike: 'glass', hz: 1175, times: 2, every: 0.07, step: 1.5 }),

  /** The key turns, the drawer slides, and it lands on the floor. */
  drawerPull: often(
    { strike: 'link', hz: 1500, gain: 0.5 },
    rush(0.16, [300, 800], { at: 0.03 }),
    { strike: 'plank', hz: 220, at: 0.3, times: 2, every: 0.09, fade: 0.5 },
  ),
  pavilionGong: hushed(
    1.3,
    rare(
      { play: 'gong', force: 0.6 },
      { play: 'pipa', notes: 'D4 A4 D5', at: 0.1, every: 0.09, seconds: 0.15 },
    ),
  ),
  rulerHum: sometimes(
    { wave: 'triangle', seconds: 0.7, pitch: [330, 660], attack: 0.1, wobble: [14, 0.7], gain: 0.5 },
    { strike: 'blade', hz: 880, at: 0.25, times: 4, every: 0.15, step: 1.12, gain: 0.5 },
  ),

  /** A rocket whistles up, bangs and crackles. */
  yanhua: sometimes(
    { wave: 'triangle', seconds: 0.35, pitch: [900, 2100], attack: 0.05, gain: 0.25 },
    thump(0.25, [200, 90], { at: 0.36, times: 3, every: 0.22, fade: 0.8 }),
    burst(0.3, [3000, 600], { at: 0.36, times: 3, every: 0.22, fade: 0.8 }),
    burst(0.03, [5000, 2500], { at: 0.7, times: 10, every: 0.05, fade: 0.88, gain: 0.5 }),
  ),
  lanternLit: often(burst(0.04, [4200, 2000]), rush(0.18, [400, 1400], { gain: 0.5 }), {
    strike: 'skin',
    hz: 520,
    at: 0.04,
  }),
  lanternsOut: often(rush(0.2, [1200, 400], { times: 5, every: 0.2, fade: 0.9 })),

  /** The lock rattles, the lid bangs open, and coins spill. */
  chestBurst: sometimes(
    { strike: 'link', hz: 760, times: 4, every: 0.08, gain: 0.6 },
    { strike: 'plank', hz: 260, at: 0.32 },
    { strike: 'link', hz: 2100, at: 0.38, times: 7, every: 0.05, step: 0.97, fade: 0.85, gain: 0.5 },
  ),
  chestsCarried: hushed(
    1.1,
    sometimes(
      { strike: 'wood', hz: 420, times: 12, every: 0.07, gain: 0.6 },
      { play: 'chicken', at: 0.05, times: 4, every: 0.19, force: 0.6, gain: 0.6 },
    ),
  ),
} satisfies Record<string, SoundEffect>;
