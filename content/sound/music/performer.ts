/** Has the band play a score. */
import { Chance } from '#rules/chance';
import { hzOf, type InstrumentName, instruments, semitoneOf } from '../instruments.ts';
import { amplify, loudness, room, softLimit } from '../mastering.ts';
import { mixInto, slide } from '../synth.ts';
import { BAR, type Ornament, type Piece, readPiece, type Sounding } from './notation.ts';

/**
 * Semitones above the key note, within one octave; pitch 0 is the key note itself.
 */
const PENTATONIC = [0, 2, 4, 7, 9];

interface Stroke {
  /** Seconds against the written beginning. */
  offset: number;
  seconds: number;
  /**
   * Semitones from the key note, before the player's octave is added; undefined for a stroke
   * without pitch.
   */
  pitch?: number;
  force: number;
  slides?: boolean;
}

/** The `steps`-th tone below `pitch` (or above it, when negative) in the pentatonic scale. */
function neighbour(pitch: number, steps: number): number {
  // Walks semitone by semitone and counts only those in the scale: from 0, one step down passes -1
  // and -2 and stops at -3, which is 9 an octave lower. The double remainder keeps negative
  // pitches within 0 to 11.
  let found = pitch;
  for (let left = Math.abs(steps); left > 0;) {
    found -= Math.sign(steps);
    if (PENTATONIC.includes(((found % 12) + 12) % 12)) left--;
  }
  return found;
}

/** What a player really does for one written note. */
function ornamented({ pitch, force, ornaments }: Sounding, seconds: number): Stroke[] {
  const has = (ornament: Ornament) => ornaments.includes(ornament);
  if (has('~')) {
    // A roll has about 11 strokes a second and at least two: half a second gives 6. It returns
    // early, so other ornaments on the same note have no effect.
    const count = Math.max(2, Math.round(seconds * 11));
    const each = seconds / count;
    const swell = (i: number) => (i === 0 ? 1 : 0.6 + (0.25 * i) / count);
    return Array.from({ length: count }, (_, i) => ({
      offset: i * each,
      seconds: each,
      pitch,
      force: force * swell(i),
    }));
  }
  const held = has('.') ? Math.min(0.12, seconds * 0.5) : seconds * 0.96;
  const strokes: Stroke[] = [{ offset: 0, seconds: held, pitch, force, slides: has('/') }];
  if (pitch === undefined) return strokes;
  if (has('^'))
    strokes.push({ offset: -0.07, seconds: 0.06, pitch: neighbour(pitch, -1), force: force * 0.7 });
  // The higher `i`, the earlier, lower and softer the stroke, so the run climbs into the note. The
  // seventh tone begins 0.385 seconds early at 0.33 of the force.
  for (let i = 1; has('*') && i <= 7; i++) {
    strokes.push({
      offset: -0.055 * i,
      seconds: 0.1,
      pitch: neighbour(pitch, i),
      force: force * (0.75 - 0.06 * i),
    });
  }
  return strokes;
}

const MUSIC_LEVEL = -28;
const LONGEST_TAIL = 3;
/** Four bars are one breath: the band swells a little towards its middle. */
const PHRASE = 4 * BAR;

/** Renders a piece as left and right channel, exactly one loop long: what rings past the end sounds at the beginning. */
export function renderPiece(piece: Piece, rate: number): [Float32Array, Float32Array] {
  const { notes, length } = readPiece(piece);
  const chance = new Chance(piece.tempo);
  const halfBeat = 30 / piece.tempo;
  const key = semitoneOf(piece.key);
  const swing = piece.swing ?? 0.5;
  // Turns half beats into seconds. `swing` is the share of each beat that its first half takes: at
  // 0.6, time 3 lands at 3.2 half beats, while even times stay put.
  const secondsAt = (time: number) => {
    const part = (time % 2) / 2;
    const swung = part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing);
    return (time - (time % 2) + swung * 2) * halfBeat;
  };
  const loop = Math.round(length * halfBeat * rate);
  const left = new Float32Array(loop + LONGEST_TAIL * rate);
  const right = new Float32Array(left.length);

  const played = new Map<string, Float32Array>();
  const soundOf = (
    name: InstrumentName,
    { pitch, seconds, force, slides }: Stroke,
    octave: number,
    take: number,
  ) => {
    // Rounding lets similar strokes share one rendering: force 0.7 becomes 4/6, and 0.24 seconds
    // become 0.25. The exact force still counts in `loud`.
    const colour = Math.round(force * 6) / 6;
    const held = Math.ceil(seconds * 20) / 20;
    // Whatever changes the rendering within a piece must be part of this label, or a stroke would
    // get another one's sound.
    const label = [name, pitch, octave, held, colour, slides, take].join();
    let sound = played.get(label);
    if (!sound) {
      const hz = pitch === undefined ? undefined : hzOf(key + pitch + 12 * octave);
      sound = instruments[name]({ hz, seconds: held, force: colour, rate, chance });
      if (slides) sound = slide(sound, rate, 0.891, 0.1);
      played.set(label, sound);
    }
    return sound;
  };

  notes.forEach((note, index) => {
    const { plays, gain, pan = 0, octave = 0 } = piece.players[note.player];
    const begin = secondsAt(note.start) + 0.008 * chance.next();
    ornamented(note, secondsAt(note.start + note.length) - secondsAt(note.start)).forEach((stroke, part) => {
      const sound = soundOf(plays, stroke, octave, (index + part) % 2);
      // A grace note before the first beat begins below zero; adding `loop` moves it to the end of
      // the loop, where it leads into the repeat.
      const start = (Math.round((begin + stroke.offset) * rate) + loop) % loop;
      const phrase = 0.9 + 0.15 * Math.sin((Math.PI * (note.start % PHRASE)) / PHRASE);
      const loud = gain * stroke.force ** 1.3 * phrase * (0.95 + 0.1 * chance.next());
      // Cosine and sine keep the power equal wherever a player sits: in the middle both sides get
      // 0.707.
      mixInto(left, sound, start, loud * Math.cos(((pan + 1) * Math.PI) / 4));
      mixInto(right, sound, start, loud * Math.sin(((pan + 1) * Math.PI) / 4));
    });
  });

  // The room comes before the folding, so that its echoes past the end also wrap round to the
  // beginning.
  room([left, right], rate, 0.22, 0.7);
  const folded = (channel: Float32Array) => {
    mixInto(channel, channel.slice(loop), 0, 1);
    return channel.slice(0, loop);
  };
  const channels: [Float32Array, Float32Array] = [folded(left), folded(right)];
  // One gain for both channels keeps their balance. The limiter follows because the gain may raise
  // peaks.
  amplify(channels, MUSIC_LEVEL - loudness(channels, rate).mean);
  for (const channel of channels) softLimit(channel);
  return channels;
}
