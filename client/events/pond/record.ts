import { keepItems } from '#core/awards/credit';
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { FishPond } from '#protocol/messages/events/pond';
import { activityPlans } from '#rules/activities';
import { isFish, itemType } from '#rules/items';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const FISH_COIN = itemType.fishCoin;
/** The kinds of bait, from the plainest to the finest. */
export const baits = [itemType.noviceBait, itemType.normalBait, itemType.topBait];
export const pondEvents = [
  'fishpond_change',
  'noviceBait_change',
  'normalBait_change',
  'topBait_change',
] as const;

declare module '#core/PDA' {
  interface Features {
    fishpond: FishpondData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    fishpond_change: void;
    /** The quiz has closed, and automatic fishing may go on. */
    autoFishNext: void;
  }
}

class FishpondData extends Activity {
  readonly plan = activityPlans.pond;
  readonly calls = { record: 'FishPond', exchange: 'FishExchange' } as const;
  readonly change = 'fishpond_change';
  record = newRecord(FishPond.reply.create({}));

  /** The item type of the plainest bait that the player has. */
  get firstBait(): number | undefined {
    return baits.find((type) => heldOf(type) > 0);
  }

  /** The id of the first milestone that is not claimed; beyond the table when all are. */
  get nextMilestoneId(): number {
    return (this.record.simpleReward.at(-1) ?? 0) + 1;
  }

  /** Whether a catch of this fish waits to be collected for points. */
  isWaiting(fishId: number): boolean {
    return this.record.fishMap[fishId] > 0;
  }

  hasMilestoneReady(): boolean {
    return G.gc.codexRewards[this.nextMilestoneId]?.integral <= this.record.score;
  }

  hasCodexRed(): boolean {
    return Object.values(this.record.fishMap).some((waiting) => waiting > 0) || this.hasMilestoneReady();
  }
}

export const fishpond = defineFeature('fishpond', () => new FishpondData());

connectActivity(fishpond);
// The player's counters hold the coins and the bait, and `taskProcesses` the daily tasks.
clientOnly(fishpond, 'record.coin', 'record.baitMap', 'record.dailyTask');
book('FishPond', ({ coin, baitMap }) => {
  const [noviceBait, normalBait, topBait] = baits.map((type) => baitMap[type] ?? 0);
  return { balance: { fishCoin: coin, noviceBait, normalBait, topBait } };
});
book('CastLine', ({ goodsId }) => ({ cost: [[goodsId, 1]] }));
keepItems(isFish, (type) => {
  if (fishpond.isWaiting(type)) vv.configMgr.addTips('获得相同渔获，自动转换钓鱼币');
  else fishpond.update({ fishMap: { ...fishpond.record.fishMap, [type]: 1 } });
});
G_onMessage.on('FishPond', ({ dailyTask }) => fishpond.update({ taskProcesses: dailyTask }));
G_onMessage.on('CollectFish', ({ fishId, score }) => {
  const { record } = fishpond;
  const left = Math.max(0, (record.fishMap[fishId] ?? 0) - 1);
  fishpond.update({ fishMap: { ...record.fishMap, [fishId]: left }, score: record.score + score });
});
G_onMessage.on('ClaimFishMilestones', ({ simpleReward }) => fishpond.update({ simpleReward }));
