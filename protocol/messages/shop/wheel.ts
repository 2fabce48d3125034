/** The lucky wheel. */
import { int, message } from '../../schema.ts';

export const ApplyGetLuckyDrawCount = message({});
export const ReplyGetLuckyDrawCount = message({ xycjId: int, xycjNum: int });

export const ApplyLuckyDraw = message({});
/**
 * `xycjId` is field 2 here, but field 1 in `ReplyGetLuckyDrawCount`.
 */
export const ReplyLuckyDraw = message({ id: int, xycjId: int });
