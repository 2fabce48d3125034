/*
 * Checks the listener rules of the two buses, the shared debounce and delayed calls tied to a
 * node. Every test starts a fresh engine before it touches them. Time moves only by hand, through
 * the player's steps and waits or the device's clock error.
 */
import { describe, expect, test, vi } from 'vitest';
import { Node, stage } from '#engine';
import { show, startEngine } from '#testing';
import { G } from './G.ts';
import { G_gameEvent } from './G_gameEvent.ts';
import { Util } from './Util.ts';

declare module './events.ts' {
  interface SceneEvents {
    probe: number;
  }
}

describe('the scene bus', () => {
  test('carries nothing until it is bound, and then serves only the latest listener of a name', () => {
    startEngine();
    const [early, first, second] = [vi.fn(), vi.fn(), vi.fn()];
    G_gameEvent.on('probe', early);
    G_gameEvent.emit('probe', 0);
    G_gameEvent.init();
    G_gameEvent.once('probe', first);
    G_gameEvent.on('probe', second);
    G_gameEvent.emit('probe', 1);
    G_gameEvent.emit('probe', 2);
    // `early` came before `init`, so it was never stored. `second` replaced `first` before 1 was
    // sent, so it hears both 1 and 2.
    expect([early, first, second].map(({ mock }) => mock.calls)).toEqual([[], [], [[1], [2]]]);
  });

  test.each([true, false])(
    'leaves its listeners behind with their scene (the next one binds: %s)',
    (binds) => {
      const player = startEngine();
      const old = vi.fn();
      const fresh = vi.fn();
      G_gameEvent.init();
      G_gameEvent.on('probe', old);
      stage.loadScene('Blank');
      player.step();
      // Without this call, the next emit finds the old root invalid and swaps in an empty emitter,
      // which still accepts `fresh`.
      if (binds) G_gameEvent.init();
      G_gameEvent.emit('probe', 1);
      G_gameEvent.on('probe', fresh);
      G_gameEvent.emit('probe', 2);
      expect([old.mock.calls, fresh.mock.calls]).toEqual([[], [[2]]]);
    },
  );
});

test('a feature holds one listener a name, however often it logs in', () => {
  startEngine();
  const heard: string[] = [];
  const feature = {};
  const other = {};
  G.event.hold('coin_change', () => heard.push('other'), other);
  // The second `hold` first releases the owner's earlier listener, then adds the new one behind
  // `other`.
  for (const login of ['first', 'second']) G.event.hold('coin_change', () => heard.push(login), feature);
  G.event.emit('coin_change', 1);
  expect(heard).toEqual(['other', 'second']);
});

test('the shared debounce refuses taps for 200 ms after the last accepted one', () => {
  const { device } = startEngine();
  const tapAfter = (milliseconds: number) => (device.clockError += milliseconds, Util.isRunFast());
  // A refused tap doesn't extend the wait: 150 + 50 reaches 200 and passes. A clock set back an
  // hour must not lock the buttons.
  expect([0, 150, 50, 199, -3_600_000].map(tapAfter)).toEqual([false, true, false, true, false]);
});

test('a delayed call goes with its node', () => {
  const player = startEngine();
  const kept = show(new Node());
  const gone = show(new Node());
  const call = vi.fn();
  for (const node of [kept, kept, gone]) Util.delayFun(node, call, 1);
  player.wait(0.9);
  gone.destroy();
  expect(call).not.toHaveBeenCalled();
  player.wait(5);
  expect(call).toHaveBeenCalledTimes(2);
});
