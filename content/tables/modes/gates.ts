/** The pass of the camp gates. */
import { PRESTIGE, stoneOfGate } from '#rules/gates';
import { type AwardPair, itemType } from '#rules/items';
import { numbered } from '../rows.ts';

export interface CampPassRow {
  id: number;
  buyType: number;
  /** The price of the pass in yuan, on the first row only. */
  price: number;
  /** The prestige that opens the row. */
  campValue: AwardPair;
  /** The free reward, and the one for those who bought the pass. */
  campAward: AwardPair;
  buyAward: AwardPair[];
}

const ROWS = 50;
const { coin, jjCoin, zbCoin, expNum, zmCoin } = itemType;

export const campBattle = numbered(ROWS, (id): CampPassRow => {
  const round = Math.ceil(id / 5);
  const turns: AwardPair[] = [
    [coin, 20_000 * round],
    [jjCoin, 1000 * round],
    [zbCoin, 1000 * round],
    [expNum, 50_000 * round],
    [zmCoin, id === ROWS ? 2 : 1],
  ];
  const [type, count] = turns[(id - 1) % turns.length];
  return {
    id,
    buyType: 1,
    price: id === 1 ? 3.28 : 0,
    campValue: [PRESTIGE, 80 * id],
    campAward: [type, count],
    buyAward: [[type, 10 * count], [stoneOfGate(1 + (id - 1) % 4), 50]],
  };
});
