import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { request } from '#net/request';
import { SmashEggs } from '#protocol/messages/events/eggs';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import {
  Activity,
  connectActivity,
  type MilestoneFacts,
  newRecord,
  showReplyAward,
} from '#shared/activity/index';

export const { luckyEggCoin: HAMMER, medalEgg: GOLD_STAR } = itemType;

declare module '#core/PDA' {
  interface Features {
    smasheggs: Data_smasheggs;
  }
}

declare module '#core/events' {
  interface GameEvents {
    smasheggs_change: void;
  }
}

class Data_smasheggs extends Activity {
  readonly plan = activityPlans.eggs;
  readonly calls = { record: 'SmashEggs', exchange: 'EggExchange' } as const;
  readonly change = 'smasheggs_change';
  record = newRecord(SmashEggs.reply.create({}));

  pointsRewards(): MilestoneFacts[] {
    return Object.values(G.gc.starReward).map(({ id, expValue, reward }) => ({
      points: expValue,
      reward,
      taken: this.record.targetBonusTaken.includes(id),
      claim: () => request('EggPointsReward', { id }, showReplyAward),
    }));
  }

  eggRed(): boolean {
    return heldOf(HAMMER) > 0 || this.hasReward();
  }

  hasReward(): boolean {
    return this.hasTaskReady()
      || this.pointsRewards().some(({ points, taken }) => !taken && points <= this.record.targetPoint);
  }
}

export const smasheggs = defineFeature('smasheggs', () => new Data_smasheggs());

connectActivity(smasheggs);
// The player's counters hold these two; the record only has their numbers as they were when it came.
clientOnly(smasheggs, 'record.luckyEggCoin', 'record.medal');
book('SmashEggs', ({ luckyEggCoin, medal }) => ({ balance: { luckyEggCoin, medalEgg: medal } }));
book('HitEgg', ({ luckyEggCoin }) => ({ cost: [[HAMMER, luckyEggCoin]] }));
