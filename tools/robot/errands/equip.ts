import { type Errand, isFree } from '../errand.ts';
import { teamIn } from './raise.ts';

/** Equipment is worn from this level on. */
const FIRST_LEVEL = 200;

/** Puts all stones into the equipment of the seated general whose pieces it has raised least. */
export const equip: Errand = {
  rest: 8,
  stirredBy: ['seated'],
  isDue: (robot) =>
    isFree(robot) && robot.findAll('genneral/lv').some((level) => robot.number(level) >= FIRST_LEVEL),
  run(robot) {
    const wearers = teamIn(robot.visit('btn_tj')).filter(({ level }) => level >= FIRST_LEVEL);
    // The tutorial's generals, whom it has not drawn, soon leave.
    const gearOf = ({ name }: typeof wearers[number]) => {
      const known = robot.drawn.get(name);
      return known ? known.gear ?? 0 : Infinity;
    };
    const { card, name } = wearers.reduce((least, one) => gearOf(one) < gearOf(least) ? one : least);
    const known = robot.drawn.get(name);
    if (robot.open(card).find('equipRed')) {
      robot.open('btn_equip').tap('btn_equipyjsj').wait(1);
      if (known) known.gear = robot.number('slotLevel');
      robot.diary.note('chore', `raised the equipment of ${name} to ${robot.read('slotLevel')}`);
    }
    robot.tap('UIgeneral/btn_back').tap('UItujian/btn_back');
  },
};
