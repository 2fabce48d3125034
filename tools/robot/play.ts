/** The robot's day: of all errands that are due, it runs the first, and with none it watches. */
import { startGame, takeErrors } from '#testing';
import type { Diary } from './Diary.ts';
import type { Errand } from './errand.ts';
import { habits } from './errands/index.ts';
import { Robot } from './Robot.ts';

export interface Session {
  seed: number;
  minutes: number;
  habit?: keyof typeof habits;
}

const GLANCE_SECONDS = 0.5;
/** When the robot gives up: on a screen with nothing to do or watch, and on a battle without an end. */
const PATIENCE_MINUTES = { still: 0.3, battle: 3 };

/** Minutes after a win until the robot returns to the battle; chores that can wait do so. */
const CHORE_MINUTES = 0.5;

class Routine {
  private readonly lastRun = new Map<Errand, number>();
  private lastDeed = 0;
  private lastSight = 0;

  constructor(private readonly robot: Robot, private readonly errands: readonly Errand[]) {}

  /** Throws at a dead end. */
  takeTurn(): void {
    const errand = this.errands.find((one) => this.isOnMind(one) && one.isDue(this.robot));
    if (errand) this.run(errand);
    else this.watch();
  }

  startAfresh(): void {
    this.lastDeed = this.lastSight = this.robot.minutes;
  }

  private isOnMind(errand: Errand): boolean {
    const { minutes, diary } = this.robot, { rest, stirredBy = [] } = errand;
    const last = this.lastRun.get(errand) ?? -Infinity;
    if (rest === undefined || stirredBy.some((kind) => diary.last(kind) > last)) return true;
    return minutes - last >= rest && minutes - diary.last('won') < CHORE_MINUTES;
  }

  /** An errand that the finger or a battle's end cuts short stays due. */
  private run(errand: Errand): void {
    const { robot } = this, beganUndisturbed = !robot.isInterrupted;
    try {
      errand.run(robot);
      this.lastRun.set(errand, robot.minutes);
    } catch (error) {
      if (beganUndisturbed && robot.isInterrupted) return this.startAfresh();
      this.lastRun.set(errand, robot.minutes);
      throw error;
    }
    this.startAfresh();
  }

  private watch(): void {
    const robot = this.robot.wait(GLANCE_SECONDS), { minutes } = robot;
    if (robot.seesField && robot.find('gkshow')) this.lastSight = minutes;
    if (
      minutes - this.lastSight > PATIENCE_MINUTES.still || minutes - this.lastDeed > PATIENCE_MINUTES.battle
    ) {
      throw new Error(`Nothing leads on. Shown: ${robot.player.texts().slice(-20).join(' | ')}`);
    }
  }
}

/** Plays a new account. At a dead end it does what a person would: it loads the page anew. */
export function play({ seed, minutes, habit = 'keen' }: Session): Diary {
  const game = startGame({ account: 'new', announcement: true, offers: true, seed });
  const robot = new Robot(game, seed), routine = new Routine(robot, habits[habit]);
  while (robot.minutes < minutes) {
    try {
      routine.takeTurn();
    } catch (error) {
      robot.diary.note('stuck', String(error));
      game.reload();
      routine.startAfresh();
    }
    for (const error of takeErrors()) robot.diary.note('stuck', error);
  }
  game.killServer();
  return robot.diary;
}
