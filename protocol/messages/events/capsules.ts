/** The capsule machine. */
import { eventKit } from '../../eventKit.ts';
import { int, json } from '../../schema.ts';

export const Capsules = json(101901, {
  reply: { ...eventKit, GachaCoin: int, drawTimes: int, freeDrawToday: int },
});
