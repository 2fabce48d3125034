/*
 * Renders the sound effects and the pieces of music and measures the samples themselves: loudness,
 * peaks, bass and the steps between neighbours. No recordings are stored to compare with, so a
 * sound may change freely within these limits. The scores are also read without being played, to
 * check their harmony and the error for a bar of the wrong length. Rendering uses a lower rate
 * than the game's music.
 */
import { describe, expect, test } from 'vitest';
import { soundEffects } from './effects/recipes.ts';
import { renderEffect, takesOf } from './effects/render.ts';
import { loudness } from './mastering.ts';
import { readPiece } from './music/notation.ts';
import { renderPiece } from './music/performer.ts';
import { pieces } from './music/recipes.ts';
import { filter } from './synth.ts';

const rate = 16_000;

/** Not a number, if a single sample isn't. */
const peakOf = (samples: Float32Array) =>
  samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);

/**
 * The first sample has no predecessor and is compared with itself, which gives a step of 0.
 */
const largestStep = (samples: Float32Array) =>
  peakOf(samples.map((sample, i) => sample - (samples[i - 1] ?? sample)));

const energyOf = (samples: Float32Array) => samples.reduce((sum, sample) => sum + sample * sample, 0);

test.each(Object.entries(soundEffects))(
  '%s is heard, does not clip or boom, and begins and ends in silence',
  (_, effect) => {
    for (let take = 0; take < takesOf(effect); take++) {
      const samples = renderEffect(effect, rate, take);
      expect(loudness([samples], rate).peak).toBeGreaterThan(-33);
      // This also catches broken samples, since NaN passes through `peakOf` and is not less than
      // anything.
      expect(peakOf(samples)).toBeLessThan(0.95);
      // The filter works in place, so it gets a copy; otherwise the energy below would be measured
      // on the filtered sound. Two passes cut more steeply above 200 Hz.
      const bass = filter(filter(samples.slice(), rate, 'low', 200), rate, 'low', 200);
      expect(energyOf(bass) / energyOf(samples)).toBeLessThan(0.35);
      expect(Math.abs(samples[0]) + Math.abs(samples[samples.length - 1])).toBeLessThan(0.003);
    }
  },
);

test('takes differ from each other, and each is the same in every build', () => {
  const [first, second, again] = [0, 1, 1].map((take) => renderEffect(soundEffects.hit1, rate, take));
  expect(second).not.toEqual(first);
  expect(second).toEqual(again);
});

describe.each(Object.entries(pieces))('the music %s', (_, piece) => {
  test('is heard, does not clip, and closes its loop without a click', () => {
    const channels = renderPiece(piece, rate);
    // Zero digits allow a difference of less than 0.5. The target is the performer's
    // `MUSIC_LEVEL`, so change both together.
    expect(loudness(channels, rate).mean).toBeCloseTo(-28, 0);
    for (const samples of channels) {
      expect(peakOf(samples)).toBeLessThan(0.95);
      // The jump from the last sample back to the first may be no larger than the steps that occur
      // anyway in the 500 samples on either side.
      const usual = Math.max(largestStep(samples.slice(0, 500)), largestStep(samples.slice(-500)));
      expect(Math.abs(samples[0] - samples[samples.length - 1])).toBeLessThanOrEqual(usual);
    }
  }, 30_000);

  test('has no two players a semitone apart on a strong beat', () => {
    const { notes, length } = readPiece(piece);
    // Times are in half beats, so every fourth one is looked at: two in each bar of eight.
    const clashes = Array.from({ length: length / 4 }, (_, beat) => beat * 4).filter((time) => {
      const sounding = notes.filter((note) => note.start <= time && note.start + note.length > time);
      // Checking for 1 is enough, as each pair comes up in both orders: 5 and 4 give 121 % 12 = 1.
      // Octaves drop out, and notes without pitch become NaN and never match.
      return sounding.some((one) =>
        sounding.some((other) =>
          one.player !== other.player && ((one.pitch ?? NaN) - (other.pitch ?? NaN) + 120) % 12 === 1
        )
      );
    });
    expect(clashes).toEqual([]);
  });
});

test('what is given again and again has several tunes', () => {
  expect(takesOf(soundEffects.congratulations)).toBe(4);
  const [first, second] = [0, 1].map((take) => renderEffect(soundEffects.congratulations, rate, take));
  expect(second).not.toEqual(first);
});

test('a bar of the wrong length is reported with its text', () => {
  // The dash makes the first note two half beats long, and the others add one each: four, where a
  // bar needs eight.
  const form = [{ harmony: '1', flute: '5- 3 5' }];
  expect(() => readPiece({ ...pieces.hallBg, form })).toThrow('"5- 3 5" lasts 4 half beats');
});
