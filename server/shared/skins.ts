/** The skins of generals and of the lord: a player has each of them once, or not at all. */
import type { CommonAward } from '#protocol/messages/common';
import { isGeneralSkin, isLordSkinAward, lordSkinOfAward } from '#rules/items';
import { type Account, type Context, itemType, refuse } from '../core/index.ts';
import { skinListFor } from '../generals/roster/roster.ts';

/** The skin coins that each copy beyond the first comes as. */
const COINS_A_SPARE = 600;

/** Whether an item is a skin that the player has already. */
export function ownsSkin(account: Readonly<Account>, type: number): boolean {
  if (isGeneralSkin(type)) return skinListFor(account, type).includes(type);
  const id = isLordSkinAward(type) ? lordSkinOfAward(type) : type;
  return account.lord.knapsack.some(({ gID }) => gID === id);
}

export function refuseOwnedSkin({ account }: Context, type: number): void {
  if (ownsSkin(account, type)) refuse('已拥有该皮肤');
}

/** Gives copies of a skin. `keep` takes the first one, unless the player has it, and all others come as coins. */
export function grantSkin(
  context: Context,
  type: number,
  count: number,
  award: CommonAward,
  keep: () => void,
): void {
  const isNew = !ownsSkin(context.account, type);
  if (isNew) keep();
  context.grant([[itemType.skinCoin, COINS_A_SPARE * (count - Number(isNew))]], award);
}
