import { totalmem } from 'node:os';

/**
 * How many of the `processes` the memory holds: a gigabyte for each, after one for the process that starts them and all
 * else. A container often shows all cores of its machine, and has little of its memory.
 */
export function withMemoryFor(processes: number): number {
  // Where nothing limits the container, its limit is 0 or more than any machine has.
  const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
  return Math.max(1, Math.min(processes, Math.floor(memory / 1e9) - 1));
}
