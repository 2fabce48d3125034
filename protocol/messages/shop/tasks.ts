/** Daily tasks (`mr`), activity points (`jf`) and achievements (`cj`). */
import { bool, int, list, message, type Value } from '../../schema.ts';
import { CommonAward, CommonData } from '../common.ts';

export const ApplyGetCurTaskData = message({});
export const ReplyGetCurTaskData = message({
  jfNum: int,
  jfDayNum: int,
  mrTaskArr: list(int),
  mrTaskStata: list(CommonData),
  jflqArr: list(int),
  jfDaylqArr: list(int),
});

export const ApplyGetAchievementData = message({});
export const ReplyGetAchievementData = message({
  cjTaskArr: list(int),
  cjTaskLv: list(CommonData),
  cjTaskStata: list(CommonData),
});

/**
 * The spreads number the fields 1 to 6 and then 7 to 9. A field added to `ReplyGetCurTaskData`
 * would therefore move `cjTaskArr` from 7 to 8 here, though its own message keeps it at 1.
 */
export const TaskData = message({ ...ReplyGetCurTaskData.fields, ...ReplyGetAchievementData.fields });
export type TaskData = Value<typeof TaskData>;

export const ReplyDailyTaskChange = message({ id: int, num: int, finish: bool });

/**
 * Encodes to the same bytes as `ReplyDailyTaskChange`, so the payload alone can't tell the two
 * apart.
 */
export const ReplyAchievementChange = message({ id: int, num: int, finish: bool });

export const ApplyGetDailyTaskAward = message({ id: int });
/** A task gives activity points, and no award. */
export const ReplyGetDailyTaskAward = message(ReplyGetCurTaskData.fields);

export const ApplyGetActiveAward = message({ id: int });
/**
 * `jflqArr` is field 1 here but field 5 in `ReplyGetCurTaskData`.
 */
export const ReplyGetActiveAward = message({ jflqArr: list(int), award: CommonAward });

export const ApplyGetDayActiveAward = message({ id: int });
export const ReplyGetDayActiveAward = message({ jfDaylqArr: list(int), award: CommonAward });

export const ApplyGetAchievementAward = message({ id: int });
/**
 * With `award` first, the spread lists take 2 to 4, and a list added behind them later moves
 * nothing.
 */
export const ReplyGetAchievementAward = message({ award: CommonAward, ...ReplyGetAchievementData.fields });
