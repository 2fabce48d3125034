import type { Errand } from '../errand.ts';

/** After so many defeats in a row, a person lets the floors work for a while before the next try. */
const STUBBORN_TRIES = 3;
const SULK_SECONDS = 15;

export const startStage: Errand = {
  isDue: (robot) => robot.reachable('btn_levelStart'),
  run(robot) {
    const { diary } = robot, defeats = diary.count('lost') - diary.count('lost', diary.last('won'));
    if (defeats >= STUBBORN_TRIES) robot.wait(SULK_SECONDS);
    robot.open('btn_levelStart');
  },
};
