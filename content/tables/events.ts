import type { AwardPair } from '#rules/items';
import type { DailyPackRow } from './generals/recruit.ts';
import { noRows, type Places, type Priced } from './rows.ts';

// The timed events share their tasks, packs, shops and rank rewards; `type` says which event a row belongs to.

export interface EventTaskRow {
  id: number;
  activityType: number;
  type: number;
  taskType: number;
  /** "{1}" stands for `jdNum`. */
  content: string;
  jdNum: number;
  /** The item type that is counted; 0 for none. */
  useProp: number;
  des: string;
  reward: AwardPair[];
}

export interface EventOfferRow {
  id: number;
  exchangeType: number;
  exchangeId: number;
  exchangeName: string;
  exchangeNum: number;
  exchangePrice: number;
  exchangeTimes: number;
}

export interface EventPassRow {
  grade: number;
  price: string;
  /** What reaches the grade in an event of 3, 5 and 7 days. */
  yjExp: AwardPair[];
  generalAward: AwardPair[];
  upAward: AwardPair[];
}

/** A task or a pack of the journey. */
export interface JourneyRow {
  id: number;
  dayType: number;
  type: number;
  name: string;
  taskType: number;
  content: string;
  jdNum: number;
  buyNum: number;
  buyType: number;
  price: number;
  reward: AwardPair[];
}

export interface LanternPrizeRow {
  id: number;
  goodsType: number;
  goodsId: number;
  goodsName: string;
  goodsNum: number;
  probability: number;
  limit: number;
}

interface DrawnPrize {
  id: number;
  rewardId: number;
  rewardNum: number;
  weight: number;
}

interface Milestone {
  id: number;
  expValue: number;
  reward: AwardPair;
}

export const eventTables = {
  activityTask: noRows<EventTaskRow>(),
  activityPacks: noRows<Priced & { type: number; limit: number; describe: string; reward: AwardPair[] }>(),
  activityList: noRows<{ id: number; type: number; list: Places; reward: AwardPair[] }>(),
  exchangeMall: noRows<EventOfferRow>(),
  /** Single settings of events. */
  overall: noRows<{ id: number; name: string; number: number[] }>(),
  /** The treasure boxes and the packs of their keys. */
  flop: noRows<DrawnPrize & { r_Type: number; rewardName: string; showchance: number }>(),
  operaPacks: noRows<DailyPackRow>(),
  gdactivity: noRows<LanternPrizeRow>(),
  longActivity: noRows<LanternPrizeRow>(),
  yjJourney: noRows<JourneyRow>(),
  /** The road of the dice board. */
  yjMonopoly: noRows<{ id: number; latticeType: number; goodsGroup: AwardPair[]; probability: number[] }>(),
  /** The treasure pavilion. */
  treasury: noRows<
    { id: number; type: number; des: string; rewardGroup: AwardPair[]; unlockLayer: number[] }
  >(),
  /** The secret area. */
  uncharted: noRows<DrawnPrize & { layer: number; type: number; deplete: number }>(),
};

export const eventLists = {
  chValue: noRows<Milestone>(),
  starReward: noRows<Milestone>(),
  yjBattle: noRows<EventPassRow>(),
  unchartedBattle: noRows<EventPassRow>(),
};
