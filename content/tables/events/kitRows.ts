/** The rows of the activity kit's tables, and short ways to write a feature's share of them. */
import { type AwardPair, itemType } from '#rules/items';
import { JADE_A_FEN, type Places, type Priced, priced } from '../rows.ts';

export interface Goal {
  /** The action that the server counts for the goal: what a feature gives to `context.bump`. */
  action: string;
  /** "{1}" stands for `jdNum`, "{2}" for the name of `useProp`. */
  content: string;
  /** The target. */
  jdNum: number;
  /** The item type that is counted; 0 for none. */
  useProp: number;
}

export interface EventTaskRow extends Goal {
  id: number;
  type: number;
  reward: AwardPair[];
}

export interface EventPackRow extends Priced {
  type: number;
  limit: number;
  /** The pack's title. */
  describe: string;
  reward: AwardPair[];
}

export interface EventOfferRow {
  id: number;
  exchangeType: number;
  /** The item type that is bought, and how many of it at a time. */
  exchangeId: number;
  exchangeNum: number;
  exchangeName: string;
  exchangePrice: number;
  /** The limit of purchases. */
  exchangeTimes: number;
}

export interface EventRankRow {
  id: number;
  type: number;
  list: Places;
  reward: AwardPair[];
}

export interface EventPassRow {
  grade: number;
  /** The price of the senior rewards, in yuan; only the first row's counts. */
  price: string;
  /** What reaches the grade in an event of 3, 5 and 7 days. */
  yjExp: AwardPair[];
  generalAward: AwardPair[];
  upAward: AwardPair[];
}

/** One feature's share of the four tables. */
export interface KitRows {
  tasks?: EventTaskRow[];
  packs?: EventPackRow[];
  offers?: EventOfferRow[];
  rankRewards?: EventRankRow[];
}

export const goal = (action: string, content: string, jdNum: number, useProp = 0): Goal => ({
  action,
  content,
  jdNum,
  useProp,
});

/** The daily tasks that most events set. */
export const dailyGoals = {
  login: goal('login', '每日登录{1}次', 1),
  market: goal('marketPurchase', '黑市购买{1}次', 3),
  arena: goal('arenaFight', '参加{1}次竞技场', 5),
  goldExchange: goal('goldExchange', '进行{1}次点金', 5),
  friendGifts: goal('friendGift', '好友赠送{1}次', 5),
  recruit: goal('recruit', '进行{1}次招募', 2, 7),
  allianceBoss: goal('allianceBossFight', '挑战{1}次联盟boss', 4),
};

// Each of the functions below numbers its rows from `firstId` on.

export const taskRows = (
  type: number,
  firstId: number,
  rows: [Goal, reward: AwardPair[]][],
): EventTaskRow[] => rows.map(([goal, reward], index) => ({ id: firstId + index, type, ...goal, reward }));

export const packRows = (
  type: number,
  firstId: number,
  describe: string,
  rows: [fen: number, limit: number, reward: AwardPair[]][],
): EventPackRow[] =>
  rows.map(([price, limit, reward], index) => ({
    ...priced(firstId + index, price),
    type,
    describe,
    limit,
    reward,
  }));

/** Packs of an event's draw item, each with the jade that its price is worth. */
export const drawPacks = (
  type: number,
  firstId: number,
  describe: string,
  item: number,
  rows: [fen: number, limit: number, count: number][],
): EventPackRow[] =>
  packRows(
    type,
    firstId,
    describe,
    rows.map(([fen, limit, count]) => [fen, limit, [[itemType.yxCoin, JADE_A_FEN * fen], [item, count]]]),
  );

export const offerRows = (
  exchangeType: number,
  firstId: number,
  rows: [name: string, item: AwardPair, price: number, limit: number][],
): EventOfferRow[] =>
  rows.map(([exchangeName, [exchangeId, exchangeNum], exchangePrice, exchangeTimes], index) => ({
    id: firstId + index,
    exchangeType,
    exchangeId,
    exchangeNum,
    exchangeName,
    exchangePrice,
    exchangeTimes,
  }));

export const rankRows = (
  type: number,
  firstId: number,
  rows: [Places, reward: AwardPair[]][],
): EventRankRow[] => rows.map(([list, reward], index) => ({ id: firstId + index, type, list, reward }));
