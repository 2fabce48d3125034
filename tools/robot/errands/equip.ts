import { type Errand, isFree } from '../errand.ts';
import { teamIn } from './raise.ts';

/** Equipment is worn from this level on. */
const FIRST_LEVEL = 200;

/** Puts all stones into the equipment of one seated general, each in his turn. */
export const equip: Errand = {
  rest: 8,
  isDue: (robot) =>
    isFree(robot) && robot.findAll('genneral/lv').some((level) => robot.number(level) >= FIRST_LEVEL),
  run(robot) {
    const wearers = teamIn(robot.visit('btn_tj')).filter(({ level }) => level >= FIRST_LEVEL);
    const { card, name } = robot.chance.pick(wearers);
    if (robot.open(card).find('equipRed')) {
      robot.open('btn_equip').tap('btn_equipyjsj').wait(1);
      robot.diary.note('chore', `raised the equipment of ${name} to ${robot.read('slotLevel')}`);
    }
    robot.tap('UIgeneral/btn_back').tap('UItujian/btn_back');
  },
};
