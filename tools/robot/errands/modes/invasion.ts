import { claimPass, closeTopWindow, exchangeOnce, seeBattleOut, watchUntil } from '../../chores.ts';
import { type Errand, isFree, isUnlocked } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { isGrey } from '../../sight.ts';

const FATIGUE_A_FIGHT = 30;
/** A sitting is short, and a fight takes two minutes of it. */
const DAILY_FIGHTS_A_VISIT = 2;

const mayEnterHub = (robot: Robot) =>
  isFree(robot) && robot.find('btn_levelStart') && isUnlocked(robot, 'btn_zt');

/** Opens a mode from the hub, unless its card is locked or says `resting`, and closes both afterwards. */
function visitMode(robot: Robot, card: string, resting: string, play: () => void): void {
  robot.visit('btn_zt').leafThrough('UIzhengt/scroller', () => robot.reachable(card));
  if (!robot.find(`${card}/suo`) && !robot.read(card).includes(resting)) {
    robot.open(card);
    play();
    closeTopWindow(robot);
  }
  robot.tap('UIzhengt/btn_back');
}

/** Challenges the boss on show, and leaves the result by `wayOut`. A refusal leaves the window as it is. */
function fightInvader(robot: Robot, wayOut: string): void {
  const boss = robot.read('bossName');
  if (robot.open('UIyjrq/btn_fight').find('UIyjrq')) return;
  watchUntil(robot, () => robot.reachable(wayOut));
  robot.diary.note('chore', `dealt ${robot.read('harm')} to ${boss}`);
  robot.open(wayOut);
}

function fightDailyBoss(robot: Robot): void {
  const mayFight = () => robot.number('UIyjrq/fatigue') >= FATIGUE_A_FIGHT && !robot.find('defeated');
  for (let fights = 0; fights < DAILY_FIGHTS_A_VISIT && mayFight(); fights++)
    fightInvader(robot, 'UIyjrqEnd/btn_close');
  robot.tapAll(() => robot.reachable('milestone/red')?.parent ?? undefined, () => robot.accept().wait(0.5));
  if (robot.find('passRed')) claimPass(robot, 'btn_pass');
}

function fightWorldBoss(robot: Robot): void {
  if (!robot.open('btn_world').find('triesPanel')) return;
  if (robot.number('UIyjrq/tries') > 0 && !robot.find('defeated')) fightInvader(robot, 'UIsjbossEnd/btn_ok');
  exchangeOnce(robot, 'UIyjrq/btn_shop');
}

export const invasion: Errand = {
  rest: 12,
  isDue: mayEnterHub,
  run: (robot) =>
    visitMode(robot, 'btn_yjrq', 'BOSS未刷新', () => {
      fightDailyBoss(robot);
      fightWorldBoss(robot);
    }),
};

/** Joins the camp that is offered, and fights one run a sitting. */
export const campWar: Errand = {
  rest: 40,
  isDue: mayEnterHub,
  run: (robot) =>
    visitMode(robot, 'btn_three', '活动未开放', () => {
      if (robot.read('btn_start').includes('加入')) robot.open('btn_start').open('btnOK');
      if (isGrey(robot.player.get('btn_start')) || robot.open('btn_start').find('UIThreeCountry')) return;
      const wave = () => robot.read('gkshow');
      // The run goes on for as long as its waves change.
      for (let seen = ''; !robot.find('gameOver') && seen !== wave();) {
        seen = wave();
        watchUntil(robot, () => robot.find('gameOver') || seen !== wave());
      }
      seeBattleOut(robot);
    }),
};
