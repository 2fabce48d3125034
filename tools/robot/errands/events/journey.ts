/*
 * Goes through the seven days of the journey and claims what each offers, then takes the
 * milestones and notes the points.
 */
import { enterEvent, eventMayCall } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import { isGrey } from '../../sight.ts';

/** Claims the journey's tasks day by day, and then its milestones. */
export const journey: Errand = {
  rest: 15,
  isDue: (robot) => isFree(robot) && eventMayCall(robot, 'btn_journey'),
  run(robot) {
    if (!enterEvent(robot, 'btn_journey')) return;
    const accept = () => robot.accept();
    for (let day = 1; day <= 7; day++) {
      // A day without its dot is skipped, which saves opening its tabs.
      if (!robot.find(`btn_day${day}/red`)) continue;
      robot.tap(`btn_day${day}`);
      for (const tab of ['daily', 'theme']) {
        if (!robot.find(`${tab}Red`)) continue;
        // The search runs anew after each claim, and ends when every button is grey or gone.
        robot.tap(`btn_${tab}`).tapAll(
          () => robot.findAll('UIJourney/btn_lq').find((button) => !isGrey(button)),
          accept,
        );
      }
    }
    robot.tapAll(() => robot.find('UIJourney/btn_get'), accept);
    const points = robot.number('label_centerpiece');
    robot.tap('UIJourney/btn_back').diary.note('chore', `has ${points} journey points`);
  },
};
