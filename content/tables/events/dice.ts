/** The dice board. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';
import type { EventPassRow } from './kitRows.ts';

/** The road of the dice board. */
export const yjMonopoly = noRows<
  { id: number; latticeType: number; goodsGroup: AwardPair[]; probability: number[] }
>();

export const yjBattle = noRows<EventPassRow>();
