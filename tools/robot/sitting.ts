/** One sitting at the game: of all errands that are due, the robot runs the first, and with none it watches. */
import { type Game, takeErrors } from '#testing';
import type { Errand } from './errand.ts';
import { nameOf } from './errands/index.ts';
import type { Robot } from './Robot.ts';

const GLANCE_SECONDS = 0.5;
/** When the robot gives up: on a screen with nothing to do or watch, and on a battle without an end. */
const PATIENCE_MINUTES = { still: 0.3, battle: 3 };

/** Minutes after a battle until the robot starts the next; chores that can wait do so. */
const CHORE_MINUTES = 0.5;

class Routine {
  private readonly lastRun = new Map<Errand, number>();
  private lastDeed = 0;
  private lastSight = 0;

  constructor(private readonly robot: Robot, private readonly errands: readonly Errand[]) {}

  /** Runs the most urgent errand that is due, or watches. Throws at a dead end. */
  takeTurn(): void {
    const errand = this.errands.find((one) => this.isOnMind(one) && one.isDue(this.robot));
    if (errand) this.run(errand);
    else this.watch();
  }

  startAfresh(): void {
    this.lastDeed = this.lastSight = this.robot.minutes;
  }

  private isOnMind(errand: Errand): boolean {
    const { minutes, diary } = this.robot;
    const { rest, stirredBy = [] } = errand;
    const last = this.lastRun.get(errand);
    if (rest === undefined || last === undefined || stirredBy.some((kind) => diary.last(kind) > last))
      return true;
    // A player who is stuck has time for everything.
    return minutes - last >= rest
      && (diary.defeatsInARow >= 2 || minutes - diary.last('won') < CHORE_MINUTES);
  }

  /** Runs an errand. One that the finger or a battle's end cuts short stays due. */
  private run(errand: Errand): void {
    const { robot } = this;
    const began = robot.minutes;
    const beganUndisturbed = !robot.isInterrupted;
    try {
      errand.run(robot);
      this.lastRun.set(errand, robot.minutes);
    } catch (error) {
      // A battle's end closes the windows a moment before its own screen opens.
      if (beganUndisturbed && robot.wait(1).isInterrupted) return this.startAfresh();
      this.lastRun.set(errand, robot.minutes);
      throw Object.assign(error as Error, { cause: nameOf(errand) });
    } finally {
      robot.diary.spend(nameOf(errand), robot.minutes - began);
    }
    this.startAfresh();
  }

  private watch(): void {
    const robot = this.robot.wait(GLANCE_SECONDS);
    const { minutes } = robot;
    if (robot.seesField && robot.find('gkshow')) this.lastSight = minutes;
    if (
      minutes - this.lastSight > PATIENCE_MINUTES.still || minutes - this.lastDeed > PATIENCE_MINUTES.battle
    ) {
      throw new Error(`Nothing leads on. Shown: ${robot.player.texts().slice(-20).join(' | ')}`);
    }
  }
}

/** Has the robot play for so many minutes. At a dead end it does what a person would: it loads the page anew. */
export function sit(game: Game, robot: Robot, errands: readonly Errand[], minutes: number): void {
  const routine = new Routine(robot, errands);
  const end = robot.minutes + minutes;
  routine.startAfresh();
  while (robot.minutes < end) {
    try {
      routine.takeTurn();
    } catch (error) {
      robot.diary.note('stuck', describe(error));
      game.reload();
      routine.startAfresh();
    }
    for (const error of takeErrors()) robot.diary.note('stuck', error);
  }
}

const describe = (error: unknown): string =>
  error instanceof Error && error.cause ? `${error.cause}: ${error.message}` : String(error);
