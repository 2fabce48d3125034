/*
 * Checks `withMemoryFor` with pretended container limits, while the machine's real memory still
 * counts.
 */
import { totalmem } from 'node:os';
import { expect, test, vi } from 'vitest';
import { withMemoryFor } from './processes.ts';

/**
 * What the machine alone allows: 16 GB give 15 processes. A limit of 4 GiB, some 4.29 GB, gives 3,
 * or fewer on a small machine.
 */
const ofMachine = Math.max(1, Math.floor(totalmem() / 1e9) - 1);

test.for([
  { limit: 4 * 2 ** 30, processes: Math.min(3, ofMachine) },
  { limit: 2 * 2 ** 30, processes: 1 },
  { limit: 2 ** 28, processes: 1 },
  // What the versions of Node.js say where there is no limit.
  { limit: 0, processes: ofMachine },
  { limit: 2 ** 64, processes: ofMachine },
])('under a limit of $limit bytes, $processes of 1000 processes are allowed', ({ limit, processes }) => {
  const constrainedMemory = vi.spyOn(process, 'constrainedMemory').mockReturnValue(limit);
  const allowed = withMemoryFor(1000);
  constrainedMemory.mockRestore();
  expect(allowed).toBe(processes);
  expect(withMemoryFor(1)).toBe(1);
});
