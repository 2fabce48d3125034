import { unlocks } from '#rules/unlocks';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { partOf } from '../../sight.ts';

const withPart = (robot: Robot, cell: string, part: string) =>
  robot.findAll(cell).filter((one) => partOf(one, part));

/** Opens the worn piece of a tab, or else the first that is owned, wears it, and raises it while the dot shines. */
function dress(robot: Robot, tab: string, list: string, panel: string): void {
  const owned = () => robot.findAll('gearCard').find((card) => /lv:/i.test(robot.read(card)));
  const red = () => withPart(robot, 'gearCard', 'red').at(0);
  robot.open(tab).leafThrough(list, red);
  // Without a red card nothing is worn. The tab opens at its top again.
  if (!red()) robot.open(tab).leafThrough(list, owned);
  const card = red() ?? owned();
  if (!card) return;
  robot.open(card);
  if (robot.find('btn_cd')) robot.tap('btn_cd');
  robot.tapAll(() => robot.find(`${tab}Red`) && robot.find('btn_qh'));
  robot.tap(`${panel}/btn_back`);
}

/**
 * Buys the lord's first skin. No dot asks for one, so the robot looks whether its coins are enough for the plainest.
 */
function buyFirstSkin(robot: Robot): void {
  const [plainest] = robot.open('btn_pf').findAll('gearCard');
  const price = partOf(plainest, 'btn_dh');
  if (!price || robot.number('skinCion') < robot.number(price)) return;
  robot.open(price).tap('skinInfo/btn_dh').wait(1.5).tap('getBuy/block');
  robot.tap('skinInfo/btn_back');
}

/** What the robot does behind each dot of the lord's window. */
const chores: Record<string, (robot: Robot) => void> = {
  btn_chenhao(robot) {
    robot.open('btn_chenhao');
    robot.tapAll(() => withPart(robot, 'chitem', 'red').at(0), () => {
      if (robot.find('btn_cd')) robot.tap('btn_cd');
      robot.tap('btn_claim').accept().tap('view_chenghao/btn_close');
    });
    robot.tap('UIchenghao/btn_close');
  },
  btn_pf: (robot) => dress(robot, 'btn_pf', 'pfContent', 'skinInfo'),
  btn_god: (robot) => dress(robot, 'btn_god', 'godContent', 'godEquipInfo'),
  btn_assist(robot) {
    robot.open('btn_assist');
    for (let empty = robot.findAll('dsz').length; empty > 0; empty--) {
      robot.open('dsz').tap('btn_pz');
      const free = robot.findAll('wjAssistItem').find((item) => !partOf(item, 'yzz'));
      if (free) robot.tap(free);
      robot.tap('wjselect/btn_close');
    }
  },
  btn_cb(robot) {
    robot.open('btn_cb').open(robot.findAll('wingCell')[0]);
    if (robot.find('btn_sz')) robot.tap('btn_sz');
    if (robot.find('btn_cbRed')) robot.tap('btn_yjtj').tap('btnOK').tap('btn_qh').wait(0.5);
    if (robot.find('btnOK')) robot.tap('btnOK');
    robot.tap('viewwingUP/btn_back').tap('UIwing/btn_back');
  },
};

/** The tutorial's lesson leaves the choice of the first assist to the player. */
export const assistLesson: Errand = {
  isDue: (robot) => robot.reachable('wjAssistItem'),
  run(robot) {
    robot.tap(robot.reachable('wjAssistItem') ?? 'wjAssistItem').wait(1);
    if (robot.find('wjselect')) robot.tap('wjselect/btn_close');
  },
};

/** Raises the five elements. No dot asks for a further step, so the robot tries one for each now and then. */
function raiseElements(robot: Robot): void {
  robot.open('btn_wxTray');
  for (const orb of robot.player.get('btn_jmsht').children) robot.tap(orb).tap('btn_edit');
  robot.tap('UIFiveelements/btn_back');
}

export const lordGear: Errand = {
  rest: 20,
  isDue: (robot) => isFree(robot) && robot.find('btn_zg/red'),
  run(robot) {
    buyFirstSkin(robot.visit('btn_zg'));
    const due = Object.keys(chores).filter((place) => robot.find(`${place}Red`));
    for (const place of due) chores[place](robot);
    if (robot.diary.count('won') >= unlocks.elements.gkNum || robot.find('btn_wxTrayRed'))
      raiseElements(robot);
    robot.tap('UIzhug/btn_back');
    if (due.length > 0) robot.diary.note('chore', `lord's gear: ${due.join(', ')}`);
  },
};
