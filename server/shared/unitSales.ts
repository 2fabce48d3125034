import { unitPrices } from '#rules/unitPrices';
import { type Context, itemType, refuse } from '../core/index.ts';

/** Sells any quantity of an item of `unitPrices`, and returns the usual reply. */
export function buyWithJade(context: Context, type: number, num: number): { num: number; yxCoin: number } {
  if (num < 1) refuse('购买数量不能为零！');
  const yxCoin = num * unitPrices[type];
  context.spend([[itemType.yxCoin, yxCoin]]);
  context.grant([[type, num]]);
  return { num, yxCoin };
}
