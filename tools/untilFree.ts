/** The longest that a virus scanner is waited for, and the pause between two tries, in ms. */
const PATIENCE = 2000;
const PAUSE = 20;
const refusals = ['EBUSY', 'EPERM', 'EACCES'];

/**
 * Renames, deletes or changes a file that has only just been written. On Windows a virus scanner holds such a file for
 * a moment, in which the system refuses all three.
 */
export function untilFree<Result>(work: () => Result): Result {
  const end = performance.now() + PATIENCE;
  for (;;) {
    try {
      return work();
    } catch (error) {
      const isHeld = process.platform === 'win32'
        && refusals.includes((error as { code?: string }).code ?? '');
      if (!isHeld || performance.now() > end) throw error;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, PAUSE);
    }
  }
}
