/** The exchange of jade for gold. */
import { int, json, list, message } from '../../schema.ts';

export const ApplyBuyCoin = message({ bType: int });
export const ReplyBuyCoin = message({ coin: list(int), double: list(int), allCoin: int, yxCoin: int });

/** Pushed when a new VIP level allows more exchanges. */
export const GoldExchangesLeft = json(100190, { reply: { buyCoin: int, buyCoinCount: int } });
