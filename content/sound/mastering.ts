/** What happens to a sound when it is made: a room around it, a measured loudness, and a limit. */
import { filter, mixInto } from './synth.ts';

const ECHOES = [0.0253, 0.0289, 0.0327, 0.0361];
const SMEARS = [0.0051, 0.0017];

/** A small courtyard room around a sound, in place. Each channel gets slightly different walls. */
export function room(channels: readonly Float32Array[], rate: number, wet: number, seconds: number): void {
  channels.forEach((sound, channel) => {
    const echoed = new Float32Array(sound.length);
    for (const delay of ECHOES) {
      const size = Math.round((delay + channel * 0.0007) * rate);
      const line = new Float32Array(size);
      const feedback = 10 ** ((-3 * delay) / seconds);
      let dulled = 0;
      for (let i = 0, at = 0; i < sound.length; i++) {
        const heard = line[at];
        dulled += 0.55 * (heard - dulled);
        line[at] = sound[i] + feedback * dulled;
        echoed[i] += heard;
        if (++at === size) at = 0;
      }
    }
    for (const delay of SMEARS) {
      const size = Math.round((delay + channel * 0.0003) * rate);
      const line = new Float32Array(size);
      for (let i = 0, at = 0; i < sound.length; i++) {
        const heard = line[at] - 0.6 * echoed[i];
        line[at] = echoed[i] + 0.6 * heard;
        echoed[i] = heard;
        if (++at === size) at = 0;
      }
    }
    mixInto(sound, echoed, 0, wet / ECHOES.length);
  });
}

/** Leaves quiet samples alone and rounds off whatever would pass the ceiling. */
export function softLimit(sound: Float32Array, ceiling = 0.9): void {
  const knee = ceiling * 0.6;
  const headroom = ceiling - knee;
  for (let i = 0; i < sound.length; i++) {
    const size = Math.abs(sound[i]);
    if (size > knee) sound[i] = Math.sign(sound[i]) * (knee + headroom * Math.tanh((size - knee) / headroom));
  }
}

const LOUDNESS_WINDOW = 0.15;

/**
 * Loudness in decibels as a phone's small speaker would give it: nothing below 200 Hz counts, the range where
 * ears are keenest counts more. `peak` is the loudest moment, `mean` the average of all that is not silence.
 */
export function loudness(channels: readonly Float32Array[], rate: number): { peak: number; mean: number } {
  const window = Math.round(LOUDNESS_WINDOW * rate);
  const powers = new Float64Array(Math.ceil(channels[0].length / window) * 2 + 1);
  for (const channel of channels) {
    const heard = filter(channel.slice(), rate, 'high', 200);
    const keen = filter(heard.slice(), rate, 'band', 3000, 0.6);
    for (let i = 0; i < heard.length; i++) {
      const value = heard[i] + 0.5 * keen[i];
      const half = Math.floor((2 * i) / window);
      const power = (value * value) / window / channels.length;
      powers[half] += power;
      powers[half + 1] += power;
    }
  }
  const loudest = Math.max(...powers);
  const sounding = powers.filter((power) => power > loudest / 1000);
  const mean = sounding.reduce((sum, power) => sum + power, 0) / Math.max(1, sounding.length);
  return { peak: 10 * Math.log10(loudest + 1e-12), mean: 10 * Math.log10(mean + 1e-12) };
}

/** The loudest stretch of this length is what the ear takes for a blow. */
const MOMENT = 0.01;

/** Seconds from the beginning of a sound to its loudest moment. */
export function secondsToPeak(sound: Float32Array, rate: number): number {
  const size = Math.round(MOMENT * rate);
  let power = 0;
  let loudest = 0;
  let end = 0;
  for (let i = 0; i < sound.length; i++) {
    power += sound[i] ** 2 - (sound[i - size] ?? 0) ** 2;
    if (power > loudest) [loudest, end] = [power, i];
  }
  return Math.max(0, end / rate - MOMENT / 2);
}

export function amplify(channels: readonly Float32Array[], decibels: number): void {
  const gain = 10 ** (decibels / 20);
  for (const channel of channels) for (let i = 0; i < channel.length; i++) channel[i] *= gain;
}
