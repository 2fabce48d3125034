import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { DragonTreasure } from '#protocol/messages/modes/dragon';
import { activityPlans } from '#rules/activities';
import { renewal } from '#rules/dragon';

declare module '#core/PDA' {
  interface Features {
    dragonBox: Data_dragonBox;
  }
}

declare module '#core/events' {
  interface GameEvents {
    dragonBox_change: void;
  }
}

export type Treasure = ReplyOf<'DragonTreasure'>['treasure'][number];

export const { shop = { type: 0, currency: 0 }, rankRewards = 0 } = activityPlans.dragonTreasure;

/** The server says when the treasures are new. Raids and purchases are followed up here. */
class Data_dragonBox {
  record = DragonTreasure.reply.create({});

  /** The treasures that the player has not won yet. */
  get waiting(): number {
    return this.record.treasure.filter(({ hasDefeated }) => !hasDefeated).length;
  }

  dragonBoxRed(): boolean {
    return this.record.refreshToday > 0 || this.waiting > 0;
  }
}

export const dragonBox = defineFeature('dragonBox', () => new Data_dragonBox());

// The player's counters hold the coins and the score, and the window fetches the guards anew whenever it opens.
clientOnly(dragonBox, 'record.coin', 'record.score', 'record.treasure.*.guard', 'record.treasure.*.power');

book('DragonTreasure', ({ coin, score }) => ({ balance: { dragonCoin: coin, dragonScore: score } }));
book('RenewTreasures', () => ({ cost: { yxCoin: renewal.price } }));
book('DragonExchange', (_reply, { id, num }) => ({
  cost: [[shop.currency, num * G.gc.exchangeMall[shop.type][id].exchangePrice]],
}));

onLogin(() => refresh('DragonTreasure'));
G_onMessage.on('DragonTreasure', (record) => {
  dragonBox.record = record;
  G.event.emit('dragonBox_change');
});
// A raid changes the treasure, and the friends who took part now rest.
G_onMessage.on('RaidTreasure', () => refresh('DragonTreasure'));
G_onMessage.on('DragonExchange', ({ num }, { id }) => {
  const { shop } = dragonBox.record;
  shop[id] = (shop[id] ?? 0) + num;
  G.event.emit('dragonBox_change');
});
