/** The lord's wings. */
import { int, json, map, message } from '../../schema.ts';

export const Wings = json(102601, {
  reply: { WingMap: map(message({ id: int })), expBook: int, inUse: int },
});
