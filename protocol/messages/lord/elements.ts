/** The lord's five elements, whose `type` is 1 to 5. */
import { int, json, map } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** `typeIdMap` has the row of `wxTray` that each raised element has reached; `stone` is the balance. */
export const FiveElements = json(102301, { reply: { typeIdMap: map(int), stone: int } });

/** `stone` and `yxCoin` are what was spent. Here `yxCoin` counts gold, not jade. */
export const RaiseElement = json(102302, {
  request: { type: int },
  reply: { type: int, nextId: int, stone: int, yxCoin: int },
});

export const ResetElement = json(102303, {
  request: { type: int },
  reply: { type: int, award: CommonAward },
});
