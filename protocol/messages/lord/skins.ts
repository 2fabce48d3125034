/** The lord's skins. */
import { bool, int, json, message, optional } from '../../schema.ts';
import { CommonAward, Knapsack } from '../common.ts';

export const ApplyPutOnSkin = message({ id: int, isPutOn: bool });
export const ReplyPutOnSkin = message({ id: int, isPutOn: bool });

export const ApplyExchangeSkin = message({ id: int });
export const ReplyExchangeSkin = message({ skinCoin: int, award: CommonAward });

export const ApplyUpSkin = message({ id: int });
export const ReplyUpSkin = message({ skinCoin: int, knapsack: Knapsack });

export const ApplyResolveSkin = message({});
export const ReplyResolveSkin = message({});

/** The skin coins that come back may stand in `skinCoin` or in the `award`. */
export const ResetSkin = json(100010, {
  request: { id: int },
  reply: { skin: Knapsack, skinCoin: optional(int), award: CommonAward },
});
