/** How a floating number moves, and where it finds room. Where it is follows from its age alone. */
import { easings, type Point, STEP, VIEW } from '#engine';

const RISE = 80;
const RISE_SECONDS = 0.5;
const FADE_SECONDS = 0.25;
const LIFE_SECONDS = RISE_SECONDS + FADE_SECONDS;
/** After this time a number has been read, and makes way for a new one. */
const READ_SECONDS = 0.35;
/** A number this many times another's is the better news, and takes its place at once. */
const OUTSHINES = 1.4;
/** More than these at a time would hide the fight. */
const MOST = 6;

/** Where a number may start, in its own widths and heights from its unit's spot, the best first. */
const starts = [{ across: 0, up: 0 }, { across: -1, up: 0 }, { across: 1, up: 0 }, { across: 0, up: 1 }];

export interface Flight {
  readonly value: number;
  readonly width: number;
  readonly height: number;
  readonly born: number;
  /** Where the number starts. */
  x: number;
  y: number;
}

/** How far a number has risen, by its age in steps: a table, since every hit asks this of all numbers near it. */
const heights = Array.from(
  { length: Math.round(RISE_SECONDS / STEP) },
  (_, steps) => RISE * easings.sineOut(steps * STEP / RISE_SECONDS),
);

export function risen(age: number): number {
  const steps = Math.max(0, Math.round(age / STEP));
  return steps < heights.length ? heights[steps] : RISE;
}

/** The opacity of a number at an age: 1 at first, and 0 when it is gone. */
export const presence = (age: number) => Math.max(0, Math.min(1, (LIFE_SECONDS - age) / FADE_SECONDS));

/** Whether a newcomer that starts at that place would run into the other while that is still to be seen. */
function meets(other: Flight, { width, height, born }: Flight, x: number, y: number): boolean {
  if (Math.abs(other.x - x) >= (other.width + width) / 2) return false;
  const age = born - other.born;
  const clearance = (other.height + height) / 2;
  // The older one slows down first, so its lead only shrinks.
  return other.y + risen(age) - y > -clearance && other.y + RISE - y - risen(LIFE_SECONDS - age) < clearance;
}

const givesWay = (other: Flight, value: number, now: number) =>
  now - other.born >= READ_SECONDS || value >= other.value * OUTSHINES;

/** The first start that is free, or else the first whose numbers all give way. */
function bestStart(newcomer: Flight, flying: readonly Flight[]): Point | undefined {
  const { width, height } = newcomer;
  let pushing: Point | undefined;
  search: for (const { across, up } of starts) {
    const x = newcomer.x + across * (width + 1);
    const y = newcomer.y + up * (height + 1);
    if (across !== 0 && Math.abs(x) + width / 2 > VIEW.width / 2) continue;
    let free = true;
    for (const other of flying) {
      if (!meets(other, newcomer, x, y)) continue;
      if (pushing || !givesWay(other, newcomer.value, newcomer.born)) continue search;
      free = false;
    }
    if (free) return { x, y };
    pushing = { x, y };
  }
  return pushing;
}

/** Whether a new number may find room. Most hits of a storm fail here, before anything is made for them. */
export function hasRoom(value: number, now: number, flying: readonly Flight[]): boolean {
  if (flying.length < MOST) return true;
  for (const other of flying) if (givesWay(other, value, now)) return true;
  return false;
}

/**
 * Lets a new number start where it covers no other, if need be in the place of those that give way. Without such a
 * place it is left out: in a storm of hits, the few that can be read say more than all of them.
 */
export function launch<T extends Flight>(newcomer: T, flying: T[]): void {
  const start = bestStart(newcomer, flying);
  if (!start) return;
  newcomer.x = start.x;
  newcomer.y = start.y;
  for (let index = flying.length - 1; index >= 0; index--)
    if (meets(flying[index], newcomer, start.x, start.y)) flying.splice(index, 1);
  if (flying.length >= MOST)
    flying.splice(flying.findIndex((other) => givesWay(other, newcomer.value, newcomer.born)), 1);
  flying.push(newcomer);
}
