/** The ways from the main screen into the features. A room offers its own; the main screen lays them out. */
import type { IconName } from '#kit';
import type { GameEvents } from './events.ts';
import { gameMgr } from './managers/GameMgr.ts';

export interface MainEntry {
  /** The name of its key's node, such as "btn_email". */
  name: string;
  label: string;
  icon: IconName;
  /** The side columns, the column that folds out, or the panel of buttons over the field. */
  place: 'left' | 'right' | 'fold' | 'panel';
  shown(): boolean;
  open(): void;
  /** Whether its red dot shines. */
  red?(): boolean;
  /** When `shown` or `red` may have changed. Both are also asked after every tap. */
  events: readonly (keyof GameEvents)[];
}

/** By name, in the order of the rooms. */
export const mainEntries = new Map<string, MainEntry>();

export function defineMainEntry(entry: MainEntry): MainEntry {
  mainEntries.set(entry.name, entry);
  return entry;
}

/** The idle battle, a main stage or the trial: the modes in which most keys of the panel are shown. */
export const inHallMode = (): boolean => [0, 1, 3].includes(gameMgr.gameModel);
