/*
 * Checks which failures `untilFree` retries: the work fails twice and would succeed on the third
 * try, so three tries mean patience and one means that the error came through at once.
 */
import { expect, onTestFinished, test } from 'vitest';
import { untilFree } from './untilFree.ts';

test.each([
  ['win32', 'EBUSY', 3],
  ['win32', 'EPERM', 3],
  ['win32', 'ENOENT', 1],
  // A refusal that stays, so that nobody should wait for its end.
  ['linux', 'EACCES', 1],
])('on %s, work that fails twice with %s is tried %i times', (platform, code, tries) => {
  const { platform: own } = process;
  // Registered before the change, so the real platform returns even when an expectation fails.
  onTestFinished(() => void Object.defineProperty(process, 'platform', { value: own }));
  Object.defineProperty(process, 'platform', { value: platform });
  let tried = 0;
  const work = () => {
    if (++tried < 3) throw Object.assign(new Error('refused'), { code });
    return 'done';
  };
  if (tries === 3) expect(untilFree(work)).toBe('done');
  else expect(() => untilFree(work)).toThrow('refused');
  expect(tried).toBe(tries);
});
