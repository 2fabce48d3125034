import { STEP } from '../time/timers.ts';

const STEP_MILLISECONDS = STEP * 1000;

/** Below fifteen frames a second the game slows down, and a longer gap is not made up. */
const MOST_STEPS = 4;

/** Keeps the steps at sixty a second, whatever the display's rate. */
export class Pace {
  private lastTime: number | undefined = undefined;
  /** Steps that are due and not made; negative when the game is ahead. */
  private owed = 0;

  /** How many steps the frame at this time, in milliseconds, has to make. */
  stepsAt(time: number): number {
    const passed = (time - (this.lastTime ?? time - STEP_MILLISECONDS)) / STEP_MILLISECONDS;
    this.lastTime = time;
    this.owed += passed;
    // A display is never exactly on time. While it is nearly so, its frames get equal shares, or motion would stutter.
    const usual = Math.round(passed - 0.1);
    const steps = usual > 0 && Math.abs(this.owed - usual) < 0.75 ? usual : Math.floor(this.owed + 0.2);
    this.owed = steps > MOST_STEPS ? 0 : this.owed - steps;
    return Math.min(steps, MOST_STEPS);
  }
}
