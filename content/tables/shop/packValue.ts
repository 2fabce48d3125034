/** What money buys in the welfare packs. */
import { type AwardPair, itemType } from '#rules/items';
import { JADE_A_FEN } from '../rows.ts';

export const bags = { gold: 19, souls: 2006, whetstones: 2007 };

/** How many pieces of an item one yuan buys, in a row's cheapest pack. */
const forAYuan: Record<number, number> = {
  [itemType.yxCoin]: 100 * JADE_A_FEN,
  [itemType.zmCoin]: 5,
  [itemType.jjCoin]: 5000,
  [itemType.zbCoin]: 5000,
  [itemType.relicCoin]: 1000,
  [itemType.horseSoul]: 1000,
  [itemType.astrologyCoin]: 8,
  [itemType.leatherRopeNum]: 8,
  [itemType.goldRopeNum]: 5,
  [bags.gold]: 4,
  [bags.souls]: 5,
  [bags.whetstones]: 5,
};

const rounded = (amount: number) => Number(Math.floor(amount).toPrecision(3));

/**
 * What a pack of that price holds. Each `step` up its row makes a pack better value, by more than the rounding takes.
 */
export const worth = (fen: number, step: number, ...types: number[]): AwardPair[] =>
  types.map((type) => [type, rounded(forAYuan[type] * fen * (10 + step) / 1000)]);
