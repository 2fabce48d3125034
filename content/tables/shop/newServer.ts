/** The events of a new server. */
import type { AwardPair } from '#rules/items';
import type { PackRow } from '../rows.ts';

/** A task or a pack of the events of a new server; `iocnname` is the event's caption. */
export type NewServerRow =
  & { id: number; iocnname: string }
  & ({ jdNum: number; content: string; reward: AwardPair[]; round?: number } | PackRow);

/** Keyed by "activity" and the event's number. */
const noEvents = (): Record<string, NewServerRow[]> => ({});

export const uiActivity = { newServerWeekEvent: noEvents(), newServerMonthEvent: noEvents() };
