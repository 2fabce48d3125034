/** The band. Every instrument turns one note into a finished mono sound; the tools come from synth.ts. */
import type { Chance } from '#rules/chance';
import {
  type Curve,
  draw,
  filter,
  mixInto,
  type Mode,
  noise,
  oscillate,
  pluckedString,
  shape,
  slide,
  type Spectrum,
  struckBody,
  waves,
} from './synth.ts';

export interface Note {
  /** Left out, a drum, block, gong or chicken sounds at its own natural pitch. */
  hz?: number;
  /** How long the player holds the note; strings and metal ring on by themselves. */
  seconds: number;
  /** 0 barely touched, 1 as hard as it goes: changes the colour, and a little the loudness. */
  force: number;
  rate: number;
  chance: Chance;
}

type Instrument = (note: Note) => Float32Array;

interface Plucked {
  /** Seconds a middle note rings; high strings ring shorter. */
  ring: number;
  softness: number;
  /** Where the string is plucked, as a share of its length: near the end is thin and bright. */
  position: number;
  /** Highest frequency of a hard pluck. */
  brightness: number;
  /** Share of fingernail or plectrum noise. */
  nail: number;
  /** Seconds the string goes on after the note's length. */
  after: number;
  /** Resonances of the wooden body: Hz and strength. */
  body: readonly (readonly [hz: number, strength: number])[];
}

function plucked(settings: Plucked): Instrument {
  return ({ hz = 440, seconds, force, rate, chance }) => {
    const period = rate / hz;
    const burst = new Float32Array(Math.round(Math.max(period, 0.02 * rate)));
    const bent = Math.max(1, Math.round(period * settings.position));
    let sum = 0;
    for (let i = 0; i < period; i++) {
      burst[i] = (i < bent ? 1 : 0) + settings.nail * (chance.next() * 2 - 1);
      sum += burst[i];
    }
    for (let i = 0; i < period; i++) burst[i] -= sum / Math.ceil(period); // a string swings around its rest
    filter(burst, rate, 'low', Math.max(hz * 2, settings.brightness * (0.4 + 0.6 * force)), 0.6);
    const wood = burst.slice();
    for (const [resonance, strength] of settings.body) {
      mixInto(burst, filter(wood.slice(), rate, 'band', resonance, 2.5), 0, strength);
    }
    const sound = pluckedString(burst, rate, {
      hz,
      seconds: seconds + settings.after,
      ring: settings.ring * (330 / hz) ** 0.5,
      softness: settings.softness,
    });
    return shape(sound, rate, 0.001, 0, Math.min(settings.after, 0.25));
  };
}

interface Sustained {
  spectrum: Spectrum;
  attack: number;
  release: number;
  /** Swings a second, and how far: 0.006 is a tenth of a semitone. */
  vibrato: readonly [speed: number, depth: number];
  /** Air or bow hair heard around the note. */
  breath: number;
  dullness: number;
}

function sustained(settings: Sustained): Instrument {
  return ({ hz = 440, seconds, force, rate, chance }) => {
    const samples = Math.round((seconds + settings.release) * rate);
    const pitch = new Float32Array(samples);
    const [speed, depth] = settings.vibrato;
    const swing = speed * (0.95 + 0.1 * chance.next());
    for (let i = 0; i < samples; i++) {
      const time = i / rate;
      const settled = Math.min(1, Math.max(0, (time - 0.18) / 0.35));
      const scoop = time < 0.05 ? 0.012 * (1 - time / 0.05) : 0;
      pitch[i] = hz * (1 - scoop + depth * settled * Math.sin(2 * Math.PI * swing * time));
    }
    const sound = oscillate(settings.spectrum, pitch, rate);
    const air = filter(noise(samples, chance), rate, 'band', Math.min(hz * 2, 3500), 1.5);
    for (let i = 0; i < samples; i++) {
      const chiff = 1 + 3 * Math.exp(-i / (0.025 * rate));
      sound[i] = sound[i] * (0.6 + 0.4 * force) + settings.breath * chiff * air[i];
    }
    filter(sound, rate, 'low', settings.dullness * (0.6 + 0.4 * force));
    return shape(sound, rate, settings.attack, 0, settings.release);
  };
}

