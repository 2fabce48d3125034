/** The cross-server ladder. */
import { int, list, message, type Value } from '../../schema.ts';

export const MoreServerPkData = message({
  ascensionCoin: int,
  gloryCoin: int,
  universalFragment: int,
  pkShop: list(int),
  likeNum: int,
});
export type MoreServerPkData = Value<typeof MoreServerPkData>;
