/** The black market. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

/** An offer of the black market. */
export interface MarketRow<Price> {
  id: number;
  propType: number;
  intro: string;
  getNum: number;
  price: Price;
}

export const shopArr = noRows<MarketRow<AwardPair> & { glv: number }>();

export const heisArr = noRows<MarketRow<number> & { glv: number; discount: number; discount1: number }>();

export const heishiSkin = noRows<MarketRow<AwardPair>>();

export const exchanges = noRows<
  { id: number; propType: number; name: string; getNum: number; glv: number; price: AwardPair }
>();

export const shopUpdate = noRows<{ id: number; price: AwardPair }>();
