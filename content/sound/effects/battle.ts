/** Weapons, blows, spells and drums. */
import {
  burst,
  hushed,
  often,
  rare,
  rush,
  sometimes,
  type SoundEffect,
  thump,
  touch,
  varied,
} from './layers.ts';

export const battleSounds = {
  // Swings, blades and arrows
  swag1: often(rush(0.16, [900, 1400, 700], { attack: 0.03 })),
  swag2: often(rush(0.2, [700, 1000, 450], { attack: 0.035 })),
  swag3: often(rush(0.13, [1300, 1900, 1100], { attack: 0.025 })),
  dao: often(rush(0.14, [900, 2400, 1500]), { strike: 'blade', hz: 1250, at: 0.06, gain: 0.12 }),
  ci: often(rush(0.07, [1200, 2600]), thump(0.08, [420, 200], { at: 0.05, gain: 0.6 })),
  qiangsheng: often(rush(0.1, [900, 2300], { attack: 0.03 }), {
    strike: 'wood',
    hz: 430,
    at: 0.05,
    gain: 0.4,
  }),
  qiangsheng2: often(
    rush(0.13, [700, 1700], { attack: 0.035 }),
    { strike: 'blade', hz: 980, at: 0.06, gain: 0.12 },
    { strike: 'wood', hz: 350, at: 0.06, gain: 0.4 },
  ),
  xuanzhuan: sometimes(rush(0.6, [500, 1100, 1500, 900], { wobble: [11, 0.9] })),
  shejian: often(
    { play: 'pipa', notes: 'D4', seconds: 0.02, force: 0.4, gain: 0.5 },
    rush(0.12, [1800, 900], { at: 0.01, gain: 0.8 }),
  ),
  wanjian: sometimes(
    rush(0.16, [2000, 900], { times: 12, every: 0.055 }),
    { play: 'pipa', notes: 'D4', times: 5, every: 0.07, seconds: 0.02, force: 0.4, gain: 0.35 },
    { strike: 'wood', hz: 520, at: 0.35, times: 8, every: 0.06, gain: 0.4 },
  ),
  feijian: sometimes(
    rush(0.4, [700, 2200, 1100]),
    {
      wave: 'sine',
      seconds: 0.4,
      pitch: [700, 1250, 950],
      attack: 0.1,
      fall: 1.5,
      wobble: [22, 0.4],
      gain: 0.2,
    },
    { strike: 'blade', hz: 1050, gain: 0.2 },
  ),
  guangjian: sometimes(
    {
      wave: 'triangle',
      seconds: 0.5,
      pitch: [440, 880, 1170],
      attack: 0.06,
      fall: 1.5,
      wobble: [18, 0.35],
      gain: 0.45,
    },
    rush(0.35, [800, 2800], { gain: 0.7 }),
    { strike: 'glass', hz: 1175, at: 0.2, times: 3, every: 0.06, step: 1.122, gain: 0.25 },
  ),

  // Blows landing
  /** A light one, for every shot. */
  hit1: varied(6, touch(thump(0.07, [420, 220]), burst(0.03, 1900, { gain: 0.5 }))),
  hitdong: often(thump(0.14, [280, 150]), { strike: 'skin', hz: 190, gain: 0.5 }),
  hitchui: often(
    thump(0.12, [320, 160]),
    { strike: 'plank', hz: 290, gain: 0.6 },
    burst(0.05, 1500, { gain: 0.5 }),
  ),
  hitdun: often(
    { strike: 'plank', hz: 360 },
    { strike: 'link', hz: 900, gain: 0.35 },
    burst(0.03, 1800, { gain: 0.4 }),
  ),
  hitdang: often({ strike: 'iron', hz: 620, gain: 0.7 }, thump(0.06, [340, 220], { gain: 0.5 })),
  /** A fighter falls to the ground with his arms. */
  daodi: often(
    thump(0.14, [280, 140]),
    burst(0.06, 1400, { gain: 0.5 }),
    { strike: 'blade', hz: 820, at: 0.07, times: 2, every: 0.09, fade: 0.5, gain: 0.3 },
  ),
  hitding: often({ strike: 'blade', hz: 1180, gain: 0.6 }, { strike: 'wood', hz: 700, gain: 0.3 }),
  hithuo: often(burst(0.2, [2600, 700], { wobble: [31, 0.6] }), thump(0.1, [300, 170], { gain: 0.5 })),

  // The elements
  huoqiu: sometimes(
    rush(0.45, [350, 1300, 600], { wobble: [24, 0.35] }),
    thump(0.25, [240, 160], { attack: 0.04, gain: 0.5 }),
  ),
  baozha: often(burst(0.4, [3200, 700, 300]), thump(0.2, [280, 120]), {
    strike: 'stone',
    hz: 520,
    at: 0.12,
    times: 4,
    every: 0.06,
    fade: 0.8,
    gain: 0.3,
  }),
  bingdong: sometimes(
    { strike: 'glass', hz: 1050, times: 6, every: 0.05, step: 1.09, fade: 0.92, gain: 0.5 },
    rush(0.4, [900, 2600], { gain: 0.4 }),
    { strike: 'stone', hz: 760, at: 0.32, times: 3, every: 0.03, gain: 0.6 },
  ),
  shandian: sometimes(burst(0.09, 3600, { times: 4, every: 0.055, fade: 0.85 }), {
    wave: 'saw',
    seconds: 0.28,
    pitch: [900, 320, 500, 160],
    fall: 1.5,
    filter: ['low', [3000, 900]],
    wobble: [47, 0.8],
    gain: 0.4,
  }),
  dalei: rare(
    burst(0.16, [3600, 1200]),
    burst(1.5, [900, 420, 300, 220], { at: 0.06, attack: 0.05, fall: 1.5, wobble: [6, 0.6], gain: 1.4 }),
    thump(0.5, [190, 110], { at: 0.05, gain: 0.7 }),
  ),
  feng: sometimes(
    rush(1, [350, 900, 600, 1100, 450], { attack: 0.3, fall: 1 }),
    rush(0.8, [900, 1500, 1000], { at: 0.15, gain: 0.3 }),
  ),
  shui: sometimes({
    wave: 'sine',
    seconds: 0.07,
    pitch: [420, 900],
    attack: 0.008,
    fall: 1.5,
    times: 6,
    every: 0.06,
    step: 1.07,
    gain: 0.6,
  }, burst(0.45, [900, 1900, 700], { attack: 0.08, fall: 1.5, gain: 0.5 })),
  shanqiu: sometimes(
    burst(0.8, [300, 500, 800], { attack: 0.3, fall: 1, wobble: [13, 0.5], gain: 1.5 }),
    { wave: 'triangle', seconds: 0.7, pitch: [110, 230], attack: 0.2, fall: 1, gain: 0.4 },
    { strike: 'stone', hz: 380, at: 0.1, times: 9, every: 0.075, step: 1.04 },
    { strike: 'skin', hz: 170, at: 0.78 },
  ),

  // Blessings
  buff1: hushed(
    0.5,
    sometimes(
      { play: 'guzheng', notes: 'A4 D5', every: 0.08, seconds: 0.15 },
      rush(0.2, [600, 1600], { gain: 0.3 }),
    ),
  ),
  buff2: hushed(
    0.6,
    sometimes(
      { play: 'guzheng', notes: 'D5 E5 A5', every: 0.07, seconds: 0.15 },
      { strike: 'glass', hz: 1175, at: 0.14, gain: 0.2 },
    ),
  ),
  jinghua: hushed(
    0.9,
    sometimes(
      { play: 'bell', notes: 'D5 A5', every: 0.1, gain: 0.6 },
      rush(0.6, [500, 2400], { attack: 0.3, gain: 0.5 }),
      { strike: 'glass', hz: 1480, at: 0.25, times: 3, every: 0.07, step: 1.12, gain: 0.2 },
    ),
  ),
  dianjin: hushed(
    0.7,
    sometimes(
      { strike: 'glass', hz: 1175, times: 5, every: 0.055, step: 1.1225, gain: 0.5 },
      { strike: 'link', hz: 1500, at: 0.1, times: 5, every: 0.05, gain: 0.35 },
      { play: 'guzheng', notes: 'D5 A5', every: 0.06, seconds: 0.2, gain: 0.6 },
    ),
  ),

  // War
  gu: sometimes({ play: 'tanggu', force: 1 }, { play: 'tanggu', at: 0.17, force: 0.6, gain: 0.5 }),
  matisheng: sometimes(
    { strike: 'wood', hz: 420, times: 4, every: 0.27 },
    { strike: 'wood', hz: 360, at: 0.085, times: 4, every: 0.27, gain: 0.7 },
    { strike: 'skin', hz: 230, at: 0.17, times: 4, every: 0.27 },
  ),
} satisfies Record<string, SoundEffect>;
