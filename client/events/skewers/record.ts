import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { Skewers } from '#protocol/messages/events/skewers';
import { activityPlans } from '#rules/activities';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

declare module '#core/PDA' {
  interface Features {
    boboChicken: Data_boboChicken;
  }
}

declare module '#core/events' {
  interface GameEvents {
    boboChicken_change: void;
  }
}

class Data_boboChicken extends Activity {
  readonly plan = activityPlans.skewers;
  readonly calls = { record: 'Skewers' } as const;
  readonly change = 'boboChicken_change';
  record = newRecord(Skewers.reply.create({}));
}

export const boboChicken = defineFeature('boboChicken', () => new Data_boboChicken());

connectActivity(boboChicken);
clientOnly(boboChicken, 'record.coupon');

// The record of the skewers is never pushed: the client counts them by itself, and asks for the record when an event
// may have begun or ended.
G_onMessage.on(
  'EatSkewers',
  ({ coupon }) => boboChicken.update({ bunches: boboChicken.record.bunches + coupon }),
);
G_onMessage.on('DailyUpdate', () => boboChicken.fetch());

book('Skewers', ({ coupon }) => ({ balance: { coupon } }));
book('EatSkewers', ({ coupon }) => ({ cost: { coupon } }));
