import type { AwardPair } from '#rules/items';
import type { RowList } from '#rules/tables';

/** A value at the first level, and what each further level adds. */
export type Growth = [base: number, perLevel: number];

/** One place, or the first and the last place of a range. */
export type Places = [place: number] | [first: number, last: number];

export interface RankReward {
  id: number;
  ranking: Places;
  reward: AwardPair[];
}

/** Something sold for money. */
export interface Priced {
  id: number;
  /** The price in hundredths of a yuan. */
  price: number;
  PriceShows: string;
}

/** A level that costs something, by the quality of the thing that is raised. */
export interface LevelCosts {
  id: number;
  /** The lowest lord level at which the step may be taken. */
  lock: number;
  levelcost: AwardPair[];
}

export interface LimitedOfferRow {
  id: number;
  propType: number;
  intro: string;
  getNum: number;
  price: number;
  quota: number;
}

/** A pack of several items that is sold for money. */
export interface PackRow extends Priced {
  name: string;
  quota: number;
  article: AwardPair[];
  /** How many times its price the contents are worth, where the shop boasts of it. */
  times?: number;
}

/** A level of a pass, with its free and its paid side. */
export interface PassRow {
  id: number;
  ex: number;
  Normal: AwardPair | [];
  Luxury: AwardPair[];
}

export interface DrawnPrize {
  id: number;
  rewardId: number;
  rewardNum: number;
  weight: number;
}

export interface Milestone {
  id: number;
  expValue: number;
  reward: AwardPair;
}

export interface Prize {
  id: number;
  propType: number;
  icon: number;
  intro: string;
  getNum: number;
}

/** `number` pieces of the item type `reward`, `conday` times a day, for `discount` yuan. */
export interface DailyPackRow {
  id: number;
  name: string;
  des: string;
  price: number;
  discount: number;
  reward: number;
  number: number;
  conday: number;
}

/** `count` rows, numbered from 1. */
export function numbered<Row>(count: number, row: (id: number) => Row): Row[] {
  return Array.from({ length: count }, (_, index) => row(index + 1));
}

/** A table that the client loads with the others, and that no screen reads. */
export const unreadTable = <Row>(): Row[] => [];

/** A document that holds one list. */
export const rowList = <Row>(rows: Row[] = []): RowList<Row> => ({ ListConfigModel: rows });

/** The item type in whose name a pack is sold. */
export const PARCEL = 8;

/** The jade that a fen buys, in every top-up, card and pack. */
export const JADE_A_FEN = 10;

export const priced = (id: number, price: number): Priced => ({ id, price, PriceShows: `${price / 100}元` });
