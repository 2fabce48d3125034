/** The record of four small features: daily welfare, video gift, invite tasks and the seven-day ranking's packs. */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase, purchase } from '#platform/purchase';
import type { TaskProcess } from '#protocol/messages/common';
import type { WelfareData } from '#protocol/messages/loginRecords';
import type { Receipt } from '#protocol/messages/pay';
import { goodsTypes } from '#rules/goods';
import { VIDEO_PAUSE_SECONDS, welfareSlots, welfareTabs } from '#rules/welfare';

declare module '#core/PDA' {
  interface Features {
    splb: Splb;
  }
}
declare module '#core/events' {
  interface GameEvents {
    splb_change: void;
    /** The video gift's count or time has changed. */
    videoLb: void;
  }
}

class Splb {
  /** The packs of daily welfare, by their slot: 1 once the pack was bought today. */
  dailyWelfare: Record<number, number> = {};
  /** When the video gift was last claimed. */
  dailyVideoTime = 0;
  /** The video gift's claims that are left today. */
  dailyVideoNum = 0;
  inviteTask: Partial<Record<number, TaskProcess>> = {};
  /** How many packs of the seven-day ranking were bought, by the pack's id. */
  openServerRank: Partial<Record<number, number>> = {};

  get videoReadyAt(): number {
    return this.dailyVideoTime + VIDEO_PAUSE_SECONDS;
  }

  get isVideoReady(): boolean {
    return this.dailyVideoNum > 0 && G.time >= this.videoReadyAt;
  }

  /** Whether an invite task waits to be claimed; with a `type`, one of that type. */
  getShareRed(type?: number): boolean {
    return vv.gameMgr.inviteGamer.some((row) => {
      const { num = 0, hasTaken = false } = this.inviteTask[row.id] ?? {};
      return row.type === (type ?? row.type) && num >= row.frequency && !hasTaken;
    });
  }

  /** Orders a pack of the seven-day ranking. The pack is counted by the time `bought` runs. */
  buyGiftPack(id: number, bought: (receipt: Receipt) => void): void {
    purchase(goodsTypes.rankPack, id, bought);
  }
}

export const splb = defineFeature('splb', () => new Splb());

function update(fields: Partial<Splb>): void {
  Object.assign(splb, fields);
  G.event.emit('splb_change');
}

function takeVideo(
  { dailyVideoTime, dailyVideoNum }: Pick<WelfareData, 'dailyVideoTime' | 'dailyVideoNum'>,
): void {
  Object.assign(splb, { dailyVideoTime, dailyVideoNum });
  G.event.emit('videoLb');
}

const allSlots = (sent: Partial<Record<number, number>>) =>
  Object.fromEntries(welfareTabs.flatMap(welfareSlots).map((slot) => [slot, sent[slot] ?? 0]));

function take(record: WelfareData): void {
  const { dailyWelfare, inviteTask, openServerRank } = record;
  update({ dailyWelfare: allSlots(dailyWelfare), inviteTask, openServerRank });
  takeVideo(record);
}

onLogin(({ commonManageData }) => take(commonManageData));
G_onMessage.on('DailyUpdate', take);
G_onMessage.on('VideoGift', takeVideo);
G_onMessage.on('VideoGiftAward', takeVideo);
G_onMessage.on(
  'InviteAward',
  ({ taskId }) =>
    update({
      inviteTask: { ...splb.inviteTask, [taskId]: { num: 0, ...splb.inviteTask[taskId], hasTaken: true } },
    }),
);

onPurchase(
  goodsTypes.dailyWelfare,
  ({ goodsId, valueMap }) => update({ dailyWelfare: allSlots({ ...valueMap, [goodsId]: 1 }) }),
);
onPurchase(
  goodsTypes.rankPack,
  ({ goodsId }) =>
    update({
      openServerRank: { ...splb.openServerRank, [goodsId]: (splb.openServerRank[goodsId] ?? 0) + 1 },
    }),
);
