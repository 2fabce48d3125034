/** The golden-dragon lanterns. */
import { noRows } from '../rows.ts';

export interface LanternPrizeRow {
  id: number;
  goodsType: number;
  goodsId: number;
  goodsName: string;
  goodsNum: number;
  probability: number;
  limit: number;
}

export const gdactivity = noRows<LanternPrizeRow>();

export const longActivity = noRows<LanternPrizeRow>();
