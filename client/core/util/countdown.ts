import { Component, type Node } from '#engine';
import { G } from '../G.ts';
import { time } from './clock.ts';
import { STR } from './text.ts';
import { timeLeft } from './timeText.ts';

export interface CountdownOptions {
  /** The format of the time, as `X.timeLeft` takes it. */
  fmtStr?: string;
  /** Chooses the format anew at each tick. */
  fmtStrFun?: (left: number) => string;
  /** A template whose "{1}" takes the time. */
  showStr?: string;
}

class Countdown extends Component {
  private show: () => void = () => {};

  run(show: () => void): void {
    this.show = show;
    this.schedule(this.tick, 1);
    show();
  }

  private tick(): void {
    if (!this.node.isDestroyed) this.show();
  }
}

/**
 * Keeps a label, or a piece of the kit that takes `setString`, showing the time until `end` by the game's clock, in
 * place of the countdown that it had.
 */
export function timeout(
  node: Node | undefined,
  end: number,
  onEnd?: (options: CountdownOptions) => void,
  onTick?: (text: string, left: number, options: CountdownOptions) => void,
  options: CountdownOptions = {},
): void {
  if (!node || node.isDestroyed) return;
  G.time ||= time();
  const countdown = node.getComponent(Countdown) ?? node.addComponent(new Countdown());
  countdown.run(() => {
    const left = end - G.time;
    // The countdown stops before the callbacks, which may start the next one on this label.
    if (left <= 0) countdown.unscheduleAllCallbacks();
    options.fmtStr = options.fmtStrFun?.(left) ?? options.fmtStr;
    const text = STR(options.showStr ?? '{1}', timeLeft(left, options.fmtStr));
    node.setString(text);
    onTick?.(text, left, options);
    if (left <= 0) onEnd?.(options);
  });
}

/** Ends the countdown of a label without its end callback, as a recycled cell needs it. */
export const stopTimeout = (node: Node): void => node.getComponent(Countdown)?.unscheduleAllCallbacks();
