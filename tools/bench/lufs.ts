/** Loudness as broadcasters measure it (ITU-R BS.1770), in LUFS. */
import { mean } from './statistics.ts';

/**
 * Coefficients of a second-order filter, scaled so that the feedback's leading one is 1. That one
 * is left out, so `a` holds just the factors of the last two outputs.
 */
interface Biquad {
  b: readonly [number, number, number];
  a: readonly [number, number];
}

const BLOCK_SECONDS = 0.4;
const STEP_SECONDS = 0.1;
const SILENCE = -70;
const GATE = -10;

/** The two filters that stand for a head and an ear. */
function weighting(rate: number): Biquad[] {
  const shelf = Math.tan((Math.PI * 1681.974) / rate);
  const pass = Math.tan((Math.PI * 38.1355) / rate);
  const high = 10 ** (3.99984 / 20);
  const middle = high ** 0.499667;
  const q = 0.707175;
  const sharp = 0.500327;
  const whole = 1 + shelf / q + shelf * shelf;
  const rest = 1 + pass / sharp + pass * pass;
  return [
    {
      b: [
        (high + middle * shelf / q + shelf * shelf) / whole,
        2 * (shelf * shelf - high) / whole,
        (high - middle * shelf / q + shelf * shelf) / whole,
      ],
      a: [2 * (shelf * shelf - 1) / whole, (1 - shelf / q + shelf * shelf) / whole],
    },
    { b: [1, -2, 1], a: [2 * (pass * pass - 1) / rest, (1 - pass / sharp + pass * pass) / rest] },
  ];
}

function filtered(samples: Float32Array, { b, a }: Biquad): Float32Array {
  const result = new Float32Array(samples.length);
  // The past inputs and outputs begin at zero in each call, so no channel hears another's tail.
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < samples.length; i++) {
    const x = samples[i];
    const y = b[0] * x + b[1] * x1 + b[2] * x2 - a[0] * y1 - a[1] * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    result[i] = y;
  }
  return result;
}

/**
 * The tiny addend keeps the logarithm finite: a power of 0 gives about -120.7, well under SILENCE.
 */
const toLufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

/** The loudness of all that is not silence, as the standard's two gates have it. */
export function integratedLoudness(channels: readonly Float32Array[], rate: number): number {
  // At 44100 samples a second a step has 4410, and a tail shorter than a step is dropped.
  const step = Math.round(STEP_SECONDS * rate);
  const steps = Math.floor(channels[0].length / step);
  const powers = new Float64Array(steps);
  for (const channel of channels) {
    // The second filter takes the first one's output. Channels are then summed, not averaged, so
    // two equal ones read about 3 LU above one.
    const heard = weighting(rate).reduce(filtered, channel);
    for (let i = 0; i < steps * step; i++) powers[Math.floor(i / step)] += heard[i] ** 2 / step;
  }
  // Four steps make a block and each step starts one, so ten steps give seven overlapping blocks.
  const width = BLOCK_SECONDS / STEP_SECONDS;
  const blocks = Array.from(
    { length: Math.max(0, steps - width + 1) },
    (_, start) => mean([...powers.subarray(start, start + width)]),
  ).filter((power) => toLufs(power) > SILENCE);
  // Averages powers, not LUFS: if the blocks' mean power reads -20, those at or below -30 are left
  // out.
  const gate = toLufs(mean(blocks)) + GATE;
  return toLufs(mean(blocks.filter((power) => toLufs(power) > gate)));
}
