/*
 * Drags a random seated general to another random seat after two or more defeats in a row. It then
 * brings the robot's own record of seats into line, because other errands choose generals and
 * seats by that record.
 */
import { type Errand, isFree } from '../errand.ts';
import { seats } from '../field.ts';

/** When raising has not helped, the robot lets two generals change places before the next try. */
export const rearrange: Errand = {
  rest: 60,
  stirredBy: ['lost'],
  isDue: (robot) => robot.diary.defeatsInARow >= 2 && isFree(robot) && robot.find('btn_levelStart'),
  run(robot) {
    const all = seats(robot);
    const taken = all.filter(({ general }) => general);
    const from = robot.chance.pick(taken);
    const to = robot.chance.pick(all.filter((seat) => seat !== from));
    const [one, other] = [all.indexOf(from), all.indexOf(to)];
    robot.wait(3).player.drag(from.general ?? from.disc, to.disc, 0.8);
    for (const known of robot.drawn.values()) {
      // The sum mirrors one index into the other: for seats 2 and 7 it is 9, so 2 becomes 7 and 7
      // becomes 2.
      if (known.seat === one || known.seat === other) known.seat = one + other - known.seat;
    }
    robot.wait(1).diary.note('chore', `changed the seats ${one} and ${other}`);
  },
};
