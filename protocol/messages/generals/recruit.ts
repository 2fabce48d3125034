/** Recruiting generals. */
import { int, list, message } from '../../schema.ts';
import { GeneralCopies } from '../common.ts';

export const ApplyRecruit = message({ recruitType: int });
/**
 * `generalList` tells only ids and copies, not full `GeneralData` records, so levels or equipment
 * cannot be read from this reply.
 */
export const ReplyRecruit = message({
  generalList: list(GeneralCopies),
  zmCoin: int,
  yxCoin: int,
  maxPeak: int,
  minPeak: int,
});

export const ApplyBuyRecruit = message({ num: int });
export const ReplyBuyRecruit = message({ num: int, yxCoin: int });
