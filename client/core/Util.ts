import { Component, host, type Node, perRun } from '#engine';
import { controllers } from './controllers.ts';

/** A tap that follows an accepted one within this many milliseconds is ignored. */
export const DEBOUNCE_MS = 200;

/** Timers that end with their node. */
class NodeTimers extends Component {}

class Utilities {
  private _lastRunTime = -Infinity;

  /** The debounce that all buttons share. A handler asks first, and ignores the tap when it says true. */
  isRunFast(): boolean {
    const now = host.now();
    const passed = now - this._lastRunTime;
    // A device clock that was set back must not lock every button.
    if (passed >= 0 && passed < DEBOUNCE_MS) return true;
    this._lastRunTime = now;
    controllers.g_UIControl?.updataRed();
    return false;
  }

  /** Calls back after some seconds, unless the node is destroyed first. */
  delayFun(node: Node, callback: () => void, seconds: number): void {
    if (node.isDestroyed) return;
    const timers = node.getComponent(NodeTimers) ?? node.addComponent(new NodeTimers());
    timers.scheduleOnce(() => node.isDestroyed || callback(), seconds);
  }
}

export const Util = perRun(() => new Utilities());
