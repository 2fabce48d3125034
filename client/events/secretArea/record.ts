/*
 * Holds the player's wishing record and ties it to the network messages. An answer from the pass
 * updates the claimed rewards in the record, while the two `book` entries report balances and the
 * cost of a wish to the player's counters. That is why the red mark asks `heldOf` for the stones
 * and not the record.
 */
import { clientOnly, defineFeature } from '#core/PDA';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { SecretArea } from '#protocol/messages/events/secretArea';
import { activityPlans } from '#rules/activities';
import { itemType } from '#rules/items';
import { Activity, connectActivity, newRecord } from '#shared/activity/index';

export const { wishStone: WISH_STONE, wishCoin: WISH_COIN } = itemType;

declare module '#core/PDA' {
  interface Features {
    secretArea: Data_secretArea;
  }
}

declare module '#core/events' {
  interface GameEvents {
    secretArea_change: void;
  }
}

class Data_secretArea extends Activity {
  readonly plan = activityPlans.secretArea;
  readonly calls = { record: 'SecretArea', exchange: 'SecretAreaExchange', pass: 'SecretAreaPass' } as const;
  readonly change = 'secretArea_change';
  /**
   * Built from an empty reply, so there is a record to read before the first answer comes.
   */
  record = newRecord(SecretArea.reply.create({}));

  /**
   * Holding any wish stone is enough for the mark, whatever a wish costs on the present layer.
   */
  hasRed(): boolean {
    return heldOf(WISH_STONE) > 0 || this.hasTaskReady() || this.hasPassReward();
  }
}

export const secretArea = defineFeature('secretArea', () => new Data_secretArea());

connectActivity(secretArea);
// The player's counters hold these three; the record only has their numbers as they were when it came.
clientOnly(secretArea, 'record.coin', 'record.stone', 'record.exp');
G_onMessage.on(
  'SecretAreaPass',
  ({ simpleReward, seniorReward }) => secretArea.update({ simpleReward, seniorReward }),
);
book('SecretArea', ({ coin, stone, exp }) => ({
  balance: { wishCoin: coin, wishStone: stone, wishExp: exp },
}));
book('MakeWish', ({ stone }) => ({ cost: [[WISH_STONE, stone]] }));
