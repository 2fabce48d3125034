/** The lucky wheel. */
import { int, json, message } from '../../schema.ts';

export const ApplyGetLuckyDrawCount = message({});
export const ReplyGetLuckyDrawCount = message({ xycjId: int, xycjNum: int });

export const ApplyLuckyDraw = message({});
export const ReplyLuckyDraw = message({ id: int, xycjId: int });

/** Pushed with a new VIP level. `skips` are the ad skips that come with the further draws. */
export const MoreLuckyDraws = json(100191, { reply: { xycjId: int, xycjNum: int, skips: int } });
