import type { JourneyRow } from '#content/tables/events/journey';
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { X } from '#core/X';
import { heldOf } from '#kit';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { onPurchase, purchase } from '#platform/purchase';
import type { PushOf } from '#protocol/calls';
import { goodsTypes } from '#rules/goods';
import { itemType } from '#rules/items';
import { journeyDay, journeyTabs, paidWith } from '#rules/journey';
import {
  isTaskReady,
  type MilestoneFacts,
  type PackFacts,
  showReplyAward,
  stateCounts,
  type TaskFacts,
} from '#shared/activity/index';
import { firstWeek } from '#shared/activity/firstWeek';

declare module '#core/PDA' {
  interface Features {
    Journey: Data_Journey;
  }
}

declare module '#core/events' {
  interface GameEvents {
    journey_change: void;
  }
}

const taskTabs = [journeyTabs.daily, journeyTabs.theme];

export const rowsOf = (day: number, tab: number): JourneyRow[] =>
  Object.values(G.gc.yjJourney).filter(({ dayType, type }) => dayType === day && type === tab);

class Data_Journey {
  /** A task's progress, by its row's id. `takenMap` has 1 for a claimed task, or how often a pack was bought. */
  taskMap: Partial<Record<number, number>> = {};
  takenMap: Partial<Record<number, number>> = {};
  /** The ids of the milestones that were claimed. */
  heartTaken: number[] = [];

  get today(): number {
    return journeyDay(G.time, firstWeek.endTime);
  }

  get isOver(): boolean {
    return G.time >= firstWeek.endTime;
  }

  tasks(day: number, tab: number): TaskFacts[] {
    return rowsOf(day, tab).map(({ id, content, jdNum, reward }) => ({
      text: X.STR(content, jdNum),
      progress: this.taskMap[id] ?? 0,
      target: jdNum,
      taken: Boolean(this.takenMap[id]),
      reward,
      claim: () => request('JourneyTaskReward', { id }, showReplyAward),
    }));
  }

  packs(day: number): PackFacts[] {
    return rowsOf(day, journeyTabs.packs).map(({ id, content, reward, buyType, price, buyNum }) => ({
      title: content,
      reward,
      bought: this.takenMap[id] ?? 0,
      limit: buyNum,
      limitWords: '限购次数:',
      ...buyType === paidWith.jade
        ? { price: [itemType.yxCoin, price], buy: () => request('JourneyJadePack', { id }, showReplyAward) }
        : { price: `${price}￥`, buy: () => purchase(goodsTypes.journeyPack, id, showReplyAward) },
    }));
  }

  milestones(): MilestoneFacts[] {
    return Object.values(G.gc.chValue).map(({ id, expValue, reward }) => ({
      points: expValue,
      reward,
      taken: this.heartTaken.includes(id),
      claim: () => request('JourneyPointsReward', { id }, showReplyAward),
    }));
  }

  checkHeartRed(): boolean {
    return !this.isOver
      && this.milestones().some(({ points, taken }) => !taken && points <= heldOf(itemType.yjPoint));
  }

  checkPageRed(day: number, tab: number): boolean {
    return !this.isOver && this.tasks(day, tab).some(isTaskReady);
  }

  /** Whether a day, or without one any day up to today, has something to claim. */
  checkDayRed(day?: number): boolean {
    if (this.isOver) return false;
    const days = day ? [day] : Array.from({ length: this.today }, (_, index) => index + 1);
    return days.some((each) => taskTabs.some((tab) => this.checkPageRed(each, tab)));
  }
}

export const journey = defineFeature('Journey', () => new Data_Journey());

function update(fields: Partial<Data_Journey>): void {
  Object.assign(journey, fields);
  G.event.emit('journey_change');
}

function take({ endTime, taskMap, heartTaken }: PushOf<'Journey'>): void {
  firstWeek.endTime = endTime;
  update({ taskMap, heartTaken });
}

onLogin(({ yaoJiJourney }) => {
  take(yaoJiJourney);
  update({ takenMap: yaoJiJourney.takenMap });
});
G_onMessage.on('Journey', (record) => {
  take(record);
  stateCounts(() => update({ takenMap: record.takenMap }));
});
book('JourneyJadePack', ({ yxCoin }) => ({ cost: { yxCoin } }));
onPurchase(
  goodsTypes.journeyPack,
  ({ goodsId }) =>
    update({ takenMap: { ...journey.takenMap, [goodsId]: (journey.takenMap[goodsId] ?? 0) + 1 } }),
);
