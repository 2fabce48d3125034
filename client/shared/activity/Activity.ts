import type { Signal } from '#core/events';
import { G } from '#core/G';
import { isRunning } from '#core/util/clock';
import { heldOf } from '#kit';
import { refresh, request } from '#net/request';
import { purchase } from '#platform/purchase';
import type { JsonName, ReplyOf, RequestOf } from '#protocol/calls';
import type { CommonAward, TaskProcess } from '#protocol/messages/common';
import { type ActivityPlan, type PassClaims, passThresholds, unclaimed } from '#rules/activities';
import type { RankRewardFacts } from '../ranks/index.ts';
import type { OfferFacts } from './ExchangeShop.tsx';
import { offersOf, packsOf, rankRewardsOf, showReplyAward, tasksOf } from './facts.ts';
import type { PackFacts } from './PackList.tsx';
import { type PassFacts, passProgress } from './Pass.tsx';
import { isTaskReady, type TaskFacts } from './TaskList.tsx';

/**
 * What the kit reads of an activity's record. An activity that is always on ends at 0, and lists that it doesn't have
 * stay empty.
 */
export interface ActivityRecord extends Partial<PassClaims> {
  startTime: number;
  endTime: number;
  taskProcesses: Record<number, TaskProcess>;
  payBox: Record<number, number>;
  shop: Record<number, number>;
}

const emptyRecord = (): ActivityRecord => ({
  startTime: 0,
  endTime: 0,
  taskProcesses: {},
  payBox: {},
  shop: {},
});

/** An activity's record before it has come: the kit's fields, and those of `own`. */
export const newRecord = <Own extends object>(own: Own) => ({ ...emptyRecord(), ...own });

/** The names of the calls whose request and reply have these fields. */
type CallWith<Request, Reply> = {
  [Name in JsonName]: [RequestOf<Name>, ReplyOf<Name>] extends [Request, Reply] ? Name : never;
}[JsonName];

export interface ActivityCalls {
  /**
   * The call that brings the record. It is sent after every login, and when the server says that something has changed.
   */
  record?: CallWith<unknown, Pick<ActivityRecord, 'payBox'>>;
  exchange?: CallWith<{ id: number; num: number }, { award: CommonAward }>;
  pass?: CallWith<unknown, { award: CommonAward }>;
}

/** The data object of a timed event, or of another user of the kit's tables. `connectActivity` keeps it up to date. */
export abstract class Activity {
  abstract readonly plan: ActivityPlan;
  abstract readonly calls: ActivityCalls;
  /** Announced whenever the record has changed. */
  abstract readonly change: Signal;
  abstract record: ActivityRecord;
  /** Whether the player has ticked "skip the animation". */
  isjump = false;

  /** Whether the activity runs now. False until the record has come. */
  get isRunning(): boolean {
    return isRunning(this.record);
  }

  /**
   * When the present window ends, for a countdown. Once a window is over the record is the next one's, whose end must
   * not be counted down to.
   */
  endOfWindow(): number {
    return this.isRunning ? this.record.endTime : G.time;
  }

  /** Writes into the record, and announces it. */
  update(fields: Partial<this['record']> | Partial<ActivityRecord>): void {
    Object.assign(this.record, fields);
    G.event.emit(this.change);
  }

  fetch(done?: () => void): void {
    if (this.calls.record) refresh(this.calls.record, {}, done);
  }

  /** The tasks of one group, or of all the activity's groups. */
  tasks(only?: number): TaskFacts[] {
    return (this.plan.tasks ?? []).filter(({ group }) => only === undefined || group === only)
      .flatMap(({ group }) => tasksOf(group, this.record.taskProcesses));
  }

  hasTaskReady(group?: number): boolean {
    return this.tasks(group).some(isTaskReady);
  }

  packs(): PackFacts[] {
    return packsOf(this.plan.packs, this.record.payBox);
  }

  offers(): OfferFacts[] {
    const { shop } = this.plan;
    const { exchange } = this.calls;
    if (!shop || !exchange) return [];
    return offersOf(shop, this.record.shop, (id, num) => request(exchange, { id, num }, showReplyAward));
  }

  rankRewards(): RankRewardFacts[] {
    return rankRewardsOf(this.plan.rankRewards ?? 0);
  }

  pass(): PassFacts {
    const { plan: { pass }, calls: { pass: call }, record } = this;
    if (!pass || !call) throw new TypeError('This activity has no pass');
    const rows = Object.values(G.gc[pass.table]);
    const { seniorBuy = false, simpleReward = [], seniorReward = [] } = record;
    const claimAll = () => request(call, {}, showReplyAward);
    return {
      ...passProgress(passThresholds(rows, record), heldOf(pass.points)),
      rewards: rows.map((row) => ({ simpleReward: row.generalAward.slice(0, 1), seniorReward: row.upAward })),
      claims: { seniorBuy, simpleReward, seniorReward },
      price: `${rows[0].price}￥`,
      buy: () => purchase(pass.goodsType, 1, () => {}),
      claim: claimAll,
      claimAll,
    };
  }

  hasPassReward(): boolean {
    const { claims, grade } = this.pass();
    return this.isRunning && unclaimed(claims, grade).length > 0;
  }
}
