import type { Unit } from '../unit.ts';

/** Sums of tenths of a second are not exact: whatever is this close to 0 has run out. */
const ROUNDING = 1e-9;

/** Seconds of battle time on a unit, counted down in ticks: faster at a higher speed, and not during a pause. */
export class Countdown {
  left = 0;

  constructor(
    private readonly unit: Unit,
    private readonly interval: number,
    private readonly ended: () => void,
    private readonly ticked?: (passed: number) => void,
  ) {}

  /** Starts anew, whatever was left. */
  start(seconds: number): void {
    this.left = seconds;
    this.unit.schedule(this.tick, this.interval);
  }

  /** Ends the countdown now, as if it had run out. */
  end(): void {
    this.left = 0;
    this.unit.unschedule(this.tick);
    this.ended();
  }

  private readonly tick = (): void => {
    const { field } = this.unit;
    if (field._isGamePause) return;
    const passed = this.interval * field.speedRate;
    this.left -= passed;
    this.ticked?.(passed);
    if (this.left <= ROUNDING) this.end();
  };
}
