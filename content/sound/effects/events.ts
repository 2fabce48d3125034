/** What is heard in the events. */
import { burst, hushed, often, rare, rush, sometimes, type SoundEffect, thump, touch } from './layers.ts';

export const eventSounds = {
  // The journey, the seven-day ranking, the dice board, the skewer stall and the capsule machine
  journeyHop: often(
    { strike: 'wood', hz: 520, times: 3, every: 0.11, step: 1.12 },
    thump(0.1, [240, 420], { gain: 0.4 }),
  ),
  listGong: hushed(0.6, often({ strike: 'iron', hz: 290 }, { strike: 'skin', hz: 200, gain: 0.6 })),
  /** The god of wealth jingles as he walks. */
  purseStep: touch(
    { strike: 'wood', hz: 380 },
    { strike: 'link', hz: 1700, at: 0.02, times: 2, every: 0.04, gain: 0.4 },
  ),
  eventTick: touch({ strike: 'wood', hz: 980 }),
  brothDrip: often(thump(0.09, [300, 720], { times: 3, every: 0.08, step: 1.15, fade: 0.75 })),
  munch: often(
    burst(0.06, [2200, 900], { times: 3, every: 0.11 }),
    thump(0.06, [260, 170], { times: 3, every: 0.11, gain: 0.6 }),
  ),
  chilliBreath: hushed(
    0.8,
    sometimes(rush(0.65, [500, 1400, 600]), {
      play: 'chicken',
      times: 2,
      every: 0.18,
      force: 0.9,
      gain: 0.7,
    }),
  ),
  crank: often(
    { strike: 'link', hz: 820, times: 7, every: 0.075, step: 1.03 },
    { strike: 'wood', hz: 430, times: 4, every: 0.14, gain: 0.5 },
  ),
  capsulePop: hushed(
    0.7,
    sometimes(
      thump(0.09, [320, 900]),
      { strike: 'glass', hz: 1046, at: 0.07, times: 4, every: 0.07, step: 1.19, fade: 0.85, gain: 0.4 },
    ),
  ),

  // The secret area, the pavilion, the lanterns and the treasure boxes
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

  // The egg smash, whose clips play these
  eggSwing: often(rush(0.26, [350, 700, 2200], { attack: 0.2 })),
  /** The blow, the shell's splinters, a run of coins, and the chick's complaint. */
  eggCrack: hushed(
    1.1,
    sometimes(
      thump(0.16, [260, 110]),
      { strike: 'iron', hz: 620, gain: 0.5 },
      burst(0.07, [3800, 1800], { times: 3, every: 0.035, fade: 0.7, gain: 0.7 }),
      { strike: 'glass', hz: 1180, at: 0.1, times: 6, every: 0.06, step: 1.09, fade: 0.85, gain: 0.25 },
      { play: 'chicken', at: 0.45, times: 2, every: 0.16, force: 0.5, gain: 0.45 },
    ),
  ),
  eggDrop: often({ strike: 'skin', hz: 240 }, thump(0.12, [280, 460], { at: 0.05, gain: 0.4 })),

  // The relic dig and the fish pond
  /** A ring of iron, and the rubble that follows. */
  pickOnStone: often(
    { strike: 'iron', hz: 1250, gain: 0.45 },
    thump(0.1, [200, 90]),
    burst(0.05, [2600, 900], { at: 0.06, times: 4, every: 0.045, fade: 0.7, gain: 0.6 }),
  ),
  pickOnBox: often(
    thump(0.14, [330, 170]),
    { strike: 'iron', hz: 540, gain: 0.4 },
    { strike: 'glass', hz: 1900, at: 0.07, times: 3, every: 0.05, fade: 0.7, gain: 0.15 },
  ),
  relicStairs: sometimes(thump(0.1, [300, 170], { times: 5, every: 0.15, step: 0.9, fade: 0.8 })),

  /** The rod's whip, and the line running out. */
  rodCast: often(
    rush(0.28, [600, 2600, 1400]),
    burst(0.012, [4200, 3600], { at: 0.1, times: 8, every: 0.035, gain: 0.3 }),
  ),
  floatPlop: often(thump(0.11, [320, 900]), thump(0.06, [600, 1300], { at: 0.1, gain: 0.35 })),
  fishSplash: sometimes(
    burst(0.35, [3200, 900]),
    thump(0.07, [500, 1200], { at: 0.08, times: 4, every: 0.07, step: 1.12, fade: 0.75, gain: 0.5 }),
  ),
} satisfies Record<string, SoundEffect>;
