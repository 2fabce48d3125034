/** The alliance boss. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface AllianceBossRow {
  id: number;
  name: string;
  lv: number;
  hp: number;
  exp: number;
  maptype: number;
  lvArr1: number[][];
  reward: AwardPair[];
}

export const unionboss = noRows<AllianceBossRow>();
