/** How a floating number moves, and where it finds room. Where it is follows from its age alone. */
import { easings, type Point, VIEW } from '#engine';

const RISE = 80;
const RISE_SECONDS = 0.5;
const FADE_SECONDS = 0.25;
const LIFE_SECONDS = RISE_SECONDS + FADE_SECONDS;
/** By then a number has been read, and makes way for a new one. */
const READ_SECONDS = 0.35;
/** A number this many times another's is the better news, and takes its place at once. */
const OUTSHINES = 1.4;
/** More than these at a time would hide the fight. */
const MOST = 16;

/** Where a number may start, in its own widths and heights from its unit's spot, the best first. */
const starts = [[0, 0], [-1, 0], [1, 0], [0, -1]] as const;

export interface Flight {
  readonly value: number;
  readonly width: number;
  readonly height: number;
  readonly born: number;
  /** Where it starts. */
  x: number;
  y: number;
}

export const risen = (age: number) => RISE * easings.sineOut(Math.min(1, age / RISE_SECONDS));

/** From 1 down to 0, when it is gone. */
export const presence = (age: number) => Math.max(0, Math.min(1, (LIFE_SECONDS - age) / FADE_SECONDS));

/** Whether a newcomer that starts at that place would run into the other while that is still to be seen. */
function meets(other: Flight, { width, height, born }: Flight, x: number, y: number): boolean {
  if (Math.abs(other.x - x) >= (other.width + width) / 2) return false;
  const age = born - other.born, clearance = (other.height + height) / 2;
  // The older one slows down first, so its lead only shrinks.
  const firstLead = other.y + risen(age) - y;
  const lastLead = other.y + RISE - y - risen(LIFE_SECONDS - age);
  return firstLead > -clearance && lastLead < clearance;
}

const givesWay = (other: Flight, { value, born }: Flight) =>
  born - other.born >= READ_SECONDS || value >= other.value * OUTSHINES;

function freeStart(newcomer: Flight, flying: readonly Flight[], pushing: boolean): Point | undefined {
  const { width, height } = newcomer;
  for (const [across, up] of starts) {
    const x = newcomer.x + across * (width + 1), y = newcomer.y + up * (height + 1);
    if (across !== 0 && Math.abs(x) + width / 2 > VIEW.width / 2) continue;
    if (flying.every((other) => !meets(other, newcomer, x, y) || (pushing && givesWay(other, newcomer))))
      return { x, y };
  }
  return undefined;
}

/**
 * Lets a new number start where it covers no other, if need be in the place of those that give way. Without such a
 * place it is left out: in a storm of hits, the few that can be read say more than all of them.
 */
export function launch<T extends Flight>(newcomer: T, flying: T[]): void {
  const full = flying.length >= MOST;
  const spare = full ? flying.findIndex((other) => givesWay(other, newcomer)) : 0;
  const start = spare >= 0 && (freeStart(newcomer, flying, false) ?? freeStart(newcomer, flying, true));
  if (!start) return;
  for (let index = flying.length - 1; index >= 0; index--) {
    if ((full && index === spare) || meets(flying[index], newcomer, start.x, start.y))
      flying.splice(index, 1);
  }
  flying.push(Object.assign(newcomer, start));
}
