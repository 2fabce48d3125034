/** The skewer draw. */
import { eventKit } from '../../eventKit.ts';
import { int, json } from '../../schema.ts';

export const Skewers = json(101601, { reply: { ...eventKit, bunches: int, coupon: int } });
