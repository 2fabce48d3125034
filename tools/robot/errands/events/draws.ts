/** The two draws that only a letter supplies for free. They have no dot for that, so the robot looks in now and then. */
import { enterEvent } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';

const useUp = (button: string, window: string, once: string, tenfold: string): Errand => ({
  rest: 240,
  isDue: (robot) => isFree(robot) && robot.find('btn_dropArrow'),
  run(robot) {
    if (!enterEvent(robot, button, button)) return;
    const next = () => {
      const held = robot.number(`${window}/purses`);
      return held >= 10 ? tenfold : held >= 1 ? once : undefined;
    };
    const draws = robot.tapAll(next, () => robot.accept());
    robot.tap(`${window}/btn_back`).diary.note('chore', `drew ${draws} times in ${window}`);
  },
});

export const skewers = useUp('btn_boboji', 'UIboboChicken', 'btn_fiveShot', 'btn_tenShot');
export const capsules = useUp('btn_twistEgg', 'UItwistEgg', 'btn_one', 'btn_ten');
