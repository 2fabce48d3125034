import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { onAnyPurchase, onPurchase } from '#platform/purchase';
import type { TaskProcess } from '#protocol/messages/common';
import { goodsTypes } from '#rules/goods';

declare module '#core/PDA' {
  interface Features {
    customBox: CustomBox;
  }
}
declare module '#core/events' {
  interface GameEvents {
    customBox_change: void;
  }
}

export const FREE_PACK = 1;

class CustomBox {
  /** The packs bought today, with the positions of the offers that were picked. */
  payBox: Partial<Record<number, { times: number; choice: number[] }>> = {};
  weekTaskTaken: Partial<Record<number, TaskProcess>> = {};
  /** The positions of the offers with which each pack was last ordered. */
  ordered: Partial<Record<number, number[]>> = {};

  timesOf(pack: number): number {
    return this.payBox[pack]?.times ?? 0;
  }

  hasFreePack(): boolean {
    return this.timesOf(FREE_PACK) === 0;
  }

  /** Whether a rebate waits to be claimed. */
  setTaskRed(): boolean {
    return vv.gameMgr.purposeWeek.some(({ id, value }) => {
      const { num = 0, hasTaken = false } = this.weekTaskTaken[id] ?? {};
      return num >= value && !hasTaken;
    });
  }
}

export const customBox = defineFeature('customBox', () => new CustomBox());
clientOnly(customBox, 'ordered');

const announce = () => G.event.emit('customBox_change');

onLogin(() => refresh('CustomPacks'));
G_onMessage.on('DailyUpdate', () => refresh('CustomPacks'));

G_onMessage.on('CustomPacks', ({ payBox, weekTaskTaken }) => {
  Object.assign(customBox, { payBox, weekTaskTaken });
  announce();
});

G_onMessage.on('RebateAward', ({ taskId }) => {
  customBox.weekTaskTaken[taskId] = { num: 0, ...customBox.weekTaskTaken[taskId], hasTaken: true };
  announce();
});

G_onMessage.on('ChooseCustomPack', (_reply, { id, customizeSet }) => customBox.ordered[id] = customizeSet);

onPurchase(goodsTypes.customPack, ({ goodsId, NumChange: num }) => {
  customBox.payBox[goodsId] = { times: 1, choice: customBox.ordered[goodsId] ?? [] };
  for (const { id } of vv.gameMgr.purposeWeek)
    customBox.weekTaskTaken[id] = { hasTaken: false, ...customBox.weekTaskTaken[id], num };
  announce();
});
// Any other purchase may bring points too, and only the receipt of a custom pack states them.
onAnyPurchase((goodsType) => goodsType === goodsTypes.customPack || refresh('CustomPacks'));
