/** The secret area. */
import { type DrawnPrize, noRows } from '../rows.ts';
import type { EventPassRow } from './kitRows.ts';

export const uncharted = noRows<DrawnPrize & { layer: number; type: number; deplete: number }>();

export const unchartedBattle = noRows<EventPassRow>();
