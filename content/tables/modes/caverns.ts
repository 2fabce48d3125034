/** The caverns. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface CavernRow {
  id: number;
  /** Its name, which is also the ending of its map picture. */
  chapter: string;
  roadhp: number;
  /** Its terrain. */
  mapArr: number;
  difficulty: number;
  /** Tries a day. */
  order: number;
  /** Main stages that open it. */
  lock: number;
  boss: number;
  lvArr1: number[][];
  reward: AwardPair[];
}

export const fbleve = noRows<CavernRow>();
