/*
 * Keeps the level of the blessing and the list of helpers. Login, a push and a purchase all go
 * through `takeBonus`, which tells the listeners after writing.
 */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import type { ReplyOf } from '#protocol/calls';
import { goodsTypes } from '#rules/goods';

type Bonus = ReplyOf<'ProductionBonus'>;

declare module '#core/PDA' {
  interface Features {
    /** What raises the floors' yield. */
    taJiaZ: Bonus;
  }
}
declare module '#core/events' {
  interface GameEvents {
    production_change: void;
  }
}

export const taJiaZ = defineFeature('taJiaZ', (): Bonus => ({ yieldIndex: 0, inviteList: [] }));

/**
 * A missing field keeps its present value: a purchase changes the level alone, and `{ inviteList:
 * [] }` empties the seats but leaves the level.
 */
export function takeBonus(
  { yieldIndex = taJiaZ.yieldIndex, inviteList = taJiaZ.inviteList }: Partial<Bonus>,
): void {
  // Written into the same object, so modules that imported it see the change.
  Object.assign(taJiaZ, { yieldIndex, inviteList });
  G.event.emit('production_change');
}

onLogin(({ czData }) => takeBonus(czData));
G_onMessage.on('ProductionBonus', takeBonus);
// The receipt carries the level reached, not a step to add.
onPurchase(goodsTypes.blessing, ({ NumChange }) => takeBonus({ yieldIndex: NumChange }));
