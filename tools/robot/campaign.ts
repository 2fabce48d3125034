/** Days of play, two sittings each. Each day's end is kept as files, so that a run can go on from any day. */
import { appendFileSync, copyFileSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { type Call, callOf } from '#protocol/calls';
import type { Account } from '#server/core/account';
import { Game } from '#testing/game';
import type { Diary, Entry } from './Diary.ts';
import { errandsOf, type Habit } from './errands/index.ts';
import { harmShares, lordShares, powerShares } from './powerShares.ts';
import { type DrawnGeneral, Robot } from './Robot.ts';
import { sit } from './sitting.ts';

/** The stage at which the last features open. */
const LAST_STAGE = 2000;
const DAYS_AFTER_LAST_STAGE = 7;

/** Midnight in UTC+8 before the first day, a Wednesday. */
const FIRST_MIDNIGHT = Date.UTC(2026, 2, 3, 16);
const HOUR = 3_600_000;
/** The hours of the sittings: at lunch, and in the evening while the world boss is out. */
const sittingHours = [12, 20];

/** Who plays, and for how long. */
export interface Plan {
  seed: number;
  habit?: Habit;
  /** The player follows the remark after each defeat. */
  heeds?: boolean;
  /** The minutes of a day's sittings. */
  sittings?: readonly number[];
}

/** All that a run has to show, and all that it needs to go on beside the server's database. */
export interface Campaign {
  /** The stages cleared by the end of each day. */
  stages: number[];
  /** The requests that the server has answered and not refused. */
  answered: Call[];
  entries: Entry[];
  spent: Record<string, number>;
  minutes: number;
  drawn: DrawnGeneral[];
  storage: Record<string, string>;
}

const folderOf = ({ seed, habit = 'keen', heeds }: Plan): string =>
  `build/robot/${habit === 'keen' ? '' : `${habit}-`}${heeds ? 'heeding-' : ''}${seed}`;
export const readCampaign = (plan: Plan, name = 'latest'): Campaign =>
  JSON.parse(readFileSync(`${folderOf(plan)}/${name}.json`, 'utf8'));

/** The day on which the last stage was cleared, counted from 1; 0 while it stands. */
export const dayOfLastStage = ({ stages }: Pick<Campaign, 'stages'>): number =>
  stages.findIndex((stage) => stage >= LAST_STAGE) + 1;

/** Starts a day's game, with a robot that remembers the days before. */
function takeUp({ storage, entries, spent, drawn }: Campaign, seed: number, now: number, database: string) {
  const game = new Game({ account: 'new', announcement: true, offers: true, seed, now, database, storage });
  const robot = new Robot(game, seed);
  for (const entry of entries) robot.diary.add(entry);
  for (const known of drawn) robot.drawn.set(known.name, known);
  Object.assign(robot.diary.spent, spent);
  return { game, robot };
}

/** Prints the day in one line. `harm` has the shares of the team's harm, which can be told only while the page is open. */
function reportDay(
  title: string,
  account: Account,
  { entries, longestRowOfDefeats }: Diary,
  from: number,
  harm: string,
): void {
  const count = (kind: Entry['kind']) => entries.slice(from).filter((entry) => entry.kind === kind).length;
  console.log(
    `${title}: stage ${account.gkNum}, ${
      count('lost')
    } lost (most in a row so far: ${longestRowOfDefeats}), ${count('stuck')} dead ends, `
      + `power ${account.power} (${powerShares(account)}; of the harm ${harm}), lord's ${account.zgPower} (${
        lordShares(account)
      })`,
  );
}

function playDay(plan: Plan, before: Campaign, database: string): Campaign {
  const { seed, habit, heeds, sittings = [45, 45] } = plan;
  const day = before.stages.length + 1;
  const midnight = FIRST_MIDNIGHT + (day - 1) * 24 * HOUR;
  const { game, robot } = takeUp(before, 1000 * seed + day, midnight + sittingHours[0] * HOUR, database);
  const { diary } = robot;
  const answered = new Set(before.answered);
  game.network.toClient = (frame, code) => {
    const call = callOf(code);
    if (call) answered.add(call);
    return [frame];
  };

  let { minutes } = before;
  let harm = '';
  for (const [index, hour] of sittingHours.entries()) {
    game.device.clock.now = Math.max(game.device.clock.now, midnight + hour * HOUR);
    robot.resumeAt(minutes);
    diary.note('chore', `day ${day}, ${hour}:00`);
    sit(game.reload(), robot, errandsOf(habit, heeds), sittings[index]);
    harm = harmShares(game.account);
    game.device.closePage();
    minutes = robot.minutes;
  }

  const { account } = game;
  reportDay(`Seed ${seed}, day ${day}`, account, diary, before.entries.length, harm);
  appendFileSync(`${folderOf(plan)}/diary.txt`, `${diary.lines(before.entries.length).join('\n')}\n`);
  game.killServer();
  return {
    stages: [...before.stages, account.gkNum],
    answered: [...answered],
    entries: diary.entries,
    spent: diary.spent,
    minutes,
    drawn: [...robot.drawn.values()],
    storage: Object.fromEntries(game.device.stored),
  };
}

/** Plays until a week after the last stage, or through `lastDay`. It begins anew unless it goes on `afterDay`. */
export function playCampaign(plan: Plan, lastDay: number, afterDay = 0): Campaign {
  const folder = folderOf(plan);
  const database = `${folder}/game.db`;
  let campaign: Campaign = {
    stages: [],
    answered: [],
    entries: [],
    spent: {},
    minutes: 0,
    drawn: [],
    storage: {},
  };
  if (afterDay) {
    campaign = readCampaign(plan, `day-${afterDay}`);
    for (const log of ['-wal', '-shm']) rmSync(database + log, { force: true });
    copyFileSync(`${folder}/day-${afterDay}.db`, database);
  } else {
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
  }
  for (let day = afterDay + 1; day <= lastDay; day++) {
    campaign = playDay(plan, campaign, database);
    copyFileSync(database, `${folder}/day-${day}.db`);
    for (const name of [`day-${day}`, 'latest'])
      writeFileSync(`${folder}/${name}.json`, JSON.stringify(campaign));
    if (day >= (dayOfLastStage(campaign) || Infinity) + DAYS_AFTER_LAST_STAGE) break;
  }
  return campaign;
}
