/**
 * What sounds are made with: waves, noise, filters, strings and struck bodies.
 * Nothing here knows about instruments or the game.
 */
import type { Chance } from '#rules/chance';

/**
 * A value that may change during a sound: one number, or points spread evenly over its length.
 * Between points it glides in equal ratios, as the ear hears pitch; so points must be above 0.
 */
export type Curve = number | readonly number[];

export function draw(curve: Curve, samples: number): Float32Array {
  const line = new Float32Array(samples);
  if (typeof curve === 'number') return line.fill(curve);
  const spans = curve.length - 1;
  for (let span = 0; span < spans; span++) {
    const start = Math.floor((span * samples) / spans);
    const end = Math.floor(((span + 1) * samples) / spans);
    const step = (curve[span + 1] / curve[span]) ** (1 / (end - start));
    let value = curve[span];
    for (let i = start; i < end; i++) {
      line[i] = value;
      value *= step;
    }
  }
  return line;
}

/** How strong each harmonic of a wave is; the first is the fundamental. */
export type Spectrum = (harmonic: number) => number;

export const waves = {
  sine: (n) => (n === 1 ? 1 : 0),
  triangle: (n) => (n % 2 ? (n % 4 === 1 ? 1 : -1) / (n * n) : 0),
  square: (n) => (n % 2 ? 1 / n : 0),
  saw: (n) => 1 / n,
} satisfies Record<string, Spectrum>;

const TABLE_SIZE = 2048;
const MOST_HARMONICS = 48;
const sineTable = Float32Array.from(
  { length: TABLE_SIZE },
  (_, i) => Math.sin((2 * Math.PI * i) / TABLE_SIZE),
);
const tables = new Map<Spectrum, Map<number, Float32Array>>();

/** One period of a wave with only the harmonics that fit below the highest frequency we can render. */
function periodOf(spectrum: Spectrum, harmonics: number): Float32Array {
  let known = tables.get(spectrum);
  if (!known) tables.set(spectrum, known = new Map());
  let table = known.get(harmonics);
  if (table) return table;
  table = new Float32Array(TABLE_SIZE + 1);
  for (let n = 1; n <= harmonics; n++) {
    const strength = spectrum(n);
    if (strength) {
      for (let i = 0; i < TABLE_SIZE; i++) table[i] += strength * sineTable[(n * i) % TABLE_SIZE];
    }
  }
  const peak = table.reduce((most, value) => Math.max(most, Math.abs(value)), 1e-9);
  for (let i = 0; i < TABLE_SIZE; i++) table[i] /= peak;
  table[TABLE_SIZE] = table[0];
  known.set(harmonics, table);
  return table;
}

/** A steady wave that follows `pitch`, given in Hz for every sample. */
export function oscillate(spectrum: Spectrum, pitch: Float32Array, rate: number): Float32Array {
  let highest = 1;
  for (const hz of pitch) if (hz > highest) highest = hz;
  const harmonics = Math.max(1, Math.min(MOST_HARMONICS, Math.floor((rate * 0.45) / highest)));
  const table = periodOf(spectrum, harmonics);
  const sound = new Float32Array(pitch.length);
  let phase = 0;
  for (let i = 0; i < sound.length; i++) {
    const place = phase * TABLE_SIZE;
    const index = Math.floor(place);
    sound[i] = table[index] + (place - index) * (table[index + 1] - table[index]);
    phase += pitch[i] / rate;
    phase -= Math.floor(phase);
  }
  return sound;
}

export function noise(samples: number, chance: Chance): Float32Array {
  const sound = new Float32Array(samples);
  for (let i = 0; i < samples; i++) sound[i] = chance.next() * 2 - 1;
  return sound;
}

export type FilterKind = 'low' | 'band' | 'high';

/** A state-variable filter, in place. `sharpness` is its Q: 0.7 is flat, 10 whistles. */
export function filter(
  sound: Float32Array,
  rate: number,
  kind: FilterKind,
  frequency: Curve,
  sharpness = 0.7,
): Float32Array {
  const moving = typeof frequency === 'number' ? undefined : draw(frequency, sound.length);
  const damping = 1 / sharpness;
  let a = 0;
  let b = 0;
  let c = 0;
  const tune = (hz: number) => {
    const g = Math.tan((Math.PI * Math.min(hz, rate * 0.45)) / rate);
    a = 1 / (1 + g * (g + damping));
    b = g * a;
    c = g * b;
  };
  if (typeof frequency === 'number') tune(frequency);
  let first = 0;
  let second = 0;
  for (let i = 0; i < sound.length; i++) {
    if (moving && i % 16 === 0) tune(moving[i]);
    const input = sound[i];
    const rest = input - second;
    const band = a * first + b * rest;
    const low = second + b * first + c * rest;
    first = 2 * band - first;
    second = 2 * low - second;
    sound[i] = kind === 'low' ? low : kind === 'band' ? damping * band : input - damping * band - low;
  }
  return sound;
}

