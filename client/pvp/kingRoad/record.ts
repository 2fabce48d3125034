/*
 * Holds the king road record and derives the tasks, the pass and the red dots from it. Replies
 * reach the record through update, which merges their fields and emits kingRoad_change for the
 * windows that follow it. Login, the daily update, a pass purchase and a finished match ask for
 * the full record again, while claims patch just the fields they touch. The book entries state
 * what the replies add to and take from the player's belongings.
 */
import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { g_DataMgr } from '#core/g_DataMgr';
import { showPurchase } from '#core/rewards/showPurchase';
import { isRunning } from '#core/util/clock';
import { heldOf } from '#kit';
import { book, nothing } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import { onPurchase, purchase } from '#platform/purchase';
import { KingRoad } from '#protocol/messages/pvp/kingRoad';
import type { ReplyOf } from '#protocol/calls';
import { activityPlans, unclaimed } from '#rules/activities';
import { itemType } from '#rules/items';
import { FREE_MATCHES, KING_PASS_GOODS } from '#rules/kingRoad';
import {
  isTaskReady,
  type PassFacts,
  passProgress,
  showReplyAward,
  type TaskFacts,
  tasksOf,
} from '#shared/activity/index';
import { isOwnId } from '#shared/duels/index';

declare module '#core/PDA' {
  interface Features {
    kingRoad: Data_kingRoad;
  }
}

declare module '#core/events' {
  interface GameEvents {
    kingRoad_change: void;
  }
}

export const { kingCoin: KING_COIN } = itemType;
export const plan = activityPlans.kingRoad;

class Data_kingRoad {
  /**
   * It starts as an empty reply, so that the getters have an object to read before the first fetch
   * is answered.
   */
  record = KingRoad.reply.create({});

  get freeMatches(): number {
    return FREE_MATCHES - this.record.freeToday;
  }

  tasks(): TaskFacts[] {
    return (plan.tasks ?? []).flatMap(({ group }) => tasksOf(group, this.record.dailyTask));
  }

  /**
   * Experience comes from the player's data, not from the record, and kingExp[1] of each row is
   * the threshold handed to passProgress. The price is read from the first row, so the table must
   * not be empty.
   */
  pass(): PassFacts {
    const rows = Object.values(G.gc.kingBattle);
    const claimAll = () => request('KingPass', {}, showReplyAward);
    return {
      ...passProgress(rows.map(({ kingExp }) => kingExp[1]), g_DataMgr.pinfo.kingExp),
      rewards: rows.map((row) => ({ simpleReward: [row.kingAward], seniorReward: row.seniorAward })),
      claims: this.record,
      price: `${rows[0].price}￥`,
      buy: () => purchase(KING_PASS_GOODS, 1, () => showPurchase('王者战令')),
      claim: claimAll,
      claimAll,
    };
  }

  getTaskRed(): boolean {
    return this.tasks().some(isTaskReady);
  }

  /**
   * Unclaimed rewards count just while the record's period is running, whatever grade was reached.
   */
  getAwardRed(): boolean {
    return isRunning(this.record) && unclaimed(this.record, this.pass().grade).length > 0;
  }

  isRed(): boolean {
    return this.getTaskRed() || this.getAwardRed() || heldOf(KING_COIN) > 0 || this.freeMatches > 0;
  }
}

export const kingRoad = defineFeature('kingRoad', () => new Data_kingRoad());

// The player's counters hold the tickets and the experience, and other players' matches move the score.
clientOnly(kingRoad, 'record.kingCoin', 'record.exp', 'record.score');

/**
 * The merge is shallow: fields not given keep their values, but a nested one such as dailyTask is
 * replaced whole.
 */
function update(fields: Partial<ReplyOf<'KingRoad'>>): void {
  Object.assign(kingRoad.record, fields);
  G.event.emit('kingRoad_change');
}

const fetch = () => refresh('KingRoad');

book('KingRoad', ({ kingCoin, exp }) => ({ balance: { kingCoin, kingExp: exp } }));
// The ticket cost is 0 while free matches are left and 1 after that. It depends on freeToday as it
// stands when this runs, and the KingMatch handler below raises that count.
book('KingMatch', ({ winUser, award }) => ({
  gain: isOwnId(winUser) ? award : [],
  cost: { kingCoin: kingRoad.freeMatches > 0 ? 0 : 1 },
}));
book('BuyKingCoins', ({ num, yxCoin }) => ({ gain: [[KING_COIN, num]], cost: { yxCoin } }));
book('KingReplay', nothing);

onLogin(fetch);
onPurchase(KING_PASS_GOODS, fetch);
G_onMessage.on('DailyUpdate', fetch);
G_onMessage.on('KingRoad', update);
G_onMessage.on('KingPass', ({ simpleReward, seniorReward }) => update({ simpleReward, seniorReward }));

G_onMessage.on('KingMatch', () => {
  // The cap matters for matches paid with a ticket: without it freeToday would pass FREE_MATCHES
  // and freeMatches would turn negative.
  update({ freeToday: Math.min(FREE_MATCHES, kingRoad.record.freeToday + 1) });
  // The match has also moved the tasks and the score.
  fetch();
});

// Since update replaces dailyTask whole, the other tasks are spread into the new object beside the
// changed one. A task that the record doesn't hold is ignored.
G_onMessage.on('ClaimActivityTask', (_reply, { taskId }) => {
  const { dailyTask } = kingRoad.record;
  const task = dailyTask[Number(taskId)];
  if (task) update({ dailyTask: { ...dailyTask, [taskId]: { ...task, hasTaken: true } } });
});
