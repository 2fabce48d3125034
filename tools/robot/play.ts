import { type Game, startGame } from '#testing';
import type { Diary } from './Diary.ts';
import { errandsOf, type Habit } from './errands/index.ts';
import { Robot } from './Robot.ts';
import { sit } from './sitting.ts';

export interface Session {
  seed: number;
  minutes: number;
  habit?: Habit;
  heeds?: boolean;
  /** Gets the game before the robot does. */
  watch?: (game: Game) => void;
}

/** Plays a new account in one sitting. */
export function play({ seed, minutes, habit, heeds, watch }: Session): Diary {
  const game = startGame({ account: 'new', announcement: true, offers: true, seed });
  watch?.(game);
  const robot = new Robot(game, seed);
  sit(game, robot, errandsOf(habit, heeds), minutes);
  game.killServer();
  return robot.diary;
}
