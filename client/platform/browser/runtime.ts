import { exposeNativeCallbacks } from '../builds/nativeCallbacks.ts';
import type { Runtime, System } from '../hosts/Runtime.ts';

declare global {
  /** The hosts that an operator has plugged in, by a script that runs before the game's. */
  var gameRuntime: Partial<Runtime> | undefined;
}

const marks: [System, RegExp][] = [
  ['android', /Android/],
  ['ios', /iPhone|iPad|iPod/],
  ['windows', /Windows/],
];

export function findRuntime(): Runtime {
  const system = marks.find(([, mark]) => mark.test(navigator.userAgent))?.[0] ?? 'other';
  if (globalThis.gameRuntime?.native) exposeNativeCallbacks();
  return { system, ...globalThis.gameRuntime };
}
