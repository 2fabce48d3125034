import { log } from '../host.ts';
import { takeOut } from '../lists.ts';
import { perRun } from '../perRun.ts';

/** Seconds of one step. */
export const STEP = 1 / 60;

/** Sums of sixtieths are not exact: a moment this close to its time has come. */
export const TOLERANCE = 1e-7;

/** What a timer calls, with its owner as `this`. */
export type TimerCallback = () => void;

class Timer {
  constructor(
    readonly owner: object,
    readonly callback: TimerCallback,
    public due: number,
    readonly interval: number,
    /** Calls still to come; 0 when it has ended. */
    public left: number,
  ) {}

  /** Makes the timer due at once, so that the next step drops it: a step skips timers that aren't due. */
  end(): void {
    this.left = this.due = 0;
  }
}

/** Timers in seconds. An owner has one timer a callback: scheduling it again replaces the earlier one. */
class Timers {
  /** Seconds that have been stepped. */
  now = 0;
  private steps = 0;
  private readonly running: Timer[] = [];
  private readonly byOwner = new Map<object, Timer[]>();

  /** Runs `callback` 1 + `repeat` times, `interval` seconds apart (0: every step); first after `delay`, if given. */
  schedule(owner: object, callback: TimerCallback, interval = 0, repeat = Infinity, delay = 0): void {
    this.unschedule(owner, callback);
    const timer = new Timer(owner, callback, this.now + (delay > 0 ? delay : interval), interval, repeat + 1);
    this.running.push(timer);
    const own = this.byOwner.get(owner);
    if (own) own.push(timer);
    else this.byOwner.set(owner, Array.of(timer));
  }

  scheduleOnce(owner: object, callback: TimerCallback, delay = 0): void {
    this.schedule(owner, callback, delay, 0);
  }

  isScheduled(owner: object, callback: TimerCallback): boolean {
    return this.byOwner.get(owner)?.some((timer) => timer.callback === callback) ?? false;
  }

  unschedule(owner: object, callback: TimerCallback): void {
    const own = this.byOwner.get(owner);
    if (!own) return;
    const timer = own.find((timer) => timer.callback === callback);
    if (!timer) return;
    timer.end();
    takeOut(own, timer);
    if (!own.length) this.byOwner.delete(owner);
  }

  unscheduleAll(owner: object): void {
    const own = this.byOwner.get(owner);
    if (!own) return;
    for (const timer of own) timer.end();
    this.byOwner.delete(owner);
  }

  get count(): number {
    return this.running.filter((timer) => timer.left > 0).length;
  }

  step(): void {
    this.now = ++this.steps * STEP;
    const { running } = this;
    const present = running.length;
    const reached = this.now + TOLERANCE;
    let kept = 0;
    for (let i = 0; i < running.length; i++) {
      const timer = running[i];
      if (i < present && timer.due <= reached) {
        if (timer.left > 0) this.fire(timer);
        if (timer.left <= 0) continue;
      }
      if (kept < i) running[kept] = timer;
      kept++;
    }
    while (running.length > kept) running.pop();
  }

  private fire(timer: Timer): void {
    timer.due = Math.max(timer.due + timer.interval, this.now);
    if (--timer.left <= 0) this.unschedule(timer.owner, timer.callback);
    try {
      timer.callback.call(timer.owner);
    } catch (error) {
      log.error(error);
    }
  }
}

export const timers = perRun(() => new Timers());
