/*
 * Keeps the client's record of the capsule event as one shared feature, and tells the bookkeeping
 * how its two calls change the player's coins.
 */
import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { Capsules } from '#protocol/messages/events/capsules';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const LUCKY_COIN = itemType.luckCion;

declare module '#core/PDA' {
  interface Features {
    twistEgg: Data_twistEgg;
  }
}

declare module '#core/events' {
  interface GameEvents {
    twistEgg: void;
  }
}

class Data_twistEgg extends Activity {
  readonly plan = activityPlans.capsules;
  readonly calls = { record: 'Capsules' } as const;
  readonly change = 'twistEgg';
  /**
   * Starts as an empty reply, so that the windows can read fields such as `drawTimes` before
   * anything has been fetched.
   */
  record = newRecord(Capsules.reply.create({}));
}

export const twistEgg = defineFeature('twistEgg', () => new Data_twistEgg());

connectActivity(twistEgg);
clientOnly(twistEgg, 'record.GachaCoin');
// The same field means two things: in this reply it is the coins held, and in the reply to a turn
// it is the coins spent. Swapping the two would corrupt the balance.
book('Capsules', ({ GachaCoin }) => ({ balance: { luckCion: GachaCoin } }));
book('TurnCapsules', ({ GachaCoin }) => ({ cost: [[LUCKY_COIN, GachaCoin]] }));
