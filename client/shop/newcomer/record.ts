/*
 * Holds which newcomer's pack is on offer. Login, the daily update and each purchase bring a new
 * id, and all three pass through `offer`, which stores it and tells the screens.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { NEWCOMER_SECONDS } from '#rules/welfare';

declare module '#core/PDA' {
  interface Features {
    /** The id of the newcomer's pack on offer; 0 after the last. */
    mxlb: { newPeoPleBox: number };
  }
}
declare module '#core/events' {
  interface GameEvents {
    /** Another newcomer's pack is on offer, or none. */
    mengxinlb: void;
  }
}

export const mxlb = defineFeature('mxlb', () => ({ newPeoPleBox: 0 }));

/**
 * Stores before it emits, since the listeners read the record.
 */
function offer(id: number): void {
  mxlb.newPeoPleBox = id;
  G.event.emit('mengxinlb');
}

onLogin(({ commonManageData }) => offer(commonManageData.newPeoPleBox));
G_onMessage.on('DailyUpdate', ({ newPeoPleBox }) => offer(newPeoPleBox));
// Here `NumChange` is the id of the next pack, not an amount.
onPurchase(goodsTypes.newcomerPack, ({ NumChange }) => offer(NumChange));

/**
 * An id without a row in the table, such as one past the last pack, counts as no offer.
 */
export const hasOffer = (): boolean => mxlb.newPeoPleBox in G.gc.mxGiftPack;
/**
 * One deadline for all the packs, counted from the account's creation.
 */
export const offerEnd = (): number => g_DataMgr.pinfo.createTime + NEWCOMER_SECONDS;
