/** The world boss's health, which all players of a server wear down together, and its hours. */
import { g_yjrqSj, WORLD_BOSS_TRIES } from '#rules/invasion';
import { unlocks } from '#rules/unlocks';
import {
  dailyHours,
  type Schedule,
  secondsAnHour,
  type ServerContext,
  SharedTable,
  sum,
  weekly,
} from '../../core/index.ts';
import { type ComputerPlayer, playersOf } from '../../shared/index.ts';
import { usualHarm } from './fights.ts';

const fightingHour = dailyHours(20, 21);
/** The time that a day's boss stays. At 23:00 the day is settled; on Sunday the week is, too. */
export const bossDay = dailyHours(0, 23);
export const bossWeek: Schedule = (time, openingTime) => {
  const week = weekly(time + secondsAnHour, openingTime);
  return { ...week, end: week.end - secondsAnHour };
};

interface Pool {
  day: number;
  bossMaxHp: number;
  /** The health that the computer players take in the whole hour, and in `accountHarm` what accounts have taken. */
  crowdHarm: number;
  accountHarm: number;
  /** The global id of the account that dealt the last hit. */
  slayer?: number;
}

export const pools = new SharedTable<Pool>('worldBoss', 'server');
export const LATEST = 'latest';

/** The boss's health beyond what the computer players take, so that it never falls without the accounts. */
const OWN_HEALTH = 1e9;

export const harmAnEvening = (computer: ComputerPlayer): number =>
  computer.stage < unlocks.worldBoss.gkNum
    ? 0
    : WORLD_BOSS_TRIES * usualHarm(computer.stage) * computer.effort('worldBoss');

/** The share of a day's fighting hour that has passed at `now`. */
export function hourPassed(now: number, dayStart: number): number {
  const { start, end } = fightingHour(dayStart, 0);
  return Math.min(Math.max((now - start) / (end - start), 0), 1);
}

export function poolOf(server: ServerContext): Pool {
  const day = server.calendar.period(bossDay).index;
  const stored = pools.get(server, LATEST);
  if (stored?.day === day) return stored;
  const harms = playersOf(server, 'server').map(({ computer }) => computer ? harmAnEvening(computer) : 0);
  const crowdHarm = Math.round(sum(harms) / 1e6) * 1e6;
  const pool = { day, bossMaxHp: crowdHarm + OWN_HEALTH, crowdHarm, accountHarm: 0 };
  pools.set(server, LATEST, pool);
  return pool;
}

export function worldBossOf(server: ServerContext) {
  const { calendar, now } = server;
  const { bossMaxHp, crowdHarm, accountHarm } = poolOf(server);
  const worn = Math.floor(crowdHarm * hourPassed(now, calendar.period(bossDay).start));
  return {
    bossId: calendar.period(bossWeek).index % g_yjrqSj.length + 1,
    bossHp: Math.max(0, bossMaxHp - worn - accountHarm),
    bossMaxHp,
    isOpen: calendar.running(fightingHour) !== undefined,
  };
}
