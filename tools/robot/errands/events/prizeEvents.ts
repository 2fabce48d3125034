/*
 * Builds four event errands from one frame: `visit` enters, claims the tasks, lets `play` spend
 * the purse, then leaves and notes the count. Tasks come first so that what they pay can be spent
 * in the same visit. The draws go through `tapAll`, which asks for the next button after each tap
 * and stops when there is none.
 */
import {
  claimPass,
  claimTasks,
  closeTopWindow,
  enterEvent,
  eventMayCall,
  exchangeOnce,
} from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey } from '../../sight.ts';

/** Enters an event that has its dot, claims its tasks, and plays. `play` tells how often it drew. */
const visit = (button: string, screen: string, play: (robot: Robot) => number): Errand => ({
  rest: 10,
  isDue: (robot) => isFree(robot) && eventMayCall(robot, button),
  run(robot) {
    if (!enterEvent(robot, button)) return;
    if (robot.waitFor(screen).find(`${screen}/taskRed`)) claimTasks(robot, `${screen}/btn_task`);
    const draws = play(robot);
    robot.tap(`${screen}/btn_back`).diary.note('chore', `drew ${draws} times in ${screen}`);
  },
});

/** The first purse above each of these screens holds what its draws cost. */
const held = (robot: Robot, screen: string) => robot.number(`${screen}/purses`);

/**
 * Buttons are tried in the order given, so callers name the larger draw first. With prices of 10
 * and 1, a purse of 12 gives `btn_ten`, then `btn_one` twice, and then undefined, which ends the
 * draws.
 */
const firstAffordable = (robot: Robot, screen: string, ...buttons: string[]) =>
  buttons.map((name) => `${screen}/${name}`).find((path) => {
    const button = robot.find(path);
    return button && !isGrey(button) && robot.number(`${path}/price`) <= held(robot, screen);
  });

export const secretArea = visit('btn_uncharted', 'UIsecretArea', (robot) => {
  if (robot.find('passRed')) claimPass(robot, 'UIsecretArea/btn_pass');
  const wishes = robot.tapAll(
    () => firstAffordable(robot, 'UIsecretArea', 'btn_ten', 'btn_one'),
    () => robot.waitFor('getAward').accept(),
  );
  exchangeOnce(robot, 'UIsecretArea/btn_shop');
  return wishes;
});

export const lanterns = visit('btn_golden', 'UIGoldenDragon', (robot) =>
  robot.tapAll(
    () => firstAffordable(robot, 'UIGoldenDragon', 'btn_ten', 'btn_five'),
    () => robot.waitFor('getAward').accept().wait(1.5),
  ));

export const pavilion = visit('btn_hidden', 'UIhiddenArtifact', (robot) => {
  const keys = () => held(robot, 'UIhiddenArtifact');
  // Read before the search, since the keys are gone afterwards.
  const keysBefore = keys();
  const search = () => {
    while (robot.find('btn_stop')) robot.wait(1);
    // Out of keys, the pavilion offers its packs.
    if (robot.wait(1).find('UIhiddenBuy')) closeTopWindow(robot);
  };
  robot.tapAll(() => {
    if (keys() === 0) return undefined;
    // The search needs a chosen prize, so an empty choice is filled with the first one on offer.
    if (robot.find('btn_choose/add'))
      robot.open('btn_choose').tap(robot.findAll('btn_choice')[0]).open('btn_sure');
    return 'btn_auto';
  }, search);
  exchangeOnce(robot, 'UIhiddenArtifact/btn_shop');
  // One tap on `btn_auto` can use many keys, so the keys held at the start are reported instead of
  // the taps.
  return keysBefore;
});

export const treasureBoxes = visit('btn_precious', 'UIPreciousDeposits', (robot) => {
  const enabled = (path: string) => robot.findAll(path).find((button) => !isGrey(button));
  if (robot.find('signRed')) {
    robot.open('btn_daily').tapAll(() => enabled('signDay/btn_sign'), () => robot.accept());
    closeTopWindow(robot);
  }
  // Refreshes only while the button's text says that it is free.
  if (robot.read('UIPreciousDeposits/btn_refresh').includes('免费')) robot.tap('btn_refresh').wait(2);
  // A cost that does not read as a number counts as 0. Without that, the comparison with NaN would
  // be false and the chest would stay shut.
  const canPay = () => (robot.number('UIPreciousDeposits/cost') || 0) <= held(robot, 'UIPreciousDeposits');
  return robot.tapAll(
    () => canPay() ? enabled('chest/btn_open') : undefined,
    () => robot.waitFor('getAward').accept(),
  );
});
