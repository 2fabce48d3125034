/** Turns the layers of a sound effect into samples. */
import { Chance } from '#rules/chance';
import { cry, hzOf, instruments, semitoneOf } from '../instruments.ts';
import { amplify, loudness, room, softLimit } from '../mastering.ts';
import {
  type Curve,
  draw,
  filter,
  mixInto,
  type Mode,
  noise,
  oscillate,
  shape,
  struckBody,
  waves,
} from '../synth.ts';
import { type Layer, levels, materials, type SoundEffect, type Wave } from './layers.ts';

/** Above this frequency small speakers only hiss. */
const HISS = 5000;
/** Below it a phone is mute, and what it can't play would boom on any other speaker. */
const RUMBLE = 150;

/** How far the pitch of other takes may be from the first. Two clicks of one button are hardly told apart. */
const SPREAD = { touch: 0.02, often: 0.06, sometimes: 0.06, rare: 0.06 };

const isFrequent = ({ level }: SoundEffect) => level === 'touch' || level === 'often';

const tunesOf = (layer: Layer): readonly string[] =>
  'play' in layer && layer.notes ? [layer.notes].flat() : [];

/** How many different takes are worth rendering: what is heard all the time should not repeat itself. */
export const takesOf = (effect: SoundEffect): number =>
  effect.takes
    ?? Math.max(isFrequent(effect) ? 3 : 1, ...effect.layers.map((layer) => tunesOf(layer).length));

const tuned = (curve: Curve, tuning: number): Curve =>
  typeof curve === 'number' ? curve * tuning : curve.map((hz) => hz * tuning);

function renderWave(layer: Wave, tuning: number, rate: number, chance: Chance): Float32Array {
  const { wave, seconds, pitch = 440, attack = 0.002, fall = 2, wobble } = layer;
  const samples = Math.round(seconds * rate);
  const sound = wave === 'noise'
    ? noise(samples, chance)
    : oscillate(waves[wave], draw(tuned(pitch, tuning), samples), rate);
  if (layer.filter) {
    const [kind, hz, sharpness] = layer.filter;
    filter(sound, rate, kind, tuned(hz, tuning), sharpness);
  }
  if (wobble) {
    const [speed, depth] = wobble;
    for (let i = 0; i < samples; i++)
      sound[i] *= 1 - depth * (0.5 - 0.5 * Math.cos((2 * Math.PI * speed * i) / rate));
  }
  return shape(sound, rate, attack, fall);
}

/** The sounds of one layer played once: a melody has several, `every` seconds apart. */
function soundsOf(layer: Layer, take: number, tuning: number, rate: number, chance: Chance): Float32Array[] {
  if ('wave' in layer) return [renderWave(layer, tuning, rate, chance)];
  if ('strike' in layer) {
    const modes: readonly Mode[] = materials[layer.strike];
    const longest = Math.max(...modes.map(([, , ring]) => ring));
    return [shape(struckBody(modes, layer.hz * tuning, longest, rate), rate, 0.001, 0, longest * 0.3)];
  }
  if ('cry' in layer) return [cry({ ...layer.cry, pitch: tuned(layer.cry.pitch, tuning) }, rate, chance)];
  const { play, seconds = 0.2, force = 0.75 } = layer;
  const tunes = tunesOf(layer);
  const notes = tunes[take % tunes.length]?.split(' ');
  const pitches = notes ? notes.map((note) => hzOf(semitoneOf(note))) : [undefined];
  return pitches.map((hz) => instruments[play]({ hz, seconds, force, rate, chance }));
}

/** Renders one effect, mono. Another `take` gives a slightly different sound, the same each time. */
export function renderEffect(effect: SoundEffect, rate: number, take = 0): Float32Array {
  const { level, layers, length = Infinity, spread = SPREAD[level] } = effect;
  const frequent = isFrequent(effect);
  const chance = new Chance(take + 1);
  const takeTuning = take === 0 ? 1 : 1 + spread * (2 * chance.next() - 1);
  const strokes: { start: number; gain: number; sound: Float32Array }[] = [];
  for (const layer of layers) {
    const { at = 0, gain = 1, times = 1, every = 0.1, step = 1, fade = 1 } = layer;
    for (let time = 0; time < times; time++) {
      const late = time === 0 ? 0 : (chance.next() - 0.5) * 0.25 * every;
      const uneven = times === 1 ? 1 : 0.97 + 0.06 * chance.next();
      soundsOf(layer, take, takeTuning * uneven * step ** time, rate, chance).forEach((sound, index) => {
        strokes.push({
          start: Math.round((at + late + (time + index) * every) * rate),
          gain: gain * fade ** time,
          sound,
        });
      });
    }
  }
  const tail = Math.round((frequent ? 0.06 : 0.25) * rate);
  const sound = new Float32Array(
    Math.max(...strokes.map((stroke) => stroke.start + stroke.sound.length)) + tail,
  );
  for (const stroke of strokes) mixInto(sound, stroke.sound, stroke.start, stroke.gain);
  filter(sound, rate, 'low', HISS);
  filter(sound, rate, 'high', RUMBLE);
  room([sound], rate, frequent ? 0.04 : 0.16, 0.35);
  amplify([sound], levels[level] - loudness([sound], rate).peak);
  softLimit(sound);
  return trimmed(sound, rate, length);
}

/** Cuts off the end nobody hears, or nobody wants to hear. */
function trimmed(sound: Float32Array, rate: number, length: number): Float32Array {
  let end = sound.length;
  while (end > 1 && Math.abs(sound[end - 1]) < 0.001) end--;
  const hushed = end > length * rate;
  return shape(
    sound.slice(0, hushed ? Math.round(length * rate) : end),
    rate,
    0.0005,
    0,
    hushed ? length * 0.5 : 0.02,
  );
}
