/*
 * Takes the road's rewards until no side both shows a text and can be tapped, and notes their
 * number.
 */
import { trayErrand } from '../../errand.ts';

export const road = trayErrand('btn_map', 15, (robot) => {
  const waiting = () =>
    robot.findAll('UIyjzl/btn_get').find((side) => robot.read(side) && robot.player.canTap(side));
  const taken = robot.tapAll(waiting, () => robot.accept());
  robot.diary.note('chore', `took ${taken} rewards of the road`);
  robot.tap('UIyjzl/btn_back');
});
