/*
 * Empties the mailbox and opens the notices, each only while its red dot shows.
 */
import { trayErrand } from '../errand.ts';

export const mail = trayErrand('btn_email', 5, (robot) => {
  if (robot.find('mailRed')) robot.tap('btn_getAll').accept().diary.note('chore', 'emptied the mailbox');
  if (robot.find('noticeRed')) robot.open('btn_yxgg');
  robot.tap('UIEmail/btn_back');
});
