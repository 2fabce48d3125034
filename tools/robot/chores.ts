/** What the robot does alike in many features: their windows come from the activity kit, their battles end alike. */
import type { Robot } from './Robot.ts';
import { isGrey, partOf } from './sight.ts';

const LONGEST_BATTLE_SECONDS = 180;

export const closeTopWindow = (robot: Robot): Robot =>
  robot.tap(robot.reachable('layerNode/btn_back', 'layerNode/btn_close') ?? 'btn_back');

/** Opens a task list by its button, takes all that is ready, and closes it. */
export function claimTasks(robot: Robot, button: string): void {
  const ready = () => robot.findAll('task/btn_lq').find((claim) => !isGrey(claim));
  robot.open(button).tapAll(ready, () => robot.accept());
  closeTopWindow(robot);
}

/** Opens a pass by its button, takes all that is ready, and closes it. */
export function claimPass(robot: Robot, button: string): void {
  const ready = () =>
    robot.findAll('passGrades/btn_get').find((lane) => robot.read(lane) && robot.player.canTap(lane));
  robot.open(button).tapAll(ready, () => robot.accept());
  closeTopWindow(robot);
}

/** Opens an exchange shop by its button, buys one of the first goods in view that its first purse pays for, and closes it. */
export function exchangeOnce(robot: Robot, button: string): void {
  const held = robot.open(button).number('purses');
  const buy = robot.findAll('offer').filter((offer) => !partOf(offer, 'soldOut'))
    .flatMap((offer) => partOf(offer, 'btn_buy') ?? [])
    .find((price) => robot.player.canTap(price) && robot.number(price) <= held);
  if (buy) {
    if (robot.open(buy).find('UIBuyAlert')) robot.tap('UIBuyAlert/btn_true');
    robot.accept();
  }
  closeTopWindow(robot);
}

/** Whether an event's button may have its dot: the drawer of events has one while it is shut. */
export const eventMayCall = (robot: Robot, button: string) =>
  robot.find(`${button}/red`) ?? robot.find('dropRed');

/** Opens an event whose button has its dot, or another `sign`, and tells whether it did. If not, it shuts the drawer. */
export function enterEvent(robot: Robot, button: string, sign = `${button}/red`): boolean {
  if (!robot.find(button)) robot.tap('btn_dropArrow').wait(0.3);
  if (robot.find(sign)) return !!robot.open(button);
  if (robot.find('lay_down')) robot.tap('btn_dropArrow').wait(0.3);
  return false;
}

/** Watches a battle until its end shows, and closes the offers that open over it. */
export function watchUntil(robot: Robot, hasEnded: () => unknown): void {
  for (let waited = 0; !hasEnded(); waited++) {
    if (waited > LONGEST_BATTLE_SECONDS)
      throw new Error(`A battle has no end: ${robot.read('Game').slice(-200)}`);
    const offer = robot.wait(1).reachable('layerNode/btn_back');
    if (offer && !hasEnded()) robot.tap(offer);
  }
}

/** Notes how a mode's battle has ended, and tells whether it was won. */
export function noteModeBattle(robot: Robot): boolean {
  const isWon = !robot.reachable('gameOver/btn_back', 'gameOver/btn_retry');
  robot.diary.note(isWon ? 'modeWon' : 'chore', `${isWon ? 'won' : 'lost'} ${robot.read('gkshow')}`);
  return isWon;
}

/** Watches a mode's battle, and leaves its end screen. Tells whether it was won. */
export function seeBattleOut(robot: Robot): boolean {
  const wayOut = () => robot.reachable('gameOver/btn_true', 'gameOver/btn_back');
  watchUntil(robot, wayOut);
  const isWon = noteModeBattle(robot);
  robot.open(wayOut() ?? 'gameOver/btn_true');
  return isWon;
}
