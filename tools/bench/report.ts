import { takeErrors } from '#testing/Device';
import type { Benchmarks } from '#testing/shapes';

/** Prints `name value` a line. A missed bar is said on the error stream and fails the process. */
export async function report(benchmarks: Benchmarks, word: string): Promise<void> {
  for (const [name, { atLeast = -Infinity, atMost = Infinity, measure }] of Object.entries(benchmarks)) {
    if (!name.includes(word)) continue;
    const value = await measure();
    const faults = [...new Set(takeErrors())];
    console.log(`${name} ${Number(value.toFixed(value < 100 ? 2 : 0))}`);
    if (!(value >= atLeast && value <= atMost))
      faults.push(`misses its bar of ${value < atLeast ? atLeast : atMost}`);
    for (const fault of faults) console.error(`${name}: ${fault}`);
    if (faults.length) process.exitCode = 1;
  }
}
