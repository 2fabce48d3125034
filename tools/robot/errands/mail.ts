import { type Errand, isFree } from '../errand.ts';

export const mail: Errand = {
  rest: 5,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_email')) return;
    if (robot.visit('btn_email').find('mailRed')) {
      robot.tap('btn_getAll').accept().diary.note('chore', 'emptied the mailbox');
    }
    if (robot.find('noticeRed')) robot.open('btn_yxgg');
    robot.tap('UIEmail/btn_back');
  },
};