interface Struck {
  hz: number;
  modes: readonly Mode[];
  /** The stick's own noise: strength, Hz, seconds. */
  stick: readonly [strength: number, hz: number, seconds: number];
  /** Where the pitch starts against where it settles, and how fast. */
  glide?: readonly [from: number, seconds: number];
}

function struck({ hz: natural, modes, stick, glide }: Struck): Instrument {
  const longest = Math.max(...modes.map(([, , ring]) => ring));
  return ({ hz = natural, force, rate, chance }) => {
    let sound = struckBody(modes, hz, longest, rate);
    if (glide) sound = slide(sound, rate, 1 + (glide[0] - 1) * (0.4 + 0.6 * force), glide[1]);
    const [strength, colour, seconds] = stick;
    const touch = filter(
      noise(Math.round(seconds * rate), chance),
      rate,
      'band',
      colour * (0.7 + 0.3 * force),
      0.8,
    );
    mixInto(sound, shape(touch, rate, 0.0005, 3), 0, strength * force);
    return shape(sound, rate, 0.0005, 0, longest * 0.3);
  };
}

export interface Cry {
  seconds: number;
  /** The voice's pitch in Hz. */
  pitch: Curve;
  /** The mouth: resonances in Hz, strongest first. */
  formants: readonly Curve[];
  /** 0 sings, 1 croaks. */
  rough?: number;
  breath?: number;
  attack?: number;
  fall?: number;
}

/** Any throat: a buzzing voice and some breath, sent through the resonances of a mouth. */
export function cry(throat: Cry, rate: number, chance: Chance): Float32Array {
  const { seconds, pitch, formants, rough = 0.2, breath = 0.15, attack = 0.012, fall = 0.7 } = throat;
  const samples = Math.round(seconds * rate);
  const tone = draw(pitch, samples);
  let waver = 0;
  for (let i = 0; i < samples; i++) {
    waver += 0.004 * (chance.next() * 2 - 1 - waver * 0.5);
    tone[i] *= 1 + rough * (waver * 4 + 0.04 * Math.sin((2 * Math.PI * 38 * i) / rate));
  }
  const voice = oscillate(waves.saw, tone, rate);
  for (let i = 0; i < samples; i++) voice[i] += breath * (chance.next() * 2 - 1);
  const mouth = new Float32Array(samples);
  formants.forEach((formant, index) =>
    mixInto(mouth, filter(voice.slice(), rate, 'band', formant, 5), 0, 2.5 / (1 + 0.6 * index))
  );
  return shape(mouth, rate, attack, fall, 0.015);
}

/** A cluck when soft, a squawk when hard. */
const chicken: Instrument = ({ hz: asked = 420, force, rate, chance }) => {
  const squawk = force > 0.75;
  const hz = asked * (0.94 + 0.12 * chance.next());
  return cry(
    {
      seconds: squawk ? 0.26 : 0.1,
      pitch: squawk ? [hz, hz * 1.9, hz * 1.7, hz * 1.2] : [hz * 0.9, hz * 1.25, hz * 0.8],
      formants: squawk ? [[900, 1500, 1200], [2100, 2600, 2300]] : [[700, 1150, 800], 2000],
      rough: squawk ? 0.6 : 0.3,
    },
    rate,
    chance,
  );
};

const fluteSpectrum: Spectrum = (n) => [1, 0.55, 0.38, 0.16, 0.13, 0.06, 0.05][n - 1] ?? 0;
const erhuSpectrum: Spectrum = (n) => [0.8, 1, 0.62, 0.5, 0.24, 0.2, 0.1][n - 1] ?? 0.5 / n ** 1.5;
const bassSpectrum: Spectrum = (n) => [0.7, 0.9, 0.45, 0.2, 0.08][n - 1] ?? 0;

