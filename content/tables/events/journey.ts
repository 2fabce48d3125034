/** The seven-day journey. */
import type { AwardPair } from '#rules/items';
import { type Milestone, noRows } from '../rows.ts';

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

export const yjJourney = noRows<JourneyRow>();

export const chValue = noRows<Milestone>();
