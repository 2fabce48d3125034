/** The exchange of jade for gold. */
import { int, list, message } from '../../schema.ts';

export const ApplyBuyCoin = message({ bType: int });
export const ReplyBuyCoin = message({ coin: list(int), double: list(int), allCoin: int, yxCoin: int });
