import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import { DiceBoard } from '#protocol/messages/events/dice';
import { activityPlans } from '#rules/activities';
import { dieItem, LAP_COUNTER } from '#rules/dice';
import { itemType } from '#rules/items';
import { Activity, connectActivity, newRecord, stateCounts } from '#shared/activity/index';

export const { randomDice: RANDOM_DIE, dice: FIXED_DIE, yaojiMedal: MEDAL } = itemType;

declare module '#core/PDA' {
  interface Features {
    Zillionaire: Data_Zillionaire;
  }
}

declare module '#core/events' {
  interface GameEvents {
    zillionaire_change: void;
  }
}

/** The dice board's record. The server pushes it after every login; only the pass can be asked for. */
class Data_Zillionaire extends Activity {
  readonly plan = activityPlans.dice;
  readonly calls = { exchange: 'DiceExchange', pass: 'DicePass' } as const;
  readonly change = 'zillionaire_change';
  record = newRecord(DiceBoard.push.create({}));

  get laps(): number {
    return this.record.taskProcesses[LAP_COUNTER]?.num ?? 0;
  }

  boardRed(): boolean {
    return heldOf(RANDOM_DIE) + heldOf(FIXED_DIE) > 0 || this.hasTaskReady() || this.hasPassReward();
  }
}

export const zillionaire = defineFeature('Zillionaire', () => new Data_Zillionaire());

connectActivity(zillionaire);
// The player's counters hold the pass's points; the record only has their number as it was when it came.
clientOnly(zillionaire, 'record.diceScore');

onLogin(({ yaoJiRich: { startTime, endTime } }) => zillionaire.update({ startTime, endTime }));
G_onMessage.onPush('DiceBoard', (record) => {
  // With another event, the medals and the pass's points of the last one may be gone.
  if (record.startTime !== zillionaire.record.startTime) refresh('GetCoin');
  zillionaire.update(record);
  stateCounts(() => zillionaire.update({ payBox: record.payBox }));
});
// The reply to a claim doesn't list what was claimed.
G_onMessage.on('DicePass', () => refresh('DiceBoard'));
G_onMessage.on('DiceBoard', (pass) => zillionaire.update(pass));
G_onMessage.on('ThrowDie', ({ position }) => zillionaire.update({ position }));

book('ThrowDie', ({ position, randomEvent, award }, { type }) => ({
  cost: [[dieItem(type), 1]],
  // Of an event, the reply only tells which of the cell's prizes came up.
  gain: randomEvent ? [G.gc.yjMonopoly[position].goodsGroup[randomEvent - 1]] : award,
}));
