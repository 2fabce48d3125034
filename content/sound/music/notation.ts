/**
 * Reads scores. The notation:
 *
 *   1 to 7      steps of the scale, as in Chinese numbered notation; 0 is a rest
 *   #4 b3       raised and lowered;  1' an octave up, 6, an octave down;  1+5 both at once
 *   a b c d ... the tones of the bar's chord from the root up, for accompaniments that follow the harmony
 *   x X         a drum's soft and hard stroke
 *   5 5- 5---   half a beat, one beat, two beats: every dash adds half a beat
 *   (5 6) (3 2)-  notes that share half a beat, or one beat
 *   !5          accent;  /5 slides up into the note;  ^5 grace note;  *5 glissando up to it
 *   5~ 5.       tremolo;  short
 *   pp to ff    dynamics from here on
 *   |           bar line; every bar is counted, and a bar with nothing but - is silent.
 *               A part shorter than its section starts over.
 */
import type { InstrumentName } from '../instruments.ts';

export interface Player {
  plays: InstrumentName;
  /** 1 is a soloist. */
  gain: number;
  /** -1 left, 1 right. */
  pan?: number;
  octave?: number;
}

/** One part for each player who takes part, and the chord of every bar (or half bar). */
export interface Section {
  harmony: string;
  [player: string]: string;
}

export interface Piece {
  /** Beats a minute; four beats make a bar. */
  tempo: number;
  /** The note that 1 stands for. */
  key: string;
  /** Where the second half of a beat falls: 0.5 is even, 0.66 skips. */
  swing?: number;
  players: Readonly<Record<string, Player>>;
  form: readonly Section[];
}

const ORNAMENTS = ['/', '^', '*', '~', '.'] as const;
export type Ornament = (typeof ORNAMENTS)[number];

export interface Sounding {
  player: string;
  /** In half beats from the beginning of the piece. */
  start: number;
  length: number;
  /** Semitones above the key note; none for a drum's own pitch. */
  pitch?: number;
  force: number;
  ornaments: readonly Ornament[];
}

export const BAR = 8;
const SCALE = [0, 2, 4, 5, 7, 9, 11];
const DYNAMICS: Record<string, number> = { pp: 0.3, p: 0.42, mp: 0.54, mf: 0.66, f: 0.8, ff: 0.92 };

/** Root, middle and fifth of each chord; 2 and 5 take a fourth or a second as their middle, which keeps them pentatonic. */
const CHORDS: Record<string, Chord> = {
  1: [0, 4, 7],
  2: [2, 7, 9],
  3: [4, 7, 11],
  4: [5, 9, 12],
  5: [-5, -3, 2],
  6: [-3, 0, 4],
};

const NOTE = /^(!?)([/^*]?)((?:[#b]?[0-7][',]*|[a-gxX])(?:\+(?:[#b]?[0-7][',]*|[a-g]))*)([~.]?)(-*)$/;

function pitchOf(written: string, chord: Chord): number {
  const letter = 'abcdefg'.indexOf(written);
  if (letter >= 0) return chord[letter % 3] + 12 * Math.floor(letter / 3);
  const degree = Number(/\d/.exec(written));
  const count = (sign: string) => written.split(sign).length - 1;
  return SCALE[degree - 1] + count('#') - count('b') + 12 * (count("'") - count(','));
}

type Written = Omit<Sounding, 'player'>;
type Chord = readonly number[];

/** One bar of one part. `force` carries the dynamics from bar to bar. */
function readBar(bar: string, chords: readonly Chord[], force: number): { notes: Written[]; force: number } {
  const notes: Written[] = [];
  let time = 0;
  const write = (token: string, length: number) => {
    const [, accent, before, heads, after] = NOTE.exec(token) ?? [];
    if (!heads) throw new Error(`"${token}" in "${bar.trim()}" is no note.`);
    if (heads !== '0') {
      const leaning = time + Math.min(length, 2) / 2; // an offbeat note tied over a beat already belongs to that beat's chord
      const chord = chords[Math.floor((Math.min(leaning, BAR - 0.01) / BAR) * chords.length)];
      const ornaments = ORNAMENTS.filter((sign) => sign === before || sign === after);
      const stress = (accent || heads === 'X' ? 0.14 : 0) + (time % 4 === 0 ? 0.04 : 0);
      for (const head of heads.split('+')) {
        const pitch = /x/i.test(head) ? undefined : pitchOf(head, chord);
        notes.push({ start: time, length, pitch, force: Math.min(1, force + stress), ornaments });
      }
    }
    time += length;
  };
  let group: string[] | undefined;
  for (const token of bar.match(/\(|\)-*|[^\s()]+/g) ?? []) {
    if (token in DYNAMICS) force = DYNAMICS[token];
    else if (token === '-') time = BAR;
    else if (token === '(') group = [];
    else if (group && token.startsWith(')')) {
      for (const member of group) write(member, token.length / group.length);
      group = undefined;
    } else if (group) group.push(token);
    else write(token, 1 + token.length - token.replace(/-+$/, '').length);
  }
  if (Math.abs(time - BAR) > 0.001)
    throw new Error(`"${bar.trim()}" lasts ${time} half beats; a bar has ${BAR}.`);
  return { notes, force };
}

/** Everything that sounds in a piece, in writing. */
export function readPiece(piece: Piece): { notes: Sounding[]; length: number } {
  const notes: Sounding[] = [];
  let length = 0;
  for (const { harmony, ...parts } of piece.form) {
    const chords = harmony.split('|').map((bar) => bar.trim().split(/\s+/).map((name) => CHORDS[name]));
    for (const [player, part] of Object.entries(parts)) {
      if (!piece.players[player]) throw new Error(`There is a part for "${player}", who is not in the band.`);
      const bars = part.split('|');
      let force = DYNAMICS.mf;
      chords.forEach((chordsOfBar, index) => {
        const bar = readBar(bars[index % bars.length], chordsOfBar, force);
        force = bar.force;
        for (const note of bar.notes)
          notes.push({ ...note, player, start: length + index * BAR + note.start });
      });
    }
    length += chords.length * BAR;
  }
  return { notes: notes.sort((one, other) => one.start - other.start), length };
}
