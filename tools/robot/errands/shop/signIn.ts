import { type Errand, isFree } from '../../errand.ts';

export const signIn: Errand = {
  rest: 10,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_sign')) return;
    robot.visit('btn_sign').tap('btn_lingq').accept().diary.note('chore', 'signed in');
    robot.tap('UIsign/btn_back');
  },
};
