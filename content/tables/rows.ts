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
  /** In hundredths of a yuan. */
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

/** `count` rows, numbered from 1. */
export function numbered<Row>(count: number, row: (id: number) => Row): Row[] {
  return Array.from({ length: count }, (_, index) => row(index + 1));
}

/** A table that has its columns and waits for the feature that fills it. */
export const noRows = <Row>(): Row[] => [];

/** A document that holds one list. */
export const rowList = <Row>(rows: Row[] = []): RowList<Row> => ({ ListConfigModel: rows });

export const priced = (id: number, price: number): Priced => ({ id, price, PriceShows: `${price / 100}元` });
