/*
 * Claims the sign-in reward and then closes the window.
 */
import { trayErrand } from '../../errand.ts';

export const signIn = trayErrand('btn_sign', 10, (robot) => {
  robot.tap('btn_lingq').accept().diary.note('chore', 'signed in');
  robot.tap('UIsign/btn_back');
});
