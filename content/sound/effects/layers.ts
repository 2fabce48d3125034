/**
 * A sound effect is made of layers of noise and waves, struck things, instruments and cries.
 * Times are in seconds, pitches in Hz, and a list of pitches glides evenly from one to the next.
 * Its first word says how often it is heard and so how loud it becomes; gains only balance its layers.
 */
import type { Cry, InstrumentName } from '../instruments.ts';
import { type Curve, type FilterKind, type Mode, waves } from '../synth.ts';

interface Timing {
  at?: number;
  gain?: number;
  /** Plays the layer again and again, never quite evenly. */
  times?: number;
  every?: number;
  /** Pitch and loudness of each repeat against the one before. Instruments keep their pitch. */
  step?: number;
  fade?: number;
}

export interface Wave extends Timing {
  wave: keyof typeof waves | 'noise';
  seconds: number;
  pitch?: Curve;
  attack?: number;
  /** See `shape` in synth.ts: 1 fades in a straight line, 3 like something struck. */
  fall?: number;
  filter?: readonly [kind: FilterKind, hz: Curve, sharpness?: number];
  /** Trembling loudness: times a second, depth from 0 to 1. */
  wobble?: readonly [speed: number, depth: number];
}

interface Strike extends Timing {
  strike: keyof typeof materials;
  hz: number;
}

interface Melody extends Timing {
  play: InstrumentName;
  /** Notes one after the other, `every` seconds apart; none for a drum's natural pitch. A list has one tune a take. */
  notes?: string | readonly string[];
  seconds?: number;
  force?: number;
}

interface Call extends Timing {
  cry: Cry;
}

export type Layer = Wave | Strike | Melody | Call;

/** Loudness in decibels (see `loudness`), by how often a player hears the effect. */
export const levels = { touch: -28, often: -25, sometimes: -21, rare: -18 };

export interface SoundEffect {
  level: keyof typeof levels;
  layers: readonly Layer[];
  /** How many takes there are, and by what share their pitches differ, if the level doesn't tell. */
  takes?: number;
  spread?: number;
  /** No crowd of other effects lowers it, and the music gives way to it. */
  fanfare?: boolean;
  /** Hushes what would ring on after so many seconds. */
  length?: number;
}

export const materials = {
  wood: [[1, 1, 0.07], [2.57, 0.4, 0.045], [4.1, 0.2, 0.03]],
  plank: [[1, 1, 0.14], [1.83, 0.6, 0.1], [3.2, 0.3, 0.05]],
  skin: [[1, 1, 0.2], [1.59, 0.5, 0.13], [2.3, 0.3, 0.08]],
  iron: [[1, 0.8, 0.3], [1.51, 0.6, 0.24], [2.43, 0.45, 0.18], [3.37, 0.25, 0.12]],
  blade: [[1, 0.6, 0.4], [2.76, 0.4, 0.22], [4.2, 0.15, 0.1]],
  link: [[1, 0.7, 0.06], [1.72, 0.6, 0.05], [2.63, 0.4, 0.04]],
  glass: [[1, 0.9, 0.35], [2.32, 0.35, 0.16], [3.1, 0.12, 0.1]],
  stone: [[1, 1, 0.06], [1.38, 0.7, 0.05], [2.21, 0.5, 0.03]],
} satisfies Record<string, readonly Mode[]>;

/** Something rushing past: the building stone of swings, shots and thrusts. */
export const rush = (seconds: number, hz: Curve, more: Partial<Wave> = {}): Wave => ({
  wave: 'noise',
  seconds,
  attack: seconds * 0.35,
  fall: 1.6,
  filter: ['band', hz, 1.6],
  ...more,
});

/** A soft blow without any ring, falling in pitch. */
export const thump = (seconds: number, pitch: Curve, more: Partial<Wave> = {}): Wave => ({
  wave: 'triangle',
  seconds,
  pitch,
  attack: 0.002,
  fall: 2.5,
  ...more,
});

/** A crackle of debris, sparks or grit. */
export const burst = (seconds: number, hz: Curve, more: Partial<Wave> = {}): Wave => ({
  wave: 'noise',
  seconds,
  attack: 0.002,
  fall: 3,
  filter: ['low', hz],
  ...more,
});

const heard = (level: keyof typeof levels) => (...layers: Layer[]): SoundEffect => ({ level, layers });
export const touch = heard('touch');
export const often = heard('often');
export const sometimes = heard('sometimes');
export const rare = heard('rare');
export const fanfare = (effect: SoundEffect): SoundEffect => ({ ...effect, fanfare: true });
/** For what is heard more often than anything else, and never from the same throat or thing. */
export const varied = (takes: number, effect: SoundEffect): SoundEffect => ({
  ...effect,
  takes,
  spread: 0.12,
});
export const hushed = (length: number, effect: SoundEffect): SoundEffect => ({ ...effect, length });
