/** The shop's records of sprees, funds and cumulative pay, and what its red dots ask. */
import type { PackRow } from '#content/tables/rows';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { defineFeature } from '#core/PDA';
import { copyFields } from '#core/store/records';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { onPurchase, purchase } from '#platform/purchase';
import type { ReplyOf } from '#protocol/calls';
import type { PushDailyPay, Receipt } from '#protocol/messages/pay';
import { goodsTypes } from '#rules/goods';
import {
  cards,
  FREE_SPREE,
  fundGoodsId,
  fundRecords,
  fundTierSoldAs,
  isUnclaimed,
  rewardState,
  spreePlace,
  withClaimed,
} from '#rules/store';
import { type FundKind, fundKinds } from '#rules/tables';

declare module '#core/PDA' {
  interface Features {
    Shops: Data_Shops;
  }
}

declare module '#core/events' {
  interface GameEvents {
    SpreeChange: void;
    FundChange: void;
    CumulativeChange: void;
  }
  // Sent through `G_gameEvent`, while the events above go through `G.event`.
  interface SceneEvents {
    PushDailyPay: void;
  }
}

/**
 * Holds what the server last said and applies purchases and claims to it. The methods that buy or
 * claim merely send; the handlers at the end of the file change the records and emit the events,
 * whichever page asked.
 */
class Data_Shops {
  /** For each type of spree, how often each of its gifts can still be bought. */
  paySpree: { value: number[] }[] = [];
  dailyPayCount = 0;
  /** A `rewardState` for each day of cumulative pay. */
  dailyPayList: number[] = [];
  /**
   * In each fund record, tier 1 stands at index 0. A value of zero or less means that the tier
   * isn't bought; a positive one carries the claim marks that `isUnclaimed` reads.
   */
  jjCoinFund: number[] = [];
  relicCoinFund: number[] = [];
  zbCoinFund: number[] = [];

  takeSprees({ paySpree }: Pick<Data_Shops, 'paySpree'>): void {
    // Copies the inner arrays too, because a purchase counts them down in place and must not alter
    // the message.
    this.paySpree = paySpree.map(({ value }) => ({ value: [...value] }));
  }

  PushDailyPay(record: PushDailyPay): void {
    copyFields<Data_Shops, keyof PushDailyPay>(this, record, ['dailyPayCount', 'dailyPayList']);
    G.event.emit('CumulativeChange');
  }

  spreesLeft(id: number): number {
    const { list, index } = spreePlace(id);
    // A list or gift the server hasn't sent counts as none left.
    return this.paySpree[list]?.value[index] ?? 0;
  }

  getCoinFundByType(kind: FundKind): number[] {
    return this[fundRecords[kind]];
  }

  setCoinFundByType(kind: FundKind, record: readonly number[]): void {
    // Copied, since a claim later writes into this array.
    this[fundRecords[kind]] = [...record];
  }

  buySpree({ id, price }: PackRow, bought: (receipt: Receipt) => void): void {
    purchase(goodsTypes.spree, id, bought, price);
  }

  buyFund(kind: FundKind, tier: number, bought: () => void): void {
    purchase(goodsTypes.fund, fundGoodsId(kind, tier), bought);
  }

  toGetValueFund(
    kind: FundKind,
    vId: number,
    vIndex: number,
    got: (reply: ReplyOf<'GetValueFund'>) => void,
  ): void {
    // The kind is sent counting from 1, and the handler of the reply takes the 1 off again.
    request('GetValueFund', { vType: fundKinds.indexOf(kind) + 1, vId, vIndex }, got);
  }

  toGetDailyPayAward(id: number, got: (reply: ReplyOf<'GetDailyPayAward'>) => void): void {
    request('GetDailyPayAward', { id }, got);
  }

  checkPrivilegeRed(): boolean {
    const { buyData } = g_DataMgr;
    // Asks for unequal to zero, so that an unlimited card counts as held like one with days left.
    return buyData.freeCard > 0 || cards.some(({ days, taken }) => buyData[days] !== 0 && !buyData[taken]);
  }

  /** Whether a fund has something to claim. Looks no further than the first tier that is not bought. */
  checkFundRed(kind: FundKind): boolean {
    for (const [index, tier] of this.getCoinFundByType(kind).entries()) {
      // Relies on tiers being bought in order: with the first bought and the second not, the rows
      // of the first are the only ones looked at.
      if (tier <= 0) return false;
      // Tiers count from 1 in the tables; one without a table has no rows and so nothing to claim.
      const rows = Object.values(vv.gameMgr[kind][index + 1] ?? {});
      // Both conditions are needed, as a row can be unclaimed while its stage is still ahead.
      if (rows.some(({ id, level }) => level <= g_DataMgr.pinfo.gkNum && isUnclaimed(tier, id))) return true;
    }
    return false;
  }

  checkAllFundRed(): boolean {
    return fundKinds.some((kind) => this.checkFundRed(kind));
  }

  checkCumulativeRed(): boolean {
    return this.dailyPayList.includes(rewardState.due);
  }

  checkSpreeRed(): boolean {
    return this.spreesLeft(FREE_SPREE) > 0;
  }

  checkVIPRed(): boolean {
    return g_DataMgr.buyData.getVipAward.includes(rewardState.due);
  }
}

export const shops = defineFeature('Shops', () => new Data_Shops());

onLogin(({ otherData, privilegeCard }) => {
  shops.takeSprees(otherData);
  shops.PushDailyPay(otherData);
  for (const kind of fundKinds) shops.setCoinFundByType(kind, privilegeCard[fundRecords[kind]]);
});

// `SpreeChange` is emitted here because `takeSprees` emits nothing, whereas `PushDailyPay`
// announces its own change.
G_onMessage.on('DailyUpdate', (push) => {
  shops.takeSprees(push);
  shops.PushDailyPay(push);
  G.event.emit('SpreeChange');
});

// Stores the days first, so that listeners to the scene event already read the new list.
G_onMessage.on('DailyPay', (push) => {
  shops.PushDailyPay(push);
  G_gameEvent.emit('PushDailyPay');
});

// The reply isn't used: which day was claimed is known from the request, whose ids count from 1.
G_onMessage.on('GetDailyPayAward', (_reply, { id }) => {
  shops.dailyPayList[id - 1] = rewardState.taken;
  G.event.emit('CumulativeChange');
});

onPurchase(goodsTypes.spree, ({ goodsId }) => {
  const { list, index } = spreePlace(goodsId);
  shops.paySpree[list].value[index]--;
  G.event.emit('SpreeChange');
});

onPurchase(goodsTypes.fund, ({ goodsId, valueFund }) => {
  const sold = fundTierSoldAs(goodsId);
  // The receipt brings the whole record of the fund, which replaces the old one. Goods that match
  // no tier leave the records alone.
  if (sold) shops.setCoinFundByType(sold.kind, valueFund);
  G.event.emit('FundChange');
});

// Here `vId` is the tier and `vIndex` the row to mark in it. The other tiers of the record stay as
// they are.
G_onMessage.on('GetValueFund', (_reply, { vType, vId, vIndex }) => {
  const record = shops.getCoinFundByType(fundKinds[vType - 1]);
  record[vId - 1] = withClaimed(record[vId - 1], vIndex);
  G.event.emit('FundChange');
});
