/** The treasure pavilion. */
import { eventKit } from '../../eventKit.ts';
import { int, json, list, message } from '../../schema.ts';

export const Pavilion = json(102201, {
  reply: {
    ...eventKit,
    floor: int,
    finalTreasure: int,
    treasure: list(message({ id: int, status: int })),
    cbOrder: int,
    key: int,
    rulerProcess: int,
    ruler: int,
    rulerUsed: int,
  },
});
