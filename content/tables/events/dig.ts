/** The manor's relic dig. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';
import type { TaskRow } from '../shop/tasks.ts';

interface Named {
  id: number;
  name: string;
  quality: number;
}

export interface DigLevelRow {
  level: number;
  exp: number;
  boxNum: number;
  roundReward: AwardPair[];
  /** The boxes that may lie there, the server's weights, and the percentages that are shown. */
  boxId: number[];
  probability: number[];
  showProbability: number[];
}

/** `give` come free each day. */
type PickaxeRow = Named & { durable: number; damage: number; give: number; exp: number; price: number };

/** What a box holds is the server's business. */
type DigBoxRow =
  & Named
  & { hp: number }
  & Record<'propsSet' | 'propsNum' | 'probability' | 'goodsNum', number[]>;

export const relic = {
  relicLev: noRows<DigLevelRow>(),
  relicPickaxe: noRows<PickaxeRow>(),
  relicBox: noRows<DigBoxRow>(),
  relicTask: noRows<TaskRow & { unlockLev: number; Reward: AwardPair[] }>(),
};
