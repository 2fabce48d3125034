import { claimPass, claimTasks, enterEvent, eventMayCall, exchangeOnce } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';

/** The longest that one die may take. That is generous, since a die may win further dice. */
const MOST_SECONDS_A_DIE = 30;

/** Claims the dice board's tasks, lets the random dice throw themselves, and takes what pass and shop hold. */
export const dice: Errand = {
  rest: 30,
  isDue: (robot) => isFree(robot) && eventMayCall(robot, 'btn_zillionaire'),
  run(robot) {
    if (!enterEvent(robot, 'btn_zillionaire')) return;
    if (robot.find('taskRed')) claimTasks(robot, 'btn_dailyTask');
    // The first purse is that of the random dice.
    const held = robot.number('UIZillionaire/purses');
    if (held > 0) robot.tap('UIZillionaire/btn_jump');
    for (let waited = 0; robot.find('auto_k') && waited < MOST_SECONDS_A_DIE * held; waited++) robot.wait(1);
    if (robot.find('lapRed')) claimTasks(robot, 'btn_lapRunner');
    if (robot.find('passRed')) claimPass(robot, 'btn_plutocracy');
    exchangeOnce(robot, 'btn_creditsExchange');
    robot.tap('UIZillionaire/btn_back').diary.note('chore', `threw ${held} dice`);
  },
};
