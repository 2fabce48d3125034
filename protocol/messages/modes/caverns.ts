/** The three caverns (`yg`). */
import { bool, int, list, message, ours, text } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const ApplyGetCavernData = message({});
/** The third cavern comes with the login and the daily push alone. */
export const ReplyGetCavernData = message({
  ygjkBar: list(int),
  ygjkData: list(int),
  ygkdBar: list(int),
  ygkdData: list(int),
});

export const ApplyTryCavern = message({ id: int, lv: int });
export const ReplyTryCavern = message({});

export const ApplyCavernResult = message({ id: int, lv: int, killNum: int, maxHarm: int, check: text });
export const ReplyCavernResult = message({ id: int, lv: int, award: CommonAward, repeat: ours(bool) });
