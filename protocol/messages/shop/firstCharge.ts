/** The box for the first purchase. */
import { message } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const ApplyGetNewbieBox = message({});
export const ReplyGetNewbieBox = message({ award: CommonAward });
