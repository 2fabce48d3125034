/** The limited-time packs. */
import { int, json, list, message } from '../../schema.ts';

export const ApplyCheckTimeLimitBox = message({});
export const ReplyCheckTimeLimitBox = message({});

/** `id` is a pack type. The reply has, for each entry of that family, the id of the pack on offer or 0. */
export const LimitedPacks = json(100119, { request: { id: int }, reply: { xslbBuyData: list(int) } });
