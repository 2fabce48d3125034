/** Says how far ahead of its blow a clip must start a sound, for the two to be one. */
import { secondsToPeak } from '../mastering.ts';
import { soundEffects } from './recipes.ts';
import { renderEffect } from './render.ts';

const RATE = 16_000;
/** Seconds between the game's asking for a sound and its leaving the speaker. */
export const DEVICE_DELAY = 0.02;
/** Battles play their clips faster than they are drawn: mostly by so much. */
const PACE = 1.5;
/** A sound that swells for longer would no longer seem to belong to its blow. */
const MOST_AHEAD = 0.15;

const peaks = new Map<string, number>();

function peakOf(name: string): number {
  const peak = peaks.get(name) ?? secondsToPeak(renderEffect(soundEffects[name], RATE), RATE);
  peaks.set(name, peak);
  return peak;
}

/** Seconds of a clip by which an effect must start ahead of the blow that it belongs to. */
export const secondsAhead = (name: string): number =>
  PACE * Math.min(peakOf(name) + DEVICE_DELAY, MOST_AHEAD);
