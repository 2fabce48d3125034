/**
 * Both lanes run into one way, so a flock comes as one file. The player can count it only when each chicken leaves room
 * to the next.
 */
import { monstArr } from '#content/tables/enemies/index';

export interface Arrival {
  enemy: number;
  delay: number;
  lane: number;
}

/** Pixels from one chicken to the next, and on either side of a boss. */
const ROOM = { chicken: 84, boss: 260 };
/** For so many pixels a quick chicken is kept from catching up with a slow one before it. */
const CLEAR_RUN = 260;
/** The seconds for which a boss first shows itself at the gate. */
const BOSS_PAUSE = 1;
const STEPS_A_SECOND = 60;

const paces = new Map(monstArr.map(({ id, movespeed }) => [id, movespeed / 100 * STEPS_A_SECOND]));
const secondsFor = (pixels: number, { enemy }: Arrival) => pixels / (paces.get(enemy) ?? Infinity);
const isBoss = ({ enemy }: Arrival) => enemy >= 100;

function secondsBetween(ahead: Arrival, behind: Arrival): number {
  const room = isBoss(ahead) || isBoss(behind) ? ROOM.boss : ROOM.chicken;
  const catchingUp = Math.max(0, secondsFor(CLEAR_RUN, ahead) - secondsFor(CLEAR_RUN, behind));
  return secondsFor(room, ahead) + catchingUp + (isBoss(ahead) ? BOSS_PAUSE : 0);
}

/** The same arrivals in the order of their coming, each held back until the one before is out of its way. */
export function spaced(arrivals: readonly Arrival[]): Arrival[] {
  const file: Arrival[] = [];
  for (const arrival of arrivals.toSorted((one, other) => one.delay - other.delay)) {
    const ahead = file.at(-1);
    const free = ahead ? ahead.delay + secondsBetween(ahead, arrival) : 0;
    file.push({ ...arrival, delay: Math.max(arrival.delay, free) });
  }
  return file;
}
