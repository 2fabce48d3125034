import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { X } from '#core/X';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { daysInto, familyOnSale, type PackType, packTypes, WINDOW_DAYS } from '#rules/limitedPacks';
import { secondsADay } from '#rules/time';
import { endsSoon } from '#shared/activity/index';
import { families } from './families.tsx';

declare module '#core/PDA' {
  interface Features {
    LimitedTime: LimitedTime;
  }
}
declare module '#core/events' {
  interface GameEvents {
    limitedPacks_change: void;
  }
}

class LimitedTime {
  /** By pack type: for each entry the id of the pack on offer, or 0. Fetched when the family is first shown. */
  xslbBuyData: Partial<Record<number, number[]>> = {};
}

export const limitedTime = defineFeature('LimitedTime', () => new LimitedTime());
clientOnly(limitedTime, 'xslbBuyData');

const dayNumberSince = (moment: number) =>
  Math.round((X.getTodayZeroTime() - X.getTodayZeroTime(moment)) / secondsADay) + 1;

/** The day of the account, from 1. Unlike `X.getCreateDay`, it turns in the very second of midnight. */
export const accountDay = (): number => dayNumberSince(g_DataMgr.pinfo.createTime);

/** The moment when the family's window of the present cycle closes. */
export const closeTime = (type: PackType, day: number): number =>
  X.getTodayZeroTime() + (WINDOW_DAYS - daysInto(type, day)) * secondsADay;

/** The window that is open by the server's age, which the main screen announces; `id` counts from the last window. */
export function getCurrentActivityAndState(): { id: number; status: 'start' | 'end' } | undefined {
  const day = dayNumberSince(session.gameLoadData?.newServerTime ?? 0);
  const type = familyOnSale(day);
  return type
    && { id: packTypes.myths - type, status: endsSoon(closeTime(type, day)) ? 'end' : 'start' };
}

function setLists(lists: LimitedTime['xslbBuyData']): void {
  limitedTime.xslbBuyData = lists;
  G.event.emit('limitedPacks_change');
}

// A new day may have restocked the lists, and a lost connection may have hidden a purchase.
onLogin(() => limitedTime.xslbBuyData = {});
G_onMessage.on('DailyUpdate', () => setLists({}));

G_onMessage.on(
  'LimitedPacks',
  ({ xslbBuyData }, asked) => setLists({ ...limitedTime.xslbBuyData, [asked.id]: xslbBuyData }),
);

onPurchase(goodsTypes.limitedPack, ({ goodsId, valueFund }) => {
  const family = families.find(({ entries }) =>
    entries().some((packs) => packs.some(({ id }) => id === goodsId))
  );
  if (family) setLists({ ...limitedTime.xslbBuyData, [family.type]: valueFund });
});
