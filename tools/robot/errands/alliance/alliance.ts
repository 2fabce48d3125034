import { watchUntil } from '../../chores.ts';
import { type Errand, isFree } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';

function join(robot: Robot): void {
  if (robot.reachable('btn_apply')) robot.open('btn_apply');
  if (robot.find('btnOK')) robot.tap('btnOK').diary.note('chore', 'joined an alliance');
  else robot.tap('UILianmengJoin/btn_back');
}

function signIn(robot: Robot): void {
  robot.open('btn_overview');
  if (robot.find('red_signIn')) robot.tap('btn_signIn').accept();
  if (robot.find('red_applications')) robot.open('tab_applications').open('btn_acceptAll');
  robot.tap('UILianmengMain/btn_back');
}

function fightBoss(robot: Robot): void {
  watchUntil(robot.open('btn_boss').open('btn_fight'), () => robot.find('UIGameOverBoss'));
  robot.wait(1).tap('btn_ok').waitFor('btn_fight').tap('UILianmengBoss/btn_back');
  robot.diary.note('chore', "fought the alliance's boss");
}

/** One level for each job that can pay for one. */
function research(robot: Robot): void {
  robot.open('btn_technology');
  for (const job of [1, 2, 3]) {
    if (robot.find(`red_${job}`)) robot.open(`tab_${job}`).tap(robot.findAll('btn_raise').at(-1)!).wait(2);
  }
  robot.tap('UILianmengSkill/btn_back');
}

/** The robot leads no alliance: it signs up, and looks at what its president has done. */
function joinWar(robot: Robot): void {
  robot.open('btn_war');
  if (robot.find('btn_signUp'))
    robot.open('btn_signUp').diary.note('chore', 'signed up for the alliance war');
  if (robot.find('red_camp') && robot.open('btn_camp').find('UIMyCamp')) robot.tap('UIMyCamp/btn_cancel');
  if (robot.find('red_record')) robot.open('btn_record').tap('UILMPKRecord/btn_back');
  robot.tap('UILianmengBattle/btn_back');
}

export const alliance: Errand = {
  rest: 60,
  // A player without an alliance has no dot to call him.
  isDue: (robot) => isFree(robot) && robot.find('btn_lianmeng') && !robot.find('btn_lianmeng/frame_unlock'),
  run(robot) {
    robot.visit('btn_lianmeng');
    if (robot.find('UILianmengJoin')) return join(robot);
    if (robot.find('red_overview')) signIn(robot);
    if (robot.find('red_boss')) fightBoss(robot);
    if (robot.find('red_technology')) research(robot);
    if (robot.find('red_war')) joinWar(robot);
    robot.tap('UILianmengHall/btn_back');
  },
};
