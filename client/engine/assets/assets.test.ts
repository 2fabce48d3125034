/*
 * Checks how asset requests share a read, and how a failing file is retried and finally delivered.
 * Time moves only when the test steps or waits.
 */
import { expect, test, vi } from 'vitest';
import { assets } from '#engine';
import { startEngine } from '#testing/engine';

const load = (done: () => void) => assets.load('json', 'resources', 'samejson/Item', done);

test('requests for one asset share one load, and a loaded one is delivered at once', () => {
  const player = startEngine();
  const reads = vi.spyOn(player.device, 'readJson');
  const done = vi.fn();
  load(done);
  load(done);
  player.step();
  load(done);
  expect([reads.mock.calls.length, done.mock.calls.length]).toEqual([1, 3]);
});

test('a failing file is retried, then reported, and still reaches those who wait when it comes', () => {
  const player = startEngine();
  const done = vi.fn();
  const failed = vi.fn();
  player.device.isUnreachable = () => true;
  assets.on('failed', failed);
  load(done);
  // Retries follow after 0.5 and then 1.5 seconds, so one second is too short to use them up; the
  // failure is reported only after the last.
  player.wait(1);
  expect(failed).not.toHaveBeenCalled();
  player.wait(5);
  expect(failed).toHaveBeenCalledOnce();
  player.device.isUnreachable = () => false;
  assets.retryFailed();
  player.step();
  expect(done).toHaveBeenCalledOnce();
});
