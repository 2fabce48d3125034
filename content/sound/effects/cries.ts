/** The cries of chickens, horses and generals. */
import { burst, often, rare, sometimes, type SoundEffect, touch, varied } from './layers.ts';

export const crySounds = {
  /** The last word of every chicken, so it is short and soft. */
  jijiao1: varied(
    6,
    touch({
      cry: {
        seconds: 0.19,
        pitch: [470, 790, 600, 380],
        formants: [[850, 1400, 900], [2000, 2400, 2000]],
        rough: 0.45,
      },
    }),
  ),
  jijiao2: often(
    {
      cry: { seconds: 0.08, pitch: [360, 480, 340], formants: [[700, 1100, 800], 2000], rough: 0.3 },
      gain: 0.7,
    },
    {
      cry: {
        seconds: 0.26,
        pitch: [430, 820, 760, 520],
        formants: [[900, 1500, 1200], [2100, 2600, 2300]],
        rough: 0.6,
      },
      at: 0.12,
    },
  ),
  jijiao3: sometimes(
    { cry: { seconds: 0.13, pitch: [420, 560, 520], formants: [[800, 1200], 2100], rough: 0.3 } },
    { cry: { seconds: 0.1, pitch: [560, 600], formants: [1100, 2200], rough: 0.3 }, at: 0.15 },
    { cry: { seconds: 0.15, pitch: [620, 830, 760], formants: [[1000, 1500], 2400], rough: 0.4 }, at: 0.27 },
    {
      cry: { seconds: 0.42, pitch: [680, 800, 720, 430], formants: [[900, 1400, 800], 2200], rough: 0.5 },
      at: 0.44,
    },
  ),
  chaofeng: sometimes(
    { cry: { seconds: 0.15, pitch: [330, 420, 400], formants: [[600, 1100], 1900], rough: 0.2 } },
    { cry: { seconds: 0.15, pitch: [400, 330, 320], formants: [[1000, 700], 1900], rough: 0.2 }, at: 0.18 },
    {
      cry: { seconds: 0.32, pitch: [340, 470, 430, 300], formants: [[600, 1200, 800], 1900], rough: 0.3 },
      at: 0.36,
    },
  ),
  majiao: sometimes({
    cry: {
      seconds: 0.85,
      pitch: [520, 900, 800, 880, 740, 800, 640, 690, 520, 560, 400, 300],
      formants: [[900, 1500, 1200, 800], 2300],
      rough: 0.7,
      breath: 0.3,
      attack: 0.04,
    },
  }),
  paoxiao: rare({
    cry: {
      seconds: 0.9,
      pitch: [140, 230, 210, 130],
      formants: [[400, 850, 700, 450], [1100, 1500, 1100]],
      rough: 1,
      breath: 0.5,
      attack: 0.07,
    },
  }, burst(0.8, [600, 1500, 500], { attack: 0.1, fall: 1.2, wobble: [27, 0.6], gain: 0.3 })),
} satisfies Record<string, SoundEffect>;
