/** What is heard outside the fighting. */
import {
  burst,
  fanfare,
  hushed,
  often,
  rare,
  rush,
  sometimes,
  type SoundEffect,
  thump,
  touch,
} from './layers.ts';

/**
 * Effects for buttons, results and crafting, from single taps to small pieces of music whose
 * layers must be retimed together. In win the dizi phrases start at 0, 0.45, 0.75 and 0.9 s, and
 * at 0.9 s the third drum stroke, gong, cymbals and guzheng meet its long last note. Where notes
 * is a list, each take picks the entry at its own number in every layer, so the lists in
 * congratulations and levelup must stay in step: take 1 pairs the second tune with the second bell
 * note. In drumroll the gain climbs from 0.25 to about 1.04 over sixteen strokes.
 */
export const screenSounds = {
  // The screens
  click: touch({ strike: 'wood', hz: 720 }, thump(0.05, [420, 300], { gain: 0.5 })),
  click0: touch(thump(0.09, [330, 440], { attack: 0.01 }), { strike: 'wood', hz: 520, gain: 0.25 }),
  fanka: often(
    rush(0.09, [900, 2600]),
    { strike: 'wood', hz: 640, at: 0.08, gain: 0.35 },
    burst(0.03, 2400, { at: 0.08, gain: 0.4 }),
  ),
  daojishi: often({ play: 'woodblock', force: 0.6 }, { strike: 'skin', hz: 260, gain: 0.35 }),
  /** Bone on a wooden tray, each bounce sooner and softer. */
  touzi: sometimes(
    { strike: 'stone', hz: 900, times: 2, every: 0.24, fade: 0.8 },
    { strike: 'wood', hz: 640, times: 2, every: 0.24, fade: 0.8 },
    { strike: 'wood', hz: 760, at: 0.4, times: 4, every: 0.06, step: 1.05, fade: 0.7, gain: 0.6 },
  ),
  chouka: hushed(
    0.9,
    sometimes(rush(0.22, [600, 2400], { gain: 0.8 }), {
      play: 'guzheng',
      notes: 'A4 B4 D5 E5 F#5 A5',
      every: 0.05,
      at: 0.12,
      seconds: 0.2,
      gain: 0.6,
    }),
  ),
  drumroll: sometimes(
    { play: 'tanggu', times: 16, every: 0.085, fade: 1.1, force: 0.5, gain: 0.25 },
    { play: 'cymbals', at: 1.45, gain: 0.25 },
  ),
  opendoor: sometimes(
    {
      cry: {
        seconds: 0.7,
        pitch: [42, 75, 55, 95],
        formants: [[520, 700, 620, 900], 1500],
        rough: 1,
        breath: 0.1,
        attack: 0.08,
      },
      gain: 0.7,
    },
    burst(0.6, [700, 400], { attack: 0.2, fall: 1, gain: 0.3 }),
    { strike: 'plank', hz: 210, at: 0.68, gain: 0.5 },
    { strike: 'skin', hz: 180, at: 0.68, gain: 0.3 },
  ),

  // Great moments
  win: fanfare(rare(
    { play: 'dizi', notes: 'A4 D5 E5', every: 0.15, seconds: 0.13, gain: 0.5 },
    { play: 'dizi', notes: 'F#5', at: 0.45, seconds: 0.28, gain: 0.5 },
    { play: 'dizi', notes: 'E5', at: 0.75, seconds: 0.13, gain: 0.5 },
    { play: 'dizi', notes: 'A5', at: 0.9, seconds: 1, gain: 0.5 },
    { play: 'pipa', notes: 'D4 A4 D5 A4 D5 E5 F#5 A5', every: 0.15, seconds: 0.2, gain: 0.45 },
    { play: 'guzheng', notes: 'D4 A4 D5 F#5', at: 0.9, every: 0.03, seconds: 0.8, gain: 0.5 },
    { play: 'tanggu', times: 3, every: 0.45, gain: 0.6 },
    { play: 'gong', at: 0.9, gain: 0.3, force: 0.6 },
    { play: 'cymbals', at: 0.9, gain: 0.15 },
  )),
  lose: fanfare(rare(
    { play: 'erhu', notes: 'A4 F#4 E4', every: 0.34, seconds: 0.3, gain: 0.6 },
    { play: 'erhu', notes: 'D4', at: 1.02, seconds: 0.75, gain: 0.6 },
    { play: 'guzheng', notes: 'D4 B3 A3 D3', every: 0.34, seconds: 0.5, gain: 0.5 },
    { play: 'chicken', at: 1.5, times: 2, every: 0.17, force: 0.5, gain: 0.5 },
  )),
  warning: fanfare(rare(
    { play: 'tanggu', times: 6, every: 0.2, fade: 1.06, force: 0.8 },
    { play: 'gong', at: 0, gain: 0.4 },
    { play: 'gong', at: 0.8, gain: 0.45 },
    {
      cry: {
        seconds: 0.9,
        pitch: [150, 210, 190, 140],
        formants: [[450, 700, 500], 1300],
        rough: 1,
        breath: 0.3,
        attack: 0.15,
      },
      at: 0.5,
      gain: 0.6,
    },
  )),
  /** The scales hang level: two answers, and neither is the last word. */
  draw: fanfare(hushed(
    1.8,
    rare(
      { play: 'pipa', notes: 'D4 A4 E5', every: 0.16, seconds: 0.2, gain: 0.5 },
      { play: 'dizi', notes: 'A4 E5', at: 0.48, every: 0.3, seconds: 0.28, gain: 0.45 },
      { play: 'guzheng', notes: 'E4 A4 E5', at: 0.78, every: 0.03, seconds: 0.8, gain: 0.5 },
      { play: 'tanggu', times: 2, every: 0.48, force: 0.5, gain: 0.4 },
    ),
  )),
  /** Whatever is given is greeted by this, so it is short and has several tunes. */
  congratulations: hushed(
    0.8,
    sometimes(
      {
        play: 'guzheng',
        notes: ['D4 A4 D5 F#5 A5', 'A4 B4 D5 E5 A5', 'D4 F#4 A4 D5 E5', 'A4 D5 E5 F#5 D5'],
        every: 0.05,
        seconds: 0.3,
        gain: 0.6,
      },
      { play: 'bell', notes: ['D5', 'A5', 'D5', 'A5'], at: 0.25, gain: 0.3 },
    ),
  ),
  /** Raising something is tapped again and again. */
  levelup: hushed(
    0.5,
    often(
      { play: 'pipa', notes: ['D5 A5', 'E5 A5', 'A4 E5', 'F#5 A5'], every: 0.08, seconds: 0.12 },
      { play: 'bell', notes: ['A5', 'D5', 'A5', 'D5'], at: 0.16, gain: 0.25 },
    ),
  ),
  mythicCard: rare(
    { play: 'tanggu', times: 2, every: 0.22, force: 0.9 },
    { play: 'guzheng', notes: 'D4 A4 D5', at: 0.22, every: 0.02, seconds: 0.8, gain: 0.6 },
    { play: 'erhu', notes: 'A4', at: 0.22, seconds: 0.7, gain: 0.3 },
    { play: 'dizi', notes: 'D5', at: 0.3, seconds: 0.65, gain: 0.3 },
    { play: 'gong', at: 0.22, gain: 0.25, force: 0.5 },
  ),

  // Building and craft
  jianzao: sometimes(
    { strike: 'plank', hz: 310, times: 3, every: 0.13, step: 1.1 },
    { strike: 'skin', hz: 180, at: 0.42 },
    burst(0.12, [1600, 600], { at: 0.42, gain: 0.4 }),
  ),
  datie: sometimes(
    { strike: 'iron', hz: 840, times: 3, every: 0.2, step: 1.02, fade: 0.85 },
    { strike: 'skin', hz: 240, times: 3, every: 0.2, gain: 0.6 },
  ),
  sunhuai: sometimes(
    burst(0.18, [2800, 700]),
    { strike: 'plank', hz: 270, times: 2, every: 0.07, step: 0.8 },
    { strike: 'wood', hz: 560, at: 0.1, times: 6, every: 0.05, fade: 0.8, step: 0.95, gain: 0.6 },
  ),
  jiqi: sometimes(
    { strike: 'wood', hz: 480, times: 7, every: 0.065, step: 1.03 },
    { strike: 'link', hz: 1300, times: 7, every: 0.065, gain: 0.25 },
    {
      wave: 'saw',
      seconds: 0.5,
      pitch: [130, 190, 170],
      attack: 0.08,
      fall: 1,
      filter: ['low', 900],
      wobble: [15, 0.5],
      gain: 0.25,
    },
  ),
  chelun: sometimes(
    burst(0.75, [500, 700, 450], { attack: 0.15, fall: 1, wobble: [9, 0.7] }),
    { strike: 'plank', hz: 230, times: 5, every: 0.14 },
    {
      cry: { seconds: 0.3, pitch: [300, 380, 330], formants: [900, 1900], rough: 0.7, attack: 0.06 },
      at: 0.22,
      gain: 0.2,
    },
  ),
  zhuangdan: often(
    { strike: 'link', hz: 780 },
    { strike: 'plank', hz: 330, at: 0.09 },
    rush(0.07, [700, 1300], { at: 0.02, gain: 0.4 }),
  ),
  suolian: sometimes(
    { strike: 'link', hz: 1150, times: 10, every: 0.042, step: 0.985 },
    { strike: 'link', hz: 1620, at: 0.02, times: 7, every: 0.06, gain: 0.5 },
  ),
} satisfies Record<string, SoundEffect>;