const band = {
  guzheng: plucked({
    ring: 3,
    softness: 0.12,
    position: 0.15,
    brightness: 6500,
    nail: 0.05,
    after: 1.1,
    body: [[280, 0.5], [620, 0.4], [1500, 0.25]],
  }),
  pipa: plucked({
    ring: 1.3,
    softness: 0.1,
    position: 0.1,
    brightness: 8000,
    nail: 0.14,
    after: 0.25,
    body: [[450, 0.5], [980, 0.6], [2100, 0.3]],
  }),
  dizi: sustained({
    spectrum: fluteSpectrum,
    attack: 0.035,
    release: 0.07,
    vibrato: [5.1, 0.006],
    breath: 0.06,
    dullness: 4600,
  }),
  erhu: sustained({
    spectrum: erhuSpectrum,
    attack: 0.07,
    release: 0.1,
    vibrato: [5.8, 0.009],
    breath: 0.025,
    dullness: 4200,
  }),
  /** A round, short-lived tone; its overtones carry it on speakers that have no bass. */
  bass: ({ hz = 110, seconds, force, rate }: Note) => {
    const held = Math.round((Math.min(seconds, 1.2) + 0.12) * rate);
    const sound = oscillate(bassSpectrum, new Float32Array(held).fill(hz), rate);
    return shape(filter(sound, rate, 'low', [1600 * (0.5 + force), 500]), rate, 0.006, 1.5, 0.08);
  },
  bangu: struck({
    hz: 760,
    modes: [[1, 0.8, 0.09], [1.52, 0.4, 0.06], [2.3, 0.2, 0.04]],
    stick: [0.7, 2600, 0.02],
  }),
  tanggu: struck({
    hz: 165,
    modes: [[1, 1, 0.5], [1.59, 0.6, 0.32], [2.14, 0.4, 0.24], [2.65, 0.25, 0.16], [3.6, 0.15, 0.1]],
    stick: [0.6, 900, 0.05],
    glide: [1.25, 0.06],
  }),
  woodblock: struck({ hz: 880, modes: [[1, 1, 0.09], [2.42, 0.3, 0.05]], stick: [0.25, 2200, 0.01] }),
  /** The small opera gong, whose pitch rises after the stroke. */
  gong: struck({
    hz: 520,
    modes: [
      [1, 1, 0.9],
      [1.48, 0.45, 0.6],
      [2.09, 0.4, 0.5],
      [2.74, 0.25, 0.35],
      [3.9, 0.15, 0.25],
      [5.3, 0.08, 0.2],
    ],
    stick: [0.25, 1800, 0.05],
    glide: [0.86, 0.16],
  }),
  cymbals: struck({
    hz: 610,
    modes: [
      [1, 0.25, 0.3],
      [2.32, 0.3, 0.35],
      [3.41, 0.3, 0.3],
      [4.87, 0.3, 0.28],
      [6.13, 0.25, 0.22],
      [7.71, 0.2, 0.18],
    ],
    stick: [0.8, 4200, 0.16],
  }),
  bell: struck({
    hz: 523,
    modes: [
      [0.5, 0.25, 2.2],
      [1, 1, 1.8],
      [1.003, 0.4, 1.8],
      [2.01, 0.4, 1.1],
      [2.74, 0.25, 0.8],
      [4.1, 0.12, 0.4],
    ],
    stick: [0.1, 2500, 0.01],
  }),
  chicken,
} satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof band;
export const instruments: Record<InstrumentName, Instrument> = band;

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** 'A4' is 69, 'F#5' is 78: semitones, as MIDI counts them. */
export function semitoneOf(name: string): number {
  const [, letter, accidental, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note; write one like D5 or F#4.`);
  return STEPS[letter] + (accidental === '#' ? 1 : accidental === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}

export const hzOf = (semitone: number): number => 440 * 2 ** ((semitone - 69) / 12);
