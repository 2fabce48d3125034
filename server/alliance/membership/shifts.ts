/** The hours of the computer players: each comes by in the same quarter of the day, on most days. */
import { type Schedule, secondsADay, startOfDay } from '../../core/index.ts';
import type { ComputerPlayer } from '../../shared/index.ts';

const SHIFTS_A_DAY = 4;
const SHIFT_SECONDS = secondsADay / SHIFTS_A_DAY;

export const shiftOf = (time: number): number => Math.floor((time - startOfDay(0)) / SHIFT_SECONDS);
const startOfShift = (shift: number): number => startOfDay(0) + shift * SHIFT_SECONDS;
export const dayOfShift = (shift: number): number => Math.floor(shift / SHIFTS_A_DAY);

export const shifts: Schedule = (time) => {
  const index = shiftOf(time);
  return { index, start: startOfShift(index), end: startOfShift(index + 1) };
};

export const comesIn = (computer: ComputerPlayer, shift: number): boolean =>
  computer.chance('shift').int(1, SHIFTS_A_DAY) === shift % SHIFTS_A_DAY + 1
  && computer.chance('visit', shift).percent(55 + 40 * computer.keenness);

/** Whether a computer player is online, and when he last left, as the member list shows it. */
export function presenceOf(computer: ComputerPlayer, now: number): { isOnline: boolean; leaveTime: number } {
  const present = shiftOf(now);
  let shift = present;
  while (shift > present - 7 * SHIFTS_A_DAY && !comesIn(computer, shift)) shift--;
  const isOnline = shift === present;
  return { isOnline, leaveTime: startOfShift(isOnline ? shift : shift + 1) };
}
