import { soundEffects } from './recipes.ts';
import { renderEffect } from './render.ts';

const RATE = 16_000;
/** The loudest stretch of this length is what the ear takes for the blow. */
const MOMENT = 0.01;
/** Between the game's asking for a sound and its leaving the speaker. */
const DELAY = 0.02;
/** Battles play their clips faster than they are drawn: mostly by so much. */
const PACE = 1.5;
/** A sound that swells for longer would no longer seem to belong to its blow. */
const MOST_AHEAD = 0.15;

const known = new Map<string, number>();

/** Seconds from the beginning of an effect to its loudest moment. */
function secondsToPeak(name: string): number {
  const before = known.get(name);
  if (before !== undefined) return before;
  const sound = renderEffect(soundEffects[name], RATE);
  const size = Math.round(MOMENT * RATE);
  let power = 0;
  let loudest = 0;
  let end = 0;
  for (let i = 0; i < sound.length; i++) {
    power += sound[i] ** 2 - (sound[i - size] ?? 0) ** 2;
    if (power > loudest) [loudest, end] = [power, i];
  }
  const seconds = Math.max(0, end / RATE - MOMENT / 2);
  known.set(name, seconds);
  return seconds;
}

/** Seconds of a clip by which an effect must start ahead of the blow that it belongs to. */
export const secondsAhead = (name: string): number =>
  PACE * Math.min(secondsToPeak(name) + DELAY, MOST_AHEAD);
