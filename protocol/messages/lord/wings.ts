/** The lord's wings. */
import { int, json, list, map, message, signal, type Value } from '../../schema.ts';

/** An owned kind of wings: its id, its spare copies, and the experience gathered within its level. */
export const WingEntry = message({ cfgId: int, chip: int, exp: int, level: int });
export type WingEntry = Value<typeof WingEntry>;

/**
 * The player's wings. The server also signals a change whenever some are won or devoured, since no other reply tells
 * their new state. `inUse` is the id of the worn ones, or 0.
 */
export const Wings = json(102601, { reply: { WingMap: map(WingEntry), inUse: int }, push: signal });

/** `wingList` names the raised wings that are devoured, `wingChipMap` counts the spare copies. `level` is the gain. */
export const DevourWings = json(102602, {
  request: { wingId: int, wingList: list(int), wingChipMap: map(int) },
  reply: { coin: int, level: int },
});

/** The id 0 takes the wings off. */
export const WearWings = json(102603, { request: { wingId: int }, reply: { wingId: int } });
