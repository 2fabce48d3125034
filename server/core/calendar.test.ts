/*
 * Checks the schedules at the moments where they turn, with all dates read in UTC+8 and one shared
 * opening day. The first test sets a `Calendar` to a moment and compares the period it finds and
 * whether that is running. The second collects ended periods over consecutive spans of a year and
 * expects no gap and no repeat.
 */
import { expect, test } from 'vitest';
import { Calendar, daily, dailyHours, monthly, periodsEnded, weekly, windows } from './calendar.ts';

/** The seconds since 1970 of a date and time in UTC+8. */
const at = (text: string) =>
  Date.parse(`${text.replace(' ', 'T')}${text.includes(' ') ? '' : 'T00:00'}+08:00`) / 1000;

/**
 * A Wednesday, so the first week and month are already under way when the server opens.
 */
const opening = at('2024-01-03');
/**
 * `event` runs from 5 to 9 January and returns on the 19th; `once` has no `every`, so its index
 * stays 0.
 */
const [event, once] = [windows({ firstDay: 3, days: 5, every: 14 }), windows({ firstDay: 1, days: 7 })];

test.each([
  ['a day, at its last minute', daily, '2024-01-03 23:59', '2024-01-03', '2024-01-04', true],
  ['a week, on Sunday', weekly, '2024-01-07 23:59', '2024-01-01', '2024-01-08', true],
  ['a week, on Monday', weekly, '2024-01-08', '2024-01-08', '2024-01-15', true],
  ['a month, while it is the old one in UTC', monthly, '2024-12-01', '2024-12-01', '2025-01-01', true],
  ['an event before its first window', event, '2024-01-03', '2024-01-05', '2024-01-10', false],
  ['an event on its last day', event, '2024-01-09 23:59', '2024-01-05', '2024-01-10', true],
  ['an event that has just ended', event, '2024-01-10', '2024-01-19', '2024-01-24', false],
  ['an event that never returns', once, '2024-06-01', '2024-01-03', '2024-01-10', false],
  [
    'hours that are running',
    dailyHours(12, 13.5),
    '2024-01-03 13:29',
    '2024-01-03 12:00',
    '2024-01-03 13:30',
    true,
  ],
  [
    'hours that are over',
    dailyHours(12, 13.5),
    '2024-01-03 13:30',
    '2024-01-04 12:00',
    '2024-01-04 13:30',
    false,
  ],
])('the period of %s', (_, schedule, now, start, end, isRunning) => {
  const calendar = new Calendar(at(now), opening);
  expect(calendar.period(schedule)).toMatchObject({ start: at(start), end: at(end) });
  expect(!!calendar.running(schedule)).toBe(isRunning);
});

test.each([[daily, 366], [weekly, 52], [monthly, 12], [event, 26], [once, 1]])(
  'a year holds each period once, wherever it is cut (%#)',
  (schedule, count) => {
    // Both windows end exactly at the second cut, so they must count in the span up to it and not
    // again in the minute after.
    const cuts = ['2024-01-03', '2024-01-10', '2024-01-10 00:01', '2024-07-31 13:00', '2025-01-03'].map(at);
    const indexes = cuts.slice(1).flatMap((to, before) => periodsEnded(schedule, opening, cuts[before], to))
      .map(({ index }) => index);
    expect(indexes).toEqual(Array.from({ length: count }, (_, step) => indexes[0] + step));
  },
);
