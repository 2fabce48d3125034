/** The limited-time packs. */
import { message } from '../../schema.ts';

export const ApplyCheckTimeLimitBox = message({});
export const ReplyCheckTimeLimitBox = message({});
