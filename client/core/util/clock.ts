import { host, perRun, timers } from '#engine';
import { secondsADay } from '#rules/time';
import { G } from '../G.ts';
import { session } from '../session.ts';

/** The time zone in which events count their days and weeks: UTC+8, in seconds. */
const ZONE = 8 * 3600;
/** The first Monday of 1970 began this many seconds after its first day. */
const FIRST_MONDAY = 4 * secondsADay;

/** The device's clock in seconds. Whatever has to do with the server's days and deeds asks `G.time` instead. */
export const time = (): number => Math.round(host.now() / 1000);

class Ticker {
  /** The device's time up to which seconds have been counted. */
  private countedUntil = 0;

  set(seconds: number): void {
    G.time = seconds;
    this.countedUntil = host.now();
  }

  start(): void {
    this.set(time());
    if (!timers.isScheduled(this, this.tick)) timers.schedule(this, this.tick, 1);
  }

  catchUp(): void {
    const due = this.secondsDue();
    if (due > 0) this.count(due);
  }

  /** The engine's time lags on a slow device and stands still in the background; the clock must do neither. */
  private tick(): void {
    this.count(Math.max(1, this.secondsDue()));
  }

  private count(seconds: number): void {
    const before = G.time || time();
    this.countedUntil = Math.min(host.now(), this.countedUntil + 1000 * seconds);
    G.time = before + seconds;
    const change = { o: new Date(before * 1000), n: new Date(G.time * 1000) };
    const isNewDay = change.o.toDateString() !== change.n.toDateString();
    if (isNewDay || change.o.getHours() !== change.n.getHours()) G.event.emit('hourChange', change);
    if (isNewDay) G.event.emit('dayChange', change);
  }

  private secondsDue(): number {
    return Math.floor((host.now() - this.countedUntil) / 1000);
  }
}

const ticker = perRun(() => new Ticker());

/** Sets `G.time` from the device, and lets it tick from the first call on. */
export const timeTongbu = (): void => ticker.start();

/** Sets `G.time` to what the server says; the device's seconds count on from this moment. */
export const correctTime = (seconds: number): void => ticker.set(seconds);

/** Brings `G.time` up to date after the device has slept, without waiting for the next tick. */
export const catchUpTime = (): void => ticker.catchUp();

export const getTodayZeroTime = (moment = G.time): number => moment - (moment + ZONE) % secondsADay;

export const getMondayZeroTime = (moment = G.time): number =>
  moment - (moment + ZONE - FIRST_MONDAY) % (7 * secondsADay);

function dayNumberSince(moment = 0): number {
  const midnight = getTodayZeroTime(moment);
  return G.time < midnight ? 1 : Math.ceil((G.time - midnight) / secondsADay);
}

/** The number of the account's present day; the day on which it was created is 1. */
export const getCreateDay = (): number => dayNumberSince(session.gameLoadData?.createTime);
/** The number of the server's present day; the day on which it opened is 1. */
export const getSeverDay = (): number => dayNumberSince(session.gameLoadData?.newServerTime);

/** When an event runs, in seconds since 1970. The end lies outside. */
export interface Span {
  startTime: number;
  endTime: number;
}

/** Whether an event runs now, by the game's clock. */
export const isRunning = ({ startTime, endTime }: Span): boolean => startTime <= G.time && G.time < endTime;

/** The game's clock, or the device's until that has started. */
export const now = (): number => G.time || time();

/**
 * A midnight in the device's time zone, by the game's clock, in milliseconds. `days` gets the weekday from Monday, 0, to
 * Sunday, 6.
 */
export function localMidnight(days: (weekday: number) => number): number {
  const today = new Date(now() * 1000);
  const weekday = (today.getDay() + 6) % 7;
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + days(weekday)).getTime();
}

/** This week's Monday 00:00 in the device's time zone, in seconds. No screen uses it. */
export const getWeekDates = (): number => localMidnight((weekday) => -weekday) / 1000;

/** This week's Sunday 00:00 in the device's time zone, in milliseconds. No screen uses it. */
export const getSundayTimestamp = (): number => localMidnight((weekday) => 6 - weekday);

/** Reads "2024-05-03 09:05:07" in the device's time zone; gives seconds. */
export const dateStrChangeTimeTamp = (text: string): number =>
  new Date(text.slice(0, 19).replace(' ', 'T')).getTime() / 1000;
