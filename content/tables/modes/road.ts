/** The demon-chicken road. */
import type { AwardPair } from '#rules/items';
import { type RowList, treasureDocumentNames } from '#rules/tables';
import { rowList } from '../rows.ts';

/** A step of the reward road. Only the first row of a section carries its price. */
export interface RoadRow {
  id: number;
  /** The stage to reach. */
  levelid: number;
  price?: number;
  PriceShows: string;
  Normal: AwardPair;
  Luxury: AwardPair[];
}

export const roads = Object.fromEntries(
  treasureDocumentNames.map((name) => [name, rowList<RoadRow>()]),
) as Record<(typeof treasureDocumentNames)[number], RowList<RoadRow>>;
