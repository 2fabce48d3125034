import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import { TreasureBoxes } from '#protocol/messages/events/treasureBoxes';
import { activityPlans } from '#rules/activities';
import { type AwardPair, itemType } from '#rules/items';
import { dayState } from '#rules/signIn';
import { BOXES, closedBoxes, KEY_PACK_GOODS, keysFor, REFRESH_PRICE_ID } from '#rules/treasureBoxes';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const { treasureCoin: GOLD_KEY, yxCoin: JADE } = itemType;

declare module '#core/PDA' {
  interface Features {
    Precious: Data_Precious;
  }
}

declare module '#core/events' {
  interface GameEvents {
    precious_change: void;
  }
}

class Data_Precious extends Activity {
  readonly plan = activityPlans.treasureBoxes;
  readonly calls = {};
  readonly change = 'precious_change';
  record = newRecord(TreasureBoxes.reply.create({}));

  /** The keys that so many more boxes cost. With all open, it is what the last ones cost. */
  keysFor(count: number): number {
    return keysFor(Math.min(BOXES - closedBoxes(this.record.openList).length, BOXES - count), count);
  }

  /** The price of new boxes; nothing for the day's first refresh. */
  refreshPrice(): AwardPair | undefined {
    const [type, amount] = G.gc.overall[REFRESH_PRICE_ID].number;
    return this.record.refreshTimes > 0 ? [type, amount] : undefined;
  }

  isSignInDue(): boolean {
    return this.record.sign.includes(dayState.due);
  }
}

export const precious = defineFeature('Precious', () => new Data_Precious());

/** A prize, if this client knows it: a newer server may have others. */
export function prizeOf(id: number): AwardPair | undefined {
  const row = G.gc.flop[id];
  return row && [row.rewardId, row.rewardNum];
}

connectActivity(precious);
// The login lacks these two fields, so the screen asks for the record whenever it opens.
clientOnly(precious, 'record.openList', 'record.payBox');
// Only a login tells when the event's next run ends.
clientOnly(precious, 'record.endTime');
onLogin(({ yaoJiTreasure: { treasureCoin: _inThePurse, ...record } }) => precious.update(record));

book('RefreshBoxes', ({ yxCoin }) => ({ cost: { yxCoin } }));
book('OpenBoxes', ({ treasureCoin }) => ({ cost: { treasureCoin } }));
G_onMessage.on('TreasureBoxes', (record) => precious.update(record));
G_onMessage.on('OpenBoxes', ({ openList, bonusPreview }) => precious.update({ openList, bonusPreview }));
G_onMessage.on('BoxSignIn', ({ sign }) => precious.update({ sign }));
G_onMessage.on(
  'RefreshBoxes',
  ({ openList, replyYaoJiTreasureData }) => precious.update({ openList, ...replyYaoJiTreasureData }),
);
G_onMessage.on('DailyUpdate', (day) =>
  precious.update({
    payBox: day.YaoJiTreasurePayBox,
    sign: day.YaoJiTreasureSign,
    refreshTimes: day.YaoJiTreasureRefreshTimes,
  }));
onPurchase(KEY_PACK_GOODS, ({ goodsId }) =>
  precious.update({
    payBox: Object.values(G.gc.operaPacks).map(({ id }) =>
      (precious.record.payBox[id - 1] ?? 0) + (id === goodsId ? 1 : 0)
    ),
  }));
