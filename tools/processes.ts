import { totalmem } from 'node:os';

/** A container often shows all cores of its machine, and has little of its memory. */
export function withMemoryFor(processes: number): number {
  // Where nothing limits the container, its limit is 0 or more than any machine has.
  const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
  return Math.max(1, Math.min(processes, Math.floor(memory / 1e9)));
}
