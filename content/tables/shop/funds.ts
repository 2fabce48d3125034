/** The three funds. Each has ten tiers, and a tier pays its 24 rows as the stages are cleared. */
import { type AwardPair, itemType } from '#rules/items';
import { stagesInChapter } from '#rules/stages';
import { FUND_ROWS } from '#rules/store';
import { type FundDocumentName, type FundKind, fundKinds, fundTiers, type RowList } from '#rules/tables';
import { numbered, type Priced, priced, rowList } from '../rows.ts';

export interface FundRow extends Priced {
  propType: number;
  /** The stage to clear. */
  level: number;
  reward: AwardPair;
}

const prices = [68, 128, 198, 328, 488, 648, 998, 1298, 1998, 2998];

/** What a row pays for each fen of its tier's price. */
const yields: Record<FundKind, AwardPair> = {
  fund: [itemType.jjCoin, 25],
  cutter: [itemType.relicCoin, 1],
  strengthen: [itemType.zbCoin, 10],
};

export function fundRows(kind: FundKind, tier: number): FundRow[] {
  const [propType, perFen] = yields[kind];
  const price = prices[tier - 1];
  return numbered(FUND_ROWS, (id) => ({
    ...priced(id, price),
    propType,
    level: stagesInChapter * (FUND_ROWS * (tier - 1) + id),
    // Every sixth row pays double.
    reward: [propType, price * perFen * (id % 6 === 0 ? 2 : 1)],
  }));
}

export const funds = Object.fromEntries(
  fundKinds.flatMap((kind) =>
    fundTiers.map((letter, index) => [kind + letter, rowList(fundRows(kind, index + 1))])
  ),
) as Record<FundDocumentName, RowList<FundRow>>;
