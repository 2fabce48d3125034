/*
 * Answers friend requests, adds strangers and exchanges gifts, in that order, so that friends won
 * on this visit can share in the gifts.
 */
import { trayErrand } from '../../errand.ts';
import { isGrey } from '../../sight.ts';

export const friends = trayErrand('btn_friend', 30, (robot) => {
  if (robot.find('red_requests')) robot.open('tab_requests').open('btn_acceptAll');
  if (robot.find('red_recommended')) {
    robot.open('tab_recommended').open('btn_refresh');
    // Takes the first three strangers, and passes over those already grey.
    for (const add of robot.findAll('stranger/btn_add').slice(0, 3)) if (!isGrey(add)) robot.open(add);
  }
  const giftAll = robot.open('tab_friends').find('btn_giftAll');
  if (giftAll && !isGrey(giftAll)) {
    if (robot.open(giftAll).find('getAward')) robot.accept();
    robot.diary.note('chore', 'exchanged gifts with friends');
  }
  robot.tap('UIFriend/btn_back');
});
