import { Component, type Node } from '#engine';
import { G } from '../G.ts';
import { time } from './clock.ts';
import { STR } from './text.ts';
import { timeLeft } from './timeText.ts';

/** How a countdown words the time that is left. */
export interface CountdownWords {
  /** A template whose "{1}" takes the time. */
  text?: string;
  /** The format of `X.timeLeft`, or what chooses it anew at each tick; hours, minutes and seconds unless given. */
  format?: string | ((left: number) => string | undefined);
}

interface CountdownOptions extends CountdownWords {
  /** The end, in seconds of the game's clock. */
  until: number;
  ticked?(text: string, left: number): void;
  ended?(): void;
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
 * Keeps a label, or a piece of the kit that takes `setString`, showing the time until an end, in place of the countdown
 * that it had.
 */
export function countDown(
  label: Node | undefined,
  { until, text = '{1}', format, ticked, ended }: CountdownOptions,
): void {
  if (!label || label.isDestroyed) return;
  G.time ||= time();
  const countdown = label.getComponent(Countdown) ?? label.addComponent(new Countdown());
  countdown.run(() => {
    const left = until - G.time;
    // The countdown stops before the callbacks, which may start the next one on this label.
    if (left <= 0) countdown.unscheduleAllCallbacks();
    const words = STR(text, timeLeft(left, typeof format === 'function' ? format(left) : format));
    label.setString(words);
    ticked?.(words, left);
    if (left <= 0) ended?.();
  });
}

/** Ends the countdown of a label without calling `ended`, as a recycled cell needs it. */
export const stopCountdown = (label: Node): void => label.getComponent(Countdown)?.unscheduleAllCallbacks();

interface TimeoutOptions {
  fmtStr?: string;
  fmtStrFun?: (left: number) => string;
  showStr?: string;
}

/** `countDown` in the form of `X`, whose callbacks get the options with the format that was used last. */
export function timeout(
  label: Node | undefined,
  until: number,
  onEnd?: (options: TimeoutOptions) => void,
  onTick?: (text: string, left: number, options: TimeoutOptions) => void,
  options: TimeoutOptions = {},
): void {
  countDown(label, {
    until,
    text: options.showStr,
    format: (left) => options.fmtStr = options.fmtStrFun?.(left) ?? options.fmtStr,
    ticked: (text, left) => onTick?.(text, left, options),
    ended: () => onEnd?.(options),
  });
}
