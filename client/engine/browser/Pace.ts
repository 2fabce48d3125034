import { STEP } from '../time/timers.ts';

const STEP_MILLISECONDS = STEP * 1000;

/** Below fifteen frames a second the game slows down, and a longer gap is not made up. */
const MOST_STEPS = 4;

// In steps:
/** A frame must last this much longer than half a step before it counts as a whole one more. */
const RELUCTANCE = 0.1;
/** A frame that is no further from its time than this still counts as punctual. */
const TOLERANCE = 0.75;
/** A step is made as soon as no more than this is missing, since a little early is better than a frame late. */
const EARLINESS = 0.2;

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
    const usual = Math.round(passed - RELUCTANCE);
    const steps = usual > 0 && Math.abs(this.owed - usual) < TOLERANCE
      ? usual
      : Math.floor(this.owed + EARLINESS);
    this.owed = steps > MOST_STEPS ? 0 : this.owed - steps;
    return Math.min(steps, MOST_STEPS);
  }
}
