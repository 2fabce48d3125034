/** The bag of star souls, and the shop that sells them. */
import { keepItems } from '#core/awards/credit';
import { pairsOf } from '#core/awards/format';
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { hooks } from '#core/services';
import { book } from '#net/books';
import { claim } from '#net/claims';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { StarSoulData } from '#protocol/messages/common';
import type { StarSoulShopSlot } from '#protocol/messages/generals/starSouls';
import { soulEntry } from '#rules/generals/starSouls';
import { isStarSoul, itemType } from '#rules/items';

declare module '#core/PDA' {
  interface Features {
    Mingwen: Data_Mingwen;
  }
}

declare module '#core/events' {
  interface GameEvents {
    starSoulData_change: void;
    starSoulShop_change: void;
  }
}

class Data_Mingwen {
  /** The star souls that nobody wears, by their id. One that is used up has no entry. */
  starSoulData: Record<number, StarSoulData> = {};
  starSoulShop: StarSoulShopSlot[] = [];
  /** The shop's refreshes: left today, and allowed a day. */
  xhUpdateNum = 0;
  maxUpdateNum = 0;

  init(list: readonly StarSoulData[]): void {
    this.starSoulData = Object.fromEntries(list.map(({ sID, sNum }) => [sID, soulEntry(sID, sNum)]));
  }

  /** Adds the entries' counts to the bag. */
  saveByStarSoulData(list: readonly StarSoulData[] = []): void {
    this.save(list, ({ sID, sNum }) => sNum + (this.starSoulData[sID]?.sNum ?? 0));
  }

  /** Writes the entries' counts into the bag in place of its own. */
  saveToStarSoulData(list: readonly StarSoulData[] = []): void {
    this.save(list, ({ sNum }) => sNum);
  }

  /**
   * The bag's star souls of a colour and a level, in the order of their ids. 0 stands for any. Those of a newer server
   * that this client doesn't know are left out.
   */
  getListByTypeAndLv(type = 0, level = 0): StarSoulData[] {
    return Object.values(this.starSoulData).filter(({ sID, sType, sLv }) =>
      sID in G.gc.davids && (!type || sType === type) && (!level || sLv === level)
    );
  }

  getCurXhShopData(): void {
    refresh('StarSoulShop');
  }

  updateXhShopData(done: () => void): void {
    const left = this.xhUpdateNum;
    claim('RefreshStarSoulShop', {}, () => this.xhUpdateNum < left, done);
  }

  /** Buys the star soul at that place of the shop, counted from 1. */
  buyXhShopData(place: number, done: (reply: ReplyOf<'BuyStarSoul'>) => void): void {
    request('BuyStarSoul', { id: place }, done);
  }

  resolveStarSoul(
    starSoulList: { id: number; num: number }[],
    done: (reply: ReplyOf<'ResolveStarSouls'>) => void,
  ): void {
    request('ResolveStarSouls', { starSoulList }, done);
  }

  private save(list: readonly StarSoulData[], countOf: (entry: StarSoulData) => number): void {
    for (const entry of list) {
      const { sID } = entry;
      const count = countOf(entry);
      if (count > 0) this.starSoulData[sID] = soulEntry(sID, count);
      else delete this.starSoulData[sID];
    }
    if (list.length) G.event.emit('starSoulData_change');
  }
}

export const Mingwen = defineFeature('Mingwen', () => new Data_Mingwen());

function changeShop(change: Partial<Data_Mingwen>): void {
  Object.assign(Mingwen, change);
  G.event.emit('starSoulShop_change');
}

clientOnly(Mingwen, 'starSoulShop', 'xhUpdateNum', 'maxUpdateNum');
onLogin(({ starSoulData }) => Mingwen.init(starSoulData));
keepItems(isStarSoul, (id, count) => Mingwen.saveByStarSoulData([soulEntry(id, count)]));
hooks.on(
  'dailyUpdate',
  ({ starSoulShop, xhUpdateNum }) => Object.assign(Mingwen, { starSoulShop, xhUpdateNum }),
);

book('BuyStarSoul', ({ award }) => ({
  cost: pairsOf(award).map(([id, count]) => [itemType.starSoulCoin, count * (G.gc.xhstore[id]?.price ?? 0)]),
}));
book('ResolveStarSouls', ({ starSoulCoin }) => ({ gain: { starSoulCoin } }));

for (const call of ['ResolveStarSouls', 'ResetGeneral'] as const)
  G_onMessage.on(call, ({ changeStarSoulData }) => Mingwen.saveToStarSoulData(changeStarSoulData));

G_onMessage.on('StarSoulShop', changeShop);
G_onMessage.on(
  'RefreshStarSoulShop',
  ({ starSoulShop }) => changeShop({ starSoulShop, xhUpdateNum: Mingwen.xhUpdateNum - 1 }),
);
G_onMessage.on('BuyStarSoul', (_reply, { id: place }) =>
  changeShop({
    starSoulShop: Mingwen.starSoulShop.map(({ id, num }, index) => ({
      id,
      num: num - Number(index + 1 === place),
    })),
  }));
