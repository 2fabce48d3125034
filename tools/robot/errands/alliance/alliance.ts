import { watchUntil } from '../../chores.ts';
import { type Errand, isFree, isUnlocked } from '../../errand.ts';
import type { Robot } from '../../Robot.ts';
import { partOf } from '../../sight.ts';

const LONGEST_REPLAY_SECONDS = 600;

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

/** The cheapest technology of the shown job that can be tapped. */
function cheapestRaise(robot: Robot) {
  const rows = robot.findAll('technologies/technology').flatMap((row) => {
    const button = partOf(row, 'btn_raise');
    const medals = partOf(row, 'medals');
    return button && medals && robot.player.canTap(button) ? { button, price: robot.number(medals) } : [];
  });
  return rows.sort((one, other) => one.price - other.price).at(0)?.button;
}

/**
 * Raises a technology of one job, and tells whether it could. The first rows may be too dear while one further down is
 * not.
 */
function raiseTechnology(robot: Robot, job: number): boolean {
  if (!robot.find(`red_${job}`)) return false;
  let hasRaised = false;
  robot.tap(`tab_${job}`).wait(0.5).leafThrough('technologies', () => {
    const before = robot.read('technologies');
    const button = cheapestRaise(robot);
    if (button) robot.tap(button).wait(2);
    return hasRaised = robot.read('technologies') !== before;
  });
  return hasRaised;
}

/** Spends the medals a level at a time, so that no job is left behind. */
function research(robot: Robot): void {
  robot.open('btn_technology');
  let jobs = [1, 2, 3];
  while (jobs.length > 0) jobs = jobs.filter((job) => raiseTechnology(robot, job));
  robot.tap('UILianmengSkill/btn_back');
}

export const alliance: Errand = {
  rest: 60,
  // A player without an alliance has no dot to call him.
  isDue: (robot) => isFree(robot) && isUnlocked(robot, 'btn_lianmeng'),
  run(robot) {
    robot.visit('btn_lianmeng');
    if (robot.find('UILianmengJoin')) return join(robot);
    if (robot.find('red_overview')) signIn(robot);
    if (robot.find('red_boss')) fightBoss(robot);
    research(robot);
    robot.tap('UILianmengHall/btn_back');
  },
};

/** Watches the replay of a fight. The robot sees the start of each round, and skips the rest. */
function watchWarFight(robot: Robot): void {
  const replay = robot.open('btn_record').reachable('fightRow/btn_play');
  const { player } = robot;
  if (!replay) return void robot.tap('UILMPKRecord/btn_back');
  robot.open(replay);
  for (let waited = 0; !robot.find('Overblock'); waited += 3) {
    if (waited > LONGEST_REPLAY_SECONDS) throw new Error("The war's replay has no end.");
    if (robot.wait(3).reachable('UILianmengPk/btnback')) player.tap('UILianmengPk/btnback');
  }
  robot.wait(1).player.tapOutside();
  robot.wait(1).diary.note('chore', 'watched a fight of the alliance war');
}

/** The robot leads no alliance: it signs up, and looks at what its president has done. */
function visitWar(robot: Robot): void {
  if (robot.open('btn_war').find('btn_signUp') && !robot.open('btn_signUp').find('btn_signUp'))
    robot.diary.note('chore', 'signed up for the alliance war');
  if (robot.find('red_camp') && robot.open('btn_camp').find('UIMyCamp')) robot.tap('UIMyCamp/btn_cancel');
  if (robot.find('red_record') ?? robot.find('btn_target')) watchWarFight(robot);
  robot.tap('UILianmengBattle/btn_back');
}

/** The war opens two alliance levels before its dots shine, so the robot looks in without one. */
export const allianceWar: Errand = {
  rest: 180,
  isDue: alliance.isDue,
  run(robot) {
    if (robot.visit('btn_lianmeng').find('UILianmengJoin')) return join(robot);
    if (!robot.find('btn_war/lock')) visitWar(robot);
    robot.tap('UILianmengHall/btn_back');
  },
};
