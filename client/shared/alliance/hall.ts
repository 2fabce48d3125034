/** Where the features of the group meet: the hall shows a door for each, and the main button sums their red dots. */
import type { GameEvents } from '#core/events';
import type { ChatLine } from '#core/mainEntries';
import type { MaybeDotted } from '#core/redDots';
import type { Screen } from '#core/screens/Screen';

export type HallDoorName = 'technology' | 'boss' | 'war' | 'chat';

interface DoorFacts {
  /** Called at a tap. What is shown after a reply goes through `whileOpen`: the player may have left the hall. */
  open(whileOpen: Screen['whileOpen']): void;
  /** The events after which `red` or `lines` may have changed. */
  events?: readonly (keyof GameEvents)[];
  /** Fetches what `red` needs. It runs for a member whose level and post are known, and calls `done` in any case. */
  loadForRed?(done: () => void): void;
  /** The chat only: fetches the alliance's channel as the hall opens, and lists it, the oldest line first. */
  loadLines?(done: () => void): void;
  lines?(): readonly Pick<ChatLine, 'id' | 'nikeName' | 'historyData'>[];
}

export type HallDoor = DoorFacts & MaybeDotted;

export const hallDoors = new Map<HallDoorName, HallDoor>();

export function defineHallDoor(name: HallDoorName, door: HallDoor): void {
  hallDoors.set(name, door);
}

/** The way into the alliance's hall, which the membership fills as it loads. `opened` runs once the hall is shown. */
export const hall: { open?(opened?: () => void): void } = {};
