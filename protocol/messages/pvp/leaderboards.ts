/** The server's leaderboards. */
import { int, list, message, text, type Value } from '../../schema.ts';

/** Each board fills what it shows: `power`, `gkNum` or `slId`, and the look of a general or of a lord. */
export const RankingData = message({
  id: int,
  nikeName: text,
  headIcon: text,
  power: int,
  gkNum: int,
  general: int,
  skinId: int,
  horseId: int,
  wing: int,
  weaponryId: int,
  slId: int,
});
export type RankingData = Value<typeof RankingData>;

export const ApplyGetRanking = message({ id: int });
export const ReplyGetRanking = message({ rank: list(RankingData) });