/**
 * Fades a sound in over `attack` seconds and out to silence, in place.
 * `fall` says how: 0 holds until the last hundredth of a second, 1 is a straight line, 3 is like something struck.
 */
export function shape(
  sound: Float32Array,
  rate: number,
  attack: number,
  fall: number,
  release = 0.01,
): Float32Array {
  const rise = Math.max(1, Math.round(attack * rate));
  const ending = Math.max(1, Math.round(release * rate));
  const length = sound.length;
  for (let i = 0; i < length; i++) {
    let level = fall === 0 ? 1 : fall === 1 ? 1 - i / length : (1 - i / length) ** fall;
    if (i < rise) level *= i / rise;
    if (length - 1 - i < ending) level *= (length - 1 - i) / ending;
    sound[i] *= level;
  }
  return sound;
}

export interface StringSettings {
  hz: number;
  seconds: number;
  /** Seconds until the fundamental has faded to a thousandth. */
  ring: number;
  /** 0 keeps the high harmonics ringing like steel, 0.5 loses them at once like silk. */
  softness: number;
}

/** A plucked string (Karplus-Strong): `pluck` runs round a loop one period long, tuned between samples by an all-pass. */
export function pluckedString(
  pluck: Float32Array,
  rate: number,
  { hz, seconds, ring, softness }: StringSettings,
): Float32Array {
  const omega = (2 * Math.PI * hz) / rate;
  const real = 1 - softness + softness * Math.cos(omega);
  const imaginary = softness * Math.sin(omega);
  const loopDelay = rate / hz - Math.atan2(imaginary, real) / omega;
  const whole = Math.floor(loopDelay - 0.4);
  const fraction = loopDelay - whole;
  const allPass = Math.sin((omega * (1 - fraction)) / 2) / Math.sin((omega * (1 + fraction)) / 2);
  const loss = Math.min(0.9998, 10 ** (-3 / (ring * hz)) / Math.hypot(real, imaginary));

  const sound = new Float32Array(Math.round(seconds * rate));
  let before = 0;
  let passedIn = 0;
  let passedOut = 0;
  for (let i = 0; i < sound.length; i++) {
    const returned = i >= whole ? sound[i - whole] : 0;
    const softened = loss * ((1 - softness) * returned + softness * before);
    before = returned;
    passedOut = allPass * (softened - passedOut) + passedIn;
    passedIn = softened;
    sound[i] = passedOut + (i < pluck.length ? pluck[i] : 0);
  }
  return sound;
}

/** One way a struck thing swings: its pitch against the lowest, its strength, and seconds until it has faded away. */
export type Mode = readonly [ratio: number, strength: number, ring: number];

/** Drums, bells, wood and metal: a handful of fading sines. */
export function struckBody(modes: readonly Mode[], hz: number, seconds: number, rate: number): Float32Array {
  const sound = new Float32Array(Math.round(seconds * rate));
  for (const [ratio, strength, ring] of modes) {
    const omega = (2 * Math.PI * hz * ratio) / rate;
    if (omega > Math.PI * 0.9) continue;
    const fade = 10 ** (-3 / (ring * rate));
    const turn = 2 * fade * Math.cos(omega);
    let last = strength * fade * Math.sin(omega);
    let previous = 0;
    const end = Math.min(sound.length, Math.round(ring * 1.2 * rate));
    for (let i = 1; i < end; i++) {
      sound[i] += last;
      const next = turn * last - fade * fade * previous;
      previous = last;
      last = next;
    }
  }
  return sound;
}

/** Lets a finished sound begin at another pitch (`from`, as a ratio) and glide home within `seconds`. */
export function slide(sound: Float32Array, rate: number, from: number, seconds: number): Float32Array {
  const slid = new Float32Array(sound.length);
  const glide = seconds * rate;
  let place = 0;
  for (let i = 0; i < slid.length && place < sound.length - 1; i++) {
    const index = Math.floor(place);
    slid[i] = sound[index] + (place - index) * (sound[index + 1] - sound[index]);
    place += i < glide ? from + (1 - from) * (i / glide) : 1;
  }
  return slid;
}

export function mixInto(target: Float32Array, sound: Float32Array, start: number, gain: number): void {
  const end = Math.min(sound.length, target.length - start);
  for (let i = Math.max(0, -start); i < end; i++) target[start + i] += gain * sound[i];
}
