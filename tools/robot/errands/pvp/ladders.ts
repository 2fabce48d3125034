/*
 * Visits three places behind one button, fights in each while tickets, free tries or untried
 * treasures last, and notes the number of fights in the diary. A table gives each place its card,
 * its window and a function that plays there and returns its count. The loop in the errand opens
 * the window, calls that function, shops once and closes the window again. All fights end through
 * one helper, which leaves the replay and then closes the result.
 */
import { claimPass, claimTasks, exchangeOnce } from '../../chores.ts';
import { type Errand, isFree, isUnlocked } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey, middleOf, partOf } from '../../sight.ts';

/**
 * Grey buttons and those that can't be tapped are left out. The largest y comes first, so at(0) is
 * the topmost match.
 */
const fromTop = (robot: Robot, path: string) =>
  robot.findAll(path).filter((button) => !isGrey(button) && robot.player.canTap(button))
    .sort((one, other) => middleOf(other).y - middleOf(one).y);

/** Skips a replay and closes its result. */
function sitOut(robot: Robot, replay: string, result: string): void {
  robot.waitFor(`${replay}/btnback`).tap(`${replay}/btnback`).player.until(() => robot.find(result));
  robot.wait(1).player.tapOutside();
  robot.wait(1);
}

/** Likes the podium in the truce; in the season it spends the day's tickets on the best rank in view. */
function climbLadder(robot: Robot): number {
  robot.tapAll(() => fromTop(robot, 'btn_like').at(0), () => robot.accept());
  return robot.tapAll(
    () => robot.number('UICrosssuit/tickets') > 0 ? fromTop(robot, 'opponent/btn_fight').at(0) : undefined,
    () => sitOut(robot, 'zgpk', 'pkGameOver/cut'),
  );
}

/** Tries each treasure once, with two friends while any are rested. */
function raidTreasures(robot: Robot): number {
  // Keeps positions instead of nodes, because the buttons are looked up anew before each raid.
  // Grey, bright, grey, bright gives [1, 3].
  const untried = robot.findAll('btn_raid').flatMap((button, index) => isGrey(button) ? [] : [index]);
  for (const index of untried) {
    robot.open(robot.findAll('btn_raid')[index]);
    const rested = fromTop(robot, 'UIdragonFriend/btn_pick').filter((row) => !partOf(row, 'resting'));
    for (const row of rested.slice(0, 2)) robot.player.tapAt(middleOf(row)).wait(0.3);
    sitOut(robot.tap('UIdragonFriend/btn_true'), 'UILianmengPk', 'Overblock');
  }
  return untried.length;
}

function walkKingRoad(robot: Robot): number {
  // A start button that reads 免费, free, is enough even with no tickets left.
  const matches = robot.tapAll(
    () =>
      robot.read('btn_start').includes('免费') || robot.number('UIkingRoad/tickets') > 0
        ? 'btn_start'
        : undefined,
    () => sitOut(robot, 'UILianmengPk', 'Overblock'),
  );
  if (robot.find('UIkingRoad/taskRed')) claimTasks(robot, 'UIkingRoad/btn_task');
  if (robot.find('UIkingRoad/passRed')) claimPass(robot, 'btn_pass');
  return matches;
}

const places = [
  { card: 'btn_crosssuit', window: 'UICrosssuit', name: 'on the cross-server ladder', play: climbLadder },
  { card: 'btn_zlbz', window: 'UIdragonBox', name: 'for the dragon’s treasures', play: raidTreasures },
  { card: 'btn_wzzl', window: 'UIkingRoad', name: 'on the king’s road', play: walkKingRoad },
];

/** None of the three lights the main screen's dot, so the robot looks in twice a day. */
export const ladders: Errand = {
  rest: 12 * 60,
  isDue: (robot) => isFree(robot) && isUnlocked(robot, 'btn_zt'),
  run(robot) {
    robot.visit('btn_zt');
    for (const { card, window, name, play } of places) {
      // A place whose card is absent or carries a suo node is passed over, and the others still
      // get their turn.
      if (!robot.find(card) || robot.find(`${card}/suo`)) continue;
      const fights = play(robot.tap(card).waitFor(`${window}/btn_back`).wait(1.5));
      if (robot.find(`${window}/btn_shop`)) exchangeOnce(robot, `${window}/btn_shop`);
      robot.tap(`${window}/btn_back`).diary.note('chore', `fought ${fights} times ${name}`);
    }
    robot.tapAll(() => robot.reachable('layerNode/btn_back'));
  },
};
