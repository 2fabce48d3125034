/** The demon-chicken road (`yjzl`): rewards along the main stages. */
import { int, list, message } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The name is one letter short on every server. */
export const ApplYjzlGetAward = message({ page: int, index: int, type: int });

export const ReplyYjzlGetAward = message({
  yjzlLqMap: list(int),
  yjzlVideoLqMap: list(int),
  award: CommonAward,
});
