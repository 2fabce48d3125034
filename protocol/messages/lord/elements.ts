/** The lord's five elements. */
import { int, json, map } from '../../schema.ts';

export const FiveElements = json(102301, { reply: { typeIdMap: map(int), stone: int } });
