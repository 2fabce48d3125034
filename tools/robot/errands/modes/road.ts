import { type Errand, isFree } from '../../errand.ts';

export const road: Errand = {
  rest: 15,
  isDue: (robot) => isFree(robot) && robot.find('retractionsred'),
  run(robot) {
    if (!robot.peeksRed('btn_map')) return;
    robot.visit('btn_map');
    const waiting = () =>
      robot.findAll('UIyjzl/btn_get').find((side) => robot.read(side) && robot.player.canTap(side));
    const taken = robot.tapAll(waiting, () => robot.accept());
    robot.diary.note('chore', `took ${taken} rewards of the road`);
    robot.tap('UIyjzl/btn_back');
  },
};
