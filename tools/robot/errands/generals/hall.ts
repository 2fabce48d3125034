/** What waits in the recruit hall beside its cards. The errand `recruit` looks at both while it is there. */
import { claimTasks, exchangeOnce } from '../../chores.ts';
import type { Robot } from '../../Robot.ts';

export function claimContest(robot: Robot): void {
  if (robot.find('ViewScoreUp/awardRed'))
    robot.open('btn_award').tap('btn_get').accept().tap('UIZhaomuAward/btn_back');
  if (robot.find('ViewScoreUp/taskRed')) claimTasks(robot, 'ViewScoreUp/btn_task');
}

/** Takes the free draw, uses up the tokens by tens, claims what the draws have earned, and spends fragments. */
export function readStars(robot: Robot): void {
  if (!robot.find('btn_xinghun/red')) return;
  const draw = (button: string) =>
    robot.tap(`ViewXinghun/${button}`).waitFor('UIGetXinghun/bg').wait(2).tap('UIGetXinghun/bg');
  robot.open('btn_xinghun');
  draw('btn_once');
  for (let tens = Math.floor(robot.number('num_astrologyCoin') / 10); tens > 0; tens--) draw('btn_ten');
  robot.tapAll(() => robot.find('kelingq') && 'btn_getSuipian', () => robot.accept());
  exchangeOnce(robot, 'btn_duihuan');
  robot.diary.note('chore', 'read the stars');
}
