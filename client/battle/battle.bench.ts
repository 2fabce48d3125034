/*
 * Measures the battle's speed, how its cost grows with the crowd, and whether memory grows in a
 * long idle battle. A speed of 200 means 5 milliseconds for a simulated second.
 */
import { performance } from 'node:perf_hooks';
import { battle, type Benchmarks } from '#testing';
import { seatTheBest, startCrowd } from '#testing/crowd';

const SECONDS = 20;

/** Milliseconds for a simulated second: the least of several runs, as a busy machine only ever adds to it. */
function costOfSecond(enemies: number): number {
  const fight = battle({ stage: 0 });
  startCrowd(fight.field, enemies);
  fight.run(30);
  return Math.min(...Array.from({ length: 10 }, () => {
    const start = performance.now();
    fight.run(SECONDS);
    // A thinned crowd would make later runs look cheap, so fewer than 36 of 40 enemies spoil the
    // measurement.
    if (fight.outcome || fight.enemies.length < 0.9 * enemies) throw new Error('The crowd did not hold.');
    return (performance.now() - start) / SECONDS;
  }));
}

function liveHeap(): number {
  // The collector is exposed only when Node is started with that option.
  globalThis.gc?.();
  return process.memoryUsage().heapUsed;
}

export const benchmarks: Benchmarks = {
  'battle-speed': { atLeast: 200, measure: () => 1000 / costOfSecond(40) },
  'crowd-ratio': { atMost: 5, measure: () => costOfSecond(160) / costOfSecond(40) },
  'leak-ratio': {
    atMost: 1.05,
    measure() {
      const idle = battle({ stage: 0 });
      seatTheBest(idle.field);
      // Ten minutes let caches fill before the first reading.
      idle.run(10 * 60);
      const early = liveHeap();
      idle.run(50 * 60);
      return liveHeap() / early;
    },
  },
};
