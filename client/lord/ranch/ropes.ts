/** The three ropes: their looks, and their purchase for jade. */
import { defineQuantityPurchase, UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { request } from '#net/request';
import { type Rope, ropeQuotaKeys, ropes } from '#rules/lord/ranch';
import { ranch } from './record.ts';

export const ropeLooks = {
  20: { button: 'cao', tint: '#f0cf8a' },
  21: { button: 'pi', tint: '#c9794a' },
  22: { button: 'jin', tint: '#ffd21e' },
} as const;

/**
 * `gain` is what the book for `BuyRopes` made of the reply, so the award shows the number the
 * server granted. `bought` runs before it.
 */
export function buyRopes(id: Rope, num: number, bought?: () => void): void {
  request('BuyRopes', { id, num }, (_reply, { gain }) => {
    bought?.();
    Tool.showAward(gain);
  });
}

export function offerRopes(rope: Rope): void {
  const maxBuyNum = ranch[ropeQuotaKeys[rope]];
  if (maxBuyNum > 0) UI_BuyAlert.show({ propId: rope, maxBuyNum });
  else vv.configMgr.addTips('次数已用完，请明天再来吧');
}

// Runs once on import and ties each rope to its purchase, so `offerRopes` needs to pass just the
// `propId` and the limit.
for (const rope of ropes) defineQuantityPurchase(rope, (num, bought) => buyRopes(rope, num, bought));
