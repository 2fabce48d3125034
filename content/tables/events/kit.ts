/** The tasks, packs, shops and rank rewards of all timed events; `type` says which event a row belongs to. */
import type { AwardPair } from '#rules/items';
import { noRows, type Places, type Priced } from '../rows.ts';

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

export const activityTask = noRows<EventTaskRow>();

export const activityPacks = noRows<
  Priced & { type: number; limit: number; describe: string; reward: AwardPair[] }
>();

export const activityList = noRows<{ id: number; type: number; list: Places; reward: AwardPair[] }>();

export const exchangeMall = noRows<EventOfferRow>();

/** Single settings of events. */
export const overall = noRows<{ id: number; name: string; number: number[] }>();
