import { STEP } from '#engine';

/** The world's time, and what is waiting for it. */
export class Clock {
  private waiting: { due: number; callback: () => void }[] = [];

  /** Milliseconds since 1970. By default a Wednesday, 10:00 in UTC+8. */
  constructor(public now = Date.UTC(2026, 2, 4, 2)) {}

  after(seconds: number, callback: () => void): void {
    this.waiting.push({ due: this.now + seconds * 1000, callback });
  }

  step(): void {
    this.now += STEP * 1000;
    if (!this.waiting.length) return;
    const due = this.waiting.filter((entry) => entry.due <= this.now);
    this.waiting = this.waiting.filter((entry) => entry.due > this.now);
    for (const { callback } of due) callback();
  }
}
